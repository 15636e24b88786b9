using Game.Battle.Arenas.Workbench;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E5;

/// <summary>Where the post is sorted: a floor as blue as the sky between borders with the stripes of airmail, parcels with ribbons, and letterboxes.</summary>
sealed class PostOfficeModel(BattleMap map) : WorkbenchModel(map)
{
    static readonly Paint Sky = new(0x58BEF2, 0.05f, glow: 0.1f), Cloud = new(0x74CDF7, 0.05f, glow: 0.1f), Joint = new(0x46A8E0, 0),
        Paper = new(0xFFFBF2, 0.05f, glow: 0.15f), Ribbon = new(0xFF7FB0, 0.2f, glow: 0.15f), Tin = new(0xC6A4FF, 0.1f, glow: 0.3f), Slot = new(0x1F3A5A, 0.1f), Ink = new(0x3C62D8, 0.05f, glow: 0.1f);

    protected override void DrawFloor(Pen pen, int x, int z)
    {
        const float Gap = 0.08f;
        pen.In((x + z) % 2 == 0 ? Sky : Cloud).Sheet(Cell - Gap, Cell - Gap, 0.75f);
    }

    protected override void DrawThing(Pen pen, Thing thing)
    {
        if (thing.IsEdge)
            DrawBorder(pen, thing.Size);
        else if (thing.Stuff == Stuff.Stone)
            DrawLetterbox(pen, thing.Size);
        else
            DrawParcel(pen, thing.Size);
    }

    protected override void DrawRoom(Pen pen)
    {
        pen.At(0, -0.03f, 0).In(Joint).Sheet(Map.Size.X, Map.Size.Y, 4);
        pen.At(0, -24, 0).Boards(Map.Theme.Table);
    }

    /// <summary>Like the rim of a letter that goes by air: along both of its long sides run slanting stripes on white.</summary>
    static void DrawBorder(Pen pen, Vector3 size)
    {
        const float Hem = 1.1f, Step = 1.5f, Stripe = 0.35f, Slant = 0.3f;
        pen.In(Sky).Box(0, size.Y / 2, 0, size.X, size.Y, size.Z, 0);
        foreach (var side in new[] { -1, 1 })
        {
            var hem = pen.At(0, size.Y, side * (size.Z - Hem) / 2);
            hem.In(Paper).Box(0, 0, 0, size.X, 0.04f, Hem + 0.04f, 0);
            for (var i = 0; i < (int)(size.X / Step); i++)
                hem.At((i + 0.5f) * Step - size.X / 2, 0, 0).In(i % 2 == 0 ? Ribbon : Ink).Plate([new(-Stripe - Slant, -Hem / 2), new(Stripe - Slant, -Hem / 2),
                    new(Stripe + Slant, Hem / 2), new(Slant - Stripe, Hem / 2)], 0.02f, 0.05f, 0);
        }
    }

    /// <summary>Tied up both ways, with a bow.</summary>
    static void DrawParcel(Pen pen, Vector3 size)
    {
        const float Band = 0.5f, Thick = 0.06f;
        pen.In(Paper).Box(0, size.Y / 2, 0, size.X - 0.2f, size.Y, size.Z - 0.2f, 0.12f);
        var ribbon = pen.In(Ribbon);
        ribbon.Box(0, size.Y / 2, 0, size.X - 0.2f + Thick, size.Y + Thick, Band, 0.03f);
        for (var x = Cell / 2 - size.X / 2; x < size.X / 2; x += Cell)
        {
            ribbon.Box(x, size.Y / 2, 0, Band, size.Y + Thick, size.Z - 0.2f + Thick, 0.03f);
            foreach (var side in new[] { -1, 1 })
                ribbon.Bolster(14, (new(x, size.Y + 0.15f, 0), 0.2f), (new(x + side * 0.75f, size.Y + 0.4f, 0.1f), 0.38f));
        }
    }

    /// <summary>A round one, with a slot towards the player.</summary>
    static void DrawLetterbox(Pen pen, Vector3 size)
    {
        pen.In(Tin).Lathe(32, (1.3f, 0), (1.3f, size.Y - 0.35f));
        pen.In(Paper).Lathe(32, (1.42f, size.Y - 0.4f), (1.42f, size.Y - 0.1f), (1.1f, size.Y + 0.15f), (0, size.Y + 0.25f));
        pen.In(Slot).Box(0, size.Y * 0.6f, -1.28f, 1.3f, 0.24f, 0.12f, 0.03f);
    }
}

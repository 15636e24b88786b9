/*
 * Draws what surrounds the floor of the kitchen: the joints beneath the tiles, the lower floor of
 * the next room, a fridge and a chair. DrawRoom places them all, and the static methods draw each
 * thing around the pen they get. Fridge and chair stand beyond the edge of the map towards +z, and
 * the fridge turns its door to -z, towards the floor.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E3;

// What stands behind the cupboards.
sealed partial class KitchenModel
{
    /// <summary>Where the fridge stands, from the middle of a map.</summary>
    public static Vector3 FridgeOn(BattleMap map) => new(-7, Next, map.Size.Y / 2 + 8);

    protected override void DrawRoom(Pen pen)
    {
        // One sheet just below the tiles serves for all joints: it shows through the gaps that
        // DrawFloor leaves.
        pen.At(0, -0.03f, 0).In(new Paint(Joint, 0)).Sheet(Map.Size.X, Map.Size.Y, 1.5f);
        pen.At(0, Next, 0).Boards(Map.Theme.Table);
        // KitchenLevel hangs the hum on the same place, so picture and sound move together.
        DrawFridge(pen.At(FridgeOn(Map)));
        DrawChair(pen.At(14, Next, Map.Size.Y / 2 + 12));
    }

    /// <summary>An old one with round corners. What is on its door is held by magnets.</summary>
    static void DrawFridge(Pen pen)
    {
        // Front is half the depth of 12. What is on the door steps out from it by small amounts,
        // as equal depths would flicker.
        const float Width = 19, Height = 30, Front = -6;
        Paint enamel = new(0xBFD8D0, 0.35f), chrome = new(0xC9D0D8, 0.6f), dark = new(0x3A3C40, 0.1f);
        pen.In(enamel).Cushion(new(Width, Height, 12), 1.6f);
        pen.In(dark).Box(0, 2.2f, Front - 0.02f, Width - 3, 2.4f, 0.2f, 0.1f);
        for (var i = 0; i < 5; i++)
            pen.In(chrome).Box(0, 1.3f + i * 0.45f, Front - 0.2f, Width - 3.4f, 0.16f, 0.2f, 0.04f);
        // Its face lies at Front - 0.75; paper, cat and magnets must stay in front of that to be
        // seen.
        pen.In(enamel).Box(0, 13.4f, Front - 0.3f, Width - 1.2f, 18.6f, 0.9f, 0.4f);
        pen.In(chrome).Tube(0.4f, new(7.2f, 11, Front - 0.6f), new(7.2f, 11.4f, Front - 1.6f), new(7.2f, 17, Front - 1.6f), new(7.2f, 17.4f, Front - 0.6f));
        pen.At(new(-4, 8.5f, Front - 0.8f), turn: new Vector3(0, 0, 6)).In(Paper).Box(0, 0, 0, 5, 4, 0.05f, 0);
        // The cat is drawn lying, facing up. The turn by -90 makes its z point upwards and its
        // face look to -z; the 6 degrees match the tilt of the paper.
        DrawCat(pen.At(new(-4, 8.3f, Front - 0.85f), turn: new(-90, 0, 6)));
        pen.In(0xE0B040, gloss: 0.3f).Disc(new(-4.2f, 10.4f, Front - 0.8f), -Vector3.UnitZ, 0.5f, 0.25f);
        pen.In(0x4F8F9C, gloss: 0.3f).Disc(new(1.6f, 9, Front - 0.7f), -Vector3.UnitZ, 0.7f, 0.3f);
    }

    /// <summary>As a child draws one. Beware.</summary>
    static void DrawCat(Pen pen)
    {
        Paint ginger = new(0xD08A48, 0), ink = new(0x3A3430, 0);
        pen.In(ginger).Disc(default, Vector3.UnitY, 1.1f, 0.02f, segments: 20);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(ginger).Convex(0, new(side * 0.3f, 0, 0.9f), new(side * 1.05f, 0, 0.3f), new(side * 1.1f, 0, 1.5f), new(side * 0.8f, 0.02f, 0.9f));
            pen.In(ink).Disc(new(side * 0.42f, 0.02f, 0.2f), Vector3.UnitY, 0.16f, 0.02f, segments: 10);
            foreach (var tilt in new[] { -12, 12 })
                pen.At(new Vector3(side * 0.9f, 0.03f, -0.3f), turn: new(0, tilt, 0)).In(ink).Box(0, 0, 0, 1.1f, 0.02f, 0.06f, 0);
        }
        pen.In(ink).Disc(new(0, 0.02f, -0.2f), Vector3.UnitY, 0.12f, 0.02f, segments: 8);
    }

    /// <summary>From it all this has come.</summary>
    static void DrawChair(Pen pen)
    {
        var wood = pen.In(new Paint(0xC08A55, 0.2f));
        foreach (var (x, z) in new[] { (-7, -7), (7, -7), (-7, 7), (7, 7) })
            wood.At(x, 0, z).Lathe(24, (0.9f, 0), (1.2f, 0.4f), (1.2f, 2), (0.8f, 2.5f), (1.3f, 3.2f), (1.3f, 3.8f), (0.9f, 4.6f), (1.2f, 10), (1.5f, 18));
        foreach (var z in new[] { -7, 7 })
            wood.Rod(new(-7, 7, z), new(7, 7, z), 0.6f);
        // The seat reaches from 17.9 to 19.3, so the legs, 18 high, end inside it.
        wood.Box(0, 18.6f, 0, 18, 1.4f, 18, 0.5f);
    }
}

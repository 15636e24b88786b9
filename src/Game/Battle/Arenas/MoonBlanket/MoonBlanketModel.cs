using Game.Battlefield.Scenery;
using static Engine.Animation.Ease;

namespace Game.Battle.Arenas.MoonBlanket;

/// <summary>A quilt with a moon and stars on it, between pillows as violet as the night.</summary>
sealed class MoonBlanketModel(BattleMap map) : ToyGround(map)
{
    static readonly Color Pink = Color.Hex(0xF58CCB), Rose = Color.Hex(0xFFA6D8), Night = Color.Hex(0x5637C4), Pillow = Color.Hex(0x7A4DE0);
    static readonly Paint Seam = new(0xFFD2EC, 0), Gold = new(0xFFCB3C, 0, glow: 0.25f), Moon = new(0xFFD440, 0, glow: 0.3f), Hem = new(0xFFFAE8, 0, glow: 0.45f),
        Beam = new(0x22CFCB, 0, glow: 0.8f), Bright = new(0x8CF6EC, 0, glow: 0.9f);

    /// <summary>What is sewn onto the quilt, in metres from the middle: each is there twice.</summary>
    static readonly (Vector2 Place, float Radius)[] Stars = [(new(-24.7f, -12.6f), 2.3f), (new(4, -14), 2.6f), (new(17, -13), 2.9f)];

    /// <summary>How far the moon reaches, in metres.</summary>
    const float MoonRadius = 7.4f;

    protected override int LongestOf(Stuff stuff) => stuff == Stuff.Stone ? 6 : 2;

    protected override void DrawFloor(Pen pen, int x, int z)
    {
        var middle = new Vector2(x % 2 == 0 ? Cell / 2 : -Cell / 2, z % 2 == 0 ? Cell / 2 : -Cell / 2); // of its patch
        pen.In(new Paint((x / 2 + z / 2) % 2 == 0 ? Pink : Rose, 0)).Shaded((place, cloth) => cloth * Full(place.XZ_To_Vector2() - middle)).Sheet(Cell, Cell, 0.5f);
        if (x % 2 == 0)
            pen.At(-Cell / 2, 0.008f, 0).In(Seam).Sheet(0.12f, Cell, 1);
        if (z % 2 == 0)
            pen.At(0, 0.008f, -Cell / 2).In(Seam).Sheet(Cell, 0.12f, 1);
    }

    protected override void DrawThing(Pen pen, Thing thing)
    {
        var size = thing.Size;
        if (thing.IsEdge)
        {
            pen.In(new Paint(Night * (0.95f + 0.1f * Noise.Pick(thing.Seed)), 0)).Cushion(size - new Vector3(0.04f, 0, 0.04f), 0.9f);
            return;
        }
        pen.In(new Paint(Pillow, 0)).Cushion(size - new Vector3(0.1f, 0, 0.1f), 0.7f);
        pen.In(Gold).Piping(size - new Vector3(0.1f, 0, 0.1f), 0.7f, size.Y - 0.7f, 0.08f);
        pen.At(new(0, size.Y + 0.02f, 0), turn: new(0, thing.Upright + 18, 0)).In(Gold).Star(0.32f * size.Z);
    }

    protected override void DrawRamp(Pen pen, int seed) => Wedge(pen.In(new Paint(Pillow, 0)));

    protected override void DrawRoom(Pen pen)
    {
        pen.At(0, -0.9f, 0).In(new Paint(Pink * 0.7f, 0)).Sheet(150, 120, 1.5f);
        foreach (var side in ForBothTeams(pen))
        {
            DrawMoon(side.At(-15.6f, 0, -9.2f));
            var beam = side.At(Saucer.Beam);
            beam.At(0, 0.06f, 0).In(Beam).Round(3);
            beam.At(0, 0.08f, 0).In(Bright).Round(2.3f);
            foreach (var (place, radius) in Stars)
                side.At(new(place.X, 0.02f, place.Y), turn: new(0, 18, 0)).In(Moon).Star(radius);
        }
    }

    /// <summary>It is sewn onto the quilt, too.</summary>
    static void DrawMoon(Pen pen)
    {
        pen.At(0, 0.02f, 0).In(Hem).Round(MoonRadius + 0.25f, square: 1, around: 72);
        pen.At(0, 0.04f, 0).In(Moon).Round(MoonRadius, square: 1, around: 72);
    }

    /// <summary>How light a patch is at a place, as seen from its middle: it is darker where it is sewn on.</summary>
    static float Full(Vector2 place) => 0.88f + 0.12f * Between(0, 1.5f, Cell - MathF.Max(MathF.Abs(place.X), MathF.Abs(place.Y)));
}

using Game.Battlefield.Scenery;
using static Engine.Animation.Ease;

namespace Game.Battle.Arenas.MoonBlanket;

/// <summary>A quilt with stars on it, and pillows as dark as the night.</summary>
sealed class MoonBlanketModel(BattleMap map) : ToyGround(map)
{
    static readonly Color Lilac = Color.Hex(0x8C84D6), LilacLight = Color.Hex(0xA79EE6), Night = Color.Hex(0x30385A), Pillow = Color.Hex(0x70429C);
    static readonly Paint Seam = new(0x5A52A6, 0), Thread = new(0xE6DEFF, 0), Moon = new(0xFFE070, 0, glow: 0.34f), Crater = new(0xF8C450, 0, glow: 0.2f), Rim = new(0xE09C34, 0, glow: 0.1f), Gold = new(0xFFCB3C, 0, glow: 0.25f),
        Star = new(0xFFE27A, 0.1f, glow: 0.55f);

    /// <summary>What is sewn onto the quilt, in metres from the middle: each is there twice.</summary>
    static readonly (Vector2 Place, float Radius)[] Stars = [(new(3, -15), 1.5f), (new(15, -15), 1.3f), (new(27, -9), 1.4f)];

    /// <summary>From the middle of the moon, in metres.</summary>
    static readonly (Vector2 Place, float Radius)[] Craters = [(new(-5.2f, 4.2f), 1.5f), (new(-1.8f, 6.3f), 0.8f), (new(5.6f, 3.6f), 1.3f), (new(3.6f, -5.8f), 1.5f), (new(-1.6f, -6.4f), 0.9f), (new(7, -1.6f), 0.7f)];

    protected override int LongestOf(Stuff stuff) => stuff == Stuff.Stone ? 6 : 2;

    protected override void DrawFloor(Pen pen, int x, int z)
    {
        var middle = new Vector2(x % 2 == 0 ? Cell / 2 : -Cell / 2, z % 2 == 0 ? Cell / 2 : -Cell / 2); // of its patch
        pen.In(new Paint((x / 2 + z / 2) % 2 == 0 ? Lilac : LilacLight, 0)).Shaded((place, cloth) => cloth * Full(place.XZ_To_Vector2() - middle)).Sheet(Cell, Cell, 0.5f);
        if (x % 2 == 0)
            Sew(pen);
        if (z % 2 == 1)
            Sew(pen.At(default, turn: new(0, 90, 0)));
    }

    /// <summary>A seam along the left side of a cell, with stitches on both sides of it.</summary>
    static void Sew(Pen pen)
    {
        const int Stitches = 5;
        pen.At(-Cell / 2, 0.008f, 0).In(Seam).Sheet(0.1f, Cell, 1);
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < Stitches; i++)
                pen.At(side * 0.36f - Cell / 2, 0.012f, ((i + 0.5f) / Stitches - 0.5f) * Cell).In(Thread).Sheet(0.1f, 0.36f, 1);
    }

    protected override void DrawThing(Pen pen, Thing thing)
    {
        var size = thing.Size;
        if (thing.IsEdge)
        {
            pen.In(new Paint(Night * (0.9f + 0.25f * Noise.Pick(thing.Seed)), 0)).Cushion(size - new Vector3(0.04f, 0, 0.04f), 0.9f);
            for (var x = 1.5f; x < size.X; x += 3)
                DrawStar(pen.At(new(x - size.X / 2, size.Y, size.Z * 0.3f * (Noise.Pick(thing.Seed, (int)x) - 0.5f)), turn: new(0, 50 * x, 0)), Star, 0.5f);
            return;
        }
        pen.In(new Paint(Pillow, 0)).Cushion(size - new Vector3(0.1f, 0, 0.1f), 0.7f);
        pen.In(Gold).Piping(size - new Vector3(0.1f, 0, 0.1f), 0.7f, size.Y - 0.7f, 0.08f);
        pen.At(new(0, size.Y + 0.02f, 0), turn: new(0, thing.Upright + 18, 0)).In(Gold).Star(0.32f * size.Z);
    }

    protected override void DrawRamp(Pen pen, int seed) => Wedge(pen.In(new Paint(Pillow, 0)));

    protected override void DrawRoom(Pen pen)
    {
        pen.At(0, -0.9f, 0).In(new Paint(Lilac * 0.7f, 0)).Sheet(150, 120, 1.5f);
        foreach (var side in ForBothTeams(pen))
        {
            DrawMoon(side.At(Rocket.Place));
            foreach (var (place, radius) in Stars)
                side.At(new(place.X, 0.02f, place.Y), turn: new(0, 18 + 7 * place.X, 0)).In(Gold).Star(radius);
            Rocket.Draw(side);
        }
    }

    /// <summary>It is sewn onto the quilt, too.</summary>
    static void DrawMoon(Pen pen)
    {
        const float Radius = 8.6f;
        const int Stitches = 48;
        pen.At(0, 0.02f, 0).In(Moon).Patch(static _ => Radius, square: 1, around: 72);
        for (var i = 0; i < Stitches; i++)
            pen.At(default, turn: new(0, 360f * i / Stitches, 0)).At(0, 0.04f, Radius - 0.35f).In(Crater).Sheet(0.6f, 0.12f, 1);
        foreach (var (place, radius) in Craters)
        {
            pen.At(place.X, 0.04f, place.Y).In(Rim).Round(radius);
            pen.At(place.X + 0.12f * radius, 0.06f, place.Y - 0.12f * radius).In(Crater).Round(0.8f * radius);
        }
    }

    /// <summary>How light a patch is at a place, as seen from its middle: it is darker where it is sewn on.</summary>
    static float Full(Vector2 place) => 0.88f + 0.12f * Between(0, 1.5f, Cell - MathF.Max(MathF.Abs(place.X), MathF.Abs(place.Y)));

    /// <summary>Such as shine at night above beds.</summary>
    static void DrawStar(Pen pen, Paint paint, float radius)
    {
        for (var i = 0; i < 5; i++)
        {
            var ray = pen.At(default, turn: new(0, 72 * i, 0));
            ray.In(paint).Convex(0, new(0, 0, 0), new(-0.36f * radius, 0, 0.3f * radius), new(0.36f * radius, 0, 0.3f * radius), new(0, 0, radius), new(0, 0.03f, 0.25f * radius));
        }
    }
}

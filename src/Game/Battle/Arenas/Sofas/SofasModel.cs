using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Sofas;

/// <summary>Corduroy on one side, linen on the other, and a rug in the gap. Somebody has left her knitting.</summary>
sealed class SofasModel(BattleMap map) : ToyGround(map)
{
    /// <summary>How far the edge of a cushion is bent, in metres.</summary>
    const float Bend = 0.3f;

    static readonly Color Rose = Color.Hex(0xB58E86), Sage = Color.Hex(0x87A193), Ochre = Color.Hex(0xB58B45), Mustard = Color.Hex(0xCDA04A), Rug = Color.Hex(0x8C5A52), Cream = Color.Hex(0xE2D2B4), Wool = Color.Hex(0xD98C7A);
    static readonly uint[] Pillows = [0xB9695A, 0xE0CFAE, 0x55788A, 0xD7A866];

    protected override int LongestOf(Stuff stuff) => stuff == Stuff.Grass ? 3 : 9;

    /// <summary>A woven rug with stripes.</summary>
    protected override void DrawFloor(Pen pen, int x, int z)
    {
        var corner = new Vector3(x, 0, z) * Cell;
        pen.In(new Paint(Rug, 0)).Shaded((place, rug) =>
        {
            var way = MathF.Abs(place.Z + corner.Z + Cell / 2 - Map.Size.Y / 2) % 6;
            var zigzag = MathF.Abs((place.X + corner.X) % 1.5f - 0.75f);
            return (way < 0.5f ? Cream : MathF.Abs(way - 2 - zigzag) < 0.35f ? Cream * 0.92f : MathF.Abs(way - 4.2f) < 0.4f ? Ochre : rug)
                * (0.92f + 0.12f * Noise.Pick((int)((place.X + corner.X) * 5), (int)((place.Z + corner.Z) * 5)));
        }).Sheet(Cell, Cell, 0.25f);
    }

    protected override void DrawThing(Pen pen, Thing thing)
    {
        var fabric = thing.Place.X < 0.5f ? Rose : Sage;
        var size = thing.Size;
        if (thing.Stuff == Stuff.Grass)
        {
            const float Base = 0.8f;
            Weave(pen, fabric * 0.72f).Box(0, Base / 2, 0, size.X - 0.02f, Base, size.Z - 0.02f, 0.05f);
            DrawCushion(pen.At(0, Base, 0), fabric * (0.97f + 0.06f * Noise.Pick(thing.Seed)), size with { Y = size.Y - Base }, Bend, stripes: 0.45f);
        }
        else if (thing.IsEdge && thing.Place.X is > 0.37f and < 0.63f)
            for (var i = 0; i < 3; i++) // what has slid into the gap
                DrawPillow(pen.At((i - 1) * size.X / 3, 0, 0), new(size.X / 3, size.Y, size.Z), thing.Seed + i);
        else if (thing.IsEdge)
            DrawCushion(pen, Mustard, size, 0.75f);
        else
            DrawPillow(pen, size, thing.Seed);
    }

    protected override void DrawRamp(Pen pen, int seed) => Wedge(Weave(pen, Color.Hex(Pillows[seed % Pillows.Length])), 0.2f);

    protected override void DrawRoom(Pen pen)
    {
        pen.At(0, -0.3f, 0).Boards(Map.Theme.Table);
        pen.In(new Paint(Rug, 0)).Box(0, -0.17f, 0, 21, 0.3f, Map.Size.Y + 26, 0.1f);
        for (var x = -10f; x <= 10; x += 0.5f)
            foreach (var end in new[] { -1, 1 })
                pen.In(new Paint(Cream, 0)).Rod(new(x, -0.2f, end * (Map.Size.Y / 2 + 12.9f)), new(x + 0.3f * Noise.Pick((int)(x * 2), end), -0.25f, end * (Map.Size.Y / 2 + 14.4f)), 0.1f, segments: 5);
        DrawKnitting(pen.At(1, 4.9f, Map.Size.Y / 2 + 6.5f));
        foreach (var end in new[] { 0, 180 })
            DrawRemote(pen.At(default, turn: new(0, end, 0)).At(new(3 - Map.Size.X / 2, 4.25f, -4), turn: new(0, 48, 0)));
    }

    static void DrawCushion(Pen pen, Color fabric, Vector3 size, float bend, float stripes = 0)
    {
        Weave(pen, fabric, stripes).Cushion(size - new Vector3(0.04f, 0, 0.04f), bend);
        pen.In(new Paint(fabric * 0.7f, 0)).Piping(size - new Vector3(0.04f, 0, 0.04f), bend, size.Y - bend);
    }

    /// <summary>With a button in its middle, and stripes.</summary>
    static void DrawPillow(Pen pen, Vector3 size, int seed)
    {
        var color = Color.Hex(Pillows[seed % Pillows.Length]);
        DrawCushion(pen, color, size, 0.45f);
        foreach (var side in new[] { -1, 1 })
            pen.In(new Paint(Cream, 0)).Box(side * (size.X / 2 - 0.85f), size.Y + 0.004f, 0, 0.2f, 0.02f, size.Z - 0.9f, 0);
        pen.In(new Paint(Cream, 0.1f)).Disc(new(0, size.Y - 0.02f, 0), Vector3.UnitY, 0.24f, 0.09f);
    }

    /// <summary>Everybody looks for it. It lies on a back cushion, and one end sticks out over the seat.</summary>
    static void DrawRemote(Pen pen)
    {
        pen.In(new Paint(0x3C424E, 0.2f)).Box(0, 0.5f, 0, 3.4f, 1, 11.5f, 0.3f);
        pen.In(new Paint(0x59616F, 0.2f)).Hoop(new(0, 1, 2.4f), Vector3.UnitY, 0.95f, 0.2f, segments: 24);
        pen.In(new Paint(Mustard, 0.3f)).Disc(new(0, 1, 2.4f), Vector3.UnitY, 0.5f, 0.16f, segments: 18);
        pen.In(new Paint(0x5CB08A, 0.3f)).Disc(new(-1, 1, 4.7f), Vector3.UnitY, 0.42f, 0.18f, segments: 18);
        for (var i = 0; i < 12; i++)
            pen.In(new Paint(i < 9 ? Cream : Color.Hex(Pillows[i % 3 + 1]), 0.25f)).Box((i % 3 - 1) * 1, 1.05f, 0.2f - i / 3 * 1.3f, 0.7f, 0.24f, 0.7f, 0.08f);
    }

    /// <summary>A ball of wool with both needles in it, and a thread that has rolled off.</summary>
    static void DrawKnitting(Pen pen)
    {
        const float Radius = 4.8f;
        pen.In(new Paint(Wool * 0.75f, 0)).Ball(default, Radius - 0.1f, segments: 26);
        for (var i = 0; i < 34; i++)
        {
            var axis = new Vector3(Noise.Pick(i / 4, 1) - 0.5f, Noise.Pick(i / 4, 2) - 0.5f, Noise.Pick(i / 4, 3) - 0.5f).Normalised();
            var shift = (i % 4 - 1.5f) * 0.55f;
            pen.In(new Paint(Wool * (0.9f + 0.15f * Noise.Pick(i, 4)), 0)).Hoop(axis * shift, axis, MathF.Sqrt(Radius * Radius - shift * shift), 0.27f, segments: 36);
        }
        foreach (var side in new[] { -1, 1 })
        {
            var way = new Vector3(side * 0.75f, 0.75f, -0.35f).Normalised();
            pen.In(0xC9A26A, gloss: 0.3f).Rod(way * -7, way * 9.5f, 0.24f, segments: 12);
            pen.In(0x55788A, gloss: 0.3f).Ball(way * 9.5f, 0.6f);
        }
        pen.In(new Paint(Wool, 0)).Tube(0.2f, [.. Enumerable.Range(0, 30).Select(static i => new Vector3(3.5f + i * 0.35f, -4.75f, 1.8f * MathF.Sin(i * 0.45f) - 1))]);
    }

    /// <param name="stripes">How light they are, two metres from each other: each has corners enough to be seen.</param>
    static Pen Weave(Pen pen, Color fabric, float stripes = 0) => pen.In(new Paint(fabric, 0)).Shaded((place, color) =>
        Color.Lerp(color, Cream, stripes * Math.Clamp(0.5f + 1.5f * MathF.Cos(place.X * MathF.PI), 0, 1)) * (0.94f + 0.1f * Noise.Pick((int)MathF.Floor(place.X * 3), (int)MathF.Floor(place.Z * 3))));
}

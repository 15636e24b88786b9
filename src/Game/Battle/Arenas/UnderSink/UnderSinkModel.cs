/*
 * Fills in the drawing hooks of ToyGround for the cupboard. DrawThing picks a shape from the
 * thing's kind and size: an edge becomes a board with two pipes, a high brick a pipe, a low one a
 * sponge, and the rest ducks. The static helpers draw around the pen they are handed, so the
 * caller decides where and how a part lies. Brass and DrawValve also serve PipeHeadModel, so
 * changes to them show there as well.
 */
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.UnderSink;

/// <summary>Tiles, white pipes, and what one keeps there: sponges and rubber ducks. Under the trap stands a bucket, for it drips.</summary>
sealed class UnderSinkModel(BattleMap map) : ToyGround(map)
{
    public static readonly Paint Brass = new(0xD8A64A, 0.55f);

    static readonly Color Tile = Color.Hex(0x34A3AA), TileLight = Color.Hex(0x52BFBE), Enamel = Color.Hex(0xF2F8FC);
    static readonly Paint Board = new(0x5E8FD8, 0.12f), Chrome = new(0xC6CFD6, 0.6f), Plastic = new(0x4E86A8, 0.35f), Water = new(0xA9D6DE, 0.7f), Sponge = new(0xF7CC48, 0),
        Rough = new(0x3F9A62, 0), Pore = new(0xD39A2C, 0), Paper = new(0xFFFDF6, 0), Wheel = new(0xE4473A, 0.4f),
        Soap = new(0x5CC4C4, 0.05f), Glint = new(0xE4FAF8, 0.05f), Joints = new(0x8FD6D0, 0.05f);

    /// <summary>How thick a pipe on the floor is: its radius, in metres.</summary>
    const float Bore = 1.25f;

    protected override int LongestOf(Stuff stuff) => 8;

    /// <summary>Large tiles in two tones, and a soap bubble on every fifth.</summary>
    protected override void DrawFloor(Pen pen, int x, int z)
    {
        pen.In(Joints).Sheet(Cell, Cell, 0.75f);
        // The tile is 0.1 smaller than its cell, so the sheet beneath shows as a joint. Each
        // further layer lies 0.006 higher, or the two would flicker.
        pen.At(0, 0.006f, 0).In(new Paint((x + z) % 2 == 0 ? Tile : TileLight, 0.05f)).Sheet(Cell - 0.1f, Cell - 0.1f, 0.75f);
        // A step along x changes the sum by 1, along z by 2, and diagonally by 3 or 1, never by 5,
        // so no two bubbles touch, not even at corners.
        if ((x + 2 * z) % 5 != 0)
            return;
        pen.At(0, 0.012f, 0).In(Joints).Round(1);
        pen.At(0, 0.018f, 0).In(Soap).Round(0.9f);
        pen.At(-0.35f, 0.024f, 0.35f).In(Glint).Round(0.2f);
    }

    protected override void DrawThing(Pen pen, Thing thing)
    {
        var size = thing.Size;
        if (thing.IsEdge)
        {
            // The board reaches from the floor to size.Y - 0.6, and the pipes beside its top are
            // sunk into it. The missing 0.03 keeps its faces off those of its neighbours.
            pen.In(Board).Box(0, size.Y / 2 - 0.3f, 0, size.X - 0.03f, size.Y - 0.6f, size.Z - 0.03f, 0.06f);
            foreach (var side in new[] { -1, 1 })
                DrawPipe(pen.At(0, size.Y - 0.4f, side * 1.45f), size.X, 0.95f, new(Enamel, 0.6f));
        }
        else if (thing.Stuff == Stuff.Brick && size.Y > Block / 2)
        {
            // With its axis at 0.8 and a radius of 1.25, the pipe sinks 0.45 into the floor and
            // its top is at 2.05, where the valve sits.
            DrawPipe(pen.At(0, 0.8f, 0), size.X, Bore, new(Enamel, 0.6f));
            // Only pipes longer than two cells have room for both cloth and valve; one of a single
            // cell gets neither.
            if (size.X > 2 * Cell)
                DrawBandage(pen.At(-1.6f, 0.8f, 0));
            if (size.X > Cell)
                DrawValve(pen.At(size.X / 2 - 2.8f, 2, 0));
        }
        else if (thing.Stuff == Stuff.Brick)
            DrawSponge(pen, size);
        else
            DuckModel.Sit(pen.At(default, turn: new(0, thing.Upright - 70, 0), scale: 1.5f), fineness: 3);
    }

    protected override void DrawRamp(Pen pen, int seed) => Wedge(pen.In(Board));

    protected override void DrawRoom(Pen pen)
    {
        pen.At(0, -0.3f, 0).Boards(Map.Theme.Table);
        DrawBucket(pen.At(4, -0.3f, Map.Size.Y / 2 + 6));
    }

    /// <summary>It lies along x, with a collar at each joint.</summary>
    static void DrawPipe(Pen pen, float length, float radius, Paint metal)
    {
        const float Joint = 6, Hidden = 0.3f, Bare = 0.75f;
        // From here on y runs along the pipe from its left end, so heights in the profiles below
        // are distances along it.
        var pipe = pen.Along(new(-length / 2, 0, 0), Vector3.UnitX);
        // A length of 15 gives stretches from 0, 6 and 12, the last cut off at 15. Each stops 0.3
        // short of its joints, and a collar of 0.7 covers the gap.
        for (var at = 0f; at < length; at += Joint) // the shade of its collars ends beside them, and doesn't run along it
            pipe.In(metal).Lathe(40, (radius, at + Hidden), (radius, at + Bare), (radius, MathF.Min(at + Joint, length) - Bare), (radius, MathF.Min(at + Joint, length) - Hidden));
        // The 0.1 lets a joint right at the end count in spite of rounding, and the clamp keeps
        // the outer collars on the pipe: with a length of 12 they begin at 0, 5.65 and 11.3.
        for (var at = 0f; at <= length + 0.1f; at += Joint)
            pipe.At(0, Math.Clamp(at - 0.35f, 0, length - 0.7f), 0).In(Brass).Lathe(48, (radius, 0), (radius + 0.13f, 0.08f), (radius + 0.16f, 0.35f), (radius + 0.13f, 0.62f), (radius, 0.7f));
    }

    /// <summary>Where a pipe has leaked, somebody has wound cloth around it.</summary>
    static void DrawBandage(Pen pen)
    {
        // The cloth begins at 1.27, just outside Bore, and has to grow with it. The turn by 90
        // lays its axis along the pipe.
        foreach (var (at, slant) in new[] { (-0.4f, 4f), (0.3f, -3f) })
            pen.At(new(at, 0, 0), turn: new(0, slant, 90)).In(Paper).Lathe(28, (1.27f, -0.5f), (1.36f, -0.42f), (1.36f, 0.42f), (1.27f, 0.5f));
    }

    public static void DrawValve(Pen pen)
    {
        pen.In(Brass).Lathe(16, (0.4f, 0), (0.26f, 0.25f), (0.26f, 0.6f), (0, 0.62f));
        pen.In(Wheel).Hoop(new(0, 0.55f, 0), Vector3.UnitY, 0.85f, 0.15f, segments: 36);
        // Two bars, 90 degrees apart, make the four spokes.
        foreach (var turn in new[] { 30, 120 })
            pen.At(new(0, 0.72f, 0), turn: new(0, turn, 0)).In(Wheel).Sheet(1.5f, 0.26f, 2);
    }

    /// <summary>Its rough side down.</summary>
    static void DrawSponge(Pen pen, Vector3 size)
    {
        const float Felt = 0.5f;
        pen.In(Rough).Cushion(size with { Y = Felt }, 0.1f);
        // The soft part begins 0.1 inside the felt, so no gap shows, and is made higher by as
        // much, so that its top is still at size.Y.
        pen.At(0, Felt - 0.1f, 0).In(Sponge).Cushion(new(size.X - 0.35f, size.Y - Felt + 0.1f, size.Z - 0.35f), 0.2f);
        foreach (var (x, z, radius) in new[] { (-0.36f, 0.2f, 0.28f), (-0.22f, -0.26f, 0.17f), (-0.1f, 0.12f, 0.14f), (0.03f, -0.12f, 0.3f),
            (0.17f, 0.25f, 0.2f), (0.3f, -0.2f, 0.15f), (0.39f, 0.14f, 0.26f) })
            pen.At(x * size.X, size.Y + 0.02f, z * size.Z).In(Pore).Round(radius);
    }

    /// <summary>And the trap above it.</summary>
    static void DrawBucket(Pen pen)
    {
        // The profile climbs the outside, crosses the rim and comes down inside only to 7, where
        // it closes: a raised bottom just below the water at 7.4.
        pen.In(Plastic).Lathe(48, (5.2f, 0), (6.4f, 8.6f), (6.8f, 8.7f), (6.8f, 9.2f), (6.3f, 9.2f), (6, 7), (0, 7));
        pen.In(Water).Lathe(48, (6.1f, 7.4f), (0, 7.42f));
        foreach (var radius in new[] { 0.8f, 1.8f, 3.1f })
            pen.In(Board).Hoop(new(0.6f, 7.42f, 0.4f), Vector3.UnitY, radius, 0.06f, segments: 40);
        // The handle is a half circle at one height, folded down towards -z. The pattern always
        // matches and only names the sine and cosine, so default is never used.
        pen.In(Chrome).Tube(0.22f, [.. Enumerable.Range(0, 19).Select(static i => MathF.SinCos(MathF.PI * i / 18) is var way ? new Vector3(6.9f * way.Cos, 8.9f, -7.4f * way.Sin) : default)]);
        // The trap hangs from (13, 11) through (9, 7) to (5, 11), and the two brass rings below
        // sit on those ends, so they have to move with it.
        pen.In(Chrome).Taper(1.9f, 1.9f, 24, [.. Enumerable.Range(0, 17).Select(static i => MathF.SinCos(MathF.PI * i / 16) is var way ? new Vector3(9 + 4 * way.Cos, 11 - 4 * way.Sin, 3) : default)]);
        pen.In(Brass).Hoop(new(5, 11, 3), Vector3.UnitY, 2.1f, 0.5f, segments: 30);
        pen.In(Brass).Hoop(new(13, 11, 3), Vector3.UnitY, 2.1f, 0.5f, segments: 30);
    }
}

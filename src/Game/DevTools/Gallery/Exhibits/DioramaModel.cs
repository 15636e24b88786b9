/*
 * Models a small landscape whose shape and colours both come from PoolDepth. GroundHeight turns
 * that depth into the height of the ground, GroundColor into the change from grass to sand, so the
 * beach follows the shore when the pool is moved or resized. Draw lays the ground first, then adds
 * the wall, the tree and some stones with the same pen.
 */
namespace Game.DevTools.Gallery.Exhibits;

/// <summary>A tray of ground with a pool and a few walls, to try light on.</summary>
public sealed class DioramaModel : Model
{
    const float Width = 22, Depth = 13;

    /// <summary>Where the pool is, and its size.</summary>
    public static readonly Vector3 PoolPlace = new(6.6f, -0.16f, 1.4f);
    /// <summary>
    /// The second number is the length along z. PoolDepth halves both, so they are full lengths
    /// from shore to shore, and neither may be zero.
    /// </summary>
    public static readonly Vector2 PoolSize = new(6.4f, 5.2f);

    static readonly Color Grass = Color.Hex(0x6F9149), DryGrass = Color.Hex(0xA9A765), Sand = Color.Hex(0xE9D29C);

    protected override Baking Baking => Baking.Scenery;

    /// <summary>How deep the ground lies below the water, in metres.</summary>
    /// <param name="place">From the middle of the pool.</param>
    public static float PoolDepth(Vector2 place)
    {
        // Becomes 0 in the middle and 1 at the edge along each axis, so one formula serves both
        // lengths.
        var fromEdge = Vector2.Abs(place) / (PoolSize / 2);
        // The fourth power makes a rectangle with well-rounded corners, and the noise makes its
        // shore uneven.
        var round = MathF.Pow(MathF.Pow(fromEdge.X, 4) + MathF.Pow(fromEdge.Y, 4), 0.25f) + 0.16f * (Noise.Smooth(new(place.X, 0, place.Y)) - 0.5f);
        // The water line is where round is 0.86. Leaving the noise aside, the middle is 0.86 * 2.2
        // = 1.89 deep, while the edge, with round at 1, gives -0.31: below zero means land above
        // the water.
        return (0.86f - round) * 2.2f;
    }

    protected override void Draw(Pen pen)
    {
        DrawGround(pen.In(0xFFFFFF, gloss: 0).Shaded(GroundColor));
        DrawWall(pen);
        DrawTree(pen.At(-8.6f, 0, 3.8f));
        for (var i = 0; i < 4; i++)
            pen.In(0x9A968C, gloss: 0.04f).Blob(new(Noise.Pick(i) * 18 - 9, 0.05f, Noise.Pick(i, 1) * 4 - 5.6f), new(0.3f, 0.2f, 0.26f), seed: i);
    }

    /// <summary>
    /// Starts from the water's height of -0.16 and stops at 0, so the land stays level. A depth of
    /// -0.31 would give 0.15 and is cut to 0; the slope to the pool begins where the depth passes
    /// -0.16.
    /// </summary>
    static float GroundHeight(float x, float z) => Math.Min(0, -0.16f - PoolDepth(new(x - PoolPlace.X, z - PoolPlace.Z)));

    static Color GroundColor(Vector3 point, Color paint)
    {
        var grass = Color.Lerp(Grass, DryGrass, Noise.Rough(point * 0.35f) * 2.4f - 0.9f);
        // The share of sand reaches 1 at a depth of -0.05, just above the water, and falls to 0 at
        // -0.55, where grass takes over.
        return Color.Lerp(grass, Sand, PoolDepth(new(point.X - PoolPlace.X, point.Z - PoolPlace.Z)) * 2 + 1.1f);
    }

    static void DrawGround(Pen pen)
    {
        const int Columns = 60, Rows = 36;
        for (var row = 0; row <= Rows; row++)
            for (var column = 0; column <= Columns; column++)
            {
                var (x, z) = (((float)column / Columns - 0.5f) * Width, ((float)row / Rows - 0.5f) * Depth);
                // The heights on both sides are taken 0.2 apart, the same as the upward part, so
                // the vector stands square on the slope; level ground gives one that points
                // straight up.
                var slope = new Vector3(GroundHeight(x - 0.1f, z) - GroundHeight(x + 0.1f, z), 0.2f, GroundHeight(x, z - 0.1f) - GroundHeight(x, z + 0.1f));
                var corner = pen.Corner(new(x, GroundHeight(x, z), z), slope.Normalised());
                // The first row and column have no neighbours behind them. A row holds Columns + 1
                // = 61 corners, so corner - 61 is the same column one row back. This counts on
                // corners being numbered in the order of these loops, with none added in between.
                if (row > 0 && column > 0)
                    pen.Quad(corner - Columns - 2, corner - Columns - 1, corner, corner - 1);
            }
        // The ground's shading is taken off first, or the tray would get the colours of grass and
        // sand.
        pen.Shaded(null).In(0x8F5F3C, gloss: 0).Box(0, -1.2f, 0, Width + 0.1f, 1.7f, Depth + 0.1f, 0.12f);
    }

    static void DrawWall(Pen pen)
    {
        for (var layer = 0; layer < 5; layer++)
            for (var brick = 0; brick < 6; brick++)
            {
                var shade = Color.Lerp(Color.Hex(0xB5553A), Color.Hex(0xDE8A5E), Noise.Pick(layer, brick));
                // Odd layers move by 0.41, half the step of 0.82, so that the joints don't line
                // up. A brick is 0.78 long, which leaves a gap of 0.04.
                pen.In(new Paint(shade, 0.05f)).Box(-5.4f + brick * 0.82f + layer % 2 * 0.41f, 0.2f + layer * 0.4f, 4.6f, 0.78f, 0.37f, 0.9f, 0.025f);
            }
    }

    static void DrawTree(Pen pen)
    {
        pen.In(0x9C6B3F, gloss: 0.02f).Lathe(9, (0.3f, 0), (0.2f, 0.5f), (0.17f, 1.6f));
        // A step of 2.1 radians, about 120 degrees, spreads the balls round the trunk while they
        // climb from 2.1 to 2.94 and shrink from 0.85 to 0.61.
        for (var i = 0; i < 4; i++)
            pen.In(new Paint(i % 2 == 0 ? 0x5F9A42 : 0x79AE4Cu, gloss: 0, sway: 0.06f)).Blob(
                new(MathF.Sin(i * 2.1f) * 0.5f, 2.1f + i * 0.28f, MathF.Cos(i * 2.1f) * 0.5f), new(0.85f - i * 0.08f), seed: i);
    }
}

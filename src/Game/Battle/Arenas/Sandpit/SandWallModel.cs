/*
 * Draws wall, battlements and heap as separate pieces, so that each can be shown or hidden alone
 * as the wall crumbles. All share one sand paint, whose grain comes from noise at the place.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Sandpit;

/// <summary>Wet sand, patted flat, with battlements on both sides.</summary>
sealed class SandWallModel : Model
{
    /// <summary>Metres.</summary>
    public static readonly Vector3 Size = new(BattleMap.CellSize, BattleMap.BlockHeight - 0.1f, BattleMap.CellSize);

    public static readonly Color Wet = Color.Hex(0xCC7430);

    /// <summary>Where one walks behind the battlements.</summary>
    static readonly Paint Trodden = new(0xDE8A3E, 0);

    const float Merlon = 0.55f;

    protected override void Draw(Pen pen)
    {
        // Lowered by a merlon, so that wall and battlements together reach the full height.
        var wall = Size with { Y = Size.Y - Merlon };
        var foot = pen.Piece("wall");
        Sand(foot).Cushion(wall, 0.12f);
        foot.At(0, wall.Y + 0.01f, 0).In(Trodden).Sheet(Size.X, Size.Z - 1.5f, Size.X);
        var battlements = pen.Piece("battlements", at: new(0, wall.Y, 0));
        // Whole division splits six into two rows of three: i = 4 gives x = 0 in the row at
        // positive z. They sink 0.03 into the wall, which leaves no gap.
        for (var i = 0; i < 6; i++)
            Sand(battlements.At(i % 3 - 1, -0.03f, (i / 3 * 2 - 1) * (Size.Z / 2 - 0.32f))).Box(0, Merlon / 2, 0, 0.62f, Merlon, 0.6f, 0.1f, topWidth: 0.88f, topDepth: 0.88f);
        var heap = Sand(pen.Piece("heap"));
        for (var i = 0; i < 14; i++)
        {
            // The root keeps clumps from crowding the middle, as area grows with the square of the
            // distance.
            var (far, way) = (1.25f * MathF.Sqrt(Noise.Pick(i, 1)), MathF.SinCos(i * 2.4f));
            heap.Blob(new(way.Cos * far, 0, way.Sin * far), new(0.35f + 0.5f * Noise.Pick(i, 3), 0.06f + 0.12f * Noise.Pick(i, 4), 0.35f + 0.5f * Noise.Pick(i, 5)), fineness: 2, dents: 0.4f, seed: i);
        }
    }

    /// <summary>Grains, and darker where it is still wet.</summary>
    public static Pen Sand(Pen pen) => pen.In(new Paint(Wet, 0)).Shaded(static (place, sand) => sand * (0.95f + 0.1f * Noise.Rough(place * 2.3f)));
}

/*
 * Draws the moon room, with the stars, the stand and the cut piece fixed, and the moon as a piece
 * named spinner that DollsRoom turns. The stand and the moon are drawn by different methods, so
 * their x and z must be kept equal by hand.
 */
using Game.Battlefield.Scenery;

namespace Game.Garage.Home.House;

/// <summary>Among stars turns a moon of cheese, from which somebody has cut a piece.</summary>
sealed class MoonRoom(float middle) : RoomModel(middle)
{
    static readonly Paint Cheese = new(0xF6C544, 0.1f), Hole = new(0xC98F2A, 0.05f);

    protected override uint Wall => 0x3B3F86;
    protected override uint Floor => 0x6C6F95;
    protected override uint Door => 0xD9A23E;

    protected override void DrawWall(Pen pen)
    {
        foreach (var (x, y, size) in new[] { (-0.8f, 1.44f, 0.09f), (-0.45f, 1.74f, 0.12f), (-0.2f, 1.3f, 0.06f), (0.3f, 1.84f, 0.08f), (0.8f, 1.82f, 0.1f),
            (-0.2f, 0.5f, 0.07f), (0.9f, 0.86f, 0.06f) })
            pen.At(new(x, y, -0.012f), turn: new(-90, 0, 0)).In(new Paint(0xFFE48A, glow: 0.3f)).Star(size);
    }

    protected override void Furnish(Pen pen)
    {
        pen.At(0.42f, 0, 0.96f).In(0x8A5B3A, gloss: 0.2f).Lathe(20, (0.2f, 0), (0.18f, 0.04f), (0.04f, 0.07f), (0.03f, 0.16f));
        pen.At(-0.12f, 0, 0.8f).In(Cheese).Convex(0.012f, new(-0.12f, 0, 0), new(0.14f, 0, -0.06f), new(0.1f, 0, 0.14f), new(-0.12f, 0.16f, 0), new(0.14f, 0.16f, -0.06f), new(0.1f, 0.16f, 0.14f));
        // One z does for both holes, as the front of the wedge slants from 0.8 to 0.74 and passes
        // close to 0.772.
        foreach (var (x, y) in new[] { (-0.14f, 0.1f), (-0.06f, 0.05f) })
            pen.In(Hole).Ball(new(x, y, 0.772f), 0.026f, segments: 8);
    }

    /// <summary>The moon, with a flag of its own.</summary>
    protected override void DrawLiving(Pen pen)
    {
        const float Radius = 0.3f;
        // The origin is the centre of the ball, so it turns on the spot. Its lowest point, 0.15,
        // sits just inside the stand, which ends at 0.16.
        pen = pen.Piece("spinner", At(new(0.42f, 0.15f + Radius, 0.96f)));
        pen.In(Cheese).Ball(default, Radius, segments: 28);
        for (var i = 0; i < 14; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * 2.4f); // they lie evenly all around
            // Falls from 0.86 to about -0.86, so the roots below never get a negative number.
            // Equal steps in height cut equal areas from a ball, which keeps the holes even.
            var height = 0.86f - i * 0.132f;
            var way = new Vector3(cosine * MathF.Sqrt(1 - height * height), height, sine * MathF.Sqrt(1 - height * height));
            // Way has length 1. The flat disc is sunk by 0.006 because the ball curves away under
            // its rim: 0.063 from the axis it has fallen to about 0.293.
            pen.In(Hole).Disc(way * (Radius - 0.006f), way, 0.035f + 0.028f * Noise.Pick(i, 5), 0.008f, segments: 12);
        }
        pen.In(0xF1E4C8).Rod(new(0.06f, Radius - 0.02f, 0), new(0.06f, Radius + 0.17f, 0), 0.008f, segments: 6);
        pen.In(0x3F8FD0).Box(0.115f, Radius + 0.13f, 0, 0.11f, 0.07f, 0.008f, 0);
    }
}

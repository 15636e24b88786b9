/*
 * Draws the kitchen: a tiled wall with a shelf, the furniture, and the cat. The cat is a piece
 * named sleeper, which DollsRoom stretches in height to make it breathe. Everything else is drawn
 * in DrawWall and Furnish and keeps still.
 */
namespace Game.Garage.Home.House;

/// <summary>On its tiles stand a fridge and a table with cheese, and before them sleeps a cat.</summary>
sealed class KitchenRoom(float middle) : RoomModel(middle)
{
    protected override uint Wall => 0xA9D1BE;
    protected override uint Floor => 0xEFE8D8;
    protected override uint Door => 0xD0823C;

    protected override void DrawWall(Pen pen)
    {
        pen.In(0xF3EFE2, gloss: 0.3f).Box(0, 0.45f, -0.005f, Width, 0.9f, 0.01f, 0);
        // The border covers the upper edge of the tiles at 0.9, as it reaches from 0.895 to 0.945.
        pen.In(0x4F86A8, gloss: 0.3f).Box(0, 0.92f, -0.01f, Width, 0.05f, 0.02f, 0);
        pen.In(0x9C6B42).Box(-0.63f, 1.42f, -0.08f, 0.6f, 0.03f, 0.16f, 0.01f);
        // The jars stand at 1.435, the top of the shelf: 1.42 plus half of 0.03.
        foreach (var (x, color) in new[] { (-0.84f, 0xC9473Cu), (-0.66f, 0xE0B13Eu), (-0.48f, 0x4F86A8u) })
            pen.At(x, 1.435f, -0.08f).In(color, gloss: 0.45f).Lathe(14, (0.065f, 0), (0.065f, 0.17f), (0, 0.17f));
    }

    protected override void Furnish(Pen pen)
    {
        // Draws only every second field of a board of 10 by 6: k starts at 0 in even columns and
        // at 1 in odd ones. The floor's own colour shows as the other fields.
        for (var i = 0; i < 10; i++)
            for (var k = i % 2; k < 6; k += 2)
                pen.In(0x5C93AE, gloss: 0.1f).Box((i - 4.5f) * 0.2f, 0.002f, (k + 0.5f) * Depth / 6, 0.2f, 0.006f, Depth / 6, 0);
        pen.In(0xF2F0EA, gloss: 0.4f).Box(0.78f, 0.46f, 1.06f, 0.36f, 0.92f, 0.36f, 0.05f);
        pen.In(0xC8CCD0, gloss: 0.6f).Box(0.64f, 0.62f, 0.86f, 0.03f, 0.2f, 0.03f, 0.01f);
        pen.In(0x9FA6AA).Box(0.78f, 0.4f, 0.878f, 0.35f, 0.012f, 0.01f, 0);
        pen.In(0xB57A46).Box(0.18f, 0.46f, 1.02f, 0.62f, 0.05f, 0.38f, 0.015f);
        // The legs end at 0.45, inside the table top, which begins at 0.435.
        foreach (var (x, z) in new[] { (-0.08f, 0.88f), (0.44f, 0.88f), (-0.08f, 1.16f), (0.44f, 1.16f) })
            pen.In(0xB57A46).Rod(new(x, 0, z), new(x, 0.45f, z), 0.028f, segments: 8);
        // A wedge: three corners on the table top at 0.485, and the same three again at 0.66.
        pen.In(0xF6C544, gloss: 0.1f).Convex(0.01f, new(-0.02f, 0.485f, 0.92f), new(0.26f, 0.485f, 0.9f), new(0.2f, 0.485f, 1.14f), new(-0.02f, 0.66f, 0.92f),
            new(0.26f, 0.66f, 0.9f), new(0.2f, 0.66f, 1.14f));
    }

    /// <summary>The cat.</summary>
    protected override void DrawLiving(Pen pen)
    {
        // The origin is on the floor, so a breath lifts the back of the cat but not its underside.
        pen = pen.Piece("sleeper", At(new(0.34f, 0, 0.72f)));
        Paint fur = new(0xE08A3C, 0), light = new(0xF6DDB4, 0);
        pen.In(fur).Blob(new(0, 0.1f, 0), new(0.2f, 0.13f, 0.13f), dents: 0.04f);
        pen.In(fur).Ball(new(-0.17f, 0.12f, -0.05f), 0.095f);
        pen.In(light).Ball(new(-0.2f, 0.1f, -0.12f), 0.04f, segments: 10);
        // Cones with six sides. They start at 0.18, inside the head, whose top is at 0.215.
        foreach (var x in new[] { -0.23f, -0.12f })
            pen.At(x, 0.18f, -0.04f).In(fur).Lathe(6, (0.035f, 0), (0, 0.075f));
        pen.In(light).Tube(0.03f, new(0.17f, 0.06f, -0.02f), new(0.2f, 0.04f, -0.12f), new(0.08f, 0.035f, -0.16f), new(-0.02f, 0.035f, -0.15f));
    }
}

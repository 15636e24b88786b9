/*
 * Draws a board, a row of hanging triangles in two colours, and a disc and two slanting legs at
 * each end. The top lies at y = 0, so all the rest reaches down from there, the legs to -0.6.
 */
namespace Game.Garage.Shells;

/// <summary>A board on two trestles, as at a fair. The middle of its top is the origin.</summary>
sealed class ShelfModel : Model
{
    /// <summary>Metres.</summary>
    const float Length = 2.3f, Depth = 0.46f, Thickness = 0.07f, Legs = 0.6f;

    static readonly Paint Red = new(0xD9573C, 0.1f), Cream = new(0xF3E3C2, 0.1f), Brass = new(0xE8B45A, 0.5f);

    protected override void Draw(Pen pen)
    {
        pen.In(0xC08A58, 0.08f).Shaded(Grain).Box(0, -Thickness / 2, 0, Length, Thickness, Depth, 0.015f);
        const int Flags = 18;
        for (var i = 0; i < Flags; i++) // a valance below its edge
        {
            // The middle of flag i. The flags share 2.24 of the 2.3, so the first begins at -1.12,
            // 0.03 inside the board's end.
            var x = ((i + 0.5f) / Flags - 0.5f) * (Length - 0.06f);
            var half = (Length - 0.06f) / Flags / 2;
            pen.In(i % 2 == 0 ? Red : Cream).Convex(0.004f, from z in new[] { -Depth / 2 + 0.02f, -Depth / 2 + 0.035f }
                                                            from point in new Vector2[] { new(x - half, -Thickness), new(x + half, -Thickness), new(x, -Thickness - 0.13f) }
                                                            select new Vector3(point, z));
        }
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(Brass).Disc(new(side * (Length / 2 - 0.07f), -Thickness / 2, -Depth / 2), -Vector3.UnitZ, 0.018f, 0.012f);
            // Feet stand wider than tops: x goes from 0.91 to 0.99, z from 0.085 to 0.17.
            foreach (var z in new[] { -0.17f, 0.17f })
                pen.In(0x9C6A40, 0.05f).Shaded(Grain).Rod(new(side * (Length / 2 - 0.24f), -Thickness, z * 0.5f), new(side * (Length / 2 - 0.16f), -Legs, z), 0.035f);
        }
    }

    /// <summary>
    /// Noise changes far faster along z than along x, so the streaks run lengthways.
    /// </summary>
    static Color Grain(Vector3 at, Color wood) => wood * (0.88f + 0.2f * Noise.Rough(new(at.X * 1.1f, 3, at.Z * 14)));
}

/*
 * Draws a parcel that stands on y = 0 with its front towards -Z. Draw lays down the wrapped body
 * first, then the fold, the string with its bow, and the label, each standing out a little from
 * what lies below it. Creases varies the brown of the body from point to point.
 */
namespace Game.Garage.Rooms;

/// <summary>Something in brown paper, tied up with string, with a stamp and an address: who is in it has still to come out. Its front looks back.</summary>
sealed class ParcelModel : Model
{
    /// <summary>Metres.</summary>
    const float Width = 0.74f, Height = 0.56f, Depth = 0.56f;

    static readonly Paint Paper = new(0xC99A63, 0.04f), Fold = new(0xB08048, 0.03f), String = new(0xE5482F, 0.15f), White = new(0xFFF8EA, 0.1f), Ink = new(0x2C3350, 0.1f), Stamp = new(0x2E7FE0, 0.1f);

    protected override void Draw(Pen pen)
    {
        pen.In(Paper).Shaded(Creases).Box(0, Height / 2, 0, Width, Height, Depth, 0.03f);
        // Two copies of one triangle, 0.008 apart in z, give the fold its thickness.
        pen.In(Fold).Convex(0.003f, from z in new[] { -Depth / 2 - 0.004f, -Depth / 2 + 0.004f }
                                    from point in new Vector2[] { new(-Width / 2 + 0.03f, Height - 0.02f), new(Width / 2 - 0.03f, Height - 0.02f), new(0, Height * 0.62f) }
                                    select new Vector3(point, z));
        // Just the string from front to back is deeper than wide (0.58 against 0.035), so it alone
        // also gets a strip down the front.
        foreach (var (x, z, width, depth) in new[] { (-0.17f, 0f, 0.035f, Depth + 0.02f), (0f, 0.05f, Width + 0.02f, 0.035f) })
        {
            pen.In(String).Box(x, Height + 0.004f, z, width, 0.02f, depth, 0.006f);
            if (depth > width)
                pen.In(String).Box(x, Height / 2, -Depth / 2 - 0.004f, width, Height + 0.01f, 0.02f, 0.006f);
        }
        pen.OnBothSides(static half => half.In(String).Tube(0.018f, [.. Enumerable.Range(0, 15).Select(static i =>
        {
            // The sine is 0 at both ends, so the loop closes at x = 0; at i = 7 it is 0.2 out and
            // 0.09 up.
            var (sine, cosine) = MathF.SinCos(MathF.PI * i / 14);
            return new Vector3(0.2f * sine, Height + 0.02f + 0.09f * sine * sine, 0.05f + 0.12f * sine * cosine);
        })]));
        var label = pen.At(0.13f, 0.2f, -Depth / 2 - 0.004f);
        label.In(White).Box(0, 0, 0, 0.36f, 0.22f, 0.01f, 0.002f);
        // Each line is 0.024 shorter and its middle 0.012 further left, so they share a left edge
        // at x = -0.14.
        for (var i = 0; i < 3; i++)
            label.In(Ink).Box(-0.05f - 0.012f * i, 0.05f - 0.05f * i, -0.006f, 0.18f - 0.024f * i, 0.013f, 0.004f, 0);
        label.In(Stamp).Box(0.12f, 0.045f, -0.006f, 0.075f, 0.09f, 0.006f, 0);
        label.In(White).Disc(new(0.12f, 0.045f, -0.009f), -Vector3.UnitZ, 0.024f, 0.004f, segments: 5);
    }

    static Color Creases(Vector3 at, Color paper) => paper * (0.9f + 0.16f * Noise.Rough(at * 6));
}

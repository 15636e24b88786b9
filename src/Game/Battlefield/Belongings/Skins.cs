namespace Game.Battlefield.Belongings;

/// <summary>Where things lie on a round head or body: an egg around the origin, which looks along z.</summary>
static class Skins
{
    /// <summary>The place on its front that is so far to the right and up from its middle.</summary>
    /// <param name="half">Of the egg: from its middle to its skin, along each axis.</param>
    public static Vector3 Front(this Vector3 half, float x, float y) => new(x, y, half.Z * MathF.Sqrt(1 - x * x / (half.X * half.X) - y * y / (half.Y * half.Y)));

    /// <summary>A pen at the same place, whose y leads away from the skin.</summary>
    public static Pen OnFront(this Pen pen, Vector3 half, float x, float y) => pen.Along(half.Front(x, y), half.Front(x, y) / half / half);

    /// <summary>Directions all over a ball, from its top down: for spines. They are evenly apart, and form no rows.</summary>
    public static IEnumerable<Vector3> Spokes(int count)
    {
        const float Golden = 2.39996f; // radians from one to the next
        for (var i = 0; i < count; i++)
        {
            var height = 1 - (2 * i + 1f) / count;
            var (sine, cosine) = MathF.SinCos(Golden * i);
            yield return new(cosine * MathF.Sqrt(1 - height * height), height, sine * MathF.Sqrt(1 - height * height));
        }
    }
}

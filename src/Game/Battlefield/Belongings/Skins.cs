namespace Game.Battlefield.Belongings;

/// <summary>Where things lie on a round head or body: an egg around the origin, which looks along z.</summary>
static class Skins
{
    /// <summary>The place on its front that is so far to the right and up from its middle.</summary>
    /// <param name="half">Of the egg: from its middle to its skin, along each axis.</param>
    public static Vector3 Front(this Vector3 half, float x, float y) => new(x, y, half.Z * MathF.Sqrt(1 - x * x / (half.X * half.X) - y * y / (half.Y * half.Y)));

    /// <summary>A pen at the same place, whose y leads away from the skin.</summary>
    public static Pen OnFront(this Pen pen, Vector3 half, float x, float y) => pen.Along(half.Front(x, y), half.Front(x, y) / half / half);
}

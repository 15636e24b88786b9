namespace Game.Ai.Navigation;

/// <summary>A piece of the ground as navigation sees it: an upright prism with a flat bottom and a plane top.</summary>
public readonly struct NavSolid
{
    /// <summary>Metres; what is thinner could be missed.</summary>
    public const float Least = 0.6f;

    readonly Vector2 a, b, c, d; // the corners from above, counter-clockwise
    readonly bool isAligned;

    NavSolid(Vector3 baseCentre, Vector3 size, float yaw, bool isDrivable, float slope)
    {
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(yaw));
        var (centre, x, z) = (new Vector2(baseCentre.X, baseCentre.Z), new Vector2(cosine, -sine), new Vector2(sine, cosine));
        var (halfX, halfZ) = (x * (size.X / 2), z * (size.Z / 2));
        (a, b, c, d) = (centre - halfX - halfZ, centre + halfX - halfZ, centre + halfX + halfZ, centre - halfX + halfZ);
        (Min, Max) = (Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)));
        isAligned = MathF.Abs((b - a).X * (b - a).Y) < 1e-4f;
        var middle = baseCentre.Y + size.Y - slope * size.X / 2;
        (Bottom, Top, IsDrivable) = (baseCentre.Y, new(middle - slope * Vector2.Dot(x, centre), slope * x.X, slope * x.Y), isDrivable);
    }

    /// <summary>Whether tanks drive on top. What does not let them, such as water, only cuts a hole into the ground.</summary>
    public bool IsDrivable { get; }

    /// <summary>The rectangle around it, seen from above.</summary>
    internal Vector2 Min { get; }

    /// <inheritdoc cref="Min"/>
    internal Vector2 Max { get; }

    internal float Bottom { get; }
    internal NavPlane Top { get; }

    /// <summary>A box that stands on the middle of its base.</summary>
    public static NavSolid Box(Vector3 baseCentre, Vector3 size, float yaw = 0, bool isDrivable = true) => new(baseCentre, size, yaw, isDrivable, slope: 0);

    /// <summary>A wedge whose top climbs to its right, from the base to the full height.</summary>
    public static NavSolid Ramp(Vector3 baseCentre, Vector3 size, float yaw = 0) => new(baseCentre, size, yaw, isDrivable: true, size.Y / size.X);

    /// <summary>Whether a point that lies between <see cref="Min"/> and <see cref="Max"/> is over it.</summary>
    internal bool Covers(Vector2 point) => isAligned || IsLeft(a, b, point) && IsLeft(b, c, point) && IsLeft(c, d, point) && IsLeft(d, a, point);

    static bool IsLeft(Vector2 from, Vector2 to, Vector2 point) => Cross(to - from, point - from) >= -1e-3f;

    /// <summary>Above 0 if v lies to the left of u.</summary>
    internal static float Cross(Vector2 u, Vector2 v) => u.X * v.Y - u.Y * v.X;
}

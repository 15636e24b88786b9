namespace Engine;

/// <summary>The smallest upright box around something, in metres.</summary>
public readonly record struct Bounds(Vector3 Min, Vector3 Max)
{
    /// <summary>Around nothing. Joining it with others leaves them as they are.</summary>
    public static readonly Bounds None = new(new(float.PositiveInfinity), new(float.NegativeInfinity));

    public bool IsNone => Min.X > Max.X;
    public Vector3 Center => (Min + Max) / 2;
    public Vector3 Size => Max - Min;

    public Bounds With(Vector3 point) => new(Vector3.Min(Min, point), Vector3.Max(Max, point));
    public Bounds With(Bounds other) => new(Vector3.Min(Min, other.Min), Vector3.Max(Max, other.Max));

    /// <summary>Whether a straight way leads through the egg that fills it: most things are round, and reach into no corner of the box around them.</summary>
    public bool IsPierced(Vector3 from, Vector3 to)
    {
        var (first, way) = ((from - Center) / Size, (to - from) / Size); // measured so, it is a ball
        return (first + way * Math.Clamp(-Vector3.Dot(first, way) / way.LengthSquared(), 0, 1)).Length() < 0.5f;
    }

    /// <summary>The upright box around this one when it has been moved and turned.</summary>
    public Bounds In(in Matrix4x4 place)
    {
        if (IsNone)
            return None;
        var center = Vector3.Transform(Center, place);
        var half = Size / 2;
        var reach = Vector3.Abs(new Vector3(place.M11, place.M12, place.M13)) * half.X
            + Vector3.Abs(new Vector3(place.M21, place.M22, place.M23)) * half.Y
            + Vector3.Abs(new Vector3(place.M31, place.M32, place.M33)) * half.Z;
        return new(center - reach, center + reach);
    }
}

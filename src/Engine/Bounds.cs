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

    /// <summary>Whether a straight way leads through it.</summary>
    public bool Cuts(Vector3 from, Vector3 to)
    {
        var (first, last) = (0f, 1f);
        for (var axis = 0; axis < 3; axis++)
        {
            var way = to[axis] - from[axis];
            if (way == 0 && (from[axis] < Min[axis] || from[axis] > Max[axis]))
                return false;
            if (way == 0)
                continue;
            var (one, other) = ((Min[axis] - from[axis]) / way, (Max[axis] - from[axis]) / way);
            (first, last) = (Math.Max(first, Math.Min(one, other)), Math.Min(last, Math.Max(one, other)));
        }
        return first <= last;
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

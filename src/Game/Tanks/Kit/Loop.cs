namespace Game.Tanks.Kit;

/// <summary>A closed way through some points.</summary>
sealed class Loop(Vector2[] points)
{
    public float Length { get; } = points.Select((point, i) => Vector2.Distance(point, points[(i + 1) % points.Length])).Sum();

    /// <summary>The point that one reaches after some metres.</summary>
    public Vector2 At(float distance)
    {
        distance = (distance % Length + Length) % Length;
        for (var i = 0; ; i = (i + 1) % points.Length)
        {
            var (from, to) = (points[i], points[(i + 1) % points.Length]);
            var side = Vector2.Distance(from, to);
            if (distance <= side)
                return Vector2.Lerp(from, to, distance / side);
            distance -= side;
        }
    }
}

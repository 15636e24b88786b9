namespace Game.Battlefield.Railways;

/// <summary>A line over flat ground, with round corners. Places on it are told in metres from its start.</summary>
public sealed class Track
{
    /// <summary>Metres between two of its points.</summary>
    const float Stride = 0.25f;

    readonly Vector3[] points;
    readonly bool isClosed;

    /// <param name="corners">In the order in which one drives along it.</param>
    /// <param name="isClosed">Whether it leads back from the last corner to the first.</param>
    public Track(IReadOnlyList<Vector3> corners, bool isClosed = true)
    {
        const int Steps = 16;
        const float Bend = 4.5f; // metres before a corner in which it begins to turn
        this.isClosed = isClosed;
        var line = new List<Vector3>();
        for (var i = 0; i < corners.Count; i++)
        {
            if (!isClosed && (i == 0 || i == corners.Count - 1))
            {
                line.Add(corners[i]);
                continue;
            }
            var (before, corner, next) = (corners[(i + corners.Count - 1) % corners.Count], corners[i], corners[(i + 1) % corners.Count]);
            var (from, to) = (corner + (before - corner).Normalised() * Bend, corner + (next - corner).Normalised() * Bend);
            for (var step = 0; step <= Steps; step++)
                line.Add(Vector3.Lerp(Vector3.Lerp(from, corner, (float)step / Steps), Vector3.Lerp(corner, to, (float)step / Steps), (float)step / Steps));
        }
        if (isClosed)
            line.Add(line[0]);
        points = [.. Divide(line)];
    }

    /// <summary>From its start to its end, or once round, in metres.</summary>
    public float Length => points.Length * Stride;

    /// <summary>Where one is after so many metres, wherever that is on which round.</summary>
    public Vector3 At(float metres)
    {
        var place = Wrap(metres) / Stride;
        var index = (int)place % points.Length;
        return Vector3.Lerp(points[index], points[(index + 1) % points.Length], place - MathF.Floor(place));
    }

    /// <summary>Which way it leads there.</summary>
    public Vector3 WayAt(float metres) => (At(metres + Stride) - At(metres - Stride)).Normalised();

    /// <summary>The metres at which it comes nearest to a place.</summary>
    public float Nearest(Vector3 place)
    {
        var (best, least) = (0, float.MaxValue);
        for (var i = 0; i < points.Length; i++)
            if (Vector3.DistanceSquared(points[i], place) is var square && square < least)
                (best, least) = (i, square);
        return best * Stride;
    }

    /// <summary>The way from one place on it to another, as trains drive.</summary>
    public float Between(float from, float to) => Wrap(to - from);

    float Wrap(float metres) => isClosed ? metres - MathF.Floor(metres / Length) * Length : Math.Clamp(metres, 0, Length - Stride);

    /// <summary>Points at even distances.</summary>
    static IEnumerable<Vector3> Divide(List<Vector3> line)
    {
        var length = line.Zip(line.Skip(1), Vector3.Distance).Sum();
        var count = (int)(length / Stride);
        var (next, walked) = (0f, 0f);
        for (var i = 0; i + 1 < line.Count; i++)
        {
            var part = Vector3.Distance(line[i], line[i + 1]);
            for (; next < walked + part && count > 0; next += Stride, count--)
                yield return Vector3.Lerp(line[i], line[i + 1], (next - walked) / part);
            walked += part;
        }
    }
}

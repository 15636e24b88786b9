/*
 * Makes a ball from a 20-sided solid by cutting each triangle in four and pushing the new points
 * out to radius 1. Of caches each fineness for the whole process, and Make asks it for the next
 * coarser ball, so those are cached too. Callers share the cached arrays and must not write to
 * them.
 */
using System.Collections.Concurrent;

namespace Engine.Modelling;

/// <summary>Points spread evenly over a ball of radius 1, and the triangles between them, counter-clockwise as seen from outside.</summary>
static class Globe
{
    static readonly ConcurrentDictionary<int, (Vector3[] Points, (int A, int B, int C)[] Triangles)> Made = new();

    /// <param name="fineness">How often the triangles of the 20-sided solid are cut in four.</param>
    public static (Vector3[] Points, (int A, int B, int C)[] Triangles) Of(int fineness) => Made.GetOrAdd(fineness, Make);

    /// <summary>
    /// Only 0 ends the recursion, so fineness must not be negative; 1 gives 42 points and 80
    /// triangles.
    /// </summary>
    static (Vector3[], (int, int, int)[]) Make(int fineness)
    {
        if (fineness == 0)
            return TwentySides();
        var (coarse, triangles) = Of(fineness - 1);
        List<Vector3> points = [.. coarse];
        var halfways = new Dictionary<(int, int), int>();
        (int, int, int)[] quarters = [.. triangles.SelectMany(Quarter)];
        // Quarter adds points as it runs, so they are copied only once all quarters exist.
        return ([.. points], quarters);

        IEnumerable<(int, int, int)> Quarter((int A, int B, int C) whole)
        {
            var (ab, bc, ca) = (Halfway(whole.A, whole.B), Halfway(whole.B, whole.C), Halfway(whole.C, whole.A));
            return [(whole.A, ab, ca), (whole.B, bc, ab), (whole.C, ca, bc), (ab, bc, ca)];
        }

        int Halfway(int a, int b)
        {
            // Neighbours run along their common edge in opposite directions; sorting the ends lets
            // both find the same halfway point.
            var edge = (Math.Min(a, b), Math.Max(a, b));
            if (halfways.TryGetValue(edge, out var known))
                return known;
            points.Add(Vector3.Normalize(points[a] + points[b]));
            return halfways[edge] = points.Count - 1;
        }
    }

    static (Vector3[], (int, int, int)[]) TwentySides()
    {
        const float Golden = 1.618034f;
        Vector3[] points = [new(-1, Golden, 0), new(1, Golden, 0), new(-1, -Golden, 0), new(1, -Golden, 0), new(0, -1, Golden), new(0, 1, Golden),
            new(0, -1, -Golden), new(0, 1, -Golden), new(Golden, 0, -1), new(Golden, 0, 1), new(-Golden, 0, -1), new(-Golden, 0, 1)];
        (int, int, int)[] triangles = [(0, 5, 11), (0, 1, 5), (0, 7, 1), (0, 10, 7), (0, 11, 10), (1, 9, 5), (5, 4, 11), (11, 2, 10), (10, 6, 7), (7, 8, 1),
            (3, 4, 9), (3, 2, 4), (3, 6, 2), (3, 8, 6), (3, 9, 8), (4, 5, 9), (2, 11, 4), (6, 10, 2), (8, 7, 6), (9, 1, 8)];
        return (Array.ConvertAll(points, Vector3.Normalize), triangles);
    }
}

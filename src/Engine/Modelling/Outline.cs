namespace Engine.Modelling;

/// <summary>Finds what surrounds a handful of points.</summary>
public static class Outline
{
    /// <summary>The convex outline of flat points, counter-clockwise. Those inside or on an edge are left out.</summary>
    public static T[] Around<T>(IEnumerable<T> things, Func<T, Vector2> place)
    {
        List<T> sorted = [.. things.OrderBy(thing => place(thing).X).ThenBy(thing => place(thing).Y)];
        var outline = new List<T>();
        for (var way = 0; way < 2; way++) // there along one side, back along the other
        {
            var start = outline.Count;
            foreach (var thing in sorted)
            {
                while (outline.Count >= start + 2 && !TurnsLeft(place(outline[^2]), place(outline[^1]), place(thing)))
                    outline.RemoveAt(outline.Count - 1);
                outline.Add(thing);
            }
            outline.RemoveAt(outline.Count - 1);
            sorted.Reverse();
        }
        return [.. outline];
    }

    /// <summary>The faces of the smallest convex solid around some points.</summary>
    public static int[][] FacesAround(Vector3[] points)
    {
        var size = (points.Aggregate(Vector3.Max) - points.Aggregate(Vector3.Min)).Length();
        for (var tolerance = size / 100; tolerance > 1e-7f; tolerance /= 4) // a face may be a little bent, but then it must fit its neighbours
            if (FindFaces(points, tolerance) is var faces && IsClosed(faces))
                return faces;
        throw new ArgumentException($"These points span no solid: {string.Join(' ', points)}");
    }

    static bool TurnsLeft(Vector2 from, Vector2 over, Vector2 to) => (over.X - from.X) * (to.Y - from.Y) - (over.Y - from.Y) * (to.X - from.X) > 1e-6f;

    /// <summary>Any three points with no other outside their plane lie in a face, and with them all that are in the plane.</summary>
    static int[][] FindFaces(Vector3[] points, float tolerance)
    {
        var faces = new Dictionary<string, int[]>();
        for (var i = 0; i < points.Length; i++)
            for (var j = i + 1; j < points.Length; j++)
                for (var k = j + 1; k < points.Length; k++)
                {
                    var normal = Vector3.Cross(points[j] - points[i], points[k] - points[i]);
                    if (normal.Length() < 1e-6f)
                        continue;
                    normal = Vector3.Normalize(normal);
                    var heights = Array.ConvertAll(points, point => Vector3.Dot(point - points[i], normal));
                    if (heights.Max() > tolerance && heights.Min() < -tolerance)
                        continue;
                    int[] inPlane = [.. Enumerable.Range(0, points.Length).Where(point => MathF.Abs(heights[point]) < tolerance)];
                    var right = (points[j] - points[i]).Normalised();
                    var up = Vector3.Cross(normal, right);
                    faces.TryAdd(string.Join(' ', inPlane), Around(inPlane, point => new(Vector3.Dot(points[point], right), Vector3.Dot(points[point], up))));
                }
        return [.. faces.Values];
    }

    /// <summary>Whether each edge joins exactly two faces.</summary>
    static bool IsClosed(int[][] faces)
    {
        var edges = faces.SelectMany(face => face.Select((from, k) => (from, to: face[(k + 1) % face.Length])))
            .Select(edge => edge.from < edge.to ? edge : (edge.to, edge.from)).CountBy(edge => edge);
        return faces.Length > 3 && edges.All(edge => edge.Value == 2);
    }
}

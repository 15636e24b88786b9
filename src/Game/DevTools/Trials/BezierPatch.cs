namespace Game.DevTools.Trials;

/// <summary>A sheet that is bent by 4 x 4 points.</summary>
readonly struct BezierPatch
{
    readonly Vector3[,] points = new Vector3[4, 4];

    /// <summary>The first edge joins the first two corners, the last edge the others.</summary>
    public BezierPatch(Vector3 c0, Vector3 c1, Vector3 c2, Vector3 c3)
    {
        var rise = new Vector3(0, (c2.Y - c0.Y) / 3, 0);
        for (var column = 0; column < 4; column++)
        {
            var (first, last) = (Vector3.Lerp(c0, c1, column / 3f), Vector3.Lerp(c2, c3, column / 3f));
            (points[0, column], points[1, column], points[2, column], points[3, column]) = (first, first + rise, last - rise, last);
        }
    }

    public Vector3 this[int row, int column] => points[row, column];

    /// <param name="x">Along the rows, from 0 to 1.</param>
    /// <param name="y">From the first row to the last.</param>
    public Vector3 At(float x, float y) => Curve(Row(0, x), Row(1, x), Row(2, x), Row(3, x), y);

    public static Vector3 Curve(Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3, float t)
    {
        var rest = 1 - t;
        return p0 * (rest * rest * rest) + p1 * (3 * rest * rest * t) + p2 * (3 * rest * t * t) + p3 * (t * t * t);
    }

    Vector3 Row(int row, float x) => Curve(points[row, 0], points[row, 1], points[row, 2], points[row, 3], x);
}

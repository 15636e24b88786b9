/*
 * Checks that thinning a mesh removes triangles without harming what can be seen. ThinLeaves is
 * given leaves and a stone in one mesh and may touch only the leaves. Thin is given a flat floor
 * with a shadow, and the result is measured by its area, by the direction of its triangles and by
 * the light at chosen places.
 */
namespace Tests.Modelling;

public class ThinnerTests
{
    /// <summary>
    /// The floor is 24 squares of 0.25 m wide, so 6 m, with 25 corners in a row.
    /// </summary>
    const int Squares = 24;

    /// <summary>Metres.</summary>
    const float Square = 0.25f;

    [Test]
    public void From_far_away_leaves_need_fewer_corners_and_nothing_else_changes()
    {
        var pen = new Pen();
        pen.In(new Paint(Color.Hex(0x40A040), Gloss: 0, Sway: 0.1f)).Blob(default, new(0.5f));
        var leaves = pen.ToMesh();
        // The same shape 3 m aside, with an empty Surface: without sway it doesn't count as
        // leaves.
        var stone = leaves.Vertices.Select(vertex => vertex with { Position = vertex.Position + new Vector3(3, 0, 0), Surface = default });

        // Both share one list of corners, so the indices of the stone are shifted by the number of
        // corners before it.
        var left = Thinner.ThinLeaves([.. leaves.Vertices, .. stone], [.. leaves.Indices, .. leaves.Indices.Select(index => index + leaves.Vertices.Length)]);

        Assert.That(left.Count(index => index < leaves.Vertices.Length), Is.InRange(1, leaves.Indices.Length * 2 / 3));
        Assert.That(left.Where(index => index >= leaves.Vertices.Length).Select(index => index - leaves.Vertices.Length), Is.EqualTo(leaves.Indices));
    }

    [Test]
    public void A_floor_needs_few_corners_but_keeps_its_size_and_the_shadow_on_it()
    {
        var vertices = new Vertex[(Squares + 1) * (Squares + 1)];
        for (var i = 0; i < vertices.Length; i++)
        {
            var (x, z) = (i % (Squares + 1), i / (Squares + 1));
            // The light falls from 255 to 0 between corners 15 and 16, an edge that thinning must
            // keep. The red of the floor changes slowly, by 1 per corner.
            var isShaded = x > 15 && z > 15;
            vertices[i] = new() { Position = new Vector3(x, 0, z) * Square, Normal = Vector3.UnitY, Albedo = new((byte)(100 + x), 90, 80, 255), Surface = new((byte)(isShaded ? 0 : 255), 0, 0, 0) };
        }
        var indices = new List<int>();
        // Goes over the corners of all rows but the last and skips the last in each row, as no
        // square begins there. Square 0 becomes 0, 1, 26 and 0, 26, 25.
        for (var i = 0; i < Squares * (Squares + 1); i++)
            if (i % (Squares + 1) < Squares)
                indices.AddRange([i, i + 1, i + Squares + 2, i, i + Squares + 2, i + Squares + 1]);

        var left = Thinner.Thin(vertices, [.. indices]);

        Assert.That(left, Has.Length.LessThan(indices.Count / 3));
        Assert.That(Areas(left, vertices).Sum(), Is.EqualTo(MathF.Pow(Squares * Square, 2)).Within(0.01f));
        // A triangle that was turned over would have a negative area, and one without width an
        // area of zero.
        Assert.That(Areas(left, vertices), Has.All.Positive);
        // Places on both sides of the edge of the shadow and in the middle of squares. The small
        // shift keeps them off the lines between triangles.
        foreach (var (place, light) in new[] { (new Vector2(15, 20), 255), (new Vector2(16, 20), 0), (new Vector2(8.5f, 8.5f), 255), (new Vector2(20.5f, 20.5f), 0) })
            Assert.That(LightAt(place * Square + new Vector2(0.0001f, 0.0002f)), Is.EqualTo(light).Within(6), $"at {place}");

        float LightAt(Vector2 place)
        {
            for (var i = 0; i < left.Length; i += 3)
            {
                var (a, b, c) = (Flat(left[i]), Flat(left[i + 1]), Flat(left[i + 2]));
                // The share of each corner is the area of the triangle opposite to it, divided by
                // the whole. All shares are at least 0 only if the place lies inside.
                var parts = new Vector3(Cross(b - place, c - place), Cross(c - place, a - place), Cross(a - place, b - place)) / Cross(b - a, c - a);
                if (MathF.Min(parts.X, MathF.Min(parts.Y, parts.Z)) >= 0)
                    return Vector3.Dot(parts, new(vertices[left[i]].Surface.X, vertices[left[i + 1]].Surface.X, vertices[left[i + 2]].Surface.X));
            }
            // No triangle covers the place: NaN is near no number, so a hole in the floor fails
            // the test.
            return float.NaN;
        }

        Vector2 Flat(int corner) => new(vertices[corner].Position.X, vertices[corner].Position.Z);
    }

    /// <summary>
    /// Half the Y of the cross product: positive for a triangle that faces up, as those of the
    /// floor do.
    /// </summary>
    static float[] Areas(int[] indices, Vertex[] vertices) => [.. indices.Chunk(3).Select(corners =>
        Vector3.Cross(vertices[corners[2]].Position - vertices[corners[0]].Position, vertices[corners[1]].Position - vertices[corners[0]].Position).Y / 2)];

    static float Cross(Vector2 one, Vector2 other) => one.X * other.Y - one.Y * other.X;
}

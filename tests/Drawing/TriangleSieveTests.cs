using Engine.Desktop.Drawing;

namespace Tests.Drawing;

public class TriangleSieveTests
{
    const int Triangles = 2003;

    static readonly Matrix4x4 FromAbove = Matrix4x4.CreateLookToLeftHanded(new(3, 15, -14), new Vector3(0.1f, -0.9f, 0.4f).Normalised(), Vector3.UnitY);

    [TestCase(false, TestName = "A view shows whatever faces it and lies in the picture, and nothing that turns its back")]
    [TestCase(true, TestName = "So does one without perspective")]
    public void Seen_triangles(bool isFlat)
    {
        var toClip = FromAbove * (isFlat ? Projection.Orthographic(20, 12, 0.5f, 220) : Projection.Perspective(1.2f, 16 / 9f, 0.5f, 220));
        var dice = new Random(5);
        var vertices = new Vertex[Triangles * 3];
        for (var i = 0; i < vertices.Length; i++)
            vertices[i].Position = (i % 3 == 0 ? new Vector3(Next(30), Next(4), Next(30)) : vertices[i / 3 * 3].Position) + new Vector3(Next(1), Next(1), Next(1));
        ushort[] indices = [.. Enumerable.Range(0, vertices.Length).Select(i => (ushort)i)];

        var sieve = new TriangleSieve(vertices, indices);
        var seen = new ushort[sieve.Room];
        var found = seen[..sieve.Sift(new Frustum(toClip), seen)].Where((_, place) => place % 3 == 0).Select(first => first / 3).ToHashSet();

        var shown = Enumerable.Range(0, Triangles).Where(i => Corners(i).All(IsInPicture) && Area(i) > 0.0001f).ToArray();
        Assert.That(shown, Has.Length.GreaterThan(50).And.All.Matches<int>(found.Contains));
        Assert.That(found.Where(i => Corners(i).All(IsInPicture) && Area(i) < -0.0001f), Is.Empty);
        Assert.That(found, Has.Count.LessThan(Triangles / 2));

        float Next(float reach) => (dice.NextSingle() * 2 - 1) * reach;
        Vector2[] Corners(int i) => [.. vertices.AsSpan(i * 3, 3).ToArray().Select(vertex => Vector4.Transform(vertex.Position, toClip)).Select(spot => new Vector2(spot.X, spot.Y) / spot.W)];
        bool IsInPicture(Vector2 spot) => Vector2.Abs(spot) is { X: < 1, Y: < 1 };
        float Area(int i) => Corners(i) is var c ? (c[1].X - c[0].X) * (c[2].Y - c[0].Y) - (c[2].X - c[0].X) * (c[1].Y - c[0].Y) : 0;
    }
}

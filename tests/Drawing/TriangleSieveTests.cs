/*
 * Checks TriangleSieve, which takes a mesh and a view and writes the indices of the triangles
 * worth drawing into a buffer. Both tests scatter small random triangles with a fixed seed, sift
 * them, and work out separately on the projected corners which ones face the eye. The sieve may
 * keep too many but must not lose a visible one, so the tests demand all that are surely seen and
 * set an upper limit on the rest.
 */
using Engine.Desktop.Drawing;

namespace Tests.Drawing;

public class TriangleSieveTests
{
    /// <summary>
    /// Three corners for each make 6009 vertices, which a ushort index can still number.
    /// </summary>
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
        // Sift returns how many indices it wrote. As index and vertex number are the same here, a
        // corner's index divided by 3 is its triangle.
        var found = seen[..sieve.Sift(new Frustum(toClip), seen)].Where((_, place) => place % 3 == 0).Select(first => first / 3).ToHashSet();

        // Triangles seen almost edge-on, with an area within 0.0001 of zero, are left out here and
        // below, since rounding could decide them either way.
        var shown = Enumerable.Range(0, Triangles).Where(i => Corners(i).All(IsInPicture) && Area(i) > 0.0001f).ToArray();
        // The minimum of 50 keeps the check from passing on an empty list.
        Assert.That(shown, Has.Length.GreaterThan(50).And.All.Matches<int>(found.Contains));
        Assert.That(found.Where(i => Corners(i).All(IsInPicture) && Area(i) < -0.0001f), Is.Empty);
        Assert.That(found, Has.Count.LessThan(Triangles / 2));

        float Next(float reach) => (dice.NextSingle() * 2 - 1) * reach;
        Vector2[] Corners(int i) => [.. vertices.AsSpan(i * 3, 3).ToArray().Select(vertex => Vector4.Transform(vertex.Position, toClip)).Select(spot => new Vector2(spot.X, spot.Y) / spot.W)];
        bool IsInPicture(Vector2 spot) => Vector2.Abs(spot) is { X: < 1, Y: < 1 };
        // Twice the signed area on the picture: positive if the triangle faces the eye, negative
        // if it turns its back.
        float Area(int i) => Corners(i) is var c ? (c[1].X - c[0].X) * (c[2].Y - c[0].Y) - (c[2].X - c[0].X) * (c[1].Y - c[0].Y) : 0;
    }

    [Test(Description = "Leaves that the wind turns towards the eye are there, though most that turn their back are not")]
    public void Leaves_in_the_wind()
    {
        var (dice, vertices) = (new Random(7), new Vertex[Triangles * 3]);
        for (var i = 0; i < vertices.Length; i++)
            vertices[i] = new()
            {
                Position = (i % 3 == 0 ? new Vector3(Next(12), Next(2), Next(8)) : vertices[i / 3 * 3].Position)
                    + new Vector3(Next(0.2f), Next(0.2f), Next(0.2f)),
                Surface = new(0, 0, 0, 0.07f),
            };
        var sieve = new TriangleSieve(vertices, [.. Enumerable.Range(0, vertices.Length).Select(i => (ushort)i)]);
        var seen = new ushort[sieve.Room];
        var toClip = FromAbove * Projection.Perspective(1.6f, 16 / 9f, 0.5f, 220);
        var found = seen[..sieve.Sift(new Frustum(toClip), seen)].Select(corner => corner / 3).ToHashSet();

        // Gathers what faces the eye in at least one of 60 whole seconds. Area gives 0 for a
        // triangle that is partly outside the picture, so those do not count.
        int[] turned = [.. Enumerable.Range(0, 60).SelectMany(second => Enumerable.Range(0, Triangles).Where(i => Area(i, second) > 0)).Distinct()];
        Assert.That(turned.Except(Enumerable.Range(0, Triangles).Where(i => Area(i, time: null) > 0)), Is.Not.Empty, "the wind turns some");
        Assert.That(turned, Is.All.Matches<int>(found.Contains));
        Assert.That(found, Has.Count.LessThan(Triangles * 3 / 4));

        float Next(float reach) => (dice.NextSingle() * 2 - 1) * reach;

        float Area(int i, float? time)
        {
            var corners = vertices.AsSpan(i * 3, 3).ToArray().Select(vertex => Vector4.Transform(vertex.Position + Wind(vertex, time), toClip))
                .Select(spot => new Vector2(spot.X, spot.Y) / spot.W).ToArray();
            return corners.All(spot => Vector2.Abs(spot) is { X: < 1, Y: < 1 })
                ? (corners[1].X - corners[0].X) * (corners[2].Y - corners[0].Y) - (corners[2].X - corners[0].X) * (corners[1].Y - corners[0].Y) : 0;
        }
    }

    /// <summary>As in wind.glsl.</summary>
    static Vector3 Wind(Vertex vertex, float? time)
    {
        var place = vertex.Position;
        // Without a time there is no wind and the leaf is at rest. Otherwise it sways along x and
        // z, and its place shifts the phase so that neighbours differ a little.
        return time is { } now ? new Vector3(Wave(now * 0.25f + place.X * 0.11f + place.Z * 0.06f), 0, Wave(now * 0.21f + place.Z * 0.13f)) * (vertex.Surface.W / 255f) : default;

        // A smooth wave of period 1 between -1 and 1: phase 0 gives 1, 0.25 gives 0 and 0.5 gives
        // -1.
        static float Wave(float phase) => MathF.Abs((phase - MathF.Floor(phase)) * 2 - 1) is var wave ? wave * wave * (3 - 2 * wave) * 2 - 1 : 0;
    }
}

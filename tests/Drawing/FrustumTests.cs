/*
 * Checks from both sides the part of a box that Frustum.Cut returns: it must hold all sampled
 * points that the picture shows, and must not be wider than the case allows.
 */
using Engine.Desktop.Drawing;

namespace Tests.Drawing;

public class FrustumTests
{
    /// <summary>Somebody 16 metres above looks at a floor of 300 metres, or at one far below it.</summary>
    [TestCase(65, 0, 70, TestName = "Of a wide floor a view from above needs what is around the picture")]
    [TestCase(65, -58, 250, TestName = "It needs more of what lies deeper")]
    [TestCase(20, 0, 300, TestName = "All of it, if one sees the horizon")]
    public void Cut(float pitch, float height, float most)
    {
        var floor = new Bounds(new(-150, height - 1, -150), new(150, height, 150));
        var way = Vector3.Transform(Vector3.UnitZ, Quaternion.CreateFromYawPitchRoll(0.4f, float.DegreesToRadians(pitch), 0));
        var toClip = Matrix4x4.CreateLookToLeftHanded(new(3, 16, -14), way, Vector3.UnitY) * Projection.Perspective(0.9f, 16 / 9f, 0.5f, 400);
        var part = new Frustum(toClip).Cut(floor);

        var dice = new Random(3);
        var seen = Enumerable.Range(0, 50_000).Select(_ => floor.Min + floor.Size * new Vector3(dice.NextSingle(), dice.NextSingle(), dice.NextSingle())).Where(IsInPicture).ToArray();
        // Clamp leaves a point as it is if the part contains it. The least count keeps the check
        // from passing with hardly a point in the picture.
        Assert.That(seen, Has.Length.GreaterThan(100).And.All.Matches<Vector3>(place => Vector3.Clamp(place, part.Min, part.Max) == place));
        Assert.That(Math.Max(part.Size.X, part.Size.Z), Is.LessThanOrEqualTo(most));

        // W is positive in front of the eye, and a point is in the picture while X and Y stay
        // between -W and W. Depth is not looked at.
        bool IsInPicture(Vector3 place) => Vector4.Transform(place, toClip) is { W: > 0 } spot && Math.Max(Math.Abs(spot.X), Math.Abs(spot.Y)) < spot.W;
    }
}

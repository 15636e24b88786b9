namespace Engine.Modelling;

// Everyday things from the lathe.
public sealed partial record Pen
{
    /// <summary>A straight bar.</summary>
    public void Rod(Vector3 from, Vector3 to, float radius, float? endRadius = null, int segments = 10)
    {
        var length = Vector3.Distance(from, to);
        Along(from, to - from).Lathe(segments, (0, 0), (radius, 0), (endRadius ?? radius, length), (0, length));
    }

    /// <summary>A flat round thing with a soft rim, such as a lid.</summary>
    /// <param name="up">Where its face looks.</param>
    public void Disc(Vector3 foot, Vector3 up, float radius, float height, int segments = 14) =>
        Along(foot, up).Lathe(segments, (radius, 0), (radius, height * 0.55f), (radius * 0.9f, height), (0, height));

    public void Ball(Vector3 centre, float radius, int segments = 14) => Dome(centre, radius, -90, segments: segments);

    /// <summary>A smooth round body that is longer in some directions, however large: heads and bellies. See also <see cref="Blob"/>, which is rough, and cheaper.</summary>
    /// <param name="radius">Along x, y and z, in metres.</param>
    public void Egg(Vector3 centre, Vector3 radius, int segments = 32) =>
        At(Matrix4x4.CreateScale(radius) * Matrix4x4.CreateTranslation(centre)).Ball(default, 1, segments);

    /// <summary>The front of an <see cref="Egg"/>, along z: eyes, cheeks and noses, of which nobody sees the rest. Its edge is smooth where it sits on a head.</summary>
    /// <param name="radius">Along x, y and z, in metres.</param>
    public void Bump(Vector3 centre, Vector3 radius, int segments = 18) =>
        At(Matrix4x4.CreateScale(radius) * Matrix4x4.CreateTranslation(centre)).Along(default, Vector3.UnitZ).Dome(default, 1, latitude: -25, segments: segments);

    /// <summary>The part of a ball above a latitude, in degrees.</summary>
    /// <param name="squash">Its height, as a share of that of a ball.</param>
    public void Dome(Vector3 centre, float radius, float latitude = 0, float squash = 1, int segments = 16)
    {
        var steps = Math.Max(latitude < -45 ? 7 : 4, (int)(segments * (90 - latitude) / 480)); // who wants a large one round gets it so from above, too
        At(centre).Lathe(segments, [.. Enumerable.Range(0, steps + 1).Select(step =>
        {
            var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(float.Lerp(latitude, 90, (float)step / steps)));
            return (radius * cosine, radius * sine * squash);
        })]);
    }

    /// <summary>A ring: hoops, buoys, portals.</summary>
    /// <param name="axis">What it lies around.</param>
    public void Hoop(Vector3 centre, Vector3 axis, float radius, float thickness, int segments = 20)
    {
        var (half, edge) = (thickness * 0.6f, thickness * 0.8f);
        Along(centre, axis).Lathe(segments, (radius - thickness, 0), (radius - half, -edge), (radius + half, -edge), (radius + thickness, 0),
            (radius + half, edge), (radius - half, edge), (radius - thickness, 0));
    }

    /// <summary>A ring that is round all over, around y: those of air, brims and lips. See also <see cref="Hoop"/>, which has edges, and is cheaper.</summary>
    /// <param name="half">Half as thick as it is, in metres.</param>
    /// <param name="high">The same along y, if it isn't as thick there.</param>
    /// <param name="steps">Around its thickness.</param>
    public void Ring(float radius, float half, float? high = null, int segments = 36, int steps = 8) =>
        Lathe(segments, [.. from step in Enumerable.Range(0, steps + 1) let way = MathF.SinCos(MathF.Tau * step / steps) select (radius - half * way.Cos, -(high ?? half) * way.Sin)]);
}

namespace Engine.Desktop.Drawing;

/// <summary>
/// What the sun sees of the surroundings of a view: all else lies in the shade. What stands still has a map of its own,
/// which is drawn anew only when the view has moved on or something has been built or broken.
/// </summary>
/// <param name="size">Pixels of a side.</param>
sealed class ShadowMap(int size) : IDisposable
{
    /// <summary>Metres from the eye beyond which nobody would see a shadow.</summary>
    const float Reach = 48;

    /// <summary>Between these heights things cast and catch shadows, in metres.</summary>
    const float Lowest = -2, Highest = 6;

    /// <summary>How far a view can move on, in metres.</summary>
    const float Margin = 6;

    /// <summary>Half of the depth along the light, in metres.</summary>
    const float Depth = 60;

    readonly DepthFilm still = new(size), moving = new(size / 2);
    Vector3 toSun;
    (Vector2 From, Vector2 To) covered;
    int sceneryVersion = -1;

    public float Size => size;
    public uint StillTexture => still.Texture;
    public uint MovingTexture => moving.Texture;

    /// <summary>From the world to the clip space of the maps.</summary>
    public Matrix4x4 ToMap { get; private set; } = Matrix4x4.Identity;

    /// <summary>Makes sure that all which a view needs is covered.</summary>
    public void Aim(in View view, Vector3 toSun)
    {
        var toLight = ToLight(toSun);
        var needed = Needed(view, toLight);
        var (from, to) = (new Vector2(needed.Min.X, needed.Min.Y), new Vector2(needed.Max.X, needed.Max.Y));
        var side = Math.Max(to.X - from.X, to.Y - from.Y) + 2 * Margin;
        var isCovered = Vector2.Min(from, covered.From) == covered.From && Vector2.Max(to, covered.To) == covered.To;
        if (isCovered && this.toSun == toSun && covered.To.X - covered.From.X < side * 1.3f)
            return;

        side = MathF.Ceiling(side / Margin) * Margin;
        var texel = side / size; // whole steps of it, or all edges would jump a little
        var center = new Vector3(MathF.Round(needed.Center.X / texel) * texel, MathF.Round(needed.Center.Y / texel) * texel, needed.Center.Z);
        var flat = new Vector2(center.X, center.Y);
        (covered, this.toSun, sceneryVersion) = ((flat - new Vector2(side / 2), flat + new Vector2(side / 2)), toSun, -1);
        ToMap = toLight * Matrix4x4.CreateTranslation(-center) * Projection.Orthographic(side, side, -Depth, Depth);
    }

    /// <summary>From here on everything is drawn into the map of what stands still, if that is necessary.</summary>
    /// <param name="version">A new one for each change of the scenery.</param>
    public bool BeginStill(int version)
    {
        if (version == sceneryVersion)
            return false;
        sceneryVersion = version;
        still.Begin();
        return true;
    }

    /// <summary>From here on everything is drawn into the map of what moves.</summary>
    public void BeginMoving() => moving.Begin();

    public void Dispose()
    {
        still.Dispose();
        moving.Dispose();
    }

    /// <summary>
    /// A place of the world as the light throws it onto the ground, and how far from the sun it is: so the shadows of walls along x and z lie along the
    /// pixels of the map, and their edges are no stairs.
    /// </summary>
    static Matrix4x4 ToLight(Vector3 toSun)
    {
        var slope = toSun / MathF.Max(toSun.Y, 0.2f);
        return new(1, 0, -toSun.X, 0, -slope.X, -slope.Z, -toSun.Y, 0, 0, 1, -toSun.Z, 0, 0, 0, 0, 1);
    }

    /// <summary>The part of the world, as the light sees it, in which a shadow could be noticed.</summary>
    static Bounds Needed(in View view, in Matrix4x4 toLight)
    {
        var needed = Bounds.None;
        Matrix4x4.Invert(view.ToClip, out var toWorld);
        for (var corner = 0; corner < 4; corner++)
        {
            var (x, y) = ((corner & 1) * 2 - 1, (corner & 2) - 1);
            var (start, end) = (Unproject(x, y, -1, toWorld), Unproject(x, y, 1, toWorld));
            var direction = (end - start).Normalised();
            var (one, other) = ((Highest - start.Y) / direction.Y, (Lowest - start.Y) / direction.Y);
            needed = needed.With(Vector3.Transform(start + direction * Math.Clamp(Math.Min(one, other), 0, Reach), toLight));
            needed = needed.With(Vector3.Transform(start + direction * Math.Clamp(Math.Max(one, other), 0, Reach), toLight));
        }
        return needed;
    }

    static Vector3 Unproject(float x, float y, float z, in Matrix4x4 toWorld)
    {
        var point = Vector4.Transform(new Vector4(x, y, z, 1), toWorld);
        return new Vector3(point.X, point.Y, point.Z) / point.W;
    }
}

using Raylib_cs;

namespace Engine.Desktop.Drawing;

/// <summary>What the sun sees of the surroundings of a view: all else lies in the shade.</summary>
sealed class ShadowMap : IDisposable
{
    public const int Size = 2048;

    /// <summary>Metres from the eye beyond which nobody would see a shadow.</summary>
    const float Reach = 48;

    /// <summary>Between these heights things cast and catch shadows, in metres.</summary>
    const float Lowest = -2, Highest = 6;

    /// <summary>The map covers a square of so many metres, or twice, three times...; else its grain would crawl whenever the view turns.</summary>
    const float Step = 12;

    /// <summary>Half of the depth, along the light.</summary>
    const float Depth = 60;

    readonly uint framebuffer = Rlgl.LoadFramebuffer();

    /// <exception cref="WindowException">This machine cannot do it.</exception>
    public ShadowMap()
    {
        Texture = Rlgl.LoadTextureDepth(Size, Size, false);
        Rlgl.EnableFramebuffer(framebuffer);
        Rlgl.FramebufferAttach(framebuffer, Texture, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
        var isComplete = Rlgl.FramebufferComplete(framebuffer);
        Rlgl.DisableFramebuffer();
        if (!isComplete)
            throw new WindowException("This machine's graphics cannot draw shadows.");
    }

    public uint Texture { get; }

    /// <summary>From the world to the clip space of the map.</summary>
    public Matrix4x4 ToMap { get; private set; } = Matrix4x4.Identity;

    /// <summary>Chooses the part of the world that a view needs.</summary>
    public void Aim(in View view, Vector3 toSun)
    {
        var toLight = Matrix4x4.CreateLookToLeftHanded(default, -toSun, MathF.Abs(toSun.Y) > 0.99f ? Vector3.UnitZ : Vector3.UnitY);
        var seen = Bounds.None;
        Matrix4x4.Invert(view.ToClip, out var toWorld);
        for (var corner = 0; corner < 4; corner++)
        {
            var (x, y) = ((corner & 1) * 2 - 1, (corner & 2) - 1);
            var (start, end) = (Unproject(x, y, -1, toWorld), Unproject(x, y, 1, toWorld));
            var direction = (end - start).Normalised();
            var (one, other) = ((Highest - start.Y) / direction.Y, (Lowest - start.Y) / direction.Y);
            seen = seen.With(Vector3.Transform(start + direction * Math.Clamp(Math.Min(one, other), 0, Reach), toLight));
            seen = seen.With(Vector3.Transform(start + direction * Math.Clamp(Math.Max(one, other), 0, Reach), toLight));
        }
        var size = MathF.Ceiling(Math.Max(seen.Size.X, seen.Size.Y) / Step) * Step;
        var texel = size / Size;
        var center = new Vector3(MathF.Round(seen.Center.X / texel) * texel, MathF.Round(seen.Center.Y / texel) * texel, seen.Center.Z);
        ToMap = toLight * Matrix4x4.CreateTranslation(-center) * Projection.Orthographic(size, size, -Depth, Depth);
    }

    /// <summary>From here on everything is drawn into the map.</summary>
    public void Begin()
    {
        Rlgl.EnableFramebuffer(framebuffer);
        Rlgl.Viewport(0, 0, Size, Size);
        Rlgl.ClearScreenBuffers();
    }

    public void Dispose() => Rlgl.UnloadFramebuffer(framebuffer); // and with it the texture

    static Vector3 Unproject(float x, float y, float z, in Matrix4x4 toWorld)
    {
        var point = Vector4.Transform(new Vector4(x, y, z, 1), toWorld);
        return new Vector3(point.X, point.Y, point.Z) / point.W;
    }
}

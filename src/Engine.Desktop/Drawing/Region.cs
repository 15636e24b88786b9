using Raylib_cs;

namespace Engine.Desktop.Drawing;

/// <summary>A part of the screen or of a film, in pixels from the lower left corner.</summary>
/// <param name="Framebuffer">0 is the screen.</param>
readonly record struct Region(uint Framebuffer, int X, int Y, int Width, int Height)
{
    public static Region Of(Film film) => new(film.Framebuffer, 0, 0, film.Width, film.Height);

    public Vector2 Size => new(Width, Height);

    /// <summary>From here on everything is drawn there.</summary>
    public void Begin()
    {
        if (Framebuffer == 0)
            Rlgl.DisableFramebuffer();
        else
            Rlgl.EnableFramebuffer(Framebuffer);
        Rlgl.Viewport(X, Y, Width, Height);
    }

    /// <summary>Empties it, and nothing around it. From here on everything is drawn there.</summary>
    /// <param name="color">What it is filled with, or null to forget distances only.</param>
    public void Clear(Color? color)
    {
        var (red, green, blue, alpha) = color is { } c ? (Pack(c.R * c.A), Pack(c.G * c.A), Pack(c.B * c.A), Pack(c.A)) : default;
        Begin();
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(X, Y, Width, Height);
        Rlgl.ColorMask(color != null, color != null, color != null, color != null);
        Rlgl.ClearColor(red, green, blue, alpha);
        Rlgl.ClearScreenBuffers();
        Rlgl.ColorMask(true, true, true, true);
        Rlgl.DisableScissorTest();

        static byte Pack(float part) => (byte)Math.Clamp(part * 255 + 0.5f, 0, 255);
    }
}

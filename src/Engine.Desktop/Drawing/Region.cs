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
    public void Clear(Color color)
    {
        Begin();
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(X, Y, Width, Height);
        Rlgl.ClearColor(Pack(color.R * color.A), Pack(color.G * color.A), Pack(color.B * color.A), Pack(color.A));
        Rlgl.ClearScreenBuffers();
        Rlgl.DisableScissorTest();

        static byte Pack(float part) => (byte)Math.Clamp(part * 255 + 0.5f, 0, 255);
    }
}

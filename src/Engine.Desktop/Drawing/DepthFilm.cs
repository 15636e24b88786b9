using Raylib_cs;

namespace Engine.Desktop.Drawing;

/// <summary>A square on the graphics card that keeps only how far away things are.</summary>
sealed class DepthFilm : IDisposable
{
    readonly uint framebuffer = Rlgl.LoadFramebuffer();
    readonly int size;

    /// <exception cref="WindowException">This machine cannot do it.</exception>
    public DepthFilm(int size)
    {
        this.size = size;
        Texture = Rlgl.LoadTextureDepth(size, size, false);
        Rlgl.EnableFramebuffer(framebuffer);
        Rlgl.FramebufferAttach(framebuffer, Texture, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
        var isComplete = Rlgl.FramebufferComplete(framebuffer);
        Rlgl.DisableFramebuffer();
        if (!isComplete)
            throw new WindowException("This machine's graphics cannot draw shadows.");
    }

    public uint Texture { get; }

    /// <summary>Empties it. From here on everything is drawn there.</summary>
    public void Begin()
    {
        Rlgl.EnableFramebuffer(framebuffer);
        Rlgl.Viewport(0, 0, size, size);
        Rlgl.ClearScreenBuffers();
    }

    public void Dispose() => Rlgl.UnloadFramebuffer(framebuffer); // and with it the texture
}

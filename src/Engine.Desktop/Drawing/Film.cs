using Raylib_cs;

namespace Engine.Desktop.Drawing;

/// <summary>A picture on the graphics card that can be drawn on, and then read.</summary>
sealed class Film : IDisposable
{
    uint openFramebuffer;

    /// <exception cref="WindowException">There is no room for it.</exception>
    public unsafe Film(int width, int height)
    {
        (Width, Height) = (width, height);
        Texture = Textures.Make(width, height);
        Distances = Rlgl.LoadTextureDepth(width, height, false);
        Framebuffer = FrameOf(Texture.Id);
        Rlgl.FramebufferAttach(Framebuffer, Distances, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
        if (!Rlgl.FramebufferComplete(Framebuffer))
        {
            Dispose();
            throw new WindowException($"This machine's graphics have no room for a picture of {width} x {height}.");
        }
        Raylib.SetTextureFilter(Texture, TextureFilter.Bilinear);
        Raylib.SetTextureWrap(Texture, TextureWrap.Clamp);
    }

    public int Width { get; }
    public int Height { get; }
    public Texture2D Texture { get; }

    /// <summary>A texture of how far away everything is. It can't be read while <see cref="Framebuffer"/> is drawn on.</summary>
    public uint Distances { get; }

    public uint Framebuffer { get; }

    /// <summary>Draws on the same picture, but neither knows nor changes how far away things are.</summary>
    public uint OpenFramebuffer => openFramebuffer != 0 ? openFramebuffer : openFramebuffer = FrameOf(Texture.Id);

    public void Dispose()
    {
        if (openFramebuffer != 0)
            Rlgl.UnloadFramebuffer(openFramebuffer);
        Rlgl.UnloadFramebuffer(Framebuffer); // and with it the distances
        Rlgl.UnloadTexture(Texture.Id);
    }

    static uint FrameOf(uint texture)
    {
        var frame = Rlgl.LoadFramebuffer();
        Rlgl.FramebufferAttach(frame, texture, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        return frame;
    }
}

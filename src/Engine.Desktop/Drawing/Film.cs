using Raylib_cs;

namespace Engine.Desktop.Drawing;

/// <summary>A picture on the graphics card that can be drawn on, and then read.</summary>
sealed class Film : IDisposable
{
    readonly RenderTexture2D target;

    public Film(int width, int height)
    {
        (Width, Height) = (width, height);
        target = Raylib.LoadRenderTexture(width, height);
        if (target.Id == 0)
            throw new WindowException($"This machine's graphics have no room for a picture of {width} x {height}.");
        Raylib.SetTextureFilter(target.Texture, TextureFilter.Bilinear);
        Raylib.SetTextureWrap(target.Texture, TextureWrap.Clamp);
    }

    public int Width { get; }
    public int Height { get; }
    public Texture2D Texture => target.Texture;
    public uint Framebuffer => target.Id;

    public void Dispose() => Raylib.UnloadRenderTexture(target);
}

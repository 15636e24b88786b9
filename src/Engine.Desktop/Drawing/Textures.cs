using Raylib_cs;

namespace Engine.Desktop.Drawing;

static unsafe class Textures
{
    /// <summary>Makes a texture on the graphics card, with four bytes for each pixel.</summary>
    /// <param name="pixels">From the first row on; null if something will be drawn there.</param>
    public static Texture2D Make(int width, int height, byte* pixels = null) => new()
    {
        Id = Rlgl.LoadTexture(pixels, width, height, PixelFormat.UncompressedR8G8B8A8, 1),
        Width = width,
        Height = height,
        Mipmaps = 1,
        Format = PixelFormat.UncompressedR8G8B8A8,
    };
}

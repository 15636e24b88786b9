using Raylib_cs;
using SkiaSharp;

namespace Engine.Desktop.Ui;

/// <summary>One texture that holds all letters and icons on show, in rows of about equal height. It is filled on demand.</summary>
sealed unsafe class Atlas : IDisposable
{
    const int FirstSize = 2048, LargestSize = 4096;

    /// <summary>Empty pixels around each picture, so that neighbours do not shine through.</summary>
    const int Air = 1;

    readonly record struct Row(int Bottom, int Height, int Used);

    readonly List<Row> rows = [];
    int size = FirstSize, top;
    uint texture;

    /// <summary>There is none until it is needed: letters can be measured without a window.</summary>
    public uint Texture => texture != 0 ? texture : texture = Open();

    /// <summary>Whether something found no room. Then empty it between two frames: what is on show comes back by itself.</summary>
    public bool IsFull { get; private set; }

    /// <summary>Draws a picture into a free place.</summary>
    /// <param name="draw">Gets a clear canvas, with the upper left corner of the picture at zero.</param>
    /// <returns>Nothing if there is no room.</returns>
    public Sprite Add(int width, int height, Vector2 offset, Action<SKCanvas> draw)
    {
        if (!Reserve(width + 2 * Air, height + 2 * Air, out var x, out var y))
            return default;
        using var picture = new SKBitmap(new SKImageInfo(width + 2 * Air, height + 2 * Air, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(picture))
        {
            canvas.Clear();
            canvas.Translate(Air, Air);
            draw(canvas);
        }
        Rlgl.UpdateTexture(Texture, x, y, picture.Width, picture.Height, PixelFormat.UncompressedR8G8B8A8, (void*)picture.GetPixels());
        var (left, upper) = ((float)(x + Air), (float)(y + Air));
        return new(new Vector4(left, upper + height, left + width, upper) / size, new(width, height), offset);
    }

    /// <summary>Makes room for all that is on show now.</summary>
    /// <param name="grows">Whether the same room would be too small again.</param>
    public void Clear(bool grows)
    {
        if (grows && size < LargestSize)
        {
            Dispose();
            size *= 2;
        }
        rows.Clear();
        (top, IsFull) = (0, false);
    }

    public void Dispose()
    {
        if (texture != 0)
            Rlgl.UnloadTexture(texture);
        texture = 0;
    }

    uint Open()
    {
        var texture = Rlgl.LoadTexture(null, size, size, PixelFormat.UncompressedR8G8B8A8, 1);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_WRAP_S, Rlgl.TEXTURE_WRAP_CLAMP);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_WRAP_T, Rlgl.TEXTURE_WRAP_CLAMP);
        return texture;
    }

    bool Reserve(int width, int height, out int x, out int y)
    {
        for (var i = 0; i < rows.Count; i++)
            if (rows[i] is var row && row.Height >= height && row.Height <= height + 8 && row.Used + width <= size)
            {
                (x, y) = (row.Used, row.Bottom);
                rows[i] = row with { Used = row.Used + width };
                return true;
            }
        var rowHeight = (height + 3) & ~3;
        (x, y) = (0, top);
        if (width > size || top + rowHeight > size)
            return !(IsFull = true);
        rows.Add(new(top, rowHeight, width));
        top += rowHeight;
        return true;
    }
}

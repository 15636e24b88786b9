using System.Buffers.Binary;
using Raylib_cs;
using SkiaSharp;

namespace Engine.Desktop.Ui.Icons;

/// <summary>The picture by which players find the game among their windows and files. It is drawn as an icon of the interface.</summary>
static unsafe class WindowIcon
{
    const string Name = "clatterfield";

    /// <summary>What lists, task bars and desktops ask for, in pixels.</summary>
    static readonly int[] Sizes = [16, 24, 32, 48, 64, 128, 256];

    /// <summary>Gives it to the window that is open.</summary>
    public static void Show()
    {
        using var small = Draw(32);
        using var large = Draw(64);
        var images = stackalloc Raylib_cs.Image[] { Of(small), Of(large) };
        Raylib.SetWindowIcons(images, 2);
    }

    /// <summary>Makes the file from which Windows takes the icon of the program.</summary>
    public static byte[] ToFile()
    {
        var pictures = Array.ConvertAll(Sizes, static size =>
        {
            using var picture = Draw(size);
            return picture.Encode(SKEncodedImageFormat.Png, 100).ToArray();
        });
        var start = 6 + 16 * pictures.Length;
        var head = new byte[start];
        (head[2], head[4]) = (1, (byte)pictures.Length);
        for (var i = 0; i < pictures.Length; i++)
        {
            var entry = head.AsSpan(6 + 16 * i, 16);
            (entry[0], entry[1], entry[4], entry[6]) = ((byte)Sizes[i], (byte)Sizes[i], 1, 32); // 256 is written as 0
            BinaryPrimitives.WriteInt32LittleEndian(entry[8..], pictures[i].Length);
            BinaryPrimitives.WriteInt32LittleEndian(entry[12..], start + pictures[..i].Sum(static picture => picture.Length));
        }
        return [.. head, .. pictures.SelectMany(static picture => picture)];
    }

    static SKBitmap Draw(int size)
    {
        var picture = new SKBitmap(new SKImageInfo(size, size, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        using var canvas = new SKCanvas(picture);
        canvas.Clear(SKColors.Transparent);
        IconPainter.Draw(canvas, IconFile.Read(Name), size);
        return picture;
    }

    static Raylib_cs.Image Of(SKBitmap picture) =>
        new() { Data = (void*)picture.GetPixels(), Width = picture.Width, Height = picture.Height, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 };
}

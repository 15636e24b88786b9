using SkiaSharp;

namespace Engine.Desktop.Ui.Fonts;

/// <summary>Turns a letter into a picture of distances to its edge, which stays sharp however it is scaled and turned.</summary>
static unsafe class DistanceField
{
    /// <summary>Pixels over which the distances go from nothing to all; the letter's edge is half way.</summary>
    const int Reach = 16;

    const float Far = 1e9f;

    public static Sprite Draw(Atlas atlas, string text, SKFont font, SKRect bounds)
    {
        const int margin = Reach / 2 + 1;
        var (left, top) = ((int)MathF.Floor(bounds.Left) - margin, (int)MathF.Floor(bounds.Top) - margin);
        var (width, height) = ((int)MathF.Ceiling(bounds.Right) + margin - left, (int)MathF.Ceiling(bounds.Bottom) + margin - top);
        var (outside, inside) = Cover(text, font, left, top, width, height);
        Spread(outside, width, height);
        Spread(inside, width, height);
        return atlas.Add(width, height, new(left, -top), canvas =>
        {
            using var picture = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
            var pixels = (uint*)picture.GetPixels();
            for (var i = 0; i < width * height; i++)
            {
                var distance = MathF.Sqrt(inside[i]) - MathF.Sqrt(outside[i]);
                pixels[i] = 0x01010101u * (uint)Math.Clamp(127.5f + distance * 255 / Reach, 0, 255);
            }
            using var image = SKImage.FromBitmap(picture);
            canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default);
        });
    }

    /// <summary>Draws the letter, and reads from its soft edge how far each pixel is from the true one.</summary>
    static (float[] Outside, float[] Inside) Cover(string text, SKFont font, int left, int top, int width, int height)
    {
        using var picture = new SKBitmap(new SKImageInfo(width, height, SKColorType.Alpha8, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(picture))
        {
            using var paint = new SKPaint { IsAntialias = true };
            canvas.Clear();
            canvas.DrawText(text, -left, -top, SKTextAlign.Left, font, paint);
        }
        var (outside, inside) = (new float[width * height], new float[width * height]);
        var pixels = new ReadOnlySpan<byte>((void*)picture.GetPixels(), picture.ByteCount);
        for (var i = 0; i < outside.Length; i++)
        {
            var cover = pixels[i / width * picture.RowBytes + i % width] / 255f;
            var away = 0.5f - cover;
            outside[i] = cover == 0 ? Far : away > 0 ? away * away : 0;
            inside[i] = cover == 1 ? Far : away < 0 ? away * away : 0;
        }
        return (outside, inside);
    }

    /// <summary>Replaces each value by the smallest sum of a value and the squared way to it: first in columns, then in rows.</summary>
    static void Spread(float[] values, int width, int height)
    {
        var longest = Math.Max(width, height);
        Span<float> line = new float[longest], borders = new float[longest + 1];
        Span<int> centres = new int[longest];
        for (var x = 0; x < width; x++)
            SpreadLine(values.AsSpan(x), width, line[..height], centres, borders);
        for (var y = 0; y < height; y++)
            SpreadLine(values.AsSpan(y * width), 1, line[..width], centres, borders);
    }

    /// <summary>Finds the lower envelope of the parabolas that stand on the values of one line.</summary>
    static void SpreadLine(Span<float> values, int step, Span<float> line, Span<int> centres, Span<float> borders)
    {
        for (var i = 0; i < line.Length; i++)
            line[i] = values[i * step];
        var last = 0;
        (centres[0], borders[0], borders[1]) = (0, float.MinValue, float.MaxValue);
        for (var i = 1; i < line.Length; i++)
        {
            var border = Border(line, centres[last], i);
            while (border <= borders[last])
                border = Border(line, centres[--last], i);
            last++;
            (centres[last], borders[last], borders[last + 1]) = (i, border, float.MaxValue);
        }
        for (int i = 0, at = 0; i < line.Length; i++)
        {
            while (borders[at + 1] < i)
                at++;
            var way = i - centres[at];
            values[i * step] = line[centres[at]] + way * way;
        }
    }

    /// <summary>Where two parabolas cross.</summary>
    static float Border(Span<float> line, int left, int right) => (line[right] - line[left] + right * right - left * left) / (2f * (right - left));
}

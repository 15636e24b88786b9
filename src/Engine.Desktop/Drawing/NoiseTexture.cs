using System.Runtime.CompilerServices;
using Raylib_cs;

namespace Engine.Desktop.Drawing;

/// <summary>The one texture that all surfaces share: a tile of soft clouds, another one in each of red, green and blue.</summary>
sealed unsafe class NoiseTexture : IDisposable
{
    const int Size = 256, FirstCells = 6, Octaves = 5;

    static readonly Task<byte[]> Pixels = Task.Run(Paint);

    readonly Texture2D texture;

    public NoiseTexture()
    {
        fixed (byte* first = Pixels.Result)
            texture = Textures.Make(Size, Size, first);
        Raylib.GenTextureMipmaps(ref texture);
        Raylib.SetTextureFilter(texture, TextureFilter.Bilinear);
        Raylib.SetTextureWrap(texture, TextureWrap.Repeat);
    }

    public uint Id => texture.Id;

    /// <summary>Begins to paint it, which takes a while, before there is a window.</summary>
    public static void LookAhead() => _ = Pixels;

    public void Dispose() => Raylib.UnloadTexture(texture);

    static byte[] Paint()
    {
        var pixels = new byte[Size * Size * 4];
        Parallel.For(0, Size, row => Paint(pixels.AsSpan(row * Size * 4, Size * 4), row));
        return pixels;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)] // it runs once, at the start
    static void Paint(Span<byte> pixels, int row)
    {
        for (var column = 0; column < Size; column++)
            for (var channel = 0; channel < 4; channel++)
                pixels[column * 4 + channel] = channel == 3 ? byte.MaxValue : Pack(Clouds(column, row, channel));
    }

    static byte Pack(float value) => (byte)Math.Clamp(((value - 0.5f) * 1.9f + 0.5f) * 255, 0, 255);

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static float Clouds(int column, int row, int channel)
    {
        var (sum, share, total) = (0f, 1f, 0f);
        for (var octave = 0; octave < Octaves; octave++, share *= 0.55f)
        {
            var cells = FirstCells << octave;
            sum += share * Smooth(column * cells / (float)Size, row * cells / (float)Size, cells, octave * 7 + channel * 31);
            total += share;
        }
        return sum / total;
    }

    /// <summary>Chance values at whole numbers, and soft slopes between them. It repeats after a number of cells.</summary>
    static float Smooth(float x, float y, int cells, int seed)
    {
        var (column, row) = ((int)x, (int)y);
        var (right, up) = (Ease(x - column), Ease(y - row));
        return float.Lerp(
            float.Lerp(Chance(column, row), Chance(column + 1, row), right),
            float.Lerp(Chance(column, row + 1), Chance(column + 1, row + 1), right), up);

        float Chance(int i, int j) => Noise.Pick(i % cells, j % cells, seed);

        static float Ease(float part) => part * part * (3 - 2 * part);
    }
}

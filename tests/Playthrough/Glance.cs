using SkiaSharp;

namespace Tests.Playthrough;

/// <summary>A look at the screen, by somebody who knows only colours.</summary>
sealed class Glance(uint[] pixels)
{
    const int Width = VirtualScreen.Width, Height = VirtualScreen.Height;

    /// <summary>Above the one line and below the other there are words and icons, and not the battle.</summary>
    const int Sky = 90, Words = Height - 84;

    /// <summary>The yellow key of a screen: its one main action.</summary>
    public (int X, int Y)? MainKey() => Runs(150, static (r, g, b) => r > 245 && g is > 150 and < 232 && b is > 20 and < 110)
        .Select(static run => ((int, int)?)(run.X + run.Length / 2, run.Y + 12)).FirstOrDefault();

    /// <summary>Tanks of the enemy that are near enough to be hit: each is below the red strip that tells its health.</summary>
    public IEnumerable<(int X, int Y)> Enemies() => Runs(8, static (r, g, b) => r is > 200 and < 250 && g is > 52 and < 78 && b is > 48 and < 72)
        .Where(static run => run.Y is > Sky and < Words && run.X < Width - 400 && run.Length < 110).Select(static run => (run.X + 54, run.Y + 70));

    /// <summary>Targets that stand. They are on this side of the player: the collar and the ball beyond him are red, too.</summary>
    public IEnumerable<(int X, int Y)> Targets() => Runs(14, static (r, g, b) => r is > 195 and < 245 && g is > 30 and < 92 && b is > 15 and < 50)
        .Where(static run => run.Y is > Height / 2 and < Words).Select(static run => (run.X + run.Length / 2, run.Y + 20));

    /// <summary>Writes it to a file, for people, and answers where.</summary>
    public string Keep()
    {
        var path = Path.Combine(Path.GetTempPath(), "clatterfield-playthrough.png");
        using var picture = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Opaque));
        System.Runtime.InteropServices.MemoryMarshal.AsBytes(pixels.AsSpan()).CopyTo(picture.GetPixelSpan());
        using var file = File.Create(path);
        picture.Encode(file, SKEncodedImageFormat.Png, 100);
        return path;
    }

    /// <summary>Rows of pixels in a colour, from above. Of those that lie below one another, the first.</summary>
    List<(int X, int Y, int Length)> Runs(int least, Func<int, int, int, bool> isIt)
    {
        const int Apart = 70;
        var found = new List<(int X, int Y, int Length)>();
        for (var y = 0; y < Height; y++)
            for (var x = 0; x < Width; x++)
            {
                var start = x;
                while (x < Width && pixels[y * Width + x] is var pixel && isIt((int)(pixel >> 16 & 255), (int)(pixel >> 8 & 255), (int)(pixel & 255)))
                    x++;
                if (x - start >= least && !found.Exists(run => Math.Abs(run.X - start) < Apart && Math.Abs(run.Y - y) < Apart))
                    found.Add((start, y, x - start));
            }
        return found;
    }
}

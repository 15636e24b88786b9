using Raylib_cs;

namespace Engine.Desktop.Drawing;

/// <summary>The films behind the <see cref="Picture"/>s that cameras draw. They go when the picture is forgotten.</summary>
sealed unsafe class PictureStore : IDisposable
{
    readonly List<(WeakReference<Picture> Picture, Film Film)> films = [];

    public void Advance()
    {
        for (var i = films.Count - 1; i >= 0; i--)
            if (!films[i].Picture.TryGetTarget(out _))
            {
                films[i].Film.Dispose();
                films.RemoveAt(i);
            }
    }

    /// <summary>What a picture shows: colours are multiplied by their alpha. Null if nothing has been drawn on it yet.</summary>
    public Texture2D? TextureOf(Picture picture) => Find(picture)?.Texture;

    public Region Place(Picture picture)
    {
        if (Find(picture) is { } film)
            return Region.Of(film);
        films.Add((new(picture), new(picture.Width, picture.Height)));
        Region.Of(films[^1].Film).Clear(Color.Clear);
        return Region.Of(films[^1].Film);
    }

    /// <summary>Whether somebody waits for a copy.</summary>
    public bool IsAwaited => films.Exists(static entry => entry.Picture.TryGetTarget(out var picture) && picture.IsWanted);

    /// <summary>Hands copies to those who wait for one.</summary>
    public void Deliver()
    {
        foreach (var (reference, film) in films)
            if (reference.TryGetTarget(out var picture) && picture.IsWanted)
                Deliver(picture, film);
    }

    static void Deliver(Picture picture, Film film)
    {
        var image = Raylib.LoadImageFromTexture(film.Texture);
        Raylib.ImageFlipVertical(ref image); // files begin at the top
        Unmultiply(new((byte*)image.Data, image.Width * image.Height * 4));
        int size;
        fixed (byte* type = ".png\0"u8)
        {
            var file = Raylib.ExportImageToMemory(image, (sbyte*)type, &size);
            picture.Deliver(new ReadOnlySpan<byte>(file, size).ToArray());
            Raylib.MemFree(file);
        }
        Raylib.UnloadImage(image);
    }

    public void Dispose()
    {
        foreach (var (_, film) in films)
            film.Dispose();
    }

    static void Unmultiply(Span<byte> pixels)
    {
        for (var i = 0; i < pixels.Length; i += 4)
            if (pixels[i + 3] is > 0 and < 255 and var alpha)
                for (var part = i; part < i + 3; part++)
                    pixels[part] = (byte)Math.Min(255, pixels[part] * 255 / alpha);
    }

    Film? Find(Picture picture)
    {
        foreach (var (reference, film) in films)
            if (reference.TryGetTarget(out var known) && known == picture)
                return film;
        return null;
    }
}

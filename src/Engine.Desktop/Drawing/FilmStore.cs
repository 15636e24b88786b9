namespace Engine.Desktop.Drawing;

/// <summary>Films to work with within a frame. Those of a size that nobody wants any more go after a while.</summary>
sealed class FilmStore : IDisposable
{
    const int FramesToKeep = 30;

    readonly List<(Film Film, int LastUse, int Number)> films = [];
    int frame;

    public void Advance()
    {
        frame++;
        for (var i = films.Count - 1; i >= 0; i--)
            if (films[i].LastUse < frame - FramesToKeep)
            {
                films[i].Film.Dispose();
                films.RemoveAt(i);
            }
    }

    /// <param name="number">Those with another number are others.</param>
    public Film Get(int width, int height, int number = 0)
    {
        for (var i = 0; i < films.Count; i++)
            if (films[i].Film is var film && (film.Width, film.Height, films[i].Number) == (width, height, number))
            {
                films[i] = (film, frame, number);
                return film;
            }
        films.Add((new(width, height), frame, number));
        return films[^1].Film;
    }

    public void Dispose()
    {
        foreach (var (film, _, _) in films)
            film.Dispose();
    }
}

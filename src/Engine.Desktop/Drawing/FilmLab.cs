using Raylib_cs;

namespace Engine.Desktop.Drawing;

/// <summary>Brings what a camera has drawn on a film to its place, with the last touches.</summary>
sealed class FilmLab(FilmStore films) : IDisposable
{
    /// <summary>Blurred films are smaller by this.</summary>
    const int Shrink = 4;

    readonly uint noCorners = Rlgl.LoadVertexArray();
    readonly Lazy<ShaderProgram> full = Late("finish.frag"), simple = Late("finish.frag", "SIMPLE");
    readonly Lazy<ShaderProgram> blur = Late("blur.frag"), copy = Late("copy.frag"), smooth = Late("smooth.frag");

    /// <summary>Draws one triangle over the whole region in use.</summary>
    public void Cover()
    {
        Rlgl.EnableVertexArray(noCorners);
        Rlgl.DrawVertexArray(0, 3);
    }

    /// <summary>As it is, with two pixels or more becoming one if the place is smaller.</summary>
    public void Copy(Film film, in Region to) => Show(copy.Value, film, to);

    /// <summary>With smooth edges.</summary>
    public void Smooth(Film film, in Region to)
    {
        smooth.Value.Use();
        smooth.Value.Set("size", new Vector2(film.Width, film.Height));
        Show(smooth.Value, film, to);
    }

    public void Develop(Film film, Camera camera, in Region to, Quality quality)
    {
        var size = camera.IsBlurred ? Math.Clamp(camera.BlurSize, 0, 3) : 0;
        var soft = Blur(film, size);
        var program = (quality == Quality.High ? full : simple).Value;
        program.Use();
        program.SetTexture("blurred", 1, soft.Texture.Id);
        program.Set("blur", Math.Min(size, 1));
        program.Set("miniature", camera.Miniature);
        program.Set("vignette", camera.Part == (Vector2.Zero, Vector2.One) ? 0.42f : 0);
        Show(program, film, to);
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexArray(noCorners);
        foreach (var program in new[] { full, simple, blur, copy, smooth })
            if (program.IsValueCreated)
                program.Value.Dispose();
    }

    /// <summary>Made when it is first needed: a simple picture must not fail because of a fine one.</summary>
    static Lazy<ShaderProgram> Late(string file, params string[] switches) =>
        new(() => new(file, ShaderCode.Read("screen.vert", switches), ShaderCode.Read(file, switches)));

    Film Blur(Film film, float size)
    {
        var (width, height) = (Math.Max(1, film.Width / Shrink), Math.Max(1, film.Height / Shrink));
        var (one, other) = (films.Get(width, height, 1), films.Get(width, height, 2));
        var (source, program) = (film, blur.Value);
        for (var reach = 1f; reach <= Math.Max(1, size); reach++)
        {
            program.Use();
            program.Set("reach", new Vector2(reach / width, 0));
            Show(program, source, Region.Of(one));
            program.Set("reach", new Vector2(0, reach / height));
            Show(program, one, Region.Of(other));
            source = other;
        }
        return other;
    }

    void Show(ShaderProgram program, Film film, in Region to)
    {
        to.Begin();
        program.Use();
        program.SetTexture("picture", 0, film.Texture.Id);
        Cover();
    }
}

using Engine.Desktop.Ui.Fonts;
using Engine.Desktop.Ui.Icons;
using Raylib_cs;

namespace Engine.Desktop.Ui;

/// <summary>Draws the canvases of the user interface.</summary>
sealed class UiPainter : IDisposable
{
    /// <summary>Frames within which an atlas that is full again was too small.</summary>
    const int ShortWhile = 120;

    readonly QuadStream quads = new();
    readonly Atlas atlas = new();
    readonly GlyphStore glyphs;
    readonly IconStore icons;
    readonly UiBrush brush;
    string language = Wording.Language;
    int clearedAt = -ShortWhile;

    /// <param name="textureOf">Finds what a camera has drawn; null if nothing yet.</param>
    public UiPainter(Func<Picture, uint?>? textureOf = null)
    {
        (glyphs, icons) = (new(atlas), new(atlas));
        brush = new(quads, atlas, glyphs, icons, textureOf ?? (static _ => null));
        TextRuler.Current = glyphs;
        Clipboard.Reader = Raylib.GetClipboardText_;
        Clipboard.Writer = Raylib.SetClipboardText;
        CheckLanguages(Application.Current);
    }

    internal QuadStream Quads => quads;

    /// <summary>Draws the canvases that stand in the scene, last of all in a view.</summary>
    /// <param name="staysSharp">Whether to mark them by taking alpha away, so that the last touches leave them alone.</param>
    public void DrawScene(in View view, bool staysSharp)
    {
        quads.TakesAlpha = staysSharp;
        Compose(view);
        if (MakesRoom())
            Compose(view);
        quads.Flush();
        quads.TakesAlpha = false;
    }

    /// <summary>Draws the canvases that lie flat on the screen, when all cameras are done.</summary>
    public void DrawScreen()
    {
        quads.ShowsThrough = true;
        Compose();
        if (MakesRoom())
            Compose();
        quads.Flush();
        if (language == Wording.Language)
            return;
        language = Wording.Language; // the letters of the last one would only take room
        Renew(grows: false);
    }

    /// <summary>Collects all that is to be seen on the screen, without drawing it yet.</summary>
    internal void Compose()
    {
        Arranger.CatchUp();
        var toClip = Matrix4x4.CreateScale(2 / Screen.Size.X, 2 / Screen.Size.Y, 0) * Matrix4x4.CreateTranslation(-1, -1, 0);
        foreach (var canvas in Canvases.OnScreen)
            Draw(canvas, toClip);
    }

    /// <summary>Adds up all that would be drawn.</summary>
    /// <param name="scene">What is to be seen of the scene, if anything.</param>
    public void AddTo(ref HashCode sum, in View? scene)
    {
        quads.IsCounted = true;
        if (scene is { } view)
            Compose(view);
        Compose();
        quads.Flush();
        quads.IsCounted = false;
        sum.Add(quads.TakeSum());
    }

    public void Dispose()
    {
        glyphs.Dispose();
        atlas.Dispose();
        quads.Dispose();
    }

    /// <summary>Looks at all fonts, which takes a while, and names the languages that this machine cannot show.</summary>
    static void CheckLanguages(Application application) => Task.Run(() =>
    {
        string[] unreadable = [.. Typefaces.Unreadable];
        foreach (var language in unreadable)
            Log.Warn($"This machine has no font for the language \"{language}\". Install one, such as Noto Sans CJK.");
        application.Post(() => Wording.Unreadable = unreadable);
    });

    void Compose(in View view)
    {
        Arranger.CatchUp();
        foreach (var canvas in Canvases.InScene(view.Eye, view.Forward))
            if (view.Shows(canvas.Object))
            {
                quads.ShowsThrough = canvas.ShowsThrough;
                Draw(canvas, view.ToClip);
            }
    }

    void Draw(Canvas canvas, in Matrix4x4 toClip)
    {
        brush.Begin(canvas, toClip);
        Painting.Paint(canvas.Rect, brush);
    }

    /// <summary>If something found no place in the atlas, all has to be collected once more. Otherwise a letter would be missing until the next frame.</summary>
    bool MakesRoom()
    {
        if (!atlas.IsFull)
            return false;
        quads.Forget();
        Renew(grows: Time.Frame - clearedAt < ShortWhile);
        clearedAt = Time.Frame;
        return true;
    }

    /// <summary>Empties the atlas. What is on show comes back as soon as it is drawn, and what is not stays away.</summary>
    void Renew(bool grows)
    {
        atlas.Clear(grows);
        glyphs.Clear();
        icons.Clear();
    }
}

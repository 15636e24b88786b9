namespace Engine.Scenes;

/// <summary>Makes every template there is, lets it live for a moment, and looks at its interface in all languages.</summary>
sealed class TemplateCheck : ContentCheck
{
    const int Frames = 3;

    /// <summary>How often it says where it is.</summary>
    const int Reports = 20;

    readonly BlindBrush brush = new();
    string current = "";
    readonly List<string> faults = [];

    public override bool ComesLast => true;

    public override IEnumerable<string> Faults()
    {
        var translator = Wording.Translator;
        var languages = translator?.Languages ?? [""];
        Log.Written += Hear;
        string[] paths = [.. Application.Current.Templates.Paths.Order()];
        Tell($"Each of {paths.Length} templates is made and looked at, in {languages.Count} languages. That takes minutes.");
        foreach (var (i, path) in paths.Index())
        {
            current = path;
            if (i % (paths.Length / Reports + 1) == 0)
                Tell($"  {100 * i / paths.Length,2} %: {path}");
            foreach (var language in languages)
            {
                translator?.Turn(language);
                if (!TryOut(path))
                    break; // it says nothing
            }
        }
        Log.Written -= Hear;
        return faults.Distinct();
    }

    void Hear(LogLine line)
    {
        if (line.IsError)
            faults.Add($"Template \"{current}\": {line.Text}");
    }

    /// <returns>Whether it has an interface.</returns>
    bool TryOut(string path)
    {
        try
        {
            var made = Template.Make(path);
            for (var i = 0; i < Frames; i++)
                Application.Current.Frame();
            foreach (var canvas in Canvas.All)
                Painting.Paint(canvas.Rect, brush);
            Arranger.Rebuild(made);
            Graphic[] graphics = [.. made.FindAllBelow<Graphic>(inactive: true)];
            foreach (var graphic in graphics)
                if (!graphic.IsActive)
                    Painting.TryOut(graphic, brush);
            made.DestroyNow();
            return graphics.Length > 0;
        }
        catch (Exception error)
        {
            faults.Add($"Template \"{path}\": {error.Message}");
            return false;
        }
        finally
        {
            Clear();
        }
    }

    /// <summary>Takes away what it has made beside itself, such as a shell that still flies: it would hit the next one.</summary>
    static void Clear()
    {
        foreach (var left in Scene.Active.Children.ToArray())
            left.DestroyNow();
        Application.Current.Listeners.Check();
    }
}

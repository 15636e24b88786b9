namespace Engine.Scenes;

/// <summary>Makes every template there is, lets it live for a moment, and looks at its interface.</summary>
sealed class TemplateCheck : ContentCheck
{
    const int Frames = 3;

    readonly BlindBrush brush = new();
    string current = "";
    readonly List<string> faults = [];

    public override bool ComesLast => true;

    public override IEnumerable<string> Faults()
    {
        Log.Written += Hear;
        foreach (var path in Application.Current.Templates.Paths.Order().ToArray())
        {
            current = path;
            TryOut(path);
        }
        Log.Written -= Hear;
        return faults;
    }

    void Hear(LogLine line)
    {
        if (line.IsError)
            faults.Add($"Template \"{current}\": {line.Text}");
    }

    void TryOut(string path)
    {
        try
        {
            var made = Template.Make(path);
            for (var i = 0; i < Frames; i++)
                Application.Current.Frame();
            foreach (var canvas in Canvas.All)
                Painting.Paint(canvas.Rect, brush);
            foreach (var graphic in made.FindAllBelow<Graphic>(inactive: true))
                if (!graphic.IsActive)
                    Painting.TryOut(graphic, brush);
            made.DestroyNow();
        }
        catch (Exception error)
        {
            faults.Add($"Template \"{path}\": {error.Message}");
        }
    }
}

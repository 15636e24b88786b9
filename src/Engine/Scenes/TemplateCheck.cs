namespace Engine.Scenes;

/// <summary>Makes every template there is, and lets it live for a moment.</summary>
sealed class TemplateCheck : ContentCheck
{
    const int Frames = 3;

    string current = "";
    readonly List<string> faults = [];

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
            made.DestroyNow();
        }
        catch (Exception error)
        {
            faults.Add($"Template \"{path}\": {error.Message}");
        }
    }
}

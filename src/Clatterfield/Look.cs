using System.Globalization;
using Engine.Desktop;
using Game.Battle.Proving;
using Game.Framework.Languages;
using Game.Showcase;

namespace Clatterfield;

/// <summary>Takes a picture of a scene at any moment, without anybody clicking there.</summary>
static class Look
{
    /// <summary>It waits no longer for the pictures that cards show.</summary>
    const float MostSeconds = 10;

    /// <summary>Whether such pictures are being taken: only what is drawn gets onto them.</summary>
    static bool IsPhotographed => Scene.Find<Photographer>() is { IsBusy: true };

    public static void Take(string scene, string picture, string[] options)
    {
        var (seconds, width, height, language) = (1f, 1280, 720, "English");
        for (var i = 0; i < options.Length; i += 2)
            switch (options[i], options.ElementAtOrDefault(i + 1))
            {
                case ("--after", var after) when float.TryParse(after, CultureInfo.InvariantCulture, out seconds) && seconds is >= 0 and <= 3600:
                    break;
                case ("--size", { } size) when size.Split('x') is [var wide, var high] && int.TryParse(wide, out width) && int.TryParse(high, out height)
                    && width is > 0 and <= 8192 && height is > 0 and <= 8192:
                    break;
                case ("--language", { } name):
                    language = name;
                    break;
                case var (option, value):
                    throw new ArgumentException($"\"{option} {value}\" is no option of look.");
            }
        using var folder = new TrialFolder();
        using var application = new Application(typeof(ProvingGround).Assembly) { Folder = folder.Path };
        if (!Localization.knownLanguages.Contains(language))
            throw new ArgumentException($"There is no language \"{language}\", but {string.Join(", ", Localization.knownLanguages)}.");
        Localization.language = language;
        using var window = new Window(application, "Clatterfield", width, height);
        Commands.Begin(scene);
        application.Frame();
        for (var time = 0f; time < seconds || time < MostSeconds && IsPhotographed; time += Time.Step)
        {
            application.Frame();
            if (IsPhotographed || !Screen.IsWhole) // a battle waits behind its curtain until all can be seen
                Draw();
        }
        Draw();
        window.SavePicture(picture);

        void Draw()
        {
            window.SavePicture(picture); // asks for all triangles that are to be seen
            while (!Bakery.IsIdle)
                Thread.Sleep(20);
        }
    }
}

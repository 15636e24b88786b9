/*
 * Runs a scene in a window, with nobody at the controls, and saves what it shows as a PNG file.
 * Take reads the options, sets up a trial folder, an application and a window, and then makes one
 * picture, a film of numbered ones, or a sheet of many scenes. Show loads a scene and steps it
 * frame by frame; it relies on Draw, which saves a picture and waits until the Bakery is idle.
 * Errors logged meanwhile make the verb fail, but only after the pictures are saved.
 */
using Engine.Desktop;
using Game.Battle.Proving;
using Game.Framework.Languages;
using Game.Presentation;
using Game.Showcase;

namespace Clatterfield;

/// <summary>Takes a picture of a scene at any moment, without anybody clicking there.</summary>
static class Look
{
    /// <summary>From picture to picture of a film.</summary>
    const int Steps = 5;

    /// <summary>It waits no longer for the pictures that cards show.</summary>
    const float MostSeconds = 10;

    /// <summary>Pixels.</summary>
    const int Widest = 8192;

    /// <summary>Whether such pictures are being taken: only what is drawn gets onto them.</summary>
    static bool IsPhotographed => Scene.Find<Photographer>() is { IsBusy: true };

    public static Verb Verb { get; } = new("look SCENE PICTURE", "takes a picture of a scene, as a PNG file", Take,
        ("--after SECONDS", "lets the scene go on for so long before: 1, unless given"),
        ("--film COUNT", "takes so many pictures, ten a second, and numbers them: PICTURE-01.png"),
        ("--sheet", "shows all scenes beside each other whose names begin so: look Game_ PICTURE has each level and arena"),
        ("--size WIDTHxHEIGHT", "1280x720, unless given"),
        ("--quality LEVEL", "low, medium, or high as without it"),
        ("--language NAME", "in its own letters, such as 日本語; English, unless given"),
        Journal.Option);

    static void Take(Arguments arguments)
    {
        var seconds = arguments.Number("--after", 1f, 0, 3600);
        var (width, height) = Size(arguments["--size"] ?? "1280x720");
        var count = arguments.Number("--film", 1, 1, 999);
        var (picture, wanted) = (Name(1), arguments["--language"] ?? "English");
        var quality = QualityOf(arguments["--quality"] ?? "high");
        using var folder = new TrialFolder();
        using var application = new Application(typeof(ProvingGround).Assembly) { Folder = folder.Path };
        Localization.language = Localization.knownLanguages.FirstOrDefault(language => Localization.TitleOf(language) == wanted)
            ?? throw new UsageException($"There is no language \"{wanted}\", but {string.Join(", ", Localization.knownLanguages.Select(Localization.TitleOf))}.");
        string[] scenes = arguments.Has("--sheet") ? [.. Template.PathsFrom(arguments["SCENE"]!).Order(StringComparer.Ordinal)] : [arguments["SCENE"]!];
        if (scenes.Length == 0)
            throw new UsageException($"There is no scene whose name begins with \"{arguments["SCENE"]}\".");
        var hasFailed = false;
        Log.Written += line => hasFailed |= line.IsError;
        QualityController.SetBaseSystemQuality((int)quality); // scenes ask for what the player has chosen
        using var window = new Window(application, "Clatterfield", width, height);
        if (arguments.Has("--sheet"))
        {
            var sheet = new ContactSheet();
            foreach (var scene in scenes)
            {
                Show(scene);
                // Each scene overwrites the same file, so it has to be added before the next Show.
                // Save puts the sheet in its place at the end.
                sheet.Add(picture, scene);
            }
            sheet.Save(picture);
        }
        else
        {
            Show(scenes[0]);
            // Begins at 2, because Show has saved the first picture.
            for (var i = 2; i <= count; i++)
            {
                for (var step = 0; step < Steps; step++)
                    application.Frame();
                picture = Name(i);
                Draw();
            }
        }
        if (hasFailed)
            throw new InvalidDataException("The picture is there, but something in its scene has failed.");

        // Reads count, which must be set before the first call. With a count of 3, out/a.png
        // becomes out/a-01.png to out/a-03.png; with 1, the name stays as given.
        string Name(int number) => arguments["PICTURE"]! is var name && count == 1 ? name
            : Path.Combine(Path.GetDirectoryName(name)!, $"{Path.GetFileNameWithoutExtension(name)}-{number:00}{Path.GetExtension(name)}");

        void Show(string scene)
        {
            Network.Stop(); // the battle of the one before
            Play.Begin(scene);
            application.Frame();
            // Counts the scene's time, not the clock's. With --after 1 it runs for one second, and
            // then on to at most ten while IsPhotographed holds; with --after 20 it runs for
            // twenty, and waits no longer.
            for (var time = 0f; time < seconds || time < MostSeconds && IsPhotographed; time += Time.Step)
            {
                application.Frame();
                if (IsPhotographed || !Screen.IsWhole) // a battle waits behind its curtain until all can be seen
                    Draw();
            }
            Draw();
            // Draw wrote this file before it waited for the Bakery; saving again replaces it with
            // a picture that has what was baked meanwhile.
            window.SavePicture(picture);
        }

        void Draw()
        {
            window.SavePicture(picture); // asks for all triangles that are to be seen
            while (!Bakery.IsIdle)
                Thread.Sleep(20);
        }
    }

    /// <summary>
    /// TryParse also takes numbers, even those that stand for no quality; IsDefined refuses these.
    /// </summary>
    static Quality QualityOf(string name) => Enum.TryParse<Quality>(name, ignoreCase: true, out var quality) && Enum.IsDefined(quality) ? quality
        : throw new UsageException($"\"{name}\" is no quality, but {string.Join(", ", Enum.GetNames<Quality>()).ToLowerInvariant()} are.");

    /// <summary>
    /// Exactly two numbers around a small x pass: 1280x720 does, while 1280X720, 0x720 and 1x2x3
    /// end in the exception.
    /// </summary>
    static (int Width, int Height) Size(string text) =>
        text.Split('x') is [var wide, var high] && int.TryParse(wide, out var width) && int.TryParse(high, out var height) && width is > 0 and <= Widest && height is > 0 and <= Widest
            ? (width, height)
            : throw new UsageException($"\"{text}\" is no size from 1x1 to {Widest}x{Widest}.");
}

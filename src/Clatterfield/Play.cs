using System.Runtime.ExceptionServices;
using System.Runtime.InteropServices;
using Engine.Desktop;
using Engine.Desktop.Notices;
using Game.Battle.Proving;
using Game.Battle.Screens;
using Game.Data;
using Game.Framework.Scenes;

namespace Clatterfield;

/// <summary>The game, as players have it.</summary>
static class Play
{
    /// <summary>What the first scene is made of, for a start that knows of none before it.</summary>
    static readonly string[] FirstRooms =
        ["Engine.Objects", "Engine.Scenes", "Engine.Ui", "Engine.Desktop", "Game.Battlefield.Scenery", "Engine.Modelling", "Game.Framework", "Game.Tanks.Kit"];

    public static Verb Verb { get; } = new("play [SCENE]", "plays the game, or begins with that scene, to try it out", Run,
        ("--picture FILE", "always shows there what the window does, for screens that nobody sees"),
        Journal.Option);

    /// <summary>Loads the first scene.</summary>
    /// <exception cref="ArgumentException">There is none of that name.</exception>
    public static void Begin(string scene) =>
        Scene.Load(Template.Has(scene) ? scene : throw new ArgumentException($"There is no scene \"{scene}\". Scenes are templates: see [Resource(\"…\")] in src/Game."));

    static void Run(Arguments arguments)
    {
        var (scene, picture) = (arguments["SCENE"] ?? "0Start", arguments["--picture"]);
        Notice.HasReader = picture == null;
        OwnConsole.Close();
        if (!CodeAhead.Recall())
            CodeAhead.CompileFirst([typeof(Scene).Assembly, typeof(Window).Assembly, typeof(ProvingGround).Assembly], FirstRooms);
        var tables = TableReader.ReadAhead();
        using var server = HostGame.BeginIfNeeded();
        using var application = new Application(typeof(ProvingGround).Assembly);
        using PosixSignalRegistration terminate = Hear(PosixSignal.SIGTERM), interrupt = Hear(PosixSignal.SIGINT), hangUp = Hear(PosixSignal.SIGHUP);
        Rehearsal.Begin(scene);
        Screen.IsFull = LocalDBCtrl.GetFullScreen();
        using var window = new Window(application, "Clatterfield", 1280, 720);
        tables.GetAwaiter().GetResult();
        server?.Introduce();
        QualityChoice.IsWanted = true;
        Begin(scene);
        try
        {
            window.Run(picture);
        }
        catch (Exception error)
        {
            application.Quit(error);
        }
        if (application.Failure is { } failure)
            ExceptionDispatchInfo.Throw(failure);

        // Who shuts the machine down loses no more than who closes the window. Whoever asks twice does not want to wait.
        PosixSignalRegistration Hear(PosixSignal signal) => PosixSignalRegistration.Create(signal, asked =>
        {
            asked.Cancel = !application.IsQuitting;
            application.Quit();
        });
    }
}

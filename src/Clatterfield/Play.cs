using System.Runtime.ExceptionServices;
using Engine.Desktop;
using Engine.Desktop.Notices;
using Game.Battle.Proving;
using Game.Battle.Screens;
using Game.Data;
using Game.Framework.Languages;
using Game.Framework.Scenes;
using GameServer;
using GameServer.Stores;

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

    /// <exception cref="IOException">There is no server. If a newer version has the player's accounts, he reads so in his language.</exception>
    static void Introduce(HomeServer? server)
    {
        try
        {
            server?.Introduce();
        }
        catch (NewerAccountsException error)
        {
            Notice.Headline = Localization.Get("game_stops");
            throw new IOException($"{Localization.Get("accounts_newer")}\n{error.Message}", error);
        }
    }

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
        using var signals = new EndSignals(End);
        Rehearsal.Begin(scene);
        Screen.IsFull = LocalDBCtrl.GetFullScreen();
        using var window = new Window(application, "Clatterfield", 1280, 720);
        tables.GetAwaiter().GetResult();
        Introduce(server);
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
        bool End()
        {
            var isFirst = !application.IsQuitting;
            application.Quit();
            return isFirst;
        }
    }
}

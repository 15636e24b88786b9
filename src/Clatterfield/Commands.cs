using Engine.Desktop;
using Engine.Desktop.Notices;
using Game.Battle.Peers;
using Game.Battle.Proving;
using Game.Framework.Scenes;

namespace Clatterfield;

/// <summary>What the program can be told to do.</summary>
public static class Commands
{
    const string Usage = """
        clatterfield [play]                       plays the game
        clatterfield play SCENE                   begins with that scene, to try it out
        clatterfield look SCENE picture.png       takes a picture of a scene   [--after SECONDS] [--size WIDTHxHEIGHT] [--language 日本語]
        clatterfield check                        reads all content and names what is wrong
        clatterfield game-server                  keeps the accounts of players: those of this machine, or by TLS of all others
              [--port N] [--data FOLDER] [--address A] [--certificate FILE]
        clatterfield battle-server [SCENE] [PORT] leads a battle for all who join it; the proving ground, unless given
        clatterfield balance [LEVEL]              what the tables make of the tanks, with all properties at that level, 0 to 25
        clatterfield bouts [COUNT] [PERCENT]      how hard the computer's characters are, in so many fights each, at that strength of their tanks
        """;

    /// <returns>The exit code: 0 if all went well, 1 if not, 2 if the words make no sense.</returns>
    public static int Run(string[] words)
    {
        try
        {
            switch (words)
            {
                case [] or ["play"]:
                    Play();
                    return 0;
                case ["play", "--picture", var file]:
                    Play(picture: file);
                    return 0;
                case ["play", var scene]:
                    Play(scene);
                    return 0;
                case ["look", var scene, var picture, .. var options]:
                    Look.Take(scene, picture, options);
                    return 0;
                case ["check"]:
                    return Check.Run() ? 0 : 1;
                case ["game-server", .. var options]:
                    HostGame.Run(options);
                    return 0;
                case ["battle-server", .. var where] when where.Length <= 2 && (where.Length < 2 || ushort.TryParse(where[1], out _)):
                    HostBattle.Run(where.ElementAtOrDefault(0) ?? "ProvingGround", where.Length < 2 ? TankNetWorkManager.UsualPort : int.Parse(where[1]));
                    return 0;
                case ["balance"]:
                    Balance.Print(level: 0);
                    return 0;
                case ["balance", var level] when int.TryParse(level, out var number) && number is >= 0 and <= 25:
                    Balance.Print(number);
                    return 0;
                case ["bouts", .. var numbers] when numbers.Length <= 2 && numbers.All(static number => int.TryParse(number, out var value) && value is > 0 and <= 1000):
                    Bouts.Print(numbers.Length > 0 ? int.Parse(numbers[0]) : 40, numbers.Length > 1 ? int.Parse(numbers[1]) : 100);
                    return 0;
                default:
                    Console.Error.WriteLine(Usage);
                    return 2;
            }
        }
        catch (Exception error) when (error is WindowException or IOException or UnauthorizedAccessException or InvalidDataException or ArgumentException or KeyNotFoundException)
        {
            Notice.Show(error.Message.Contains(Folders.Content) ? $"{error.Message}\nIf you have not changed that file, install the game anew." : error.Message);
            return 1;
        }
        catch (Exception error) // caught, so that all that is open is closed, and the player's settings are saved
        {
            Notice.Show(CrashReport.Write(error));
            return 1;
        }
    }

    /// <param name="picture">A file that always shows what the window does, for screens that nobody sees.</param>
    static void Play(string scene = "0Start", string? picture = null)
    {
        Notice.HasReader = picture == null;
        OwnConsole.Close();
        var tables = TableReader.ReadAhead();
        using var server = HostGame.BeginIfNeeded();
        using var application = new Application(typeof(ProvingGround).Assembly);
        Rehearsal.Begin(scene);
        using var window = new Window(application, "Clatterfield", 1280, 720);
        tables.GetAwaiter().GetResult();
        server?.Introduce();
        Begin(scene);
        window.Run(picture);
    }

    /// <summary>Loads the first scene.</summary>
    /// <exception cref="ArgumentException">There is none of that name.</exception>
    public static void Begin(string scene) =>
        Scene.Load(Template.Has(scene) ? scene : throw new ArgumentException($"There is no scene \"{scene}\". Scenes are templates: see [Resource(\"…\")] in src/Game."));
}

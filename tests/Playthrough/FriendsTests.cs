/*
 * Plays an online battle with real processes: one server and two games, each on a virtual screen.
 * The test follows them through their output, as PlayUntil repeats an action until an expected
 * text appears. It first prepares an account for each game, lets both enter a battle, then kills
 * one game and later the server, and checks that the players find their way back. The server's
 * lines about places tell who sits where.
 */
using System.Diagnostics;
using System.Text.RegularExpressions;
using Game.Account;
using Game.Net;
using Game.Net.Addresses;
using Tests.GameServer;

namespace Tests.Playthrough;

/// <summary>Two friends on a server of their own: three programs, each of which may die at any time.</summary>
public sealed partial class FriendsTests
{
    /// <summary>
    /// InBattle is only the beginning of a scene's name, so it fits more than one battle scene.
    /// </summary>
    const string AtHome = "场景：1Home", InBattle = "场景：Game_OL_";

    [GameTest, Platform("Linux")]
    public void They_meet_in_a_battle_and_find_back_after_each_crash()
    {
        if (Environment.GetEnvironmentVariable("DISPLAY") == null)
            Assert.Ignore("There is no display. The test command brings one.");
        using var server = new RunningProgram();
        // Ends with the port's option, so that each start appends its own number: 0 at first,
        // which lets the system choose a free port.
        string[] order = ["game-server", "--address", "0.0.0.0", "--name", "127.0.0.1", "--data", server.Home, "--port"];
        server.Start([.. order, "0"]);
        FriendServer.Current = Invitation.Read(server.PlayUntil("#", Wait));
        LocalDBCtrl.SetQualityLevel(0);
        LocalDBCtrl.SetAutoSetQuality();
        LocalDBCtrl.SetBool("DontShowPromotion", true);
        using VirtualScreen left = new(), right = new();
        using RunningProgram ann = new(left), bob = new(right);
        foreach (var game in new[] { ann, bob })
        {
            // The address file holds host and port with a colon between. It has to exist by the
            // time the server has printed its invitation.
            Settle(game, int.Parse(File.ReadAllText(Path.Combine(server.Home, "address.txt")).Split(':')[1]));
            game.Start("play");
        }

        Both(static game => game.PlayUntil(AtHome, game.PressEnter));
        Both(FindBattle);
        (string Player, string Place, string Port)[] places = [NextPlace(), NextPlace()];
        Assert.That(places[1].Port, Is.EqualTo(places[0].Port), "they are in one battle");
        Assert.That(places[0].Place, Is.Not.EqualTo(places[1].Place));

        ann.Kill();
        ann.Start("play").PlayUntil(AtHome, ann.PressEnter);
        FindBattle(ann);
        // Player, place and port must all equal one of the earlier entries. Which one is open,
        // since both games entered at the same time.
        Assert.That(places, Does.Contain(NextPlace()), "his place has waited for him");

        server.Kill();
        var clock = Stopwatch.StartNew();
        // Uses the port from the invitation and the same data folder, because the running games
        // know only that address.
        server.Start([.. order, $"{FriendServer.Current!.Port}"]);
        // Wait presses nothing, so the games have to come home by themselves.
        Both(static game => game.PlayUntil(AtHome, Wait));
        TestContext.Out.WriteLine($"Both are at home {clock.Elapsed.TotalSeconds:0.0} s after the end of the server, which was back at once.");
        // Repeats the message until both games have read it, as they may not be listening at the
        // first try.
        server.PlayUntil("Players who read it: 2", () =>
        {
            server.Type("say Here we are again");
            Thread.Sleep(500);
        });
        Both(FindBattle);
        Assert.That(NextPlace().Port, Is.EqualTo(NextPlace().Port));

        // Returns only when both games have got there, so the steps after it find neither of them
        // on its way.
        void Both(Action<RunningProgram> play) => Parallel.Invoke(() => play(ann), () => play(bob));

        (string Player, string Place, string Port) NextPlace()
        {
            var found = Place().Match(server.PlayUntil(" takes place ", Wait));
            return (found.Groups[1].Value, found.Groups[2].Value, found.Groups[3].Value);
        }
    }

    static void FindBattle(RunningProgram game) => game.PlayUntil(InBattle, game.PressEnter);

    /// <summary>Gives him an account that has been here today already, so that no news stands between him and the battles.</summary>
    static void Settle(RunningProgram game, int port)
    {
        using var guest = new Guest(port);
        var account = guest.Register();
        guest.Ask(Msg.SIGNREWARD_REQUESTTODAY);
        guest.Ask(Msg.NPGIFT_GET_GIFT);
        // Keeps the account in this process's folder, which is then copied to the game's home.
        // Each game must be settled completely before the next, whose account goes to the same
        // folder.
        OwnAccount.Keep(account["id"]!.To<int>(), account["ppw"]!.ToString());
        foreach (var file in Directory.GetFiles(Application.Current.Folder))
            File.Copy(file, Path.Combine(game.Home, Path.GetFileName(file)));
    }

    static void Wait() => Thread.Sleep(50);

    [GeneratedRegex(@"Player (\d+) takes place (\d) of the battle at port (\d+)")]
    private static partial Regex Place();
}

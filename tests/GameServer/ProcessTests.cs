/*
 * Runs servers in processes of their own and kills them, fills their disk or takes their terminal
 * away, then checks what is left. Alone starts the real program through bash, with conditions from
 * the shell; Host starts the test program with its additional desk. Both write to the accounts in
 * the test's folder, so a second server or the test itself can read what the first one saved. The
 * first process must have ended before that, which is why each kill is followed by a wait.
 */
using System.Diagnostics;
using System.Net.NetworkInformation;
using System.Net.Sockets;
using GameServer.Accounts;
using GameServer.Stores;

namespace Tests.GameServer;

/// <summary>What befalls a server from outside, which no test can do to itself.</summary>
[Platform("Linux")]
public class ProcessTests
{
    [GameTest]
    public void A_kill_loses_nothing_that_was_answered()
    {
        JsonValue account;
        using (var server = new Alone())
        {
            using var guest = new Guest(server.Port);
            account = guest.Register();
            // The claim brings 200 coins. The server is killed right after this answer, so the
            // 1200 below must have been saved before it was given.
            Assert.That(guest.Ask(2801, """{"0":1}"""), Is.EqualTo("""{"0":0}"""));
        }
        using (var server = new Alone())
        {
            using var guest = new Guest(server.Port);
            var player = Guest.Part(guest.LogIn(account), "player");
            Assert.That(player["id"]!.Content, Is.EqualTo(account["id"]!.Content));
            Assert.That(player["coin"]!.Content, Is.EqualTo(1200));
        }
    }

    /// <summary>Such as one that <c>nohup</c> has started, or whose terminal was closed later: it can read nothing there, and write nothing.</summary>
    [GameTest]
    public void Without_a_terminal_it_serves_on_even_when_it_has_something_to_complain_of()
    {
        // Standard input is opened for writing only, so reading from it fails, and every write to
        // /dev/full fails as on a full disk.
        using var server = new Alone("exec 0>/dev/null 2>/dev/full;");
        // Speaks another protocol, to give the server something to complain of on the broken
        // output.
        using (var stranger = new TcpClient("127.0.0.1", server.Port))
            stranger.GetStream().Write("GET / HTTP/1.0\r\n\r\n"u8);
        using var guest = new Guest(server.Port);
        Assert.That(guest.Register()["id"]!.Content, Is.Positive);
    }

    /// <summary>With the battle servers that the program really has.</summary>
    [GameTest]
    public void PLAY_finds_a_real_battle()
    {
        using var server = new Alone();
        using var guest = new Guest(server.Port);
        guest.Register();
        var answer = JsonValue.Parse(guest.Ask(2100, """{"0":"{\"tank\":1}"}"""));
        Assert.That((answer["0"]!.Content, answer["1"]!.Content), Is.EqualTo((0, "127.0.0.1")));
        // The answer names a UDP port, and a battle server must really be listening there on this
        // machine.
        Assert.That(IPGlobalProperties.GetIPGlobalProperties().GetActiveUdpListeners().Select(static listener => listener.Port), Does.Contain(answer["2"]!.To<int>()));
    }

    /// <summary>They stand in a ring, and each pays the next one.</summary>
    [GameTest]
    public void A_kill_in_the_middle_leaves_no_payment_half_done()
    {
        const int Players = 20, Payments = 5;
        for (var answered = 1; answered <= Payments; answered++)
        {
            using var server = Host(out var port);
            var guests = Enumerable.Range(0, Players).Select(_ => new Guest(port)).ToList();
            var ids = guests.Select(static guest => (int)guest.Register()["id"]!.Content!).ToList();
            for (var i = 0; i < Players * Payments; i++)
                guests[i % Players].Send(PaymentDesk.Send, $$"""{"0":{{ids[(i + 1) % Players]}},"1":{{i + 1}},"2":"","3":false}""");
            for (var i = 0; i < answered; i++)
                guests[0].Read(PaymentDesk.Send); // and the others are under way
            server.Kill();
            server.WaitForExit();
            guests.ForEach(static guest => guest.Dispose());

            using var file = Database.Open(Place.Accounts);
            var players = ids.Select(id => file.Get<AccountStore>().Find(id)!.Data).ToList();
            // Payments only move coins round the ring. A sum other than 20000 means that one was
            // taken and not given, or given and not taken.
            Assert.That(players.Sum(static player => player["coin"]!.To<int>()), Is.EqualTo(Players * 1000));
            Assert.That(players[0]["notes"]?["sent"]?.To<int>() ?? 0, Is.AtLeast(answered), "what was answered is on disk");
        }
    }

    /// <summary>Ten players hand in their maps and five judge them, all at once and faster than they may, while a liar talks of reviews that nobody has given him.</summary>
    [GameTest]
    public void A_kill_among_builders_and_reviewers_loses_no_map_and_counts_no_verdict_twice()
    {
        const int Builders = 10, Reviewers = 5, Rounds = 4;
        var place = new MapPlace();
        var people = Enumerable.Range(0, Builders + Reviewers).Select(i => place.Enter(weight: i < Builders ? 0 : 1)).ToList();
        // Kept because the guests below log in anew to each server, with the id and the word of
        // the players made here.
        var accounts = people.Select(static one => new JsonValue { ["id"] = one.Player.Id, ["ppw"] = one.Player.GetString("ppw") }).ToList();
        var maps = people.Take(Builders).Select(builder => Enumerable.Range(0, Rounds).Select(_ => place.Build(builder)).ToArray()).ToList();
        var before = people.Select(static one => one.Player.MainData!.coin).ToList();
        // The maps are built by a server inside the test, which must let go of the file before
        // another process opens it.
        place.Place.End();
        var (taken, counted) = (new HashSet<int>(), new HashSet<(int Reviewer, int Review)>());
        for (var round = 0; round < Rounds; round++)
        {
            using var server = Host(out var port);
            var guests = accounts.Select(account =>
            {
                var guest = new Guest(port);
                guest.LogIn(account);
                return guest;
            }).ToList();
            for (var i = 0; i < Builders; i++)
                guests[i].Send(2208, $$"""{"0":{{maps[i][round]}},"1":0}""");
            // One answer fewer is read in each round, from 10 down to 7, so that some maps are
            // still unconfirmed when the kill comes. Only confirmed ones go into the set.
            for (var i = 0; i < Builders - round; i++)
                if (MapPlace.Code(guests[i].Read(2208)) == 0)
                    taken.Add(maps[i][round]);
            for (var turn = 0; turn < 3; turn++)
                foreach (var (i, reviewer) in guests.Skip(Builders).Index())
                {
                    var review = MapPlace.Code(MapPlace.Ask(reviewer, 2231));
                    // Each verdict is sent twice and may count once.
                    for (var again = 0; again < 2; again++)
                        reviewer.Send(2232, $$"""{"0":{{review}},"1":"{\"score\":{{(turn == i ? 17 : 7)}},\"difficulty\":1,\"extraInfo\":\"\"}"}""");
                    // The liar: a builder judges with the number of a review that was given to
                    // somebody else.
                    guests[i].Send(2232, $$"""{"0":{{review}},"1":"{\"score\":17,\"difficulty\":1,\"extraInfo\":\"\"}"}""");
                    guests[i].Send(2275, """{"0":true}""");
                    // The answers of the third turn are left unread, so the kill may fall before,
                    // between or after those verdicts are saved.
                    if (turn < 2 && MapPlace.Code(reviewer.Read(2232)) == 0)
                        counted.Add((i, review));
                }
            server.Kill();
            server.WaitForExit();
            guests.ForEach(static guest => guest.Dispose());

            using var file = Database.Open(Place.Accounts);
            var (store, reviews) = (file.Get<MapStore>(), file.Get<ReviewStore>());
            var players = accounts.Select(account => file.Get<AccountStore>().Find(account["id"]!.To<int>())!.Data).ToList();
            foreach (var (i, own) in maps.Index())
            {
                var infos = own.Select(id => store.Find(id)!.Info).ToList();
                Assert.That(infos.Select(map => map.map_hash), Is.EqualTo(own.Select(id => STool.GetMD5(store.ContentOf(id)))));
                // A map that is still in state 0 was not handed in and must not have cost
                // anything. The coins and the state thus have to be saved together.
                var paid = Price.OfMaps.cost_request_review * infos.Count(static map => map.open_state > 0);
                Assert.That(players[i]["coin"]!.To<int>(), Is.EqualTo(before[i] - paid), "each is paid once");
                Assert.That(own.Where(taken.Contains).Select(id => store.Find(id)!.Info.open_state), Has.None.Zero, "what was answered is on disk");
                // A map is in state 1 exactly as long as it has fewer than five verdicts. The
                // forbidden pairs are a complete map that still waits and an incomplete one that
                // is already decided.
                Assert.That(infos.Where(static map => map.open_state > 0).Select(map => (map.open_state == 1,
                    reviews.LastVerdictsOn(map.map_id).Count < Reviewers)), Has.None.EqualTo((true, false)).And.None.EqualTo((false, true)));
            }
            var verdicts = maps.SelectMany(static own => own).Sum(id => reviews.LastVerdictsOn(id).Count);
            // There may be more than were confirmed, since an answer can be lost after the saving,
            // but never fewer.
            Assert.That(verdicts, Is.AtLeast(counted.Count).And.Positive);
            // The reviewers' own counts must match the stored verdicts, so neither is saved
            // without the other.
            Assert.That(players.Skip(Builders).Sum(static player => player["player_extra"]!["0"]!["cmap_review_count"]?.To<int>() ?? 0), Is.EqualTo(verdicts));
        }
    }

    [GameTest]
    public void A_full_disk_says_no_and_loses_nothing()
    {
        const string Room = "ulimit -f 200; trap '' XFSZ;"; // no file can grow beyond 200 kB
        var coins = new List<(JsonValue Account, int Coins)>();
        // Ignoring XFSZ turns a write beyond the limit into an error instead of the end of the
        // process. The runtime's write-xor-execute is switched off because it maps its code
        // through a large memory file, which the limit would hit.
        using (var server = new Alone($"{Room} export DOTNET_EnableWriteXorExecute=0;"))
        {
            var guests = new List<(Guest Line, JsonValue Account)>();
            // New players register until the disk refuses one, so the file is nearly full when the
            // claims begin.
            for (var line = new Guest(server.Port); line.AskFor(3, new(), answer: 1) is var login && login["state"]!.ToString() == "success"; line = new(server.Port))
                guests.Add((line, Guest.AccountOf(login)));
            foreach (var (line, _) in guests.Skip(guests.Count / 2)) // these come to disk together, or not at all
                line.Send(2801, """{"0":1}""");
            foreach (var (line, account) in guests.Skip(guests.Count / 2).Concat(guests.Take(guests.Count / 2)))
            {
                // The half that comes first here has already sent its claim. Of 7 guests these are
                // 4, and from the fifth on each sends his own just before it is read.
                if (coins.Count >= guests.Count - guests.Count / 2)
                    line.Send(2801, """{"0":1}""");
                var isPaid = line.Read(2801) == """{"0":0}""";
                Assert.That(line.Pushes.Count(static push => push.StartsWith("50 ")), Is.EqualTo(isPaid ? 1 : 0), "nobody is told of coins that he does not get");
                if (!isPaid)
                    Assert.That(line.Read(61), Is.EqualTo("""{"0":"Alt_NotSavedHere"}"""), "or he would take it for nothing to claim");
                coins.Add((account, isPaid ? 1200 : 1000));
                line.Dispose();
            }
        }
        // Without at least one refusal the disk was never full and the test would show nothing.
        Assert.That(coins.Count(entry => entry.Coins == 1000), Is.Positive);
        using (var server = new Alone())
            foreach (var (account, expected) in coins)
            {
                using var guest = new Guest(server.Port);
                Assert.That(Guest.Part(guest.LogIn(account), "player")["coin"]!.Content, Is.EqualTo(expected));
            }
    }

    /// <summary>Runs a <see cref="Place"/> that can be killed.</summary>
    static Process Host(out int port)
    {
        var server = Process.Start(new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "Tests"), [Application.Current.Folder]) { RedirectStandardOutput = true })!;
        port = int.Parse(server.StandardOutput.ReadLine()!);
        return server;
    }

    /// <summary>A game server in a process of its own, which is killed in the end.</summary>
    sealed class Alone : IDisposable
    {
        readonly Process process;

        public Alone(string conditions = "")
        {
            var program = Path.Combine(AppContext.BaseDirectory, "clatterfield");
            // The last exec replaces the shell, so that Kill hits the server itself. Port 0 lets
            // the system choose a free one.
            process = Process.Start(new ProcessStartInfo("bash", ["-c", $"{conditions} exec '{program}' game-server --port 0 --data '{Application.Current.Folder}'"])
            {
                RedirectStandardOutput = true,
            })!;
            while (Port == 0)
                if ((process.StandardOutput.ReadLine() ?? throw new IOException("The server has ended.")) is var line && line.Contains("listens on"))
                    Port = int.Parse(line.Trim('.').Split(':')[^1]);
            // Goes on emptying the pipe in the background, or the server would block on its own
            // output once the pipe is full.
            process.StandardOutput.BaseStream.CopyToAsync(Stream.Null);
        }

        public int Port { get; }

        public void Dispose()
        {
            // A kill on Linux gives the process no chance to save or tidy up, which is the point
            // of these tests.
            process.Kill();
            process.WaitForExit();
            process.Dispose();
        }
    }
}

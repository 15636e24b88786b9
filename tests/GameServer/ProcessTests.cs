using System.Diagnostics;
using System.Net.NetworkInformation;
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

    /// <summary>With the battle servers that the program really has.</summary>
    [GameTest]
    public void PLAY_finds_a_real_battle()
    {
        using var server = new Alone();
        using var guest = new Guest(server.Port);
        guest.Register();
        var answer = JsonValue.Parse(guest.Ask(2100, """{"0":"{\"tank\":1}"}"""));
        Assert.That((answer["0"]!.Content, answer["1"]!.Content), Is.EqualTo((0, "127.0.0.1")));
        Assert.That(IPGlobalProperties.GetIPGlobalProperties().GetActiveUdpListeners().Select(static listener => listener.Port), Does.Contain(answer["2"]!.To<int>()));
    }

    /// <summary>They stand in a ring, and each pays the next one.</summary>
    [GameTest]
    public void A_kill_in_the_middle_leaves_no_payment_half_done()
    {
        const int Players = 20, Payments = 5;
        for (var answered = 1; answered <= Payments; answered++)
        {
            using var server = Process.Start(new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "Tests"), [Application.Current.Folder]) { RedirectStandardOutput = true })!;
            var port = int.Parse(server.StandardOutput.ReadLine()!);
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
            Assert.That(players.Sum(static player => player["coin"]!.To<int>()), Is.EqualTo(Players * 1000));
            Assert.That(players[0]["notes"]?["sent"]?.To<int>() ?? 0, Is.AtLeast(answered), "what was answered is on disk");
        }
    }

    [GameTest]
    public void A_full_disk_says_no_and_loses_nothing()
    {
        const string Room = "ulimit -f 200; trap '' XFSZ;"; // no file can grow beyond 200 kB
        var coins = new List<(JsonValue Account, int Coins)>();
        using (var server = new Alone($"{Room} export DOTNET_EnableWriteXorExecute=0;"))
        {
            var guests = new List<(Guest Line, JsonValue Account)>();
            for (var line = new Guest(server.Port); line.AskFor(3, new(), answer: 1) is var login && login["state"]!.ToString() == "success"; line = new(server.Port))
                guests.Add((line, Guest.AccountOf(login)));
            foreach (var (line, _) in guests.Skip(guests.Count / 2)) // these come to disk together, or not at all
                line.Send(2801, """{"0":1}""");
            foreach (var (line, account) in guests.Skip(guests.Count / 2).Concat(guests.Take(guests.Count / 2)))
            {
                if (coins.Count >= guests.Count - guests.Count / 2)
                    line.Send(2801, """{"0":1}""");
                var isPaid = line.Read(2801) == """{"0":0}""";
                Assert.That(line.Pushes.Count(static push => push.StartsWith("50 ")), Is.EqualTo(isPaid ? 1 : 0), "nobody is told of coins that he does not get");
                if (!isPaid)
                    Assert.That(line.Read(61), Is.EqualTo("""{"0":"Alt_NotSaved"}"""), "or he would take it for nothing to claim");
                coins.Add((account, isPaid ? 1200 : 1000));
                line.Dispose();
            }
        }
        Assert.That(coins.Count(entry => entry.Coins == 1000), Is.Positive);
        using (var server = new Alone())
            foreach (var (account, expected) in coins)
            {
                using var guest = new Guest(server.Port);
                Assert.That(Guest.Part(guest.LogIn(account), "player")["coin"]!.Content, Is.EqualTo(expected));
            }
    }

    /// <summary>A game server in a process of its own, which is killed in the end.</summary>
    sealed class Alone : IDisposable
    {
        readonly Process process;

        public Alone(string conditions = "")
        {
            var program = Path.Combine(AppContext.BaseDirectory, "clatterfield");
            process = Process.Start(new ProcessStartInfo("bash", ["-c", $"{conditions} exec '{program}' game-server --port 0 --data '{Application.Current.Folder}'"])
            {
                RedirectStandardOutput = true,
            })!;
            while (Port == 0)
                if ((process.StandardOutput.ReadLine() ?? throw new IOException("The server has ended.")) is var line && line.Contains("listens on"))
                    Port = int.Parse(line.Trim('.').Split(':')[^1]);
            process.StandardOutput.BaseStream.CopyToAsync(Stream.Null);
        }

        public int Port { get; }

        public void Dispose()
        {
            process.Kill();
            process.WaitForExit();
            process.Dispose();
        }
    }
}

/*
 * Plays a guest against a place and checks the requests that raise a shell's level (810) and sell
 * its fragments (820 one, 821 a given number). Enter sets level, fragments and coins straight on
 * the player that the register holds, so the next request already sees them. Ask sends a request
 * and returns the code under "0" of the answer. Requests within one tuple run from left to right,
 * and the later ones build on what the earlier ones left.
 */
using Player = GameServer.Player;

namespace Tests.GameServer;

/// <summary>A shell gets better for its fragments and coins, and what is left over can be sold.</summary>
public sealed class ShellTests
{
    const int Done = 0, Wrong = 1, NoShell = 10, NoCoins = 11, NoFragments = 12, TopLevel = 13, StillNeeded = 20, NothingLeft = 21;
    const int Shell = (int)ExplosionObjectType.SS;

    static (Guest Guest, Player Player, ShellDataClass Shell) Enter(Place place, int level, int fragments, int coins)
    {
        var guest = place.Enter();
        var player = place.Register.Online[(int)guest.Register()["id"]!.Content!];
        var shell = player.GetShellData(ExplosionObjectType.SS);
        (shell.shell_level, shell.shell_frag_count, player.MainData!.coin) = (level, fragments, coins);
        return (guest, player, shell);
    }

    static int Ask(Guest guest, int message, params int[] arguments)
    {
        Application.Current.Frame(1); // nobody may ask more than five times a second
        return (int)JsonValue.Parse(guest.Ask(message, $"{{{string.Join(",", arguments.Select((argument, i) => $"\"{i}\":{argument}"))}}}"))["0"]!.Content!;
    }

    [GameTest]
    public void A_level_takes_fragments_and_coins_and_is_there_after_a_restart()
    {
        var place = new Place();
        var (first, second) = (Price.OfLevel(ExplosionObjectType.SS, 1), Price.OfLevel(ExplosionObjectType.SS, 2));
        // One fragment and one coin short of the second level: the first request must leave just
        // these, and the next must fail.
        var (fragments, coins) = (second.Fragments - 1, second.Coins - 1);
        var (guest, player, shell) = Enter(place, level: 1, first.Fragments + fragments, first.Coins + coins);
        var id = player.Id;
        Assert.That((Ask(guest, 810, Shell), shell.shell_level, shell.shell_frag_count, player.MainData!.coin), Is.EqualTo((Done, 2, fragments, coins)));
        Assert.That(Ask(guest, 810, Shell), Is.EqualTo(NoFragments));
        // This fragment completes the second price, so now the missing coin refuses. Before it
        // both were short and the answer was NoFragments: fragments are looked at first.
        player.Give("shell", "SS");
        Assert.That(Ask(guest, 810, Shell), Is.EqualTo(NoCoins));
        Assert.That((shell.shell_level, shell.shell_frag_count, player.MainData.coin), Is.EqualTo((2, fragments + 1, coins)));
        guest.Dispose();
        place.Restart();
        // The level is read from the store after the restart, not from the old object in memory.
        Assert.That(place.Register.Store.Find(id)!.Data["shell"]!["1000"]!["shell_level"]!.Content, Is.EqualTo(2));
    }

    [GameTest]
    public void Only_the_highest_level_sells_and_only_what_one_has()
    {
        var (guest, player, shell) = Enter(new(), level: 3, fragments: 150, coins: 0);
        Assert.That((Ask(guest, 820, Shell), Ask(guest, 821, Shell, 5), Ask(guest, 821, 1100, 5), Ask(guest, 810, 99)),
            Is.EqualTo((StillNeeded, StillNeeded, NoShell, NoShell)));
        shell.shell_level = 4;
        // He has 150 fragments, so 101 fails for the limit of 100 in one request and not for want
        // of them.
        foreach (var count in new[] { 0, -1, 101, int.MinValue })
            Assert.That(Ask(guest, 821, Shell, count), Is.EqualTo(Wrong), $"{count}");
        // 150 - 100 - 1 leaves 49, so the last request for 50 fails; the coins are those of 101
        // fragments.
        Assert.That((Ask(guest, 810, Shell), Ask(guest, 821, Shell, 100), Ask(guest, 820, Shell), Ask(guest, 821, Shell, 50)),
            Is.EqualTo((TopLevel, Done, Done, NothingLeft)));
        Assert.That((shell.shell_frag_count, player.MainData!.coin), Is.EqualTo((49, 101 * Price.OfFragment(ExplosionObjectType.SS))));
        guest.Dispose();
    }

    [GameTest]
    public void A_second_weapon_comes_with_something_to_fire()
    {
        var (guest, player, _) = Enter(new(), level: 0, fragments: 0, coins: 0);
        player.Give("tank", "T61");
        player.Give("tank", "E11");
        Assert.That((player.IfHasShell(ExplosionObjectType.SGM), player.IfHasShell(ExplosionObjectType.HSS)), Is.EqualTo((true, false)));
        player.GetTankData(TankType.E11).tank_level = 1;
        // Just the parts that component 11001 costs; it is what brings the shell that E11 came
        // without.
        player.Give("tank_component", "E11", TableReader.TankComponentTable[11001].cost_count);
        Assert.That((Ask(guest, 933, 11001), player.IfHasShell(ExplosionObjectType.HSS)), Is.EqualTo((Done, true)));
        guest.Dispose();
    }
}

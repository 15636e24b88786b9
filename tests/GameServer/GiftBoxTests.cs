/*
 * Checks loot boxes from two sides: two tests draw thousands of prizes straight from a
 * GiftBoxDraw, the others open boxes by message as a Guest and compare the answer with the
 * player's record on the server. Each test enters a new Place and puts the record into the state
 * it needs before the first box. Chance.Source is static, so a test that counts on a certain draw
 * has to set it first.
 */
using GameServer.Desks;
using Player = GameServer.Player;

namespace Tests.GameServer;

/// <summary>What is in a loot box is by chance, and the chances are those that the player is told.</summary>
public class GiftBoxTests
{
    /// <summary>
    /// The numbers of the messages that open each kind of box; the answer comes under the same
    /// number.
    /// </summary>
    const int Normal = 1330, Battle = 1340, Royal = 1350;
    const string Refused = """{"state":"failed"}""";

    /// <summary>
    /// Gives both ends of one new player: the Guest that sends his messages, and the Player that
    /// the server keeps online under the id from the registration, so that tests can change his
    /// record directly.
    /// </summary>
    static (Guest Guest, Player Player) Enter(Place place)
    {
        var guest = place.Enter();
        return (guest, place.Register.Online[(int)guest.Register()["id"]!.Content!]);
    }

    static string Open(Guest guest, int box)
    {
        Application.Current.Frame(1); // nobody may ask more than five times a second
        // The answer carries its document as text under "0"; unpacked and written out again, it
        // can be compared as a whole.
        return Guest.Document(guest.Ask(box)).ToJson();
    }

    /// <summary>Lets chance draw what stands first in the table: diamonds.</summary>
    static void WantDiamonds() => Chance.Source = static () => 0;

    [GameTest]
    public void Ten_thousand_draws_keep_to_the_rates_that_are_shown([Values] GiftBoxType box)
    {
        var (guest, player) = Enter(new());
        player.Give("shell", "VAMPIRE"); // or fragments of this rarity were of no use to him
        // A fixed seed gives the same numbers on each run, so the tolerance below cannot fail by
        // bad luck.
        Chance.Source = new Random(7).NextDouble;
        var draw = new GiftBoxDraw(player, box);
        // Of 10,000 draws, a hundredth of the count is the percentage: 250 draws make 2.5.
        var drawn = Enumerable.Range(0, 10_000).Select(_ => draw.Draw(blanks: 0)).GroupBy(RowOf).ToDictionary(static group => group.Key, static group => group.Count() / 100f);
        // A shown prize that was never drawn has no key, and the lookup throws. The others may be
        // one percentage point off.
        foreach (var (prize, percent) in CommonTool.ChancesIn(box))
            Assert.That(drawn[(prize.content_name!, Math.Max(1, prize.count))], Is.EqualTo(percent).Within(1), $"{prize.id}");
        // The loop has found the shown rows among the drawn ones; equal counts rule out a prize
        // that is drawn but not shown.
        Assert.That(drawn, Has.Count.EqualTo(CommonTool.ChancesIn(box).Count()));
        guest.Dispose();
    }

    /// <summary>
    /// Brings a drawn prize to the name and count of its table row: a currency goes by its content,
    /// a shell by its rarity, as in "shell_pieces_" with the rarity in lower case, and anything
    /// else by its kind alone.
    /// </summary>
    static (string, int) RowOf(GiftBoxPrize prize)
    {
        if (prize.Kind == "tank")
            Assert.That(CommonTool.IsInGame(Enum.Parse<TankType>(prize.Content)), prize.Content);
        return (prize.Kind switch
        {
            "currency" => prize.Content,
            "shell" => $"shell_pieces_{TableReader.ShellPropertiesTable[(int)Enum.Parse<ExplosionObjectType>(prize.Content)].rarity}".ToLowerInvariant(),
            var kind => kind,
        }, prize.Count);
    }

    [GameTest]
    public void The_tenth_royal_box_without_a_tank_holds_one_as_long_as_there_is_one()
    {
        WantDiamonds();
        var place = new Place();
        var (guest, player) = Enter(place);
        // The stock covers the twelve boxes opened below: nine with diamonds, the T200, the
        // wished-for tank and the last one.
        var missing = CommonTool.GetCanDesiredTank(player).Count;
        (player.MainData!.royal_gift_box, player.MainData.diamond) = (12 + missing, 0);
        for (var i = 1; i < 10; i++)
            Assert.That((Open(guest, Royal), player.MainData.royal_box_open_times), Is.EqualTo(("""{"state":"success","type":"diamond","count":100}""", i)));
        // The tenth box ignores the draw for diamonds and sets the count back to 0; the 900
        // diamonds are those of the nine boxes before.
        Assert.That((Open(guest, Royal), player.MainData.royal_box_open_times), Is.EqualTo(("""{"state":"success","type":"tank","tank_type":"T200","count":1}""", 0)));
        Assert.That((player.IfHasTank(TankType.T200), player.MainData.diamond), Is.EqualTo((true, 900)));

        Assert.That(guest.Ask(940, $$"""{"0":{{(int)TankType.ItalianCannon}}}"""), Does.Contain($"{(int)TankType.ItalianCannon}"));
        player.MainData.royal_box_open_times = 9;
        Assert.That(Open(guest, Royal), Does.Contain("ItalianCannon"), "the one that he wishes for comes first");

        // With no tank left to wish for, the tenth box pays diamonds and the count goes on to 10
        // instead of back to 0.
        foreach (var tank in CommonTool.GetCanDesiredTank(player))
            player.Give("tank", $"{tank}");
        player.MainData.royal_box_open_times = 9;
        Assert.That((Open(guest, Royal), player.MainData.royal_box_open_times), Is.EqualTo(("""{"state":"success","type":"diamond","count":100}""", 10)), "the promise waits for a new tank");
        guest.Dispose();
    }

    [GameTest]
    public void The_promise_of_other_boxes_outlives_the_server()
    {
        WantDiamonds();
        var place = new Place();
        var guest = place.Enter();
        var account = guest.Register();
        // Looks him up on each call, so that after the restart it gives the player who is online
        // then, not one kept from before.
        Player Player() => place.Register.Online[(int)account["id"]!.Content!];
        (Player().MainData!.battle_gift_box, Player().Notes["battle_gift_box"]) = (3, 23);
        // From 23 in the notes, this box still follows the draw, and the one after the restart
        // holds the tank and leaves 0.
        Assert.That(Open(guest, Battle), Does.Contain("diamond"));
        guest.Dispose();
        place.Restart();
        guest = place.Enter();
        guest.LogIn(account);
        Assert.That(Open(guest, Battle), Does.Contain("\"tank\""));
        Assert.That((Player().Notes["battle_gift_box"], Player().MainData!.battle_gift_box), Is.EqualTo((0, 1)));
        guest.Dispose();
    }

    [GameTest]
    public void One_opens_boxes_that_one_has_and_so_many_a_day()
    {
        WantDiamonds();
        var (guest, player) = Enter(new());
        var record = player.MainData!;
        (record.normal_gift_box, record.battle_gift_box, record.open_box_total_times, record.diamond) = (1, 2, 18, 0);
        // Select is lazy, so the boxes are opened in this order while the assertion reads them.
        // Royal fails for want of a box, the second Normal too; the second Battle fails with one
        // still in stock, since the day's count has gone from 18 to 20.
        Assert.That(new[] { Royal, Normal, Normal, Battle, Battle }.Select(box => Open(guest, box) != Refused), Is.EqualTo(new[] { false, true, false, true, false }));
        Assert.That((record.normal_gift_box, record.battle_gift_box, record.open_box_total_times, record.diamond), Is.EqualTo((0, 1, 20, 40)));
        foreach (var tasks in player.GetAllTask_recordData().Values)
            Assert.That((tasks.normal_gift_box, tasks.battle_gift_box, tasks.royal_gift_box), Is.EqualTo((1, 1, 0)));
        guest.Dispose();
    }

    [GameTest]
    public void Nobody_finds_what_he_could_not_use()
    {
        var (guest, player) = Enter(new());
        player.GetTankData(TankType.E1).tank_level = 4;
        player.Give("tank", "E4"); // it fires lasers
        player.Give("shell", "AP_L");
        player.GetShellData(ExplosionObjectType.AP_L).shell_level = 4;
        var draw = new GiftBoxDraw(player, GiftBoxType.battle_gift_box);
        var drawn = Enumerable.Range(0, 2000).Select(_ => draw.Draw(blanks: 0)).Distinct().ToArray();
        Assert.That(drawn.Where(static prize => prize.Kind == "tank_component").Select(static prize => prize.Content), Is.EqualTo(new[] { "E4" }), "E1 is at its top level");
        var shells = drawn.Where(static prize => prize.Kind == "shell").Select(static prize => Enum.Parse<ExplosionObjectType>(prize.Content)).ToArray();
        // Whole division keeps the thousands of a shell's number, its family: only two families
        // may turn up for the tanks he has.
        Assert.That(shells.Select(static shell => (int)shell / 1000).Distinct(), Is.EquivalentTo(new[] { 1, 5 }));
        Assert.That(shells, Does.Not.Contain(ExplosionObjectType.AP_L).And.Not.Contain(ExplosionObjectType.VAMPIRE));
        guest.Dispose();
    }
}

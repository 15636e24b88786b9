/*
 * Exchanges codes for rewards the way the game does, with message 700 from a guest, and compares
 * the answer with the player's data on the server. The answer's first value tells how it went: 0
 * for a reward, 10 for an unknown code, 11 for one this player has used, 12 for one that somebody
 * else has taken, 13 for one that has ended. The last test needs no server and hands the codes
 * straight to CodeCheck.
 */
using Game.Data.Checks;
using Game.Data.Store;
using GameServer.Desks;
using Player = GameServer.Player;

namespace Tests.GameServer;

public class CodeTests
{
    /// <summary>The code of the answer, and what has come.</summary>
    static (int Code, string Rewards) Exchange(Guest guest, string typed)
    {
        Application.Current.Frame(1); // nobody may ask more than five times a second
        var answer = JsonValue.Parse(guest.Ask(700, new JsonValue { ["0"] = typed }.ToJson()));
        return (answer["0"]!.To<int>(), answer["1"]!.ToString());
    }

    /// <summary>
    /// Registers a new account and fetches the server's own record of that player by the id in the
    /// answer, so that a test can look at his data directly.
    /// </summary>
    static Player Register(Place place, Guest guest) => place.Register.Online[guest.Register()["id"]!.To<int>()];

    [GameTest]
    public void Every_code_of_the_game_works_once_however_it_is_typed()
    {
        var place = new Place();
        using var guest = place.Enter();
        var player = Register(place, guest);
        var boxes = player.MainData!.normal_gift_box;
        Assert.That(ExchangeCode.ReadAll().Keys, Is.EquivalentTo(new[] { "knockknock", "ouch", "welcome" }), "they are written into the scenery");
        // Capitals and spaces do not count when a code is compared.
        Assert.That(Exchange(guest, " Knock KNOCK"), Is.EqualTo((0, """{"coin":300,"diamond":10}""")));
        // The push carries the new totals and not the gain: 1000 coins and 300 more are 1300.
        Assert.That(guest.Pushes, Is.EqualTo(new[] { """50 {"0":"{\"coin\":1300,\"diamond\":30}"}""" }), "he has it before he reads of it");
        Assert.That(new[] { "knockknock", "OUCH!", "ouch", "Welcome", "open sesame", "", "   " }.Select(typed => Exchange(guest, typed).Code), Is.EqualTo(new[] { 11, 0, 11, 0, 10, 10, 10 }));
        // The two codes that worked after the first have brought 600 coins and a box; the refused
        // ones have changed nothing.
        Assert.That((player.MainData.coin, player.MainData.normal_gift_box, player.MainData.cube), Is.EqualTo((1900, boxes + 1, 1)));
    }

    [GameTest]
    public void Who_has_used_what_outlives_the_server()
    {
        var place = new Place();
        using var guest = place.Enter();
        var account = guest.Register();
        Assert.That(Exchange(guest, "welcome").Code, Is.Zero);
        // The use must have been stored with the account by now, since the new server knows only
        // what is on the disk.
        place.Restart();
        using var again = place.Enter();
        again.LogIn(account);
        Assert.That(Exchange(again, "welcome").Code, Is.EqualTo(11));
        using var other = place.Enter();
        other.Register();
        Assert.That(Exchange(other, "welcome").Code, Is.Zero);
    }

    [GameTest]
    public void A_code_can_be_for_the_first_player_only_end_and_bring_a_tank()
    {
        Time.Date = new(2026, 12, 31, 12, 0, 0, TimeSpan.Zero);
        var place = new Place();
        // These are the codes of the running desk, so what is added here can be exchanged at once.
        // The keys are in small letters because typed codes are compared in that form.
        var codes = place.Register.Object.Get<CodeDesk>().Codes;
        codes["first"] = new() { for_one = true, rewards = new() { ["T61"] = 1 } };
        codes["late"] = new() { end = new(2026, 12, 31), rewards = new() { ["coin"] = 1 } };
        using var ann = place.Enter();
        using var bob = place.Enter();
        var (a, b) = (Register(place, ann), Register(place, bob));
        // The order matters: Ann's second try gets 11 because she has used the code herself, Bob's
        // gets 12 because she was first. The other code no longer works at noon of the day named
        // as its end.
        Assert.That(new[] { Exchange(ann, "first").Code, Exchange(ann, "first").Code, Exchange(bob, "first").Code, Exchange(bob, "late").Code }, Is.EqualTo(new[] { 0, 11, 12, 13 }));
        Assert.That((a.IfHasTank(TankType.T61), b.IfHasTank(TankType.T61)), Is.EqualTo((true, false)));
    }

    [GameTest]
    public void Slips_in_the_codes_are_found()
    {
        var codes = ExchangeCode.ReadAll();
        Assert.That(CodeCheck.FaultsOf(codes), Is.Empty);
        codes["Big One"] = new() { rewards = new() { ["coins"] = 5, ["nickname"] = 1, ["cube"] = 0, ["ad_play_times"] = 1 } };
        codes["empty"] = new();
        // Cuts the first 18 characters off each fault, so that only the code's name and the words
        // about it are compared. One code can have several faults, and they come in the order of
        // its rewards.
        Assert.That(CodeCheck.FaultsOf(codes).Select(static fault => fault["1Data/Codes.json, ".Length..]), Is.EqualTo(new[]
        {
            "Big One: it must be in small letters and digits, without spaces.", "Big One: no player can have \"coins\".", "Big One: no player can have \"nickname\".",
            "Big One: 0 \"cube\" is no reward.", "Big One: there is no text \"ad_play_times\" in TankLocalization.", "empty: it brings nothing.",
        }));
    }
}

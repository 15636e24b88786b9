/*
 * Plays battles between seven guests, lets some of them report the first one, and checks the
 * answers, the messages pushed to both sides and the penalty that follows. Fight sets the clock
 * and the players and calls Meet for the first battle, so it must come before anything else in a
 * test; Report then speaks for one of the others. Tests move Time.Date to get past the limits of a
 * day, a week or a penalty, and call Meet again where a report needs a fresh battle.
 */
using GameServer;
using static Tests.GameServer.BattlePlace;

namespace Tests.GameServer;

/// <summary>Players tell the game server of those who do not play fair.</summary>
public class ReportTests
{
    const string Yes = """{"0":0}""", No = """{"0":10}""", ShutOut = """{"0":33,"1":"","2":0}""";

    BattlePlace place = null!;
    (Guest Guest, Player Player)[] all = [];

    /// <summary>The first is the one who is reported. The last has not been in that battle.</summary>
    (Guest Guest, Player Player) Culprit => all[0];

    /// <param name="isOnePlace">Whether all play behind one address.</param>
    void Fight(bool isOnePlace = false)
    {
        Time.Date = new(2026, 12, 25, 12, 0, 0, TimeSpan.Zero);
        place = new();
        all = [.. Enumerable.Range(1, 7).Select(number => place.Enter($"127.0.0.{(isOnePlace ? 1 : number)}"))];
        Meet();
    }

    /// <summary>They are in one battle, where the first of them may do nothing.</summary>
    void Meet(bool isIdle = true)
    {
        // Six of the seven take part, so index 6 is the one whose report is refused.
        var room = place.Begin(MatchTeamType.Customize, all[..6]);
        room.Idlers = isIdle ? [Culprit.Player.Id] : [];
        room.PlayAll();
    }

    string Report(int reporter, ReportType type) => all[reporter].Guest.Ask(3001, $$"""{"0":{{Culprit.Player.Id}},"1":{{(int)type}}}""");

    [GameTest]
    public void Only_who_has_fought_with_somebody_can_report_him_for_a_day_and_once_a_week()
    {
        Fight();
        Assert.That(Report(6, ReportType.Negative), Is.EqualTo(No), "he was not there");
        Assert.That(Report(1, ReportType.Negative), Is.EqualTo(Yes));
        Assert.That(Culprit.Guest.Read(3005), Is.EqualTo("""{"0":3}"""));
        Assert.That(Report(1, ReportType.HangUp), Is.EqualTo(No));
        Assert.That(all[1].Guest.Pushes[^1], Is.EqualTo("""61 {"0":"report_repeated"}"""), "his game says nothing by itself");
        Assert.That(Report(1, (ReportType)9), Is.EqualTo(No));
        // Neither the repeated report nor the one of type 9 has been counted.
        Assert.That(all[1].Player.MainData!.report_times, Is.EqualTo(1));
        // Reporter 2 was in the battle and has not reported yet, so only the 25 hours can be why
        // he is refused.
        Time.Date = Time.Date.AddHours(25);
        Assert.That(Report(2, ReportType.Negative), Is.EqualTo(No), "that was yesterday");
    }

    [GameTest]
    public void Nobody_is_an_idler_because_others_say_so()
    {
        Fight();
        // He was idle in the battle of Fight, but this later one, where he is not, decides.
        Meet(isIdle: false);
        for (var reporter = 1; reporter <= 3; reporter++)
        {
            Assert.That(Report(reporter, ReportType.HangUp), Is.EqualTo(No), "the battle has seen him fight");
            Assert.That(all[reporter].Guest.Pushes[^1], Is.EqualTo("""61 {"0":"report_not_seen"}"""));
        }
        Assert.That(Report(1, ReportType.Negative), Is.EqualTo(Yes), "he may still have spoilt it for others");
        Play(Culprit.Guest);
        Wait(3.1f);
        Assert.That(place.Rooms[^1].Order.Players, Is.EqualTo(new[] { Culprit.Player.Id }));
    }

    [GameTest]
    public void Three_people_s_reports_shut_an_idler_out_each_time_for_longer()
    {
        Fight();
        // The first round expects two hours and the second four, though more than a week lies
        // between them.
        foreach (var hours in new[] { 2, 4 })
        {
            for (var reporter = 1; reporter <= 3; reporter++)
                Assert.That(Report(reporter, ReportType.HangUp), Is.EqualTo(Yes));
            var end = $$"""{"0":"{{Time.Date.UtcDateTime.AddHours(hours):yyyy-MM-dd HH:mm:ss}}"}""";
            Assert.That(Culprit.Guest.Read(3006), Is.EqualTo(end));
            // Asking for a game while shut out also brings the end of the penalty once more as
            // message 3006.
            Assert.That((Culprit.Guest.Ask(2100, """{"0":"{\"tank\":1}"}"""), Culprit.Guest.Pushes), Is.EqualTo((ShutOut, new[] { $"3006 {end}" })));
            Time.Date = Time.Date.AddHours(hours).AddSeconds(1);
            Play(Culprit.Guest);
            Wait(3.1f);
            Assert.That(place.Rooms[^1].Order.Players, Is.EqualTo(new[] { Culprit.Player.Id }), "he may again");
            place.Rooms[^1].PlayAll();
            Culprit.Guest.Read(2100);
            // The same three may report him again only after a week, and then need a new battle,
            // as the old one is more than a day past.
            Time.Date = Time.Date.AddDays(8);
            Meet();
        }
    }

    /// <summary>Three accounts may be one person.</summary>
    [GameTest]
    [TestCase(3, false, 2), TestCase(1, false, 0), TestCase(3, true, 0)]
    public void What_no_battle_can_see_takes_different_battles_and_people_from_different_places(int battles, bool isOnePlace, int mode)
    {
        Fight(isOnePlace);
        for (var reporter = 1; reporter <= 3; reporter++)
        {
            // With battles = 1 only the first reporter gets a new battle, so the other two speak
            // of the same one and nothing follows. With 3 there is one for each of them, and then
            // the addresses decide.
            if (reporter <= battles)
                Meet(isIdle: false);
            Assert.That(Report(reporter, ReportType.UseScript), Is.EqualTo(Yes));
        }
        Assert.That(Culprit.Player.GetExtraData?.forced_into_peace_mode ?? 0, Is.EqualTo(mode));
    }

    [GameTest]
    public void Who_spoils_games_meets_his_like_for_a_week_and_can_appeal_the_first_time()
    {
        Fight();
        int Mode() => Culprit.Player.GetExtraData?.forced_into_peace_mode ?? 0;
        void ReportAll(ReportType type)
        {
            for (var reporter = 1; reporter <= 3; reporter++)
            {
                Meet();
                Assert.That(Report(reporter, type), Is.EqualTo(Yes));
            }
        }
        ReportAll(ReportType.Negative);
        Assert.That(Mode(), Is.EqualTo(1));
        // The parts are evaluated from left to right: the appeal is granted, the mode is back at
        // 0, and a second appeal is refused.
        Assert.That((Culprit.Guest.Ask(101), Mode(), Culprit.Guest.Ask(101)), Is.EqualTo((Yes, 0, No)));

        Time.Date = Time.Date.AddDays(8);
        ReportAll(ReportType.UseScript);
        Assert.That(Mode(), Is.EqualTo(2));
        Time.Date = Time.Date.AddDays(8);
        // The week is over, but the mode is looked at again only when he does something, here by
        // logging in and at the end by asking for a game.
        Culprit.Guest.LogIn(new() { ["id"] = Culprit.Player.Id, ["ppw"] = Culprit.Player.GetString("ppw") });
        Assert.That(Mode(), Is.Zero, "he finds out when he comes back");

        Time.Date = Time.Date.AddDays(8);
        ReportAll(ReportType.Negative);
        // This is the same offence as the first time, but the appeal has been used, so the mode is
        // 3 instead of 1 and stays.
        Assert.That((Mode(), Culprit.Guest.Ask(101)), Is.EqualTo((3, No)));
        Play(Culprit.Guest);
        Wait(3.1f);
        Assert.That(place.Rooms[^1].Order.RoomType, Is.EqualTo(FightServerRoomType.IsolatedMode));
        place.Rooms[^1].PlayAll();

        Time.Date = Time.Date.AddDays(8);
        Play(Culprit.Guest);
        Assert.That(Mode(), Is.Zero, "the week is over");
    }
}

/*
 * Plays the beginning of the game as one new player, only with messages that his game could send.
 * The steps build on each other: wins, boxes and tasks bring what the tanks and their upgrades
 * cost, so their order cannot be changed freely.
 */
using Game.Net;

namespace Tests.GameServer;

public class FirstHalfHourTests
{
    const string Done = """{"0":0}""";

    /// <summary>All that he needs for it comes from what he does; nothing is refused to him, and something is left over.</summary>
    [GameTest]
    public void A_new_player_wins_a_chapter_has_three_tanks_and_one_of_them_has_its_first_star()
    {
        Chance.Source = static () => 0; // diamonds in both boxes
        var place = new Place();
        using var guest = place.Enter();
        var player = place.Register.Online[(int)guest.Register()["id"]!.Content!];
        // Numbers the arguments and puts them in as they are: Ask(900, 1, 2) sends {"0":1,"1":2}.
        // A text must therefore bring its own quotation marks.
        string Ask(int message, params object[] arguments)
        {
            Application.Current.Frame(1); // nobody may ask more than five times a second
            return guest.Ask(message, "{" + string.Join(',', arguments.Select(static (argument, i) => $"\"{i}\":{argument}")) + "}");
        }
        void Win(int level)
        {
            // Each win comes four minutes after the one before by the game's clock.
            Time.Date = Time.Date.AddMinutes(4);
            Assert.That(Ask(1420, 1, level, (int)LevelSign.Won), Does.StartWith("""{"0":0,"""), $"level {level}");
        }

        Win(0);
        Assert.That(Ask(2801, 1), Is.EqualTo(Done), "he has logged in");
        foreach (var _ in new int[2])
            Assert.That(Guest.Document(Ask(1330))["state"]!.Content, Is.EqualTo("success"), "a loot box");
        Assert.That(Ask(2801, 3), Is.EqualTo(Done), "he has opened one");
        Assert.That((Ask(900, 1, 1), Ask(900, 1, 2), Ask(2801, 2)), Is.EqualTo((Done, Done, Done)), "he has taken two steps");

        Win(1);
        Win(2);
        Assert.That(Guest.Document(Ask(1300, """ "{\"type\":\"tank\",\"tank_type\":\"E3\"}" """))["state"]!.Content, Is.EqualTo("success"), "his second tank");

        // Four steps each for parts 1 and 2, which have had one already, and five each for parts 3
        // and 4: with those two there are 20, five for each part.
        Assert.That(Enumerable.Range(0, 18).Select(i => Ask(900, 1, i < 4 ? 1 : i < 8 ? 2 : i < 13 ? 3 : 4)), Is.All.EqualTo(Done), "the other steps");
        Assert.That(Ask(920, 1), Is.EqualTo(Done), "a star");
        Win(3);
        Win(4);
        // Nothing here asks for the E2; he must have got it on his way.
        Assert.That((player.IfHasTank(TankType.E2), player.IfHasTank(TankType.E3), player.GetTankData(TankType.E1).tank_level, player.GetInt(S.normal_gift_box)),
            Is.EqualTo((true, true, 1, 0)));
        Assert.That(new[] { S.diamond, S.common_components, S.point }.Select(player.GetInt), Is.All.Positive, "what is left over");
    }
}

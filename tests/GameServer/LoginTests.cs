namespace Tests.GameServer;

public class LoginTests
{
    [GameTest]
    public void A_new_player_gets_an_account_that_opens_again()
    {
        var place = new Place();
        using var guest = place.Enter();
        var first = guest.AskFor(3, new() { ["platform"] = "Linux", ["coin"] = 1_000_000 }, answer: 1);
        var player = Guest.Part(first, "player");
        Assert.Multiple(() =>
        {
            Assert.That(first["state"]!.ToString(), Is.EqualTo("success"));
            Assert.That(first["content"]!.Members.Keys.First(), Is.EqualTo("player"));
            Assert.That(first["content"]!.Members, Has.Count.EqualTo(15));
            Assert.That(player["login_times"]!.Content, Is.EqualTo(1));
            Assert.That(player["platform"]!.Content, Is.EqualTo("Linux"));
            Assert.That(player["coin"]!.Content, Is.EqualTo(1000), "nobody tells the server what he has");
            Assert.That(Guest.Part(first, "tank")["1"]!["tank_level"]!.Content, Is.Zero);
        });

        place.Restart();
        using var again = place.Enter();
        var second = Guest.Part(again.LogIn(Guest.AccountOf(first)), "player");
        Assert.That(second["id"]!.Content, Is.EqualTo(player["id"]!.Content));
        Assert.That(second["login_times"]!.Content, Is.EqualTo(2));
    }
}

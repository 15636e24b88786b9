/*
 * Asks a test server for its leaderboards as a player's game does, and checks their order, who is
 * left out and when a board is sent again. Known packs the hashes of the boards a player already
 * has, and Boards unpacks the answer; in both directions the payload is JSON text inside argument
 * 0.
 */
namespace Tests.GameServer;

public class RankTests
{
    const int Ranking = 510;

    static string Known(string honor = "") => new JsonValue { ["0"] = new JsonValue { ["0"] = honor, ["1"] = "", ["2"] = "" }.ToJson() }.ToJson();

    static Dictionary<string, List<DBData_Rank>> Boards(string answer) => JsonValue.Parse(JsonValue.Parse(answer)["0"]!.ToString()).To<Dictionary<string, List<DBData_Rank>>>()!;

    [GameTest]
    public void The_best_come_first_and_whoever_knows_a_board_does_not_get_it_again()
    {
        var place = new Place();
        var guests = new List<(Guest Guest, int Id)>();
        foreach (var honor in new[] { 30, 0, 50 })
        {
            var guest = place.Enter();
            guests.Add((guest, (int)guest.Register()["id"]!.Content!));
            place.Register.Online[guests[^1].Id].MainData!.honor = honor;
        }
        guests[0].Guest.Dispose(); // who has gone keeps his place
        var boards = Boards(guests[1].Guest.Ask(Ranking, Known()));
        Assert.That(boards["0"].Select(static place => (place.rankid, place.id, place.score)),
            Is.EqualTo(new[] { (1, guests[2].Id, 50), (2, guests[0].Id, 30) }), "who has no honour yet is not there");
        Assert.That(boards["0"][0].nickname, Is.EqualTo(place.Register.Online[guests[2].Id].MainData!.nickname));
        Assert.That((boards["1"].Count, boards["2"].Count), Is.EqualTo((3, 0)), "all have a tank, and nobody a shell that is worth anything");

        place.Register.Online[guests[1].Id].MainData!.honor = 70;
        // The score of 70 does not show yet, so the hash still matches and board 0 is left out; 1
        // and 2 come because their hashes were sent empty.
        Assert.That(Boards(guests[1].Guest.Ask(Ranking, Known(DBData_Rank.GetListHash(boards["0"])))).Keys, Is.EquivalentTo(new[] { "1", "2" }), "they are renewed once a minute");
        // One second past the minute the board is made anew, its hash differs and it is sent.
        Time.Date = Time.Date.AddSeconds(61);
        Assert.That(Boards(guests[1].Guest.Ask(Ranking, Known(DBData_Rank.GetListHash(boards["0"]))))["0"][0].id, Is.EqualTo(guests[1].Id));
    }
}

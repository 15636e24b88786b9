/*
 * Tries SeatPlan.Make with one party of one to three friends against every set of taken seats. A
 * plan must exist exactly when some team has room for them all, and it must put them on free seats
 * of one team.
 */
using GameServer.Matches;

namespace Tests.GameServer;

/// <summary>Friends who come together fight side by side, whoever is there already.</summary>
public class SeatPlanTests
{
    [Test]
    public void Friends_get_places_in_one_team_or_none_whatever_is_taken([Values(1, 2, 3)] int friends)
    {
        MatchParty party = new([.. Enumerable.Range(1, friends).Select(static id => new MatchMember(id, new(TankType.E1)))], MatchTeamType.Team, new());
        for (var sign = 0; sign < 1 << Config.maxPlayerCount; sign++)
        {
            // Bit n stands for seat n: sign 5 is 101 in binary and takes seats 0 and 2.
            int[] taken = [.. Enumerable.Range(0, Config.maxPlayerCount).Where(seat => (sign >> seat & 1) != 0)];
            // Counts free seats by team. A full team has no entry, so with all seats taken no plan
            // may come.
            var rooms = Enumerable.Range(0, Config.maxPlayerCount).Except(taken).GroupBy(SeatPlan.TeamOf).ToDictionary(static team => team.Key, static team => team.Count());
            var plan = SeatPlan.Make([party], taken);
            Assert.That(plan != null, Is.EqualTo(rooms.Values.Any(room => room >= friends)), $"taken: {string.Join(' ', taken)}");
            if (plan == null)
                continue;
            Assert.That(plan.Keys, Is.EquivalentTo(party.Members));
            Assert.That(plan.Values.Distinct().Except(taken).Count(), Is.EqualTo(friends), $"taken: {string.Join(' ', taken)}");
            var team = plan.Values.Select(SeatPlan.TeamOf).Distinct().Single();
            Assert.That(rooms[team], Is.EqualTo(rooms.Values.Max()), $"taken: {string.Join(' ', taken)}: the other team has more room");
        }
    }
}

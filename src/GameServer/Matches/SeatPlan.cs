namespace GameServer.Matches;

/// <summary>Gives people their places in a battle: whoever comes together stays in one team, and both teams get as many people.</summary>
static class SeatPlan
{
    const int Nowhere = -1;

    /// <param name="taken">The places that others have already.</param>
    /// <returns>The place of each, from 0; null if there is no room for all.</returns>
    public static IReadOnlyDictionary<MatchMember, int>? Make(IEnumerable<MatchParty> parties, IEnumerable<int> taken)
    {
        var (plan, free) = (new Dictionary<MatchMember, int>(), Enumerable.Range(0, Config.maxPlayerCount).Except(taken).ToList());
        foreach (var party in parties.OrderByDescending(static party => party.Members.Count))
        {
            var team = free.Count(static seat => TeamOf(seat) == 1) * 2 >= free.Count ? 1 : 2; // there are most places: all of them fit there, or nowhere
            foreach (var member in party.Members)
            {
                var seat = member.Seat ?? free.Where(seat => TeamOf(seat) == team).DefaultIfEmpty(Nowhere).First();
                if (!free.Remove(seat))
                    return null;
                plan[member] = seat;
            }
        }
        return plan;
    }

    public static int TeamOf(int seat) => seat < Config.teamSize ? 1 : 2;
}

using Game.Data.Matches;

namespace GameServer.Desks;

// What each player does on his way to battles: searching, fighting, or cut off. His game hears of each change, and of nothing if he is idle.
sealed partial class MatchDesk
{
    /// <summary>What games have heard. Whoever is not here is idle.</summary>
    readonly Dictionary<int, BattleState> told = [];

    void TellStates()
    {
        if (matches.Count == 0 && told.Count == 0)
            return;
        var states = matches.SelectMany(static match => match.States).ToLookup(static state => state.Player, static state => state.State);
        foreach (var id in told.Keys.Union(states.Select(static player => player.Key)).ToArray())
        {
            var state = states[id].DefaultIfEmpty().Max(); // his battle counts more than a search
            if (!Accounts.Online.TryGetValue(id, out var player))
                told.Remove(id); // he hears it when he comes
            else if (state != told.GetValueOrDefault(id))
            {
                told[id] = state;
                Accounts.Tell(player, Msg.MATCH_UPDATE_STATE, state);
                if (player.IsInBattle != state >= BattleState.Fighting)
                {
                    player.IsInBattle = !player.IsInBattle;
                    Object.Get<FriendDesk>().TellFriends(player);
                }
            }
            if (state == BattleState.Idle)
                told.Remove(id);
        }
    }
}

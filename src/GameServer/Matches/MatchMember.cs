using Game.Data.Matches;

namespace GameServer.Matches;

/// <summary>One of a <see cref="MatchParty"/>.</summary>
/// <param name="Player">His account.</param>
/// <param name="Seat">His place in the battle, from 0; null for any in his team.</param>
sealed record MatchMember(int Player, MatchPlayerSetting Loadout, int? Seat = null);

using Game.Data.Matches;

namespace GameServer.Matches;

/// <summary>Those who look for a battle together: one player, or a room of friends.</summary>
/// <param name="Members">Who they are, with what they would like to drive. In a <see cref="MatchTeamType.Customize"/> room, each has a place of his own.</param>
/// <param name="Type">Whom they want to meet.</param>
/// <param name="Setting">What the host of their room has chosen.</param>
/// <param name="Changed">Hears when they are in battle, and when they are idle again because it is over or there is none for them.</param>
sealed record MatchParty(IReadOnlyList<MatchMember> Members, MatchTeamType Type, MatchTeamSetting Setting, Action<MatchTeamState>? Changed = null);

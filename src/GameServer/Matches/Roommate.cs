using Game.Data.Matches;

namespace GameServer.Matches;

/// <summary>Somebody who is in a <see cref="Room"/>, or has been asked into it.</summary>
sealed class Roommate(Player player)
{
    public int Id { get; } = player.Id;

    public string Name { get; set; } = player.MainData!.nickname;

    /// <summary>As long as he has not answered, he is <see cref="MatchTeamPlayerState.Idle"/>.</summary>
    public MatchTeamPlayerState State { get; set; }

    public bool IsIn => State != MatchTeamPlayerState.Idle;

    /// <summary>What he would like to take along. All in the room see his tank.</summary>
    public MatchPlayerSetting Loadout { get; set; } = new();

    /// <summary>When his seat will be free, in seconds of real time: he has not answered yet, or his line is broken. Null if he is there.</summary>
    public double? Until { get; set; }
}

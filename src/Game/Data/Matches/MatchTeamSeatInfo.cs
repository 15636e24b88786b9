namespace Game.Data.Matches;

/// <summary>A place in a room of friends, as all in it see it.</summary>
/// <param name="id">Whose it is; 0 or less if it is free.</param>
public sealed record MatchTeamSeatInfo(int id, string nickName = "", MatchTeamPlayerState state = default, TankType tank = default, ExplosionObjectType shell = default)
{
    public MatchTeamSeatInfo() : this(0) { }
}

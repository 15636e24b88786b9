namespace Game.Data.Matches;

/// <summary>What a player would like to take along into a battle. The server sees to it that it is his.</summary>
/// <param name="failSafeMode">Whether he would rather meet the computer after a row of defeats.</param>
/// <param name="spvpCasualMode">Whether he would rather fight for fun.</param>
public sealed record MatchPlayerSetting(
    TankType tank, ExplosionObjectType shell = default, bool failSafeMode = false, bool spvpCasualMode = false, ExplosionObjectType shell_second = default,
    int trackID = 0, int paintID = 0, int cpntID = 0)
{
    public MatchPlayerSetting() : this(TankType.E1) { }
}

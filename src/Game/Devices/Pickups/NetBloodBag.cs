using Game.Combat;
using Game.Devices.Detectors;

namespace Game.Devices.Pickups;

/// <summary>Mends a tank of its team, or any if it belongs to none. Enemies can only spoil it.</summary>
public sealed class NetBloodBag : NetTankEnterDetector, ITwin
{
    /// <summary>Hit points.</summary>
    const int Healing = 3000;

    /// <summary>Whether it takes the team on whose half it stands.</summary>
    public bool IsOfTeam { get; init; }

    /// <summary>0 if it is for all.</summary>
    public int teamID { get; set; }

    public override bool CanBeTriggeredByOtherObject => true;

    public override bool CheckTankCanTrigger(NetTankBody tank) => !(teamID > 0 && tank.teamID == teamID && tank.HPPercent >= 1);

    protected override void OnTankEnter(NetTankBody tank)
    {
        if (teamID > 0 && tank.teamID != teamID || tank.HPPercent >= 1)
            return;
        tank.SerAPI_AddHP(Healing);
        if (tank.serReport is { } report)
            report.battleStatics.get_hp_cube_count++;
    }

    void ITwin.Meet(int team, SceneObject twin)
    {
        if (!IsOfTeam)
            return;
        teamID = team;
        Object.FindBelow<SideColor>()?.Team = team;
    }
}

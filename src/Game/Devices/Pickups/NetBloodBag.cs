using Game.Combat;
using Game.Devices.Detectors;

namespace Game.Devices.Pickups;

/// <summary>Mends a tank of its team, or any if it belongs to none. Enemies can only spoil it.</summary>
public sealed partial class NetBloodBag : NetTankEnterDetector, ITwin
{
    /// <summary>Hit points.</summary>
    const int Healing = 3000;

    /// <summary>Whether it takes the team on whose half it stands.</summary>
    public bool IsOfTeam { get; init; }

    /// <summary>0 if it is for all.</summary>
    [Sync] public partial int teamID { get; set; }
    partial void OnteamIDChanged(int old, int now) => Paint();

    public override bool CanBeTriggeredByOtherObject => true;

    public override bool CheckTankCanTrigger(NetTankBody tank) => !(teamID > 0 && IsFor(tank) && tank.HPPercent >= 1);

    /// <summary>Who plays alone is in no team: those of the first one are his.</summary>
    bool IsFor(NetTankBody tank) => teamID == 0 || tank.teamID == teamID || teamID == 1 && tank.teamID == 0;

    protected override void OnTankEnter(NetTankBody tank)
    {
        if (!IsFor(tank) || tank.HPPercent >= 1)
            return;
        tank.SerAPI_AddHP(Healing);
        if (tank.serReport is { } report)
            report.battleStatics.get_hp_cube_count++;
    }

    protected override void OnServerStart()
    {
        base.OnServerStart();
        Paint();
    }

    protected override void OnClientStart()
    {
        base.OnClientStart();
        Paint();
    }

    void ITwin.Meet(int team, SceneObject twin)
    {
        if (IsOfTeam)
            teamID = team;
    }

    void Paint() => Object.FindBelow<SideColor>()?.Team = teamID;
}

using Game.Account;
using Game.Combat;

namespace Game.Battle.Hud;

/// <summary>Watches the player's tank in online battles: who only spins spoils the game of others. In a casual room he hears that nobody minds.</summary>
public sealed class TankRotationManager : VComponent
{
    bool hasTold;

    protected override void OnCreate()
    {
        if (AppController.Type == ApplicationType.Client)
            BaseCampObject.onSetLocalTeamID += Watch;
    }

    protected override void OnDestroy() => BaseCampObject.onSetLocalTeamID -= Watch;

    /// <summary>Runs for each new tank of his: he gets one after every defeat.</summary>
    void Watch(int team)
    {
        if (NetGameController.instance is { clientOnlineGameRoomType: FightServerRoomType.CasualMode })
        {
            if (!hasTold)
                AlertView.ShowAlertViewByLocalizeKey("casual_mode_tip", null);
            hasTold = true;
        }
        else if (BaseCampObject.localCampObject is { } player)
            VTool_Tank.ForceGetComponent<TankRotationDetector>(player.Object);
    }
}

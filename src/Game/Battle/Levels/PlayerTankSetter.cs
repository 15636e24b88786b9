using Game.Combat;
using Game.Combat.Driving;
using Game.Combat.Sounds;
using Game.Combat.Turrets;

namespace Game.Battle.Levels;

/// <summary>Makes the tank below it the player's own: he steers it, and the camera follows it. Every level has one.</summary>
public sealed class PlayerTankSetter : VComponent
{
    [field: ThreadStatic] public static PlayerTankSetter? instance { get => field.Alive(); private set; }

    /// <summary>Whether somebody else steers it, as in a show.</summary>
    public bool dontAddController { get; init; }

    /// <summary>Takes the first tank below.</summary>
    public void Init()
    {
        InitPlayerTank(Object.FindBelow<NetTankBody>(inactive: true));
        VTool_Tank.HideDisableRoots(Object);
    }

    /// <summary>A lesson hands the player another tank.</summary>
    public void ChangeControlTankForTeach(SceneObject tank) => InitPlayerTank(tank.FindBelow<NetTankBody>(inactive: true));

    protected override void OnCreate()
    {
        instance = this;
        Init();
    }

    /// <summary>The scene had no camera yet when the first tank came.</summary>
    protected override void OnStart() => (BaseCampObject.localCampObject as NetTankBody)?.SetTargetForCameraFollow();

    void InitPlayerTank(NetTankBody? tank)
    {
        if (tank == null)
            return;
        if (BaseCampObject.localCampObject is { } last && last != tank)
            last.Object.FindBelow<EngineSound>()?.Object.SetActive(false);
        BaseCampObject.localCampObject = tank;
        tank.controledByPlayer = true;
        if (!dontAddController)
        {
            VTool_Tank.ForceGetComponent<JoyStickController>(tank.Object);
            if (tank.Object.FindBelow<BaseTurret>(inactive: true) is { } turret)
                VTool_Tank.ForceGetComponent<TapTurretController>(turret.Object);
        }
        tank.SetTargetForCameraFollow();
    }
}

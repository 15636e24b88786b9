using Game.Combat;
using Game.Combat.Buffs;
using Game.Combat.Projectiles;
using Game.Combat.Turrets;
using Game.Devices.Detectors;

namespace Game.Devices.Pickups;

/// <summary>Does one of the good things that are switched on.</summary>
public sealed partial class NetPositiveRandomCube : NetTankEnterDetector
{
    const int Healing = 3000;

    /// <summary>Seconds for which something that happens at once is shown.</summary>
    const float Blink = 0.3f;

    readonly RandomActionFactory<NetTankBody> randomAc = new();

    /// <summary>The player at this device has got another kind of shell.</summary>
    [field: ThreadStatic] public static event Action<ExplosionObjectType>? onGotShell;

    public bool enableRandomShells { get; init; }

    /// <summary>The kinds to draw from; all that the tank's gun can fire, unless given.</summary>
    public IReadOnlyList<ExplosionObjectType> shells { get; init; } = [];

    public bool enableAddBlood { get; init; }
    public bool enableSpeedUp { get; init; }

    /// <summary>0.3 is a third more.</summary>
    public float speedUp_AddPercent { get; init; } = 0.3f;

    /// <summary>Seconds, as below.</summary>
    public float speedUp_Duration { get; init; } = 30;

    public bool enableInvincible { get; init; }
    public float invincibleDuration { get; init; } = 10;

    public override bool CanBeTriggeredByOtherObject => true;

    [TargetCall] public partial void TargetGotShell(Connection? driver, ExplosionObjectType shell);
    void OnTargetGotShell(ExplosionObjectType shell) => onGotShell.Tell(shell);

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var (isOn, action) in new (bool, Action<NetTankBody>)[]
            { (enableRandomShells, GiveShell), (enableAddBlood, Heal), (enableSpeedUp, SpeedUp), (enableInvincible, Protect) })
            if (isOn)
                randomAc.AddAction(1, action);
    }

    protected override void OnTankEnter(NetTankBody tank) => randomAc.DoRandomAction(tank);

    void GiveShell(NetTankBody tank)
    {
        if (tank.Object.FindBelow<BaseTurret>() is not { } turret)
            return;
        turret.ShellType = Chance.Of(shells.Count > 0 ? shells : NetTankShellManager.GetExploTypesByWeaponType(turret.MyWeaponType));
        TargetGotShell(tank.Net.Owner, turret.ShellType);
    }

    static void Heal(NetTankBody tank)
    {
        tank.SendAddBuff(new(tank.RequestBuffID(), BuffName.BuffHealth, Blink, positive: true));
        tank.SerAPI_AddHP(Healing);
    }

    void SpeedUp(NetTankBody tank) => tank.BuffSpeed.AddBuff(new SpeedBuff(speedUp_AddPercent, 0, speedUp_Duration, positive: true));

    void Protect(NetTankBody tank)
    {
        tank.SendAddBuff(new(tank.RequestBuffID(), BuffName.BuffInvincible, invincibleDuration, positive: true));
        tank.SerAPI_InvincibleDuration(invincibleDuration);
    }
}

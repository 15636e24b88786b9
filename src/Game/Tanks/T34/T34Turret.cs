using Game.Combat.Equipment;
using Game.Combat.Turrets;

namespace Game.Tanks.T34;

/// <summary>The gun of the Backpacker: every fourth shell is a suitcase. On the back of the turret hangs the module.</summary>
public sealed class T34Turret : BaseTurret, ICpntHolder
{
    const int Round = 4;

    int fireCount;

    public BaseT34Cpnt? t34_XComponent { get => field.Alive(); private set; }

    /// <summary>Whether its module aims it, and not its driver.</summary>
    public bool IsLed { get; set; }

    protected override bool IsAimedBySkill => IsLed;

    /// <summary>Another module has been put on it, or it has been knocked off its tank.</summary>
    public event Action? onModuleChanged;

    public void SetCpnt(int cpntID, BaseTankCpnt cpnt)
    {
        t34_XComponent = cpnt as BaseT34Cpnt;
        onModuleChanged?.Invoke();
    }

    public override void FireAt(Vector3 targetPos)
    {
        fireCount = (fireCount + 1) % Round;
        (TankBody as T34Tank)?.SerSetApHEShellStateChanged(fireCount == Round - 1);
        SetTurretFXCommand(targetPos);
        RotateGunTowards(targetPos);
        LaunchShell(gunRoot, shellOriginRoot, Config.ShellSpeed, fireCount == 0 ? ExplosionObjectType.T34_Shell : ShellType);
    }

    /// <summary>Whoever wears it next has the gun, but not the module's skill.</summary>
    public override void OnRemoveFromTankBody()
    {
        base.OnRemoveFromTankBody();
        onModuleChanged?.Invoke();
        t34_XComponent?.ResetAnimationFX();
    }
}

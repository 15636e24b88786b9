using Game.Combat.Frames;
using Game.Combat.Turrets;

namespace Game.Tanks.E11;

/// <summary>A gun that is loaded from a drum. The drum decides how many shots there are, and whether the last of a round is a heavy one.</summary>
public sealed class E11Turret : BaseTurret, ITurretSpecialCommandReceiver
{
    /// <summary>Its only command: which shot of the round is fired.</summary>
    const int MSG_FIRE_ROUND = 0;

    BaseE11Cpnt? e11Cpnt;

    /// <summary>A shot is fired: its place in the round, counted from 0.</summary>
    public event Action<int>? onFireRoundIndexChanged;

    /// <summary>The place of the next shot.</summary>
    public int FireRoundIndex { get; private set; }

    public void SetCpnt(BaseE11Cpnt cpnt) => (e11Cpnt, FireRoundIndex) = (cpnt, 0);

    public override void FireAt(Vector3 targetPos)
    {
        SetTurretFXCommand(targetPos);
        var shell = FireSpecialShell() && e11Cpnt!.TryGetSecondShellType(out var heavy) ? Of(heavy, SecondShellType) : ShellType;
        SendFireRoundCommand();
        RotateGunTowards(shell.ToWeaponType() == WeaponType.HeavyShellType ? HeavyTurret.AimAbove(targetPos, gunRoot!.Position, shell) : targetPos);
        LaunchShell(gunRoot, shellOriginRoot, Config.ShellSpeed, shell);
        if (e11Cpnt.Alive() is { } drum)
            FireRoundIndex = (FireRoundIndex + 1) % drum.heavyShellRoundIndex;
    }

    /// <summary>Whether the next shot is the heavy one.</summary>
    public bool FireSpecialShell() => e11Cpnt.Alive() is { enableHeavyShellRound: true } drum && drum.heavyShellRoundIndex == FireRoundIndex + 1;

    /// <summary>Server: lets the drum turn on all peers.</summary>
    public void SendFireRoundCommand() =>
        netTurret?.SerTurretSpecialCommand(NetFrame.TurretDelayedFrame, TurretID, MSG_FIRE_ROUND, Payload.Of(new RoundFired(FireRoundIndex)));

    public void OnTurretSpecialCommand(int frame, int msgID, Payload payLoad)
    {
        if (msgID != MSG_FIRE_ROUND || !payLoad.TryRead(out RoundFired fired) || fired.shot < 0 || fired.shot >= e11Cpnt?.heavyShellRoundIndex)
            return;
        if (!Network.IsServer) // whose own count decides, whatever a client says
            FireRoundIndex = fired.shot;
        onFireRoundIndexChanged.Tell(fired.shot);
    }

    /// <summary>The shell, if it is of a family; else the first of that.</summary>
    static ExplosionObjectType Of(WeaponType family, ExplosionObjectType shell) => shell.ToWeaponType() == family ? shell : family.ToExplosionObjectType();
}

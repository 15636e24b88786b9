using Game.Combat.Damages;
using Game.Combat.Frames;
using Game.Combat.Projectiles;

namespace Game.Combat.Turrets;

// How it fires: the server decides, and all peers see it in the same frame.
public partial class BaseTurret
{
    /// <summary>Metres per second.</summary>
    const float ShellSpeed = 12;

    /// <summary>What a barrel cannot reach through.</summary>
    internal static readonly Layers Walls = [Layer.Default, Layer.Tank, Layer.TankBig, Layer.ShellBound, Layer.Bush, Layer.IgnoreCameraRays];

    readonly List<(TurretCommand Command, GunShot Shot)> waiting = [];

    double firedAt = double.NegativeInfinity;

    /// <summary>Whether it has just fired: then no bush hides its tank.</summary>
    public bool HasJustFired => Time.Now - firedAt < Flash;

    /// <summary>Server: fires, with the tank where it will be in the frame of the shot.</summary>
    public virtual void PredictFireAt(Vector3 targetPos, int gun = 0)
    {
        using (new TankAhead(TankBody))
            FireAt(targetPos, gun);
    }

    /// <summary>Server: fires now.</summary>
    public virtual void FireAt(Vector3 targetPos)
    {
        SetTurretFXCommand(targetPos);
        RotateGunTowards(targetPos);
        LaunchShell(gunRoot, shellOriginRoot, ShellSpeed, ShellType);
        LaunchMoreBarrels(targetPos);
    }

    /// <summary>It fires in this frame: turns to the target, with flash and bang.</summary>
    public virtual void TurretFX(Vector3 targetPos)
    {
        RotateGunTowards(targetPos);
        baseFX.Alive()?.StartFX();
        ShowMoreBarrels();
        LookAlongGun();
    }

    /// <summary>What goes with the command to fire has come, ahead of its frame.</summary>
    protected virtual void ProcessTurretCmdExtraData(Payload extraData) { }

    /// <summary>The server lets it fire. A newer command takes the place of one that waits for the same gun.</summary>
    public void S2C_SetTurretCmd(TurretCommand cmd, Payload extraData, GunShot shot)
    {
        for (var i = waiting.Count - 1; i >= 0; i--)
            if (waiting[i].Shot.gun == shot.gun)
                waiting.RemoveAt(i);
        waiting.Add((cmd, shot));
        if (!extraData.IsEmpty)
            ProcessTurretCmdExtraData(extraData);
    }

    public override void MFixedUpdate()
    {
        for (var i = 0; i < waiting.Count; i++)
            if (waiting[i] is var (command, shot) && NetFrame.CurrentFrame >= command.frame)
            {
                waiting.RemoveAt(i--);
                firedAt = Time.Now;
                Begin(Object.Position + command.relatetivePos, shot);
            }
    }

    /// <summary>Server: sends a shell out of a barrel, along the forward of its muzzle.</summary>
    /// <param name="damage">That of the turret's usual shells, unless given.</param>
    protected void LaunchShell(SceneObject? gRoot, SceneObject? shellRoot, float speed, ExplosionObjectType type, DamageInfo? damage = null) =>
        SetExplosionObjectCommand(type,
            Payload.Of(new ShellCommand(NetFrame.TurretDelayedFrame, FixGunPenetrateWallPos(gRoot, shellRoot), (shellRoot ?? Object).Forward * speed)),
            damage ?? shellDamage);

    /// <summary>Server: the same with another gun, some seconds later, wherever the tank is then: who drives past his target hits it all the same.</summary>
    protected void LaunchShellLater(float seconds, Barrel barrel, Vector3 targetPos) => After(seconds, () => ActionInTankMovePredict(() =>
    {
        RotateGunTowards(targetPos);
        LookAlongGun();
        LaunchShell(barrel.Root, barrel.Muzzle, ShellSpeed, ShellType);
    }));

    /// <summary>Stays as it has fired. A gun in the hull does not turn it.</summary>
    void LookAlongGun()
    {
        if (gunRoot?.IsIn(Object) == true)
            LockDir = gunRoot.Forward;
    }

    /// <summary>Server: lets all peers see that it fires.</summary>
    /// <param name="turn">Seconds in which the turret turns there before that.</param>
    protected void SetTurretFXCommand(Vector3 targetPos, Payload extraData = default, int gun = 0, float turn = 0)
    {
        if (canSendTurretFX && Network.IsServer)
            netTurret?.S2C_SendTurretFXCommand(new(NetFrame.TurretDelayedFrame, targetPos - Object.Position), extraData,
                new((byte)gun, (byte)PauseOf(gun).ShotsAfterNext, turn));
    }

    /// <summary>Server: launches a projectile.</summary>
    /// <param name="shellCmd">Its launch, such as a <see cref="ShellCommand"/>.</param>
    protected void SetExplosionObjectCommand(ExplosionObjectType sType, Payload shellCmd, DamageInfo sDamage)
    {
        if (Network.IsServer)
            netTurret?.S2C_SendExploObjectCommand(sType, shellCmd, sDamage);
    }

    /// <summary>Server: sends a shell out of a gun that stands elsewhere on the tank.</summary>
    /// <param name="velocity">As seen from the tank.</param>
    public void LaunchFrom(SceneObject muzzle, Vector3 velocity, ExplosionObjectType type) => ActionInTankMovePredict(() => SetExplosionObjectCommand(type,
        Payload.Of(new ShellCommand(NetFrame.TurretDelayedFrame, ExchangeToTankOriginSpace(muzzle.Position), TankBody!.Object.DirectionToWorld(velocity))), shellDamage));

    /// <summary>Where a shell begins: at the muzzle or, if the barrel reaches into something, before that.</summary>
    protected Vector3 FixGunPenetrateWallPos(SceneObject? gRoot, SceneObject? shellRoot)
    {
        if (gRoot == null || shellRoot == null)
            return Object.Position;
        var length = Vector3.Distance(gRoot.Position, shellRoot.Position);
        return World.Ray(gRoot.Position, gRoot.Forward, out var hit, Walls, length, triggers: false, TankBody?.RigidBody) ? hit.Point : shellRoot.Position;
    }

    /// <summary>Where a point would be if the hull did not lean on its springs.</summary>
    protected Vector3 ExchangeToTankOriginSpace(Vector3 pos) => Object.FindAbove<RunningGear.DamperBody>() is { } hull && TankBody is { } tank
        ? tank.Object.PointToWorld(hull.Object.PointToLocal(pos)) : pos;

    /// <summary>Does something with the tank where it will be in the frame of the shot.</summary>
    protected void ActionInTankMovePredict(Action action)
    {
        using (new TankAhead(TankBody))
            action();
    }

    /// <summary>Puts a tank where it will be in the frame of the shot, as far as that is known, and in the end back to where it is.</summary>
    readonly ref struct TankAhead
    {
        readonly SceneObject? moved;
        readonly Vector3 position;
        readonly Quaternion rotation;

        public TankAhead(NetTankBody? tank)
        {
            if (tank == null || !tank.FetchLastPositionFromControList(out var place, out var turn))
                return;
            moved = tank.Object;
            (position, rotation) = (moved.Position, moved.Rotation);
            (moved.Position, moved.Rotation) = (place, turn);
        }

        public void Dispose()
        {
            if (moved != null)
                (moved.Position, moved.Rotation) = (position, rotation);
        }
    }
}

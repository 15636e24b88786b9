namespace Game.Combat.Turrets;

/// <summary>
/// Carries turrets that have been knocked off other tanks, one on top of the other, and fires them all, from the bottom up. It never turns itself. Its tank
/// needs a <see cref="TurretThief"/> to get some.
/// </summary>
public class BaseInstallableTurret : BaseTurret
{
    /// <summary>Seconds between the shots of two turrets.</summary>
    const float Interval = 0.1f;

    /// <summary>Each turret sees so many degrees further down than the one below it, which is in its way.</summary>
    const float DepressionStep = 10;

    int turretIDCounter;
    IDisposable? disarmed;

    /// <summary>The lowest first. It may have one of its own from the beginning.</summary>
    public List<BaseTurret> turrets { get; init; } = [];

    /// <summary>How far above its foot the lowest stands, in metres.</summary>
    public float Seat { get; init; }

    /// <summary>How far above its foot the highest ends, in metres.</summary>
    public float Top { get; private set; }

    public virtual int MaxTurretCount => 4;
    public override bool Separable => false;
    public override float TurretHeight => 0.5f;

    /// <summary>Nothing but its own cooldown forbids it to fire, as soon as a turret has come down on it.</summary>
    public override bool MayFire(int gun) => fireCD.Enable && turrets.Exists(static turret => turret.IsEnabled);

    /// <summary>Whether a turret can stand on it: above all others, or below a top on which nothing can stand.</summary>
    public bool HasRoomFor(BaseTurret turret) =>
        turrets.Count < MaxTurretCount && (turrets.Count == 0 || turrets[^1].Overlapable || turret.Overlapable);

    /// <summary>Picks up a turret, if there is still room for it.</summary>
    public void AddTurret(FlyOffedTurret flyOffedTurret)
    {
        var turret = flyOffedTurret.Turret;
        if (!HasRoomFor(turret))
            return;
        turrets.Insert(turrets.Count == 0 || turrets[^1].Overlapable ? turrets.Count : turrets.Count - 1, turret);
        (turret.canSendTurretFX, turret.netTurret, turret.TurretID) = (false, netTurret, ++turretIDCounter);
        turret.Object.SetParent(Object, keepPlace: false);
        turret.Object.LocalRotation = Quaternion.Identity;
        PileUp();
        turret.IsEnabled = true;
        if (turret.Object.Find<BaseTurretController>() is { } control)
            turret.Object.Remove(control);
        flyOffedTurret.Remove();
        disarmed?.Dispose();
        if (TankBody is { } tank)
            turret.OnPutOnOtherTankBody(tank);
        netTurret?.RefreshTurretCache();
    }

    public override BaseTurret GunOf(ExplosionObjectType shell)
    {
        foreach (var turret in turrets)
            if (turret.ShellType == shell)
                return turret;
        return this;
    }

    public override void RotateTurretTowards(Vector3 dir) { }
    public override void RotateGunTowards(Vector3 targetPos) { }

    /// <summary>All look where its player points.</summary>
    public override void LookAt(Vector3 place)
    {
        base.LookAt(place);
        foreach (var turret in turrets)
            turret.LockDir = place - turret.Object.Position;
    }

    public override void S2C_AISetLockTarget(BaseLifeObject? target)
    {
        foreach (var turret in turrets)
            turret.S2C_AISetLockTarget(target);
    }

    public override void S2C_AITurnTowards(Vector3 dir)
    {
        foreach (var turret in turrets)
            turret.S2C_AITurnTowards(dir);
    }

    /// <summary>The lowest speaks for all.</summary>
    public override bool IsAimedAt(Vector3 place) => turrets is [var lowest, ..] && lowest.IsAimedAt(place);

    /// <inheritdoc cref="IsAimedAt"/>
    public override float SecondsTo(Vector3 place) => turrets is [var lowest, ..] ? lowest.SecondsTo(place) : base.SecondsTo(place);

    /// <summary>One of its guns always looks the right way.</summary>
    public override bool IfTargetInViewField(BaseLifeObject? target) => IsWithinSight(target) && CanSee(target);

    public override void FireAt(Vector3 targetPos)
    {
        SetTurretFXCommand(targetPos);
        ForEach(turret => ActionInTankMovePredict(() => turret.FireAt(targetPos)));
    }

    public override void TurretFX(Vector3 targetPos) => ForEach(turret => turret.TurretFX(targetPos));

    public override void OnDead()
    {
        base.OnDead();
        foreach (var turret in turrets)
            turret.OnDead();
    }

    /// <summary>Its player sees that it has nothing to fire with.</summary>
    protected override void OnCreate()
    {
        base.OnCreate();
        if (turrets.Count == 0)
            disarmed = fireCD.Hold();
    }

    protected override void OnStart()
    {
        base.OnStart();
        foreach (var own in turrets)
            (own.canSendTurretFX, own.netTurret) = (false, netTurret);
    }

    void ForEach(Action<BaseTurret> action)
    {
        var turn = 0;
        foreach (var turret in turrets)
            if (turret.IsEnabled) // and not still on its way onto the roof
                this.DelayAction(turn++ * Interval, turret, action);
    }

    void PileUp()
    {
        var height = Seat;
        for (var i = 0; i < turrets.Count; i++)
        {
            var seat = new Vector3(0, height, 0);
            if (turrets[i].Object.Find<RoofLeap>() is { } leap)
                leap.Seat = seat;
            else
                turrets[i].Object.LocalPosition = seat;
            height += turrets[i].TurretHeight;
            if (i > 0)
                turrets[i].depressionDeg = (i + 1) * DepressionStep;
        }
        Top = height;
    }
}

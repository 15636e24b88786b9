namespace Game.Combat.Turrets;

/// <summary>
/// Carries turrets that have been knocked off other tanks, one on top of the other, and fires them all, from the bottom up. It never turns itself.
/// </summary>
public class BaseInstallableTurret : BaseTurret
{
    /// <summary>Seconds between the shots of two turrets.</summary>
    const float Interval = 0.1f;

    /// <summary>Each turret sees so many degrees further down than the one below it, which is in its way.</summary>
    const float DepressionStep = 10;

    int turretIDCounter;

    /// <summary>The lowest first.</summary>
    public List<BaseTurret> turrets { get; } = [];

    public virtual int MaxTurretCount => 4;
    public override bool Separable => false;
    public override float TurretHeight => 0.5f;

    /// <summary>Nothing but its own cooldown forbids it to fire.</summary>
    public override bool MayFire(int gun) => fireCD.Enable && turrets.Count > 0;

    /// <summary>Picks up a turret, if there is still room for it: above all others, or below a top on which nothing can stand.</summary>
    public void AddTurret(FlyOffedTurret flyOffedTurret)
    {
        var turret = flyOffedTurret.Object.Get<BaseTurret>();
        if (turrets.Count >= MaxTurretCount)
            return;
        var isTopFree = turrets.Count == 0 || turrets[^1].Overlapable;
        if (!isTopFree && !turret.Overlapable)
            return;
        turrets.Insert(isTopFree ? turrets.Count : turrets.Count - 1, turret);
        (turret.canSendTurretFX, turret.netTurret, turret.TurretID) = (false, netTurret, ++turretIDCounter);
        turret.Object.SetParent(Object, keepPlace: false);
        turret.Object.LocalRotation = Quaternion.Identity;
        PileUp();
        turret.IsEnabled = true;
        if (turret.Object.Find<BaseTurretController>() is { } control)
            turret.Object.Remove(control);
        flyOffedTurret.Remove();
        if (TankBody is { } tank)
            turret.OnPutOnOtherTankBody(tank);
        FlyOffedTurret.Clean(turret.Object);
        netTurret?.RefreshTurretCache();
    }

    public override void RotateTurretTowards(Vector3 dir) { }
    public override void RotateGunTowards(Vector3 targetPos) { }

    public override void FireAt(Vector3 targetPos)
    {
        SetTurretFXCommand(targetPos);
        ForEach(turret => ActionInTankMovePredict(() => turret.FireAt(targetPos)));
    }

    public override void TurretFX(Vector3 targetPos) => ForEach(turret => turret.TurretFX(targetPos));

    void ForEach(Action<BaseTurret> action)
    {
        for (var i = 0; i < turrets.Count; i++)
            DelayAction(i * Interval, turrets[i], action);
    }

    void PileUp()
    {
        var height = 0f;
        for (var i = 0; i < turrets.Count; i++)
        {
            turrets[i].Object.LocalPosition = new(0, height, 0);
            height += turrets[i].TurretHeight;
            if (i > 0)
                turrets[i].depressionDeg = (i + 1) * DepressionStep;
        }
    }
}

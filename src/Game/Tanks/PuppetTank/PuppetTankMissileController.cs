using Game.Combat.Frames;
using Game.Combat.Skills;

namespace Game.Tanks.PuppetTank;

/// <summary>The Puppeteer opens a box, and two missiles leave it that go as it drives: see <see cref="PuppetMissile"/>.</summary>
public sealed class PuppetTankMissileController : MissileLaunch
{
    /// <summary>Metres per second with which they leave.</summary>
    const float Speed = 3;

    /// <summary>Seconds for which the box is open.</summary>
    const float Open = 1.5f;

    public required Folding Box { get; init; }

    /// <summary>Where they begin. Both leave as the left one looks.</summary>
    public required SceneObject leftMissileOrigin { get; init; }
    public required SceneObject rightMissileOrigin { get; init; }

    /// <summary>What lies in the box.</summary>
    public required SceneObject[] Missiles { get; init; }

    protected override Place Aim(Vector2 touch) => new(Tank.turret is { } turret ? VTool_Tank.GetFireEndPosByTouchAndTurret(touch, turret) : new(float.NaN));

    protected override bool IsPossible => leftMissileOrigin.IsIn(Tank.Object); // somebody may have stolen the turret

    protected override IEnumerator<Wait> Launch(Vector3 target)
    {
        using (Tank.HoldStill())
        {
            LookAt(target);
            yield return Wait.Seconds(Box.Play(true) - NetFrame.TurretDelay);
            if (Tank.turret != null)
            {
                LookAt(target); // its driver may look elsewhere since
                Send(ExplosionObjectType.PuppetMissile, leftMissileOrigin, leftMissileOrigin.Forward * Speed, target, missileDamage);
                Send(ExplosionObjectType.PuppetMissile, rightMissileOrigin, leftMissileOrigin.Forward * Speed, target, missileDamage);
            }
            yield return Wait.Seconds(NetFrame.TurretDelay);
        }
        Show(false);
        yield return Wait.Seconds(Open - Box.Length);
        yield return Wait.Seconds(Box.Play(false));
        Show(true);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Show(true);
    }

    void LookAt(Vector3 target)
    {
        if (Tank.turret is not { } turret)
            return;
        turret.RotateTurretTowards(target - Tank.Object.Position);
        turret.LockDir = turret.Object.Forward;
    }

    void Show(bool areThere)
    {
        foreach (var missile in Missiles)
            missile.SetActive(areThere);
    }
}

using Game.Combat.Turrets;

namespace Game.Combat.Lasers;

/// <summary>A turret that fires a beam. The beam hangs on its muzzle, and follows it as long as it is open.</summary>
public class LaserTurret : BaseTurret
{
    public LaserShell? laser { get => field.Alive(); protected set; }

    /// <summary>Whether it is one of many that stand about, and sounds like it.</summary>
    public bool use3DSound { get; set; }

    public override WeaponType MyWeaponType => WeaponType.LaserType;

    /// <summary>Makes a beam of the kind that the turret fires.</summary>
    /// <param name="origin">Where it begins; it goes along its forward.</param>
    public LaserShell InitLaserTool(SceneObject origin)
    {
        var template = SourcesLoader.FetchTemplate(ShellType) ?? throw new InvalidOperationException($"There is no template for {ShellType}.");
        var beam = template.Copy(origin).Get<LaserShell>();
        foreach (var sound in beam.Object.FindAllBelow<SoundSource>(inactive: true))
            sound.Volume = use3DSound ? 0.2f : 0.5f;
        if (shotLight is { } light && ShellType == ExplosionObjectType.SL)
            beam.Look.Color = light;
        Arm(beam);
        return beam;
    }

    /// <summary>Server: there is nothing to launch. The beam that all see burns on the server.</summary>
    public override void FireAt(Vector3 targetPos) => SetTurretFXCommand(targetPos);

    public override void TurretFX(Vector3 targetPos)
    {
        RotateGunTowards(targetPos);
        LoadLaser();
        laser!.OpenLaser();
        if (gunRoot != null)
            LockDir = gunRoot.Forward;
    }

    /// <summary>It is aimed by taps and directions alone.</summary>
    public override void S2C_AISetLockTarget(BaseLifeObject? target) { }

    public override void OnPutOnOtherTankBody(NetTankBody newBody)
    {
        base.OnPutOnOtherTankBody(newBody);
        if (laser is { } beam)
            Arm(beam);
    }

    public override void OnDead()
    {
        base.OnDead();
        laser?.CloseLaser();
    }

    protected override void AfterStart()
    {
        base.AfterStart();
        LoadLaser();
    }

    /// <summary>Its beam is of the kind that the turret fires now, and as strong.</summary>
    void LoadLaser()
    {
        if (laser is { } beam && beam.MyExplosionObjectType == ShellType)
        {
            Arm(beam);
            return;
        }
        laser?.Object.Destroy();
        laser = InitLaserTool(shellOriginRoot ?? Object);
    }

    /// <summary>Gives a beam the damage of the turret as it is now, and its tank.</summary>
    void Arm(LaserShell beam) => beam.InitDamageSource((int)(shellDamage.damageMulti * shellDamage.damage), TankBody?.Object ?? Object);
}

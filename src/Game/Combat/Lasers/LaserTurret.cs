using Game.Combat.Projectiles;
using Game.Combat.Turrets;

namespace Game.Combat.Lasers;

/// <summary>
/// A turret that fires a beam out of each of its barrels. The beams hang on the muzzles, and follow them as long as they are open. Several of them meet on
/// whatever they burn, so that a mirror sends them all to one place.
/// </summary>
public class LaserTurret : BaseTurret
{
    /// <summary>Metres within which barrels do not squint.</summary>
    const float Nearest = 2;

    readonly List<LaserShell> lasers = [];

    /// <summary>One for each barrel.</summary>
    public IReadOnlyList<LaserShell> Lasers => lasers;

    /// <summary>That of the first barrel.</summary>
    public LaserShell? laser => lasers.Count > 0 ? lasers[0].Alive() : null;

    /// <summary>Whether it is one of many that stand about, and sounds like it.</summary>
    public bool use3DSound { get; set; }

    public override WeaponType MyWeaponType => WeaponType.LaserType;

    protected override Vector3 Eye
    {
        get
        {
            var sum = base.Eye;
            foreach (var barrel in moreBarrels)
                sum += barrel.Root.Position;
            return sum / (moreBarrels.Length + 1);
        }
    }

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

    /// <summary>Opens all beams.</summary>
    /// <param name="seconds">As long as usual, unless given.</param>
    /// <param name="harmless">So many parts of each beam, counted from its root, do not hurt whose it is.</param>
    public void OpenLasers(float seconds = -1, int harmless = 1)
    {
        LoadLasers();
        foreach (var beam in lasers)
            beam.OpenLaser(seconds, harmless);
        new Bang((shellOriginRoot ?? Object).Position, TankBody?.Object).Tell();
    }

    public void CloseLasers()
    {
        foreach (var beam in lasers)
            beam.Alive()?.CloseLaser();
    }

    /// <summary>Server: there is nothing to launch. The beam that all see burns on the server.</summary>
    public override void FireAt(Vector3 targetPos) => SetTurretFXCommand(targetPos);

    public override void TurretFX(Vector3 targetPos)
    {
        RotateGunTowards(targetPos);
        OpenLasers();
        if (gunRoot != null)
            LockDir = gunRoot.Forward;
    }

    public override void RotateGunTowards(Vector3 targetPos)
    {
        base.RotateGunTowards(targetPos);
        if (moreBarrels.Length > 0 && laser is { IsOpen: true })
            Converge();
    }

    /// <summary>Water bends a beam down to the ground, and belts and springs stop it, however flat they look: it is aimed above them.</summary>
    public override Collider? Obstructing(Vector3 place, Vector3? from)
    {
        var eye = from is { } stand && TankBody is { } tank ? Eye + (stand - tank.Object.Position) : Eye;
        return World.Ray(eye, place - eye, out var hit, [Layer.Default, Layer.Water], Vector3.Distance(eye, place)) && hit.Collider.IsTrigger
            ? hit.Collider : base.Obstructing(place, from);
    }

    /// <summary>It is aimed by taps and directions alone.</summary>
    public override void S2C_AISetLockTarget(BaseLifeObject? target) { }

    public override void OnPutOnOtherTankBody(NetTankBody newBody)
    {
        base.OnPutOnOtherTankBody(newBody);
        foreach (var beam in lasers)
            Arm(beam);
    }

    public override void OnDead()
    {
        base.OnDead();
        CloseLasers();
    }

    protected override void AfterStart()
    {
        base.AfterStart();
        LoadLasers();
    }

    /// <summary>Its beams meet on what they burn, and else they stay side by side.</summary>
    protected override Quaternion SquintOf(SceneObject gun, Vector3 targetPos) => Quaternion.Identity;

    /// <summary>Turns each barrel to the place that lies ahead of their middle, unless that is right before them.</summary>
    protected virtual void Converge()
    {
        if (World.Ray(Eye, gunRoot!.Forward, out var hit, LaserShell.Targets, except: TankBody?.RigidBody) && Vector3.Distance(Eye, hit.Point) > Nearest)
            MeetAt(hit.Point);
    }

    /// <param name="spread">The share of their distance at the root that is left between the beams there.</param>
    protected void MeetAt(Vector3 place, float spread = 0)
    {
        var eye = Eye;
        LookAt(gunRoot!);
        foreach (var barrel in moreBarrels)
            LookAt(barrel.Root);

        void LookAt(SceneObject root)
        {
            var way = place + (root.Position - eye) * spread - root.Position;
            root.Rotation = Space.Look(way, Vector3.Cross(way, Object.Right));
        }
    }

    /// <summary>Its beams are of the kind that the turret fires now, and as strong.</summary>
    void LoadLasers()
    {
        if (laser is { } beam && beam.MyExplosionObjectType == ShellType)
        {
            foreach (var one in lasers)
                Arm(one);
            return;
        }
        foreach (var old in lasers)
            old.Alive()?.Object.Destroy();
        lasers.Clear();
        lasers.Add(InitLaserTool(shellOriginRoot ?? Object));
        foreach (var barrel in moreBarrels)
            lasers.Add(InitLaserTool(barrel.Muzzle));
    }

    /// <summary>Gives a beam the damage of the turret as it is now, and its tank.</summary>
    void Arm(LaserShell beam) => beam.InitDamageSource((int)(shellDamage.damageMulti * shellDamage.damage), TankBody?.Object ?? Object);
}

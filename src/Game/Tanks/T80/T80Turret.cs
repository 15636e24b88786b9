using Game.Combat.Damages;
using Game.Combat.Turrets;

namespace Game.Tanks.T80;

/// <summary>The gun in the hull of the Rhino, which fires faster shells than others. In siege, another one takes its place, and fires horns.</summary>
public sealed class T80Turret : BaseTankDestroyerTurret
{
    /// <summary>How many times as fast as usual shells are, and horns.</summary>
    const float ShellHaste = 1.2f, HornHaste = 1.8f;

    /// <summary>How far behind what a horn hits its marbles still come down, in metres.</summary>
    const float Beyond = 8;

    public required Barrel Usual { get; init; }
    public required Barrel Horn { get; init; }

    /// <summary>Of a horn.</summary>
    public DamageInfo skillDamage { get; } = new();

    public bool IsInSiege
    {
        get;
        set
        {
            field = value;
            (gunRoot, shellOriginRoot, baseFX) = value ? Horn : Usual;
        }
    }

    /// <summary>Lays both guns level: they could not be drawn in otherwise.</summary>
    public void Level() => Usual.Root.LocalRotation = Horn.Root.LocalRotation = Quaternion.Identity;

    /// <summary>In siege, nobody is safe who hides close behind a wall.</summary>
    public override Collider? Obstructing(Vector3 place, Vector3? from) =>
        IsStopped(place, from, out var hit) && !(IsInSiege && Vector3.Distance(hit.Point, place) < Beyond) ? hit.Collider : null;

    public override void FireAt(Vector3 targetPos)
    {
        SetTurretFXCommand(targetPos);
        RotateGunTowards(targetPos);
        if (IsInSiege)
            LaunchShell(gunRoot, shellOriginRoot, Config.ShellSpeed * HornHaste, ExplosionObjectType.FerdinandeShell, skillDamage);
        else
            LaunchShell(gunRoot, shellOriginRoot, Config.ShellSpeed * ShellHaste, ShellType);
    }

    protected override void OnCreate()
    {
        IsInSiege = false;
        base.OnCreate();
    }
}

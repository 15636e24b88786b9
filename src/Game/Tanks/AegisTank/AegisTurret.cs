using Game.Combat.Damages;
using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Game.Combat.Skills;
using Game.Combat.Turrets;

namespace Game.Tanks.AegisTank;

/// <summary>A gun in front, and two mortars behind: for these, it turns its back on the enemy.</summary>
public sealed class AegisTurret : BaseTurret
{
    /// <summary>How far from the turret bombs can come down, in metres, on Earth as on the moon: nearer, they would hurt their own tank.</summary>
    const float Nearest = 4, Farthest = 15.3f;

    Quaternion rest;
    float distance;

    /// <summary>Where the mortars look, whatever the tank does; null while they rest.</summary>
    Vector3? mortarRelativeDir;

    public DamageInfo mortarDamage { get; } = new() { isRealDamage = true };

    /// <summary>This mortar fires first.</summary>
    public required Barrel Right { get; init; }
    public required Barrel Left { get; init; }

    /// <summary>Opens the mortars.</summary>
    public required Folding Opening { get; init; }

    public override float TurretHeight => 0.5258f;
    public override bool lockGunDirFlag => false;

    /// <summary>Whether the mortars have a target, and still stand on their tank.</summary>
    public bool IsLaid => mortarRelativeDir != null;

    /// <summary>Its driver has to wait until it has turned round again.</summary>
    protected override bool IsAimedBySkill => IsLaid;

    /// <summary>Where a bomb would come down now.</summary>
    public Vector3 Landing => Pointing.GroundAt(Object.Position + mortarRelativeDir.GetValueOrDefault() with { Y = 0 } * distance);

    /// <summary>Turns its back to a place, and stays so.</summary>
    public void Lay(Vector3 place, float seconds)
    {
        var way = (place - Object.Position) with { Y = 0 };
        distance = Math.Clamp(way.Length(), Nearest, Farthest);
        way = way.Normalised();
        mortarRelativeDir = (way == default ? (Object.Forward with { Y = 0 }).Normalised() : way) + Vector3.UnitY;
        Animate_RotateTurretWorldDir(-way.OnPlane(Object.Up), seconds);
    }

    /// <summary>Lowers the mortars, and turns round again.</summary>
    public void Rest(float seconds)
    {
        if (mortarRelativeDir is not { } way)
            return;
        LowerMortars();
        Animate_RotateTurretWorldDir(way.OnPlane(Object.Up), seconds);
    }

    public void LowerMortars()
    {
        mortarRelativeDir = null;
        Right.Root.LocalRotation = Left.Root.LocalRotation = rest;
    }

    /// <summary>Fires a mortar, on every peer; the server's bomb counts.</summary>
    public void FireMortar(Barrel mortar)
    {
        ActionInTankMovePredict(() =>
        {
            AimMortars();
            SetExplosionObjectCommand(ExplosionObjectType.AegisMortar, Payload.Of(new ShellCommand(NetFrame.TurretDelayedFrame, mortar.Muzzle.Position,
                mortar.Muzzle.Forward * mortar.Muzzle.LobTo(Landing, Config.MortarShellSpeed))), mortarDamage);
        });
        After(NetFrame.TurretDelay, () => mortar.Fire?.StartFX());
    }

    public override void MLateUpdate()
    {
        base.MLateUpdate();
        if (IsLaid && !isTurretRotating)
            AimMortars();
    }

    public override void OnRemoveFromTankBody()
    {
        base.OnRemoveFromTankBody();
        LowerMortars();
        Opening.Set(false);
    }

    public override void OnDead()
    {
        base.OnDead();
        mortarRelativeDir = null;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        rest = Right.Root.LocalRotation;
    }

    /// <summary>On a slope too steep for that, they look straight behind them.</summary>
    void AimMortars()
    {
        if (mortarRelativeDir is not { } way)
            return;
        if (Vector3.Dot(way, Object.Up) < 0)
            way = -Object.Forward;
        Right.Root.Rotation = Left.Root.Rotation = Space.Look(way, Object.Up);
    }
}

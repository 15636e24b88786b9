using Game.Combat.Turrets;

namespace Game.Tanks.E100;

/// <summary>Three guns for heavy shells, which fire in quick succession.</summary>
public sealed class E100Turret : HeavyTurret
{
    /// <summary>It stands so high that it must not aim as high as its guns are: the share of that height.</summary>
    const float AimHeight = 0.2f;

    public override float TurretHeight => 1.96f;

    public override float GunRootHeight() => base.GunRootHeight() * AimHeight;
}

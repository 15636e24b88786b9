using Game.Combat.Effects;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.E7;

/// <summary>The Saddlebags: two missiles that find round corners, and a moment of rest in which everybody can hit the tank.</summary>
[Resource("0Tanks/E7")]
sealed class E7Template : TankTemplate<E7Model, E7Tank>
{
    /// <summary>A puff that stays behind.</summary>
    internal static readonly MuzzleFire Fire = new() { Size = 0.95f, Length = 0.8f, Petals = 0, Smoke = 18, Drift = new(30, 120), Sparks = 5 };

    protected override Vector3 Tower => new(1.42f, 0.44f, 1.64f);
    protected override float TowerPlace => 0.04f;

    protected override BaseTurret Arm(SceneObject turret) => new E7Turret
    {
        shellOriginRoot = turret.Part("gun muzzle"),
        baseFX = turret.Fires("gun", Fire, kicks: false),
        secondShellRoot = turret.Part("gun 2 muzzle"),
        secondFireFX = turret.Fires("gun 2", Fire, kicks: false),
    };
}

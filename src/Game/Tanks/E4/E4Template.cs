using Game.Combat.Sounds;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.E4;

/// <summary>The Lantern, light and quick: it has to keep its beam on the enemy, and itself out of his sight.</summary>
[Resource("0Tanks/E4")]
sealed class E4Template : TankTemplate<E4Model, E4Tank>
{
    protected override Vector3 Tower => new(0.96f, 0.66f, 0.96f);
    protected override Sound Engine => TankSounds.LightEngine;

    protected override BaseTurret Arm(SceneObject turret) => new E4Turret { gunRoot = turret.Part("gun"), shellOriginRoot = turret.Part("gun muzzle") };
}

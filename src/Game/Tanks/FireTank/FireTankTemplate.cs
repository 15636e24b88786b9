using Game.Combat.Effects;
using Game.Combat.Skills;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.FireTank;

/// <summary>The Dragon: no wall keeps it out, and whoever it lands behind had better run.</summary>
[Resource("0Tanks/FireTank")]
sealed class FireTankTemplate : TankTemplate<FireTankModel, FireTank>
{
    /// <summary>How far the flames reach before the mouth, how broad they are, and how far up and down, in metres.</summary>
    static readonly Vector3 Flames = new(1.4f, 1.3f, 3.4f);

    static readonly MuzzleFire Fire = new() { Color = Color.Hex(0xFF7A22), Length = 2.5f, Petals = 5, Spread = new(30, 60), Smoke = 8, Sparks = 10 };

    protected override Vector3 Tower => new(0.64f, 0.62f, 1.3f);
    protected override float TowerPlace => 0.2f;

    protected override BaseTurret Arm(SceneObject turret) => new FireTankTurret
    {
        gunRoot = turret.Part("gun"),
        shellOriginRoot = turret.Part("gun muzzle"),
        baseFX = turret.Fires("gun", Fire),
        fireSystemController = Breath(turret),
    };

    protected override Skill[] Skills(SceneObject stand)
    {
        var look = stand.Part("turret").Add(FireTankClips.Look());
        return [new Leap { Wings = stand.Add(FireTankClips.Wings(look)), Look = look }, new FireBreath { Gun = stand.FindBelow<FireTankTurret>()! }];
    }

    static FireTankFireSystemController Breath(SceneObject turret)
    {
        var fire = FireTankFlames.Build();
        turret.Part("mouth").Add(new SceneObject("flames", layer: Layer.IgnoreRays)
        {
            new BoxCollider { Center = new(0, -0.3f, Flames.Z / 2), Size = Flames, IsTrigger = true, IsEnabled = false },
            new FireTankFireSystemController { Jaw = turret.Add(FireTankClips.Jaw()), Fire = fire }.As(out var breath),
            fire,
        });
        return breath;
    }
}

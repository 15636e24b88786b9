/*
 * Puts the tank together from T80Model and T80Tank, and adds its guns, its siege skill and its
 * line of sight. The overrides build on each other through the scene: Skills looks for the turret
 * that Arm makes, and Finish looks for the Siege that Skills makes.
 */
using Game.Combat.Effects;
using Game.Combat.Skills;
using Game.Combat.Sounds;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.T80;

/// <summary>The Rhino: whoever wants to get past it has to come from behind.</summary>
[Resource("0Tanks/T80")]
sealed class T80Template : TankTemplate<T80Model, T80Tank>
{
    /// <summary>Low and wide, with dust to both sides.</summary>
    static readonly MuzzleFire Fire = new() { Size = 1.2f, Length = 2.6f, Petals = 5, Spread = new(70, 88), Smoke = 12, Drift = new(10, 75), Kick = 1.4f };
    /// <summary>
    /// Spread and Drift are kept from Fire, which must stay above, as static fields are set in the
    /// order of the text.
    /// </summary>
    static readonly MuzzleFire HornFire = Fire with { Size = 1.6f, Length = 1.8f, Petals = 9, Smoke = 22, Sparks = 16, Kick = 2.2f };

    static readonly Color Ember = Color.Hex(0xFF5A20);

    protected override Vector3 Tower => new(1.56f, 0.5f, 1.9f);
    protected override Sound Engine => TankSounds.HeavyEngine;

    protected override BaseTurret Arm(SceneObject turret) => new T80Turret
    {
        Usual = turret.Barrel("gun", Fire, seconds: 0.6f),
        Horn = turret.Barrel("gun 2", HornFire, seconds: 0.9f),
        launchSound = GunSounds.Hull,
    };

    protected override Skill[] Skills(SceneObject stand) => [new Siege { Gun = stand.FindBelow<T80Turret>()!, Folding = stand.Add(T80Clips.Kneel()) }];

    protected override void Finish(SceneObject tank)
    {
        // Both points must exist from the start, because SiegeSight writes them by index. Line and
        // spot begin switched off, and SiegeSight alone decides when they show.
        tank.Add(new SceneObject("aim")
        {
            new Line { Points = { default, default }, Color = Ember, Width = 0.05f, Shine = 0.7f, IsEnabled = false }.As(out var line),
            new("spot") { new Glow { Color = Ember, Radius = 0.28f, IsEnabled = false }.As(out var spot) },
        });
        tank.Add(new SiegeSight { Siege = tank.Get<Siege>(), Line = line, Spot = spot });
    }
}

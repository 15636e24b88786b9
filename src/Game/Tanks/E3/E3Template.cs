using Game.Combat.Effects;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.E3;

/// <summary>The Scorpion strikes from above, over any wall, and had better not be found behind it.</summary>
[Resource("0Tanks/E3")]
sealed class E3Template : TankTemplate<E3Model, E3Tank>
{
    /// <summary>The missile is gone when the launcher is up, and a new one lies there when it comes down.</summary>
    public static readonly Clip Raise = new Clip("raise").Turn("launcher", [(0, default), (0.45f, new(62, 0, 0))], Ease.Out)
        .Show("missile", (0, true), (0.45f, false));

    /// <summary>Nothing but smoke, which rolls down over the deck.</summary>
    static readonly MuzzleFire Fire = new() { Size = 1.15f, Length = 0, Petals = 0, Smoke = 26, Drift = new(75, 140), Sparks = 0 };

    protected override Vector3 Tower => new(0.92f, 0.56f, 1.5f);
    protected override float TowerPlace => -0.15f;

    protected override BaseTurret Arm(SceneObject turret)
    {
        turret.Add(new ClipPlayer { Clips = [Raise] }.As(out var player));
        return new E3Turret
        {
            gunRoot = turret.Part("launcher"),
            shellOriginRoot = turret.Part("launcher muzzle"),
            baseFX = turret.Fires("launcher", Fire, kicks: false),
            aniController = new(player),
        };
    }
}

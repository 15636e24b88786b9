using Game.Combat.Effects;
using Game.Combat.RunningGear;
using Game.Combat.Turrets;

namespace Game.Tanks.Kit;

/// <summary>Brings the guns of a model to life.</summary>
public static class Arming
{
    /// <summary>Lets a gun be seen when it fires.</summary>
    /// <param name="gun">The name of the part. Its muzzle has "muzzle" after it.</param>
    /// <param name="seconds">Until it has slid back and home again.</param>
    /// <param name="kicks">Whether the tank feels the shot. Missiles push nobody.</param>
    public static FireFX Fires(this SceneObject turret, string gun, MuzzleFire fire, float seconds = 0.4f, bool kicks = true)
    {
        var flame = new SceneObject("flame", scale: new(fire.Size), active: false);
        foreach (var part in fire.Parts())
            flame.Add(part);
        var muzzle = turret.Part($"{gun} muzzle");
        muzzle.Add(flame);
        return muzzle.Add(new FireFX
        {
            splash = flame,
            ctrlRecoil = turret.FindPart(gun)?.Find<ControllableRecoil>(),
            ctrlRecoilLength = seconds,
            Kick = fire.Kick,
            disableDamperBodyRecoil = !kicks,
        });
    }

    /// <summary>Another barrel of the turret, with all that <see cref="Fires"/> says.</summary>
    public static Barrel Barrel(this SceneObject turret, string gun, MuzzleFire fire, float seconds = 0.4f, bool kicks = true) =>
        new(turret.Part(gun), turret.Part($"{gun} muzzle"), turret.Fires(gun, fire, seconds, kicks));
}

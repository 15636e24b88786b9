using Game.Battlefield.Effects;
using Game.Combat.Effects;
using Game.Combat.RunningGear;

namespace Game.Tanks.Kit;

/// <summary>Brings the guns of a model to life.</summary>
public static class Arming
{
    /// <summary>Lets a gun be seen when it fires.</summary>
    /// <param name="gun">The name of the part. Its muzzle has "muzzle" after it.</param>
    /// <param name="recoil">How far it slides back, in metres; 0 for launchers, which do not.</param>
    /// <param name="seconds">Until it is back.</param>
    public static FireFX Fires(this SceneObject turret, string gun, MuzzleFire fire, float recoil = 0, float seconds = 0.4f)
    {
        var flame = new SceneObject("flame", scale: new(fire.Size), active: false);
        foreach (var part in fire.Parts())
            flame.Add(part);
        var muzzle = turret.Part($"{gun} muzzle");
        muzzle.Add(flame);
        var slide = recoil > 0 ? turret.Part(gun).Add(new ControllableRecoil { offset = recoil }) : null;
        return muzzle.Add(new FireFX { splash = flame, ctrlRecoil = slide, ctrlRecoilLength = seconds });
    }
}

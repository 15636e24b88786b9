/*
 * Assembles the tank from the pieces of T40Model. Arm gives the turret its two muzzles, their fire
 * effects and the recoil clip; Skills gives RemoteControl the antenna to turn and the folding that
 * nods the dish and sends the call.
 */
using Game.Combat.Skills;
using Game.Combat.Sounds;
using Game.Combat.Turrets;
using Game.Tanks.E7;
using Game.Tanks.Kit;

namespace Game.Tanks.T40;

/// <summary>The Big Ear: its missiles have a second try.</summary>
[Resource("0Tanks/T40")]
sealed class T40Template : TankTemplate<T40Model, T40Tank>
{
    /// <summary>
    /// Moves both tubes together. T40Turret plays it once for each of the two missiles, so the fire
    /// effects have their own kicks off.
    /// </summary>
    static readonly Clip Kick = new Clip("kick").Move("tubes", [(0, default), (0.06f, new(0, 0, -0.16f)), (0.25f, default)], Ease.Out);

    /// <summary>It draws back, looks, and nods twice.</summary>
    static readonly Clip Nod = new Clip("nod").Turn("dish",
        [(0, default), (0.12f, new(-14, 0, 0)), (0.3f, new(42, 0, 0)), (0.4f, new(26, 0, 0)), (0.5f, new(44, 0, 0)), (0.6f, new(36, 0, 0))]);

    protected override Vector3 Tower => new(1.34f, 0.46f, 1.8f);
    protected override float TowerPlace => 0.3f;

    protected override BaseTurret Arm(SceneObject turret) => new T40Turret
    {
        shellOriginRoot = turret.Part("gun muzzle"),
        baseFX = turret.Fires("gun", E7Template.Fire, kicks: false),
        secondShellRoot = turret.Part("gun 2 muzzle"),
        secondFireFX = turret.Fires("gun 2", E7Template.Fire, kicks: false),
        aniCtrl = new(turret.Add(new ClipPlayer { Clips = [Kick] })),
    };

    protected override Skill[] Skills(SceneObject stand) => [new RemoteControl
    {
        // RemoteControl turns this piece sideways while the clip pitches the dish on it, so
        // neither overwrites the other's rotation.
        Antenna = stand.Part("antenna"),
        Dish = stand.Add(new Folding
        {
            Clip = Nod,
            Cues = [new(0, FoldSounds.Ratchet), new(0.3f, T40Sounds.Call, Signal.Path, "feed")],
            CuesBack = [new(0, FoldSounds.Ratchet)],
        }),
    }];
}

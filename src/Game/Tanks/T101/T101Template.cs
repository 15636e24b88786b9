/*
 * Builds the tank that T101Tank and T101Turret then run, by picking parts of T101Model by name and
 * handing them over as guns, clips and skills. The part "turret" is the mouse itself: its turret,
 * the LetOut and Ears foldings and the field sit on it, so they stay with it when the giant is
 * hidden. Skills reads Kick from the T101Turret on that part, so what Arm returns must be in place
 * before Skills runs.
 */
using Game.Combat;
using Game.Combat.Effects;
using Game.Combat.Melee;
using Game.Combat.RunningGear;
using Game.Combat.Skills;
using Game.Combat.Sounds;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.T101;

/// <summary>The Mouse and Giant: slow and hard to kill, and when the giant is dead at last, something small runs off and goes on.</summary>
[Resource("0Tanks/T101")]
sealed class T101Template : TankTemplate<T101Model>
{
    static readonly MuzzleFire Fire = new() { Size = 1.5f, Length = 2, Petals = 8, Spread = new(60, 88), Smoke = 18, Drift = new(0, 50), Sparks = 14, Kick = 1.8f };
    static readonly MuzzleFire SmallFire = new() { Size = 0.9f, Length = 1.7f, Petals = 5, Smoke = 8, Kick = 0.6f };

    /// <summary>Rings that run in to the tracks.</summary>
    static readonly ParticleRecipe Field = new()
    {
        Look = ParticleLook.Ring, Rate = 5, Life = 0.55f, IsAttached = true, Colors = [Color.Hex(0xFF5A48), Color.Hex(0x6FA8FF)],
        Size = 3, Growth = new(1, 0.45f), Opacity = 0.75f, FadeIn = 0.4f, FadeOut = 0.3f, Wear = new(0.8f, 0.8f), Shine = 0.4f,
    };

    protected override Vector3 Tower => new(1.48f, 0.62f, 1.72f);
    protected override Sound Engine => TankSounds.HeavyEngine;

    protected override NetTankBody Body(SceneObject stand) => new T101Tank
    {
        LetOut = stand.Part("turret").Add(LetOut()),
    };

    protected override BaseTurret Arm(SceneObject turret)
    {
        // The mouse's own tracks are off while it rides on the deck. SetIntoMouseMode looks for
        // each TankTrack below the turret and switches it on.
        foreach (var side in new[] { "mouse left track", "mouse right track" })
            turret.Part(side).Add(new TankTrack { EnableTrack = false });
        // The gun fields begin with the small gun. When the mouse is alone, SetIntoMouseMode
        // points them at the root, muzzle and fire of Main instead.
        return new T101Turret
        {
            gunRoot = turret.Part("gun 2"),
            shellOriginRoot = turret.Part("gun 2 muzzle"),
            baseFX = turret.Fires("gun 2", SmallFire),
            Main = turret.Barrel("gun", Fire, seconds: 0.8f),
            Kick = turret.Parent!.Add(Kick()),
        };
    }

    /// <summary>
    /// One BombDrop goes into KickOrCling and also into the list as a skill of its own, so both
    /// work on the same bomb.
    /// </summary>
    protected override Skill[] Skills(SceneObject stand)
    {
        var mouse = stand.Part("turret");
        mouse.Add(new SceneObject("field", at: new(0, 0.1f, 0), active: false) { new Particles { Recipe = Field } });
        var bomb = new BombDrop { Carried = stand.Part("bomb") };
        return [new KickOrCling { Deck = mouse.Get<T101Turret>().Kick, Ears = mouse.Add(Ears()), Bomb = bomb }, bomb];
    }

    /// <summary>
    /// While this plays, T101Turret.IsLost drops a launch of the large gun, so a longer clip also
    /// costs more shots.
    /// </summary>
    static Folding Kick() => new()
    {
        Clip = T101Clips.Kick,
        ComesHome = true,
        Cues = [new(0, FoldSounds.Ratchet), new(0.32f, T101Sounds.Boing, DeckLeap.Path)],
    };

    static Folding LetOut() => new() { Clip = T101Clips.LetOut, Cues = [new(0.1f, T101Sounds.Squeak)] };

    static Folding Ears() => new()
    {
        Clip = T101Clips.Ears,
        Cues = [new(0, T101Sounds.Magnet)],
        CuesBack = [new(0, FoldSounds.Clack)],
    };

    /// <summary>The giant rolls over whoever does not get out of its way.</summary>
    protected override void Finish(SceneObject tank) => tank.Add(new SceneObject("roller", layer: Layer.IgnoreRays)
    {
        new BoxCollider { Center = new(0, 0.3f, 0), Size = new(2, 0.5f, 3.8f), IsTrigger = true },
        new RollOverController { rollOverDamage = new() { damage = 250 } },
    });
}

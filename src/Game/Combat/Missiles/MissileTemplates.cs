/*
 * Puts a missile together in one call: the root object carries network, physics and steering,
 * while its child "render" holds the model, the flight sound and the mark at the target.
 */
using Game.Combat.Projectiles;
using Game.Combat.Sounds;

namespace Game.Combat.Missiles;

/// <summary>Builds missiles: all are alike but for their model and for what steers them.</summary>
static class MissileTemplates
{
    static readonly ParticleRecipe Rings = new()
    {
        Look = ParticleLook.Ring, Rate = 3, Life = 0.8f, Colors = [Color.Hex(0xFF3B24)], Size = 1, Growth = new(1, 0.2f), FadeIn = 0.3f, FadeOut = 0.2f, Wear = new(0.86f, 0.7f),
    };

    public delegate BaseMissile Making(Body body, Collider collider, SceneObject render);

    public static SceneObject Build(string name, Making make)
    {
        var look = MissileModels.Of(name).Stand();
        var body = new Body { IsProjectile = true, HasGravity = false };
        var collider = new SphereCollider { Radius = 0.14f };
        var render = new SceneObject("render");
        // The missile's object does not exist yet, so the maker can hand these three on but cannot
        // find them through it.
        var missile = make(body, collider, render);
        look.Part("tail").Add(new SoundSource { Sound = WeaponSounds.MissileFlight, PlaysAtOnce = true, Volume = 0.5f });
        render.Add(new SmoothMotion());
        render.Add(look);
        // Though it hangs below the missile, TargetMark moves it to that missile's Target in each
        // late update, so the rings stay there.
        render.Add(new SceneObject("mark") { new TargetMark { Missile = missile }, new Particles { Recipe = Rings } });
        return new(name, layer: Layer.TankShellInit) { new NetObject(), body, collider, missile, new ShellPropertySetter(), render };
    }
}

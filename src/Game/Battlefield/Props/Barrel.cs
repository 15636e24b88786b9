/*
 * Puts together an explosive barrel: a body with a box collider, the explosive component, and a
 * child with the model and the sparks. Build is the fixed frame; a subclass changes the model, the
 * size or the explosive part by overriding Look, Size or Fill. Fill links the pieces, since the
 * component it returns holds the body, the collider, the look and the sparks.
 */
using Game.Combat.Driving;
using Game.Combat.Frames;
using Game.Combat.Surroundings;

namespace Game.Battlefield.Props;

/// <summary>Blows up soon after it is hit, and takes others with it. Who derives from it is filled with something else.</summary>
[Resource("Props/Barrel")]
class Barrel : Template
{
    /// <summary>
    /// Change it together with Size: collider, sparks and bullseye take their places from that, not
    /// from the model.
    /// </summary>
    protected virtual Model Look => Model.Of<BarrelModel>();

    /// <summary>Metres.</summary>
    protected virtual Vector3 Size => new(BarrelModel.Radius * 1.8f, BarrelModel.Height, BarrelModel.Radius * 1.8f);

    protected virtual NetExplosionBarrel Fill(Body body, Collider drum, SceneObject look, SceneObject sparks) => new() { rigidBody = body, colider = drum, render = look, Sparks = sparks };

    static readonly ParticleRecipe Fizz = new()
    {
        Look = ParticleLook.Spark, Rate = 70, Life = new(0.15f, 0.35f), Spread = new(0, 70), Speed = new(2, 6), Drag = 3, Fall = 5,
        Colors = [Color.Hex(0xFFE9A0), Color.Hex(0xFFB02E)], Size = new(0.03f, 0.06f), Shine = 1,
    };

    static readonly ParticleRecipe Smoke = new()
    {
        RatePerMetre = 3, Life = new(0.5f, 0.9f), Speed = new(0, 0.3f), Rise = 0.4f, Colors = [Color.Hex(0xE9E4DA)], Size = new(0.14f, 0.24f), Growth = new(0.5f, 1.8f), Opacity = 0.6f,
    };

    protected override SceneObject Build(string name)
    {
        // Inactive at first, and on top of the barrel. As a child of the look it moves along with
        // it.
        var sparks = new SceneObject("sparks", at: new(0, Size.Y, 0), active: false)
        {
            new Particles { Recipe = Fizz }, new Particles { Recipe = Smoke }, new Glow { Color = Color.Hex(0xFFB02E), Radius = 1.3f },
        };
        var look = new SceneObject("look") { new SmoothMotion(), Look.Stand(), sparks };
        return new(name, turn: new(0, Chance.Between(0f, 360), 0), tag: "Explosive") // beams light it too
        {
            // Order matters: Fill needs the body and the drum declared above it, and the bullseye
            // asks the barrel that Fill returned. It asks anew at each call, so it notices the
            // explosion later.
            new NetObject(),
            new Body { AngularDrag = 0.4f }.As(out var body),
            new BoxCollider { Size = Size, Center = new(0, Size.Y / 2, 0), Bounciness = 0.1f }.As(out var drum),
            Fill(body, drum, look, sparks).As(out var barrel),
            new Bullseye { Height = Size.Y / 2, IsSpent = () => barrel.Exploded },
            new DensitySetter(),
            new NetSyncRigidBody(),
            new SceneRigidObject(),
            new Knocks { Sound = Combat.Sounds.ImpactSounds.Steel },
            look,
        };
    }
}

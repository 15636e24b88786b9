using Game.Combat.Driving;
using Game.Combat.Frames;
using Game.Combat.Surroundings;

namespace Game.Battlefield.Props;

/// <summary>Blows up soon after it is hit, and takes others with it.</summary>
[Resource("Props/Barrel")]
sealed class Barrel : Template
{
    static readonly Vector3 Size = new(BarrelModel.Radius * 1.8f, BarrelModel.Height, BarrelModel.Radius * 1.8f);

    static readonly ParticleRecipe Fizz = new()
    {
        Look = ParticleLook.Spark, Rate = 70, Life = new(0.15f, 0.35f), Spread = new(0, 70), Speed = new(2, 6), Drag = 3, Fall = 5,
        Colors = [Color.Hex(0xFFE9A0), Color.Hex(0xFFB02E)], Size = new(0.03f, 0.06f), Shine = 1,
    };

    static readonly ParticleRecipe Smoke = new()
    {
        RatePerMetre = 3, Life = new(0.5f, 0.9f), Speed = new(0, 0.3f), Rise = 0.4f, Colors = [Color.Hex(0xE9E4DA)], Size = new(0.14f, 0.24f), Growth = new(0.5f, 1.8f), Opacity = 0.6f,
    };

    protected override SceneObject Build(string name) => new(name, turn: new(0, Chance.Between(0f, 360), 0), tag: "Explosive") // beams light it too
    {
        new NetObject(),
        new Body { AngularDrag = 0.4f }.As(out var body),
        new BoxCollider { Size = Size, Center = new(0, BarrelModel.Height / 2, 0), Bounciness = 0.1f }.As(out var drum),
        new NetExplosionBarrel
        {
            rigidBody = body,
            colider = drum,
            render = new("look")
            {
                new SmoothMotion(),
                Model.Of<BarrelModel>().Stand(),
                new("sparks", out var sparks, at: new(0, BarrelModel.Height, 0), active: false)
                {
                    new Particles { Recipe = Fizz }, new Particles { Recipe = Smoke }, new Glow { Color = Color.Hex(0xFFB02E), Radius = 1.3f },
                },
            },
            Sparks = sparks,
        }.As(out var barrel),
        new Bullseye { Height = BarrelModel.Height / 2, IsSpent = () => barrel.Exploded },
        new DensitySetter(),
        new NetSyncRigidBody(),
        new SceneRigidObject(),
        new Knocks { Sound = Combat.Sounds.ImpactSounds.Steel },
        barrel.render!,
    };
}

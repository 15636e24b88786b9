using Game.Combat.Frames;
using Game.Combat.Surroundings;

namespace Game.Battlefield.Props;

/// <summary>Blows up soon after it is hit, and takes others with it.</summary>
[Resource("Props/Barrel")]
sealed class Barrel : Template
{
    static readonly Vector3 Size = new(BarrelModel.Radius * 1.8f, BarrelModel.Height, BarrelModel.Radius * 1.8f);

    protected override SceneObject Build(string name) => new(name, turn: new(0, Chance.Between(0f, 360), 0), tag: "Explosive") // beams light it too
    {
        new NetObject(),
        new Body { AngularDrag = 0.4f }.As(out var body),
        new BoxCollider { Size = Size, Center = new(0, BarrelModel.Height / 2, 0), Bounciness = 0.1f }.As(out var drum),
        new NetExplosionBarrel { rigidBody = body, colider = drum, render = new("look") { new SmoothMotion(), Model.Of<BarrelModel>().Stand() } }.As(out var barrel),
        new DensitySetter(),
        new NetSyncRigidBody(),
        new SceneRigidObject(),
        new Knocks { Sound = Combat.Sounds.ImpactSounds.Steel },
        barrel.render!,
    };
}

using Game.Battlefield.Props;
using Game.Combat.Frames;
using Game.Combat.Surroundings;
using Game.Presentation.Audio;

namespace Game.Battle.Arenas.Bathtub;

/// <summary>A sponge: one hides behind it, and pushes it before oneself. It floats high.</summary>
[Resource("Arenas/Sponge")]
sealed class Sponge : Template
{
    protected override SceneObject Build(string name) => new(name, turn: new(0, Chance.Between(-30f, 30), 0))
    {
        new NetObject(),
        new Body { Mass = 1, AngularDrag = 0.6f },
        new BoxCollider { Size = SpongeModel.Size, Center = new(0, SpongeModel.Size.Y / 2, 0), Friction = 0.7f, Bounciness = 0.2f },
        new NetSyncRigidBody(),
        new SceneRigidObject(),
        new Knocks { Sound = BattlefieldSounds.Bounce },
        new("look") { new SmoothMotion(), Model.Of<SpongeModel>().Stand() },
    };
}

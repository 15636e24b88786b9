/*
 * Builds a crate that physics moves and the network keeps in step, with its look as a child of its
 * own. Breakable gets the body, the box and that look; with two Hits, the first is only counted
 * and the second breaks it.
 */
using Game.Combat.Frames;
using Game.Combat.Surroundings;
using Game.Presentation.Audio;

namespace Game.Battlefield.Props;

/// <summary>Can be pushed about and shot to pieces.</summary>
[Resource("Props/Crate")]
sealed class Crate : Template
{
    protected override SceneObject Build(string name) => new(name, turn: new(0, Chance.Between(-14f, 14), 0), tag: "Explosive")
    {
        // The box is raised by half its size because CrateModel, too, has its origin on the
        // ground.
        new NetObject(),
        new Body { AngularDrag = 0.4f }.As(out var body),
        new BoxCollider { Size = new(CrateModel.Size), Center = new(0, CrateModel.Size / 2, 0), Friction = 0.7f, Bounciness = 0.15f }.As(out var box),
        new DensitySetter { objectMaterialType = ObjectMaterialType.wood },
        new NetSyncRigidBody(),
        new SceneRigidObject(),
        new Knocks(),
        new("look", out var look) { new SmoothMotion(), Model.Of<CrateModel>().Stand() },
        new Breakable { rigidBody = body, colider = box, render = look, Hits = 2, Debris = "Props/Splinters", Sound = BattlefieldSounds.Splinter },
    };
}

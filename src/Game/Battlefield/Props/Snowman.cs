/*
 * Builds a snowman that can be pushed about, turned by chance up to 30 degrees to either side, and
 * gives Breakable its body, box and look along with Props/Snow as debris.
 */
using Game.Combat.Frames;
using Game.Combat.Surroundings;
using Game.Presentation.Audio;

namespace Game.Battlefield.Props;

/// <summary>Looks on until it is hit.</summary>
[Resource("Props/Snowman")]
sealed class Snowman : Template
{
    protected override SceneObject Build(string name) => new(name, turn: new(0, Chance.Between(-30f, 30), 0), tag: "Explosive")
    {
        // Body, box and look are caught in variables on the way, so Breakable has to come after
        // them.
        new NetObject(),
        new Body { Mass = 3, AngularDrag = 0.6f }.As(out var body),
        new BoxCollider { Size = new(1, 1.9f, 1), Center = new(0, 0.95f, 0), Friction = 0.8f }.As(out var box),
        new NetSyncRigidBody(),
        new SceneRigidObject(),
        new("look", out var look) { new SmoothMotion(), Model.Of<SnowmanModel>().Stand() },
        new Breakable { rigidBody = body, colider = box, render = look, Debris = "Props/Snow", Sound = BattlefieldSounds.Knock },
    };
}

/*
 * Puts together a ball that rolls and bounces: physics, network and sound sit on the object
 * itself, the model on a smoothed child.
 */
using Game.Combat.Frames;
using Game.Combat.Surroundings;
using Game.Presentation.Audio;

namespace Game.Battlefield.Props;

/// <summary>Something to play with between two battles.</summary>
[Resource("Props/Ball")]
sealed class Ball : Template
{
    /// <summary>
    /// Collider and model are both raised by the radius, so the object's origin is where the ball
    /// touches the ground.
    /// </summary>
    protected override SceneObject Build(string name) => new(name)
    {
        new NetObject(),
        new Body { Mass = 0.6f, Drag = 0.35f, AngularDrag = 0.5f },
        new SphereCollider { Radius = BallModel.Radius, Center = new(0, BallModel.Radius, 0), Bounciness = 1.3f },
        new NetSyncRigidBody(),
        new SceneRigidObject(),
        new BallHome(),
        new Knocks { Sound = BattlefieldSounds.Bounce },
        new("look") { new SmoothMotion(), new("ball", at: new(0, BallModel.Radius, 0)) { Model.Of<BallModel>().Stand() } },
    };
}

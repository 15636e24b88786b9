using Game.Battlefield.Props;
using Game.Combat.Frames;
using Game.Combat.Surroundings;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Has come off its crane. It rolls when somebody pushes it or a shell bursts beside it, and goes through bricks.</summary>
[Resource("Arenas/WreckingBall")]
sealed class WreckingBall : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new NetObject(),
        new Body { Mass = 1.6f, Drag = 0.25f, AngularDrag = 0.3f },
        new SphereCollider { Radius = WreckingBallModel.Radius, Center = new(0, WreckingBallModel.Radius, 0), Bounciness = 0.35f },
        new NetSyncRigidBody(),
        new SceneRigidObject(),
        new Knocks(),
        new Wrecks(),
        new("look") { new SmoothMotion(), new("ball", at: new(0, WreckingBallModel.Radius, 0)) { Model.Of<WreckingBallModel>().Stand() } },
    };

    sealed class Wrecks : Component, IContactListener
    {
        /// <summary>Metres per second that wear a quarter of a brick by one.</summary>
        const float Blow = 1.6f;

        void IContactListener.OnContactBegin(in Contact contact)
        {
            if (!Network.IsServer || contact.Body != null)
                return;
            var hit = new Hit(contact.Other, contact.Point, contact.Normal, Distance: 0);
            var speed = Math.Abs(Vector3.Dot(contact.RelativeVelocity, contact.Normal));
            foreach (var wall in contact.Other.Object.FindAllAbove<IConstruct_QuadObject>())
                for (var left = speed; left > Blow; left -= Blow)
                    wall.OnHitByKongFuPunch(hit);
        }
    }
}

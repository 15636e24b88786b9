using Game.Battlefield.Props;
using Game.Combat.Frames;
using Game.Combat.Surroundings;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Has come off its crane. Each shell that hits it sets it rolling, and it goes through bricks. If it rolls off the map, it drops back to where it lay.</summary>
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
        new Fragile().As(out var skin),
        new BallHome().As(out var home),
        new Wrecks { Skin = skin, Home = home },
        new("look") { new SmoothMotion(), new("ball", at: new(0, WreckingBallModel.Radius, 0)) { Model.Of<WreckingBallModel>().Stand() } },
    };

    sealed class Wrecks : Component, IContactListener
    {
        /// <summary>Metres per second: what a shell gives it, and what wears a quarter of a brick by one.</summary>
        const float Push = 5, Blow = 1.6f;

        /// <summary>Metres: so far below the map it is lost.</summary>
        const float Lost = -4;

        public required Fragile Skin { get; init; }
        public required BallHome Home { get; init; }

        protected override void OnEnable() => Skin.Broken += Roll;
        protected override void OnDisable() => Skin.Broken -= Roll;

        protected override void OnFixedUpdate()
        {
            if (Network.IsServer && Object.Position.Y < Lost && !Home.IsOnItsWay)
                Home.Return(pause: 0.3f);
        }

        void Roll()
        {
            if (Network.IsServer)
                Object.Get<Body>().Velocity += Skin.Blow * Push;
            Skin.Restore();
        }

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

using Game.Presentation.Audio;

namespace Game.Battlefield.Props;

/// <summary>Whoever gets the ball in here is cheered, and the ball drops from the sky where it lay at first.</summary>
[Resource("Props/Goal")]
sealed class Goal : Template
{
    static readonly Vector3 Size = new(4.6f, 2.4f, 5);

    protected override SceneObject Build(string name) => new(name, layer: Layer.IgnoreRays)
    {
        new BoxCollider { Size = Size, Center = new(0, Size.Y / 2, 0), IsTrigger = true },
        new Net(),
    };

    sealed class Net : Component, ITriggerListener
    {
        /// <summary>Seconds until the ball is back.</summary>
        const float Pause = 2;

        void ITriggerListener.OnTriggerEnter(Collider other)
        {
            if (other.Object.Find<BallHome>() is not { } ball || ball.IsOnItsWay)
                return;
            ball.Return(Pause);
            BattlefieldSounds.Goal.PlayAt(Object.Position);
            for (var i = -1; i <= 1; i++)
                Template.Make("Lessons/Confetti", at: Scene.Active.PointToLocal(Object.PointToWorld(new(0, 0, 2 * i))));
        }
    }
}

using Game.Battlefield.Props;

namespace Game.Battle.Levels;

/// <summary>A gate that no shell breaks. It opens when only one enemy is left: he waits behind it, and the player sees it wherever he is.</summary>
[Resource("Props/LastGate")]
sealed class LastGate : Template
{
    protected override SceneObject Build(string name) => WoodenGate.Make(name, new Key());

    sealed class Key : Component
    {
        /// <summary>Seconds in which the player enjoys his last shot.</summary>
        const float Pause = 1.2f;

        /// <summary>Seconds that the camera takes there.</summary>
        const float Sight = 0.4f;

        bool isTurned;

        protected override void OnUpdate()
        {
            if (isTurned || GameOverDetector.Instance is not { EnemiesLeft: <= 1 })
                return;
            isTurned = true;
            After(Pause, () =>
            {
                if (GameOverDetector.Instance is { EnemiesLeft: > 0 })
                    Glance.At(Object);
                After(Sight, Object.Get<Gate>().Open);
            });
        }
    }
}

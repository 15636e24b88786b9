using Game.Battlefield.Props;

namespace Game.Battle.Levels;

/// <summary>A gate that no shell breaks. It opens when only one enemy is left: he waits behind it.</summary>
[Resource("Props/LastGate")]
sealed class LastGate : Template
{
    protected override SceneObject Build(string name) => WoodenGate.Make(name, new Key());

    sealed class Key : Component
    {
        protected override void OnUpdate()
        {
            if (GameOverDetector.Instance is { EnemiesLeft: <= 1 })
                Object.Get<Gate>().Open();
        }
    }
}

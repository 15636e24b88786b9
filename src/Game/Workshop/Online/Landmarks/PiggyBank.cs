using Game.Battlefield.Props;

namespace Game.Workshop.Online.Landmarks;

/// <summary>A pig of china, larger than a hut. It has coughed up what was in it, and that has rolled to the huts.</summary>
[Resource("Arenas/PiggyBank")]
sealed class PiggyBank : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new Obstacle { Size = new(6.4f, 7, 9.4f) },
        Model.Of<PiggyBankModel>().Stand(),
        Model.Of<SpiltCoinsModel>().Stand(),
    };
}

using Game.Battlefield.Props;

namespace Game.Workshop.Online.Landmarks;

/// <summary>A pig of china, larger than a hut. It sits on the edge of the map that is farthest from the camera, and looks at all who fight for its coins.</summary>
[Resource("Arenas/PiggyBank")]
sealed class PiggyBank : Template
{
    protected override SceneObject Build(string name) => new(name) { new Obstacle { Size = new(6.4f, 7, 9.4f) }, Model.Of<PiggyBankModel>().Stand() };
}

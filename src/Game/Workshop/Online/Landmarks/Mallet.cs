using Game.Battlefield.Props;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Somebody has wanted to know what is in the pig, and has left it there after all.</summary>
[Resource("Arenas/Mallet")]
sealed class Mallet : Template
{
    protected override SceneObject Build(string name) => new(name) { new Obstacle { Size = new(MalletModel.Length, 3, 6) }, Model.Of<MalletModel>().Stand() };
}

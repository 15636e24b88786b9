using Game.Battlefield.Props;

namespace Game.Battle.Chapters.E4;

/// <summary>Somebody under a sheet. He holds a large torch that lies in the next cell to his left, one nearer to those who play here.</summary>
[Resource("Levels/TorchGhost")]
sealed class TorchGhost : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new("behind the middle of the torch", at: new(1.6f, 0, 0)) { new Obstacle { Size = new(4.2f, 4, 3) }, Model.Of<TorchGhostModel>().Stand() },
    };
}

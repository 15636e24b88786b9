using Game.Battlefield.Props;

namespace Game.Workshop.Online.Landmarks;

/// <summary>What the moat is for. Its gate looks back, where a team begins.</summary>
[Resource("Arenas/Castle")]
sealed class Castle : Template
{
    protected override SceneObject Build(string name) => new(name) { new Obstacle { Size = new(CastleModel.Length, 3, CastleModel.Depth) }, Model.Of<CastleModel>().Stand() };
}

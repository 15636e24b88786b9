using Game.Battlefield.Scenery;

namespace Game.Battlefield.Props;

/// <summary>What somebody has chalked on the wall behind it, which is the next cells up on the map and to the right of that.</summary>
[Resource("Props/ChalkedWall")]
sealed class ChalkedWall : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new("wall", at: new(0, 0.84f, BattleMap.CellSize / 2 - 0.03f)) { Model.Of<ChalkedWallModel>().Stand() },
    };
}

using Game.Battlefield.Scenery;

namespace Game.Battlefield.Props;

/// <summary>Somebody's scratches on the wall behind it, which are the next cells up on the map and to the right of that.</summary>
[Resource("Props/Scratches")]
sealed class Scratches : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new("wall", at: new(0, 0.84f, BattleMap.CellSize / 2 - 0.03f)) { Model.Of<ScratchesModel>().Stand() },
    };
}

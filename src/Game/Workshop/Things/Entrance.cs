/*
 * Builds the entrance: the green mat, and a construct object marked unique and having a block.
 */
namespace Game.Workshop.Things;

/// <summary>Where one comes in.</summary>
[Resource("Construct/" + CMapCommon.ENTRANCE_ID)]
sealed class Entrance : Template
{
    protected override SceneObject Build(string name) => new(name) { Model.Of<DoormatModel.In>().Stand(), new ConstructObject { isUnique = true, HasBlock = true } };
}

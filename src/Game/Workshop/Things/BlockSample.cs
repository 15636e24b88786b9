using Game.Workshop.Blocks;

namespace Game.Workshop.Things;

/// <summary>A single block, to be looked at: on maps there are thousands, and no objects for them.</summary>
[Resource("Construct/51"), Resource("Construct/52"), Resource("Construct/53"), Resource("Construct/54")]
sealed class BlockSample : Template
{
    /// <summary>On the ground it would stand on a shelf.</summary>
    static readonly XYZPos Raised = new(0, 1, 0);

    protected override SceneObject Build(string name)
    {
        var (blocks, mesh) = (new MapBlocks(new(1, 1)) { [Raised] = new(int.Parse(name, null)) }, new Mesh());
        new BlockStamp(blocks, BlockDress.Usual).Square(0, 0, mesh);
        return new(name) { new SceneObject("look", at: -MapBlocks.PlaceOf(Raised)) { new ModelView { Shape = mesh } }, new ConstructObject { canRotate = name == $"{Block.Slope}" } };
    }
}

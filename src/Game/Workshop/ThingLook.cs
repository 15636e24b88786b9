using Game.Showcase;
using Game.Workshop.Blocks;

namespace Game.Workshop;

/// <summary>What is seen of a thing of a map, and nothing else of it: for pictures, and for what flies through the editor.</summary>
public static class ThingLook
{
    /// <summary>Turned as on its map, with its cell at the origin.</summary>
    public static SceneObject Draft(MapThing thing)
    {
        var part = Block.Has(thing.RawID) ? DraftBlock(new(thing.RawID), thing.Cell.y) : Photographer.DraftThing($"Construct/{thing.RawID}");
        part.LocalRotation = Space.Turn(0, thing.Rotation * 90) * part.LocalRotation;
        Photographer.Strip(part);
        Paint(part, thing.RawID);
        return new("look") { part };
    }

    /// <summary>Whoever guards a map is an enemy.</summary>
    public static void Paint(SceneObject thing, int rawID)
    {
        if (CMapCommon.TankOf(rawID) != null)
            Photographer.PaintAsEnemies(thing);
    }

    /// <summary>Wood has another colour on each level.</summary>
    static SceneObject DraftBlock(Block block, int level)
    {
        var (cell, mesh) = (new XYZPos(0, level, 0), new Mesh());
        new BlockStamp(new(new(1, 1)) { [cell] = block }, BlockDress.Usual).Square(0, 0, mesh);
        return new("block") { new SceneObject("look", at: -MapBlocks.PlaceOf(cell)) { new ModelView { Shape = mesh } } };
    }
}

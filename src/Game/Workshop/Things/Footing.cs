namespace Game.Workshop.Things;

/// <summary>Takes away what stood on a brick that is gone: a tree, a bush, a mine. What has a weight of its own falls by itself.</summary>
public sealed class Footing : VComponent
{
    Blocks.MapBlocks? blocks;

    protected override void OnCreate() => CMapRoot.onBuildInGameScene += Watch;

    protected override void OnDestroy()
    {
        CMapRoot.onBuildInGameScene -= Watch;
        blocks?.Changed -= Look;
    }

    void Watch(CMapRoot root)
    {
        blocks?.Changed -= Look;
        blocks = root.Blocks;
        blocks?.Changed += Look;
        foreach (var (cell, _) in blocks?.Worn ?? [])
            Clear(cell, isSeen: false); // who comes later gets the map as it was built, and then its holes
    }

    void Look(XYZPos cell) => Clear(cell, isSeen: true);

    void Clear(XYZPos cell, bool isSeen)
    {
        if (!blocks![cell].IsAir)
            return;
        var module = Object.Get<CMapGameSceneModule>();
        foreach (var thing in module.targetRoot.Things.Where(thing => thing.Poses.Contains(cell with { y = cell.y + 1 }) && HasFallen(thing)).ToArray())
        {
            if (isSeen && Config.activateFX)
                Template.Make("Effects/Dust", at: thing.Object.Position);
            module.DeleteObjectOutRoot(thing);
        }
    }

    /// <summary>Whether it must stand on something, and nothing is left below it.</summary>
    bool HasFallen(ConstructObject thing) =>
        TableReader.ConstructItemsTable.GetValueOrDefault(new MapThing(thing.TypeID, default).RawID) is { must_on_ground: 1 }
        && thing.SubNetObject?.Find<Body>() is not { IsKinematic: false }
        && thing.Poses.All(place => blocks![place with { y = place.y - 1 }].IsAir);
}

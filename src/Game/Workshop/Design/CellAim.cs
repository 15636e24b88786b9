using Game.Workshop.Blocks;

namespace Game.Workshop.Design;

/// <summary>What the player points at on the map that he builds.</summary>
/// <param name="Cell">Where something would be set or taken away.</param>
/// <param name="Side">If he points at a wall, the way into it: a wall of <see cref="BlockSide.Walls"/>.</param>
readonly record struct CellAim(XYZPos Cell, int? Side)
{
    /// <summary>Null if he points beside the map, or at the interface.</summary>
    /// <param name="pixel">From the lower left corner of the screen.</param>
    /// <param name="isTaking">Whether he looks for what stands there, or for room.</param>
    public static CellAim? At(Vector2 pixel, bool isTaking)
    {
        if (Camera.Main?.RayThrough(pixel) is not { } ray || UiHit.At(pixel, Layer.Ui) != null || CMapDesignSceneModule.Instance is not { } map)
            return null;
        if (!isTaking && FirstStep.IsMeant(pixel))
            return new(FirstStep.Gap, null);
        if (map.Floor is { } floor)
            return (CellWalk.Walk(ray, cell => cell.y == floor && (isTaking ? IsSeen(cell) : map.IsFull(cell))).Full is { } there && (isTaking || GoesInto(there)) ? there
                : CellWalk.OnFloor(ray, floor)) is { } cell ? new(cell, null) : null;
        if (isTaking)
            return FindSeen() is { } thing ? new(thing, null) : null;
        var (full, empty) = CellWalk.Walk(ray, map.IsGround);
        if (full is { } ground && empty == ground with { y = ground.y + 1 } && GoesInto(ground))
            return new(ground, null);
        return empty is { } room ? new(room, full is { } behind ? SideOf(behind - room) : null) : null;

        bool GoesInto(XYZPos cell) => map.GoesInto(cell, map.Current_IDWithRot);

        bool IsSeen(XYZPos cell) => map.ThingAt(cell) is { HasBlock: false } thing
            ? ModelView.RoomOf(thing.Object).IsPierced(ray.From, ray.At(Camera.Main!.Far)) : map.IsFull(cell);

        // A barrel is smaller than its cell: beside it one sees what stands behind it. But who points at the floor around something means that.
        XYZPos? FindSeen()
        {
            var (full, before) = CellWalk.Walk(ray, IsSeen);
            return before is { } room && map.ThingAt(room) != null && (full == null || full == room with { y = room.y - 1 }) ? room : full;
        }
    }

    static int? SideOf(XYZPos way)
    {
        for (var side = 0; side < BlockSide.Walls.Count; side++)
            if (BlockSide.Walls[side].Beyond == way)
                return side;
        return null;
    }
}

using Game.Workshop.Blocks;

namespace Game.Workshop.Design;

// What may stand where. Here are only the rules that hold while one builds: whether the map can be played, CMapCommon knows.
public sealed partial class CMapDesignSceneModule
{
    /// <summary>By its number and turn: a drag asks for each of its cells.</summary>
    [field: ThreadStatic] static Dictionary<string, Kind> Kinds => field ??= [];

    /// <summary>The cells along x and z in which something may stand. The exit is at the edge of a map, and limits it.</summary>
    public XZPos editableBound { get; private set; } = Room;

    /// <summary>How large the map is without its exit, which can go elsewhere.</summary>
    XZPos mainland = new(1, 1);

    /// <summary>Whether a map can have only one.</summary>
    public static bool IsUniqueObject(string typeID) => KindOf(typeID).IsUnique;

    /// <summary>Whether it looks another way when it is turned.</summary>
    public static bool CanRotate(string typeID) => KindOf(typeID).CanRotate;

    /// <summary>Whether a thing takes the place of what stands in a cell: belts, and ways in and out, are ground themselves, and on top of a plain block they would be a step.</summary>
    public bool GoesInto(XYZPos cell, string typeID) => KindOf(typeID).IsGround && targetRoot.Blocks![cell] == new Block(Block.Cube);

    /// <summary>How many such things stand there, turned like this one.</summary>
    public int CountOf(string typeID)
    {
        var thing = new MapThing(typeID, default);
        var block = new Block(thing.RawID, thing.Rotation);
        return Block.Has(block.RawID) ? targetRoot.Blocks!.CountOf(block) : targetRoot.SceneObjs.GetValueOrDefault(typeID)?.Count ?? 0;
    }

    /// <summary>All for which nobody could play the map as it stands.</summary>
    public List<MapFault> FindFaults() => CMapCommon.FindFaults(PlayerData.Singleton, CMapData.Read(history.Current));

    /// <summary>Why a thing can't stand in a cell: the key of what to tell the player. Null if it can.</summary>
    public string? FindObstacle(XYZPos cell, string typeID) =>
        IsUniqueObject(typeID) && TypeAt(cell) == typeID ? "only_one_object_allowed"
        : typeID == CMapCommon.ENTRANCE_ID && cell.x != 0 ? "entrance_at_left_edge"
        : typeID == CMapCommon.EXIT_ID && !IsExitable(cell) ? "exit_at_other_edges"
        : !IsWithin(BoundFor(typeID), cell) ? "map_ends_at_exit"
        : !GoesInto(cell, typeID) && !IfCanPutObj(cell, typeID) ? "object_occupies_multiple_spaces"
        : new MapThing(typeID, cell).RawID is var id && (CMapCommon.IsTank(id) || CMapCommon.IsStart(id) || typeID == CMapCommon.OCCUPIED_MODE_ID) && !HasFloor(cell) ? "tank_needs_block"
        : null;

    public bool IfCanPutObj(XYZPos cell, string typeID)
    {
        foreach (var part in KindOf(typeID).Cells)
            if (!IsWithin(BoundFor(typeID), cell + part) || IsFull(cell + part) && (FindOnly(typeID) is not { } only || ThingAt(cell + part) != only))
                return false;
        return true;
    }

    /// <summary>Whether there is something below on which a tank can land. The mat on the workbench is not there when one drives.</summary>
    bool HasFloor(XYZPos cell)
    {
        for (var y = cell.y - 1; y >= 0; y--)
            if (IsGround(cell with { y = y }))
                return true;
        return false;
    }

    public bool IfInEditableBound(XYZPos cell) => IsWithin(editableBound, cell);

    /// <summary>The cells in which such a thing may stand: an exit takes the end of the map along.</summary>
    public XZPos BoundFor(string typeID) => typeID == CMapCommon.EXIT_ID ? Room : editableBound;

    static bool IsWithin(XZPos bound, XYZPos cell) => (uint)cell.x < bound.x && (uint)cell.y < CMapCommon.MAX_Y_COUNT && (uint)cell.z < bound.z;

    /// <summary>That which moves when it is set again: a map has only one.</summary>
    ConstructObject? FindOnly(string typeID) => IsUniqueObject(typeID) ? targetRoot.SceneObjs.GetValueOrDefault(typeID)?.FirstOrDefault() : null;

    /// <summary>Whether the map ends there, and not where one comes in.</summary>
    public bool IsExitable(XYZPos cell) => cell.x > 0 && (cell.z == 0 || cell.x >= mainland.x - 1 || cell.z >= mainland.z - 1);

    /// <summary>Whether an exit stands beyond the map that is left when it has moved to another cell.</summary>
    bool IsOutlying(ConstructObject exit, XYZPos next) =>
        exit.TypeID == CMapCommon.EXIT_ID && (exit.pos.x >= mainland.x && exit.pos.x > next.x || exit.pos.z >= mainland.z && exit.pos.z > next.z);

    static Kind KindOf(string typeID)
    {
        if (Kinds.TryGetValue(typeID, out var known))
            return known;
        var (id, thing) = (new MapThing(typeID, default), Template.Draft(Templates + CMapCommon.GetRawID(typeID)).Get<ConstructObject>());
        return Kinds[typeID] = new(thing?.isUnique == true, thing?.canRotate == true, thing?.HasBlock == true && id.RawID != Block.RisingBelt, CMapCommon.GetFootprintLocal(id.RawID, id.Rotation));
    }

    void UpdateBound()
    {
        var exit = FindOnly(CMapCommon.EXIT_ID);
        (mainland, targetRoot.boundXZ) = (new(1, 1), new(1, 1));
        foreach (var cell in targetRoot.Blocks!.All.Select(static block => block.Cell).Concat(standing.Keys))
        {
            targetRoot.boundXZ = With(targetRoot.boundXZ, cell);
            if (ThingAt(cell) != exit || exit == null)
                mainland = With(mainland, cell);
        }
        editableBound = exit != null ? LimitBy(exit.pos) : Room;
        swipeObject.MoveLimitMax = MapBlocks.PlaceOf(new(editableBound.x, CMapCommon.MAX_Y_COUNT, editableBound.z));
        foreach (var thing in targetRoot.Things)
            thing.OnMapChanged();
        onUpdateObjectBound?.Invoke();
    }

    static XZPos With(XZPos bound, XYZPos cell) => new(Math.Max(bound.x, cell.x + 1), Math.Max(bound.z, cell.z + 1));

    XZPos LimitBy(XYZPos exit)
    {
        var (isLast, isFront, isBack) = (exit.x + 1 >= targetRoot.boundXZ.x, exit.z == 0, exit.z + 1 >= targetRoot.boundXZ.z);
        return isLast || !isFront && !isBack ? Room with { x = exit.x + 1 } : isFront ? Room : Room with { z = exit.z + 1 };
    }

    /// <param name="IsGround">Whether it takes the place of a block, and is no step on top of it.</param>
    /// <param name="Cells">Those that it fills, seen from its own.</param>
    sealed record Kind(bool IsUnique, bool CanRotate, bool IsGround, List<XYZPos> Cells);
}

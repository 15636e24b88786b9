using Game.Ai.Navigation;
using Game.Workshop.Blocks;

namespace Game.Workshop;

/// <summary>The map that players have built, as it stands in a scene: its blocks, and the things on it. A <see cref="BaseConstructModule"/> builds it.</summary>
public sealed partial class CMapRoot : VComponent, IGroundShape
{
    /// <summary>Metres around the map that still belong to it, and those above.</summary>
    const float BOUND_EXTEND = 15, HEIGHTH_EXTEND = 20;

    readonly Dictionary<string, List<ConstructObject>> things = [];
    bool isNavDue;

    /// <summary>Another map stands here now.</summary>
    [field: ThreadStatic] public static event Action<CMapRoot>? onBuildInGameScene;

    /// <summary>Cells along x and z, as far as anything stands.</summary>
    public XZPos boundXZ { get; set; } = new(1, 1);

    /// <summary>Null before the first map.</summary>
    public MapBlocks? Blocks { get; private set; }

    public required BlockViews Views { get; init; }

    /// <summary>Null where nobody drives.</summary>
    public BlockSolids? Solid { get; init; }

    /// <summary>The things on the map, by their types.</summary>
    public IReadOnlyDictionary<string, List<ConstructObject>> SceneObjs => things;

    /// <summary>The cells in which one can hide.</summary>
    public HashSet<XYZPos> Bushes { get; } = [];

    /// <summary>The map's box in the world, with all that still belongs to it.</summary>
    public Vector3 BoundMin { get; private set; }

    /// <inheritdoc cref="BoundMin"/>
    public Vector3 BoundMax { get; private set; }

    Vector2 IGroundShape.Size => new(boundXZ.x * CMapCommon.RECT_WIDTH, boundXZ.z * CMapCommon.RECT_WIDTH);
    IEnumerable<NavSolid> IGroundShape.Solids => Solid!.Solids.Concat(Things.SelectMany(static thing => thing.Solids));
    IEnumerable<Bounds> IGroundShape.Gaps => Solid!.Gaps;

    public IEnumerable<ConstructObject> Things => things.Values.SelectMany(static type => type);

    /// <summary>Things of a kind, whichever way they are turned.</summary>
    public IEnumerable<ConstructObject> Find(int rawID) => from type in things where new MapThing(type.Key, default).RawID == rawID from thing in type.Value select thing;

    /// <summary>Takes new blocks; the things come one by one.</summary>
    public void Lay(MapBlocks? blocks) => (Blocks, boundXZ) = (blocks, blocks?.Bound ?? new(1, 1));

    public void PutObjectInRoot(ConstructObject thing)
    {
        if (!things.TryGetValue(thing.TypeID, out var type))
            things.Add(thing.TypeID, type = []);
        type.Add(thing);
    }

    public void RemoveObjectOutRoot(ConstructObject thing) => things.GetValueOrDefault(thing.TypeID)?.Remove(thing);

    /// <summary>All of the map is there: it can be seen, driven on, and played.</summary>
    public void FinishBuildInGameScene()
    {
        Views.Show(Blocks);
        Solid?.Stand(Blocks);
        UpdateBoundAndNav();
        onBuildInGameScene?.Invoke(this);
    }

    public void UpdateBoundAndNav()
    {
        var top = (Blocks?.All.Select(static block => block.Cell) ?? []).Concat(Things.SelectMany(static thing => thing.Poses)).Select(static cell => cell.y).DefaultIfEmpty().Max();
        var (low, high) = (new Vector3(-CMapCommon.RECT_WIDTH / 2f, 0, -CMapCommon.RECT_WIDTH / 2f), MapBlocks.PlaceOf(new(boundXZ.x, top + 1, boundXZ.z)));
        var (one, other) = (Object.PointToWorld(low), Object.PointToWorld(high with { X = high.X + low.X, Z = high.Z + low.Z }));
        BoundMin = Vector3.Min(one, other) - new Vector3(BOUND_EXTEND);
        BoundMax = Vector3.Max(one, other) + new Vector3(BOUND_EXTEND, BOUND_EXTEND + HEIGHTH_EXTEND, BOUND_EXTEND);
        Object.Get<NavGround>().Renew();
    }

    /// <summary>Server: something has opened or closed a way. The computer's drivers know it a second later, with whatever happens until then.</summary>
    public void RequestUpdateNavMesh()
    {
        if (!Network.IsServer || isNavDue)
            return;
        isNavDue = true;
        After(1, () =>
        {
            isNavDue = false;
            Object.Get<NavGround>().Renew();
        });
    }

    /// <summary>Whether a bush grows at a place of the world. It reaches from the middle of the block on which it stands to the middle of its own cell.</summary>
    public bool HasBushAt(Vector3 place)
    {
        const float Sunk = 0.1f; // metres: a tank may stand a little lower than the ground
        return Bushes.Count > 0 && Bushes.Contains(MapBlocks.CellAt(Object.PointToLocal(place) + new Vector3(0, Sunk + CMapCommon.RECT_HEIGHT / 2f, 0)));
    }

    /// <summary>Where somebody can stand on a cell, in the world.</summary>
    public Vector3 TopOf(XYZPos cell) => Object.PointToWorld(MapBlocks.PlaceOf(cell with { y = cell.y + 1 }));

    /// <summary>Any place in the map's box, or above it.</summary>
    public Vector3 GetRandomPosition()
    {
        var (low, high) = (BoundMin + new Vector3(BOUND_EXTEND), BoundMax - new Vector3(BOUND_EXTEND));
        return new(Chance.Between(low.X, high.X), Chance.Between(low.Y, high.Y), Chance.Between(low.Z, high.Z));
    }

    /// <summary>Where a tank comes in, and how it looks onto the map.</summary>
    public void GetEntrancePosAndRot(out Vector3 position, out Quaternion rotation)
    {
        var entrance = things.GetValueOrDefault(CMapCommon.ENTRANCE_ID)?.FirstOrDefault();
        (position, rotation) = entrance == null && Brige is { } bridge ? (bridge.TankStartPosition(), bridge.TankStartRotation())
            : (entrance == null ? Object.Position + new Vector3(0, CMapCommon.RECT_HEIGHT, 0) : TopOf(entrance.pos), (entrance?.Object ?? Object).Rotation * Space.Turn(0, 90));
    }

    /// <summary>A team's place to start: 0 to 2 for the first one, 3 to 5 for the second. The map's own place if it has none, or several.</summary>
    public Vector3 GetPVPModeStartPos(int start) =>
        things.GetValueOrDefault($"{CMapCommon.TEAM_A1_ID + start}") is [var place] ? place.Object.Position : Object.Position;
}

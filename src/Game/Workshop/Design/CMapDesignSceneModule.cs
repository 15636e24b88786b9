using Game.Presentation.Cameras;
using Game.Showcase;
using Game.Workshop.Blocks;

namespace Game.Workshop.Design;

/// <summary>
/// The map editor. However the player says it, all that he builds comes here: <see cref="Build"/> and <see cref="Remove"/>, each with a box of cells, and each
/// one step that <see cref="UnDo"/> takes back.
/// </summary>
public sealed partial class CMapDesignSceneModule : BaseConstructModule
{
    static readonly XZPos Room = new(CMapCommon.MAX_X_COUNT, CMapCommon.MAX_Z_COUNT);

    /// <summary>What stands in a cell and is more than a block.</summary>
    readonly Dictionary<XYZPos, ConstructObject> standing = [];

    MapHistory history = new("");

    /// <summary>Drives first.</summary>
    public required Spectator Spectator { get; init; }

    /// <summary>Moves the view, as far as the map can reach.</summary>
    public required SwipePinchController swipeObject { get; init; }

    [field: ThreadStatic] public static CMapDesignSceneModule? Instance { get => field.Alive(); private set; }

    [field: ThreadStatic] public static event Action<CMapBuildMode>? onBuildModeChanged;
    [field: ThreadStatic] public static event Action? onYLevelChanged;

    /// <summary>The map may grow to another size now, or other cells are free.</summary>
    [field: ThreadStatic] public static event Action? onUpdateObjectBound;

    /// <summary>Another thing is in hand, or it is turned.</summary>
    [field: ThreadStatic] public static event Action<string>? onCurrentTypeIDChanged;

    /// <summary>The map has changed. Tells whether it was more than one thing.</summary>
    [field: ThreadStatic] public static event Action<bool>? onBuildOrDeleteFinished;

    /// <summary>The thing in hand, with its turn.</summary>
    public string Current_IDWithRot
    {
        get;
        set
        {
            field = value;
            onCurrentTypeIDChanged?.Invoke(value);
        }
    } = $"{CMapCommon.CUBE}";

    public CMapBuildMode CurrentMode
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            onBuildModeChanged?.Invoke(value);
        }
    }

    /// <summary>From setting to taking away, or back.</summary>
    public void ChangeMode() => CurrentMode ^= CMapBuildMode.DeleteMode;

    /// <summary>From single things to boxes with two corners, or back.</summary>
    public void ChangeBatchMode() => CurrentMode ^= CMapBuildMode.BuildMode_Batch;

    /// <summary>The level on which he builds alone, with glass above it. Null if he builds wherever he points.</summary>
    public int? Floor
    {
        get;
        set
        {
            field = value;
            targetRoot.Views.Floor = value;
            foreach (var thing in targetRoot.Things)
                ShowAsGlass(thing);
            onYLevelChanged?.Invoke();
        }
    }

    /// <summary>The first call shows the highest floor on which something stands: on the ground one begins by going down.</summary>
    public void MoveUpLevel() => Floor = Math.Min(Floor + 1 ?? Math.Max(1, Standing.Select(static thing => thing.Cell.y).DefaultIfEmpty().Max()), CMapCommon.MAX_Y_COUNT - 1);

    /// <summary>The first call shows the ground floor alone.</summary>
    public void MoveDownLevel() => Floor = Floor is { } level ? Math.Max(level - 1, 0) : 0;

    /// <summary>The thing whose cell this is, if it is more than a block.</summary>
    public ConstructObject? ThingAt(XYZPos cell) => standing.GetValueOrDefault(cell);

    /// <summary>What stands in a cell, with its turn; null if nothing does.</summary>
    public string? TypeAt(XYZPos cell) => ThingAt(cell)?.TypeID ?? (targetRoot.Blocks![cell] is { IsAir: false } block ? block.TypeID : null);

    public bool IsFull(XYZPos cell) => standing.ContainsKey(cell) || !targetRoot.Blocks![cell].IsAir;

    /// <summary>Whether what stands there is higher than all around it, and neither a bridge nor a ferry leads there.</summary>
    public bool IsAbove(XYZPos cell) => cell.y > 0 && TypeAt(cell) != CMapCommon.ENTRANCE_ID
        && BlockSide.Walls.All(side => !IsGround(cell + side.Beyond) && TypeAt(cell + side.Beyond) != CMapCommon.PLATFORM_ID);

    /// <summary>Whether one may want to put something onto what stands there. One looks past all else, such as barrels, at the ground behind it.</summary>
    public bool IsGround(XYZPos cell) => ThingAt(cell)?.HasBlock ?? !targetRoot.Blocks![cell].IsAir;

    bool IsBlock(XYZPos cell) => ThingAt(cell) == null && !targetRoot.Blocks![cell].IsAir;

    /// <summary>How many levels there are up to the highest thing above a cell, and with it.</summary>
    public int HeightOf(XYZPos cell)
    {
        var level = CMapCommon.MAX_Y_COUNT;
        while (level > 0 && !IsFull(cell with { y = level - 1 }))
            level--;
        return level;
    }

    /// <summary>Puts a thing into each cell of a box that has room for it, or a plain block that it replaces. Of what a map has only one, that moves there.</summary>
    /// <param name="typeID">That in hand, unless given.</param>
    /// <returns>How many there are now.</returns>
    public int Build(CellRange box, string? typeID = null)
    {
        var built = Put(box, typeID ?? Current_IDWithRot);
        Finish(built, [], box.Count > 1);
        return built.Count;
    }

    /// <summary>Takes away all that reaches into a box. Who points only at belts and the like does not mean the ground in which they lie.</summary>
    /// <returns>How many things that were.</returns>
    public int Remove(CellRange box)
    {
        var (gaps, taken) = (new List<XYZPos>(), new List<MapThing>());
        var isGroundMeant = box.Cells.Any(IsBlock);
        foreach (var cell in box.Cells)
            if (TypeAt(cell) is { } type)
            {
                var thing = ThingAt(cell);
                taken.Add(new(type, thing?.pos ?? cell));
                if (thing != null && !isGroundMeant && LeavesGap(thing))
                    gaps.Add(thing.pos);
                Take(cell);
            }
        Finish(Fill(gaps, IsBlock), taken, box.Count > 1);
        return taken.Count;
    }

    /// <summary>Whether he has built anything here yet, even if he has taken it back.</summary>
    public bool HasSteps => history.HasBack || history.HasForward;

    public bool CanUnDo => history.HasBack;
    public bool CanReDo => history.HasForward;

    public void UnDo() => Return(history.Back());
    public void ReDo() => Return(history.Forward());

    /// <summary>Changes what is said on or about a thing that stands. That is a step, too.</summary>
    public void NoteChange() => NoteChange([], [], isBatch: false);

    protected override void OnCreate()
    {
        Instance = this;
        CMapCenter.CurrentGameSceneMode = CMapGameSceneMode.DesignMode;
        targetRoot.Lay(new(Room));
        targetRoot.Views.Show(targetRoot.Blocks);
    }

    protected override void OnStart()
    {
        Rehearse();
        BuildByCurrentMapID();
        BlackImageController.onPresentOrCloseBlackImage += GoOn;
    }

    protected override void OnDisable() => BlackImageController.onPresentOrCloseBlackImage -= GoOn;

    /// <summary>In the editor, things are models: they neither drive nor swallow anybody.</summary>
    protected override void PrepareForNewInstance(ConstructObject thing)
    {
        if (thing.NetPath is { } path)
            thing.Object.Add(Template.Draft(path));
        Photographer.Strip(thing.Object, but: thing);
        ThingLook.Paint(thing.Object, new MapThing(thing.TypeID, thing.pos).RawID);
    }

    protected override void PutInScene(ConstructObject thing)
    {
        ShowAsGlass(thing);
        thing.OnPutInDesign();
    }

    /// <summary>Lays a whole floor that nobody will see: then the compiler knows what a drag needs, and the player's first one takes no longer than others.</summary>
    void Rehearse()
    {
        Put(new(default, new(Room.x - 1, 0, Room.z - 1)), $"{CMapCommon.CUBE}");
        UpdateBound();
        history.Add(Text);
    }

    List<MapThing> Put(CellRange box, string type)
    {
        var (built, made) = (new List<MapThing>(), new List<ConstructObject>());
        foreach (var cell in box.Cells)
            if (FindObstacle(cell, type) == null)
            {
                if (FindOnly(type) is { } only)
                {
                    Take(only.pos);
                    if (LeavesGap(only, cell))
                        built.AddRange(Fill([only.pos], IsGround));
                }
                if (GoesInto(cell, type))
                    Take(cell);
                built.Add(new(type, cell));
                foreach (var thing in MakeAll([built[^1]]))
                {
                    Occupy(thing); // the next one must not stand in the same place
                    made.Add(thing);
                }
                if (IsUniqueObject(type))
                    break;
            }
        foreach (var thing in made)
        {
            thing.OnSet();
            PutInScene(thing);
        }
        return built;
    }

    void Finish(List<MapThing> built, List<MapThing> taken, bool isBatch)
    {
        if (built.Count + taken.Count > 0)
            NoteChange(built, taken, isBatch);
    }

    void NoteChange(List<MapThing> built, List<MapThing> taken, bool isBatch)
    {
        UpdateBound();
        history.Add(Text);
        Tell(built, taken, isBatch);
    }

    void Tell(List<MapThing> built, List<MapThing> taken, bool isBatch)
    {
        KeepStep();
        DesignMoves.Show(this, built, taken);
        onBuildOrDeleteFinished?.Invoke(isBatch);
    }

    void Return(string? map)
    {
        if (map == null)
            return;
        var (built, taken) = Turn(CMapData.Read(map));
        Tell(built, taken, isBatch: true);
    }

    /// <summary>Makes the map what another one is. Only what differs is touched.</summary>
    (List<MapThing> Built, List<MapThing> Taken) Turn(CMapData map)
    {
        var (wanted, taken, isAsLarge) = (map.Things().ToHashSet(), new List<MapThing>(), targetRoot.boundXZ == map.boundXY);
        foreach (var thing in Standing.ToList())
            if (wanted.Contains(thing) && (thing.Info == "" || isAsLarge)) // things tell each other's places by the size of the map
                wanted.Remove(thing);
            else
            {
                taken.Add(thing);
                Take(thing.Cell);
            }
        targetRoot.boundXZ = map.boundXY;
        var made = MakeAll(wanted);
        foreach (var thing in made)
            Occupy(thing);
        foreach (var thing in made)
            PutInScene(thing);
        UpdateBound();
        return ([.. wanted], taken);
    }

    void Occupy(ConstructObject thing)
    {
        foreach (var cell in thing.Poses)
            standing[cell] = thing;
    }

    /// <summary>Whether a thing was ground itself, and not the end of the map that goes with it.</summary>
    /// <param name="next">Where it goes, if it stays on the map.</param>
    bool LeavesGap(ConstructObject thing, XYZPos next = default) => KindOf(thing.TypeID).IsGround && !IsOutlying(thing, next);

    /// <summary>Closes the gaps beside ground, and then those beside them.</summary>
    List<MapThing> Fill(List<XYZPos> gaps, Func<XYZPos, bool> isGround)
    {
        var built = new List<MapThing>();
        while (gaps.FindIndex(gap => BlockSide.Walls.Any(side => isGround(gap + side.Beyond))) is >= 0 and var next)
        {
            built.Add(new($"{CMapCommon.CUBE}", gaps[next]));
            MakeAll([built[^1]]);
            gaps.RemoveAt(next);
        }
        return built;
    }

    void Take(XYZPos cell)
    {
        if (ThingAt(cell) is not { } thing)
        {
            targetRoot.Blocks![cell] = default;
            return;
        }
        foreach (var part in thing.Poses)
            standing.Remove(part);
        DeleteObjectOutRoot(thing);
    }

    void ShowAsGlass(ConstructObject thing)
    {
        foreach (var part in thing.Object.FindAllBelow<ModelView>())
            part.Color = part.Color with { A = Floor < thing.pos.y ? 0.2f : 1 };
    }
}

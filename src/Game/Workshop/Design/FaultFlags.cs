using Game.Workshop.Blocks;

namespace Game.Workshop.Design;

/// <summary>Looks the map over after each change, and puts a little flag into each cell where something is wrong.</summary>
sealed class FaultFlags : VComponent
{
    /// <summary>Seconds from a change to the look. Who builds quickly is not interrupted.</summary>
    const float Delay = 0.3f;

    /// <summary>Seconds that the view is on its way to a flag.</summary>
    const float Flight = 0.35f;

    /// <summary>No more flags than that: who sees them needs no further ones.</summary>
    const int Most = 60;

    /// <summary>Flags that rise in the same frame: whoever builds must not feel it.</summary>
    const int AtOnce = 6;

    /// <summary>Metres to the camera from which on they grow, and how large they get at most.</summary>
    const float Usual = 22, Largest = 2.5f;

    /// <summary>Shows through what stands before them.</summary>
    static readonly Color Behind = Color.Hex(0xFF4A5A);

    readonly Dictionary<XYZPos, SceneObject> flags = [];

    /// <summary>Cells whose flags come in the next frames.</summary>
    readonly Queue<XYZPos> unmarked = [];
    Routine? due;
    int shown = -1;

    public required CMapDesignSceneModule Map { get; init; }

    /// <summary>What the camera looks at.</summary>
    public required SceneObject Target { get; init; }

    /// <summary>Told after each look.</summary>
    public Action? Changed { get; set; }

    /// <summary>Each cell with the first fault there, and what is missing without a cell.</summary>
    public IReadOnlyList<(MapFault Fault, XYZPos? Cell)> All { get; private set; } = [];

    public IEnumerable<int> Missing => from place in All where place.Cell == null select place.Fault.Thing;

    /// <summary>The next one is the first again: that for which nobody could even drive there.</summary>
    public void BeginAnew() => shown = -1;

    /// <summary>Brings the view to the next fault.</summary>
    /// <returns>What it is, and the tip of its flag if it has one. Null if all is well.</returns>
    public (MapFault Fault, SceneObject? Flag)? GoToNext()
    {
        if (All.Count == 0)
            return null;
        shown = (shown + 1) % All.Count;
        var (fault, place) = All[shown];
        if (place is not { } cell)
            return (fault, null);
        if (Map.Floor is { } floor && floor != cell.y)
            Map.Floor = null;
        VTool_Tank.ForceGetComponent<GoToPosition>(Target).GoTo(MapBlocks.PlaceOf(cell with { y = cell.y + 1 }), Flight);
        return (fault, Mark(cell).FindNamed("tip"));
    }

    protected override void OnEnable() => CMapDesignSceneModule.onBuildOrDeleteFinished += LookLater;
    protected override void OnDisable() => CMapDesignSceneModule.onBuildOrDeleteFinished -= LookLater;

    protected override void OnUpdate()
    {
        for (var i = 0; i < AtOnce && unmarked.TryDequeue(out var cell); i++)
            Mark(cell);
    }

    /// <summary>From far away, too, one sees them.</summary>
    protected override void OnLateUpdate()
    {
        if (Camera.Main is { Object.Position: var eye })
            foreach (var flag in flags.Values)
                flag.LocalScale = new(Math.Clamp(Vector3.Distance(eye, flag.Position) / Usual, 1, Largest));
    }

    /// <returns>The flag of a cell. If there is none yet, it rises now.</returns>
    SceneObject Mark(XYZPos cell)
    {
        if (flags.TryGetValue(cell, out var known))
            return known;
        var flag = Model.Of<FaultFlagModel>().Stand();
        foreach (var part in flag.FindAllBelow<ModelView>())
            part.HiddenColor = Behind;
        return flags[cell] = Object.Add(new SceneObject("flag", at: MapBlocks.PlaceOf(cell)) { flag, new PopUp() });
    }

    void LookLater(bool isBatch)
    {
        due?.Stop();
        due = AfterReal(Delay, Look);
    }

    void Look()
    {
        var (all, cells, missing) = (new List<(MapFault, XYZPos?)>(), new HashSet<XYZPos>(), new HashSet<int>());
        foreach (var fault in Map.FindFaults())
        {
            foreach (var cell in fault.Cells)
                if (cells.Add(cell))
                    all.Add((fault, cell));
            if (fault.Cells.Count == 0 && missing.Add(fault.Thing))
                all.Add((fault, null));
        }
        All = all;
        BeginAnew();
        var wrong = cells.Take(Most).ToHashSet();
        foreach (var (cell, flag) in flags.ToArray())
            if (!wrong.Contains(cell))
            {
                flag.Destroy();
                flags.Remove(cell);
            }
        unmarked.Clear();
        foreach (var cell in wrong)
            if (!flags.ContainsKey(cell))
                unmarked.Enqueue(cell);
        Changed?.Invoke();
    }
}

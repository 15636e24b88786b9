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

    /// <summary>Metres to the camera from which on they grow, and how large they get at most.</summary>
    const float Usual = 22, Largest = 2.5f;

    /// <summary>Shows through what stands before them.</summary>
    static readonly Color Behind = Color.Hex(0xFF4A5A);

    readonly Dictionary<XYZPos, SceneObject> flags = [];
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
        return (fault, flags.GetValueOrDefault(cell)?.FindNamed("tip"));
    }

    protected override void OnEnable() => CMapDesignSceneModule.onBuildOrDeleteFinished += LookLater;
    protected override void OnDisable() => CMapDesignSceneModule.onBuildOrDeleteFinished -= LookLater;

    /// <summary>From far away, too, one sees them.</summary>
    protected override void OnLateUpdate()
    {
        if (Camera.Main is { Object.Position: var eye })
            foreach (var flag in flags.Values)
                flag.LocalScale = new(Math.Clamp(Vector3.Distance(eye, flag.Position) / Usual, 1, Largest));
    }

    SceneObject Plant(XYZPos cell)
    {
        var flag = Model.Of<FaultFlagModel>().Stand();
        foreach (var part in flag.FindAllBelow<ModelView>())
            part.HiddenColor = Behind;
        return Object.Add(new SceneObject("flag", at: MapBlocks.PlaceOf(cell)) { flag, new PopUp() });
    }

    void LookLater(bool isBatch)
    {
        due?.Stop();
        due = AfterReal(Delay, Look);
    }

    void Look()
    {
        var places =
            from fault in Map.FindFaults()
            from cell in fault.Cells.Count == 0 ? [null] : fault.Cells.Select(static cell => (XYZPos?)cell)
            select (Fault: fault, Cell: cell);
        All = [.. places.DistinctBy(static place => (place.Cell, place.Cell == null ? place.Fault.Thing : 0))];
        BeginAnew();
        var wrong = All.Select(static place => place.Cell).OfType<XYZPos>().Distinct().Take(Most).ToHashSet();
        foreach (var (cell, flag) in flags.ToArray())
            if (!wrong.Contains(cell))
            {
                flag.Destroy();
                flags.Remove(cell);
            }
        foreach (var cell in wrong)
            if (!flags.ContainsKey(cell))
                flags[cell] = Plant(cell);
        Changed?.Invoke();
    }
}

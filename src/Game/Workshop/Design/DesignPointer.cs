using Game.Workshop.Blocks;

namespace Game.Workshop.Design;

/// <summary>The mouse as a hand that builds: its left button sets, its right one takes away, and the wheel makes what is dragged higher.</summary>
public sealed class DesignPointer : VComponent
{
    static readonly Color Setting = Color.Hex(0xFFE27A, 0.45f), Taking = Color.Hex(0xFF5A4A, 0.45f);

    /// <summary>The cell where the drag has begun; null if there is none.</summary>
    XYZPos? begin;

    /// <summary>By how many levels the wheel has raised it.</summary>
    int raise;

    bool isTaking;
    ModelView ghost = null!;

    static CMapDesignSceneModule Map => CMapDesignSceneModule.Instance!;

    /// <summary>What would be built or taken away now. Null if he points beside the map.</summary>
    public CellRange? Box { get; private set; }

    /// <summary>Why nothing could be built there: the key of a text.</summary>
    public string? Obstacle { get; private set; }

    public bool IsDragging => begin != null;

    /// <summary>Nothing comes of the drag.</summary>
    /// <returns>False if there was none.</returns>
    public bool LetGo()
    {
        var wasDragging = IsDragging;
        begin = null;
        return wasDragging;
    }

    static Ray? Ray => Camera.Main?.RayThrough(InputDevices.Pointer);

    protected override void OnCreate()
    {
        ghost = Object.Add(Model.Of<Cube>().Stand()).FindBelow<ModelView>()!;
        ghost.CastsShadow = false;
    }

    protected override void OnEnable() => Application.Current.Pointing += Point;
    protected override void OnDisable() => Application.Current.Pointing -= Point;

    /// <summary>The camera must not hear of the left button, nor of the wheel during a drag.</summary>
    void Point()
    {
        foreach (var touch in InputDevices.Touches)
            if (touch is { Finger: 0, Phase: TouchPhase.Pressed, IsClaimed: false })
            {
                touch.Claim();
                Begin(taking: false);
            }
            else if (touch is { Finger: 0, Phase: TouchPhase.Released } && !isTaking)
                End();
        if (IsDragging)
            raise += Math.Sign(InputDevices.TakeWheel());
    }

    protected override void OnUpdate()
    {
        if (GameKeys.WasPressed(Key.MouseRight) && UiHit.At(InputDevices.Pointer, Layer.Ui) == null)
            Begin(taking: true);
        if (GameKeys.WasReleased(Key.MouseRight) && isTaking)
            End();
        Box = Reach();
        Obstacle = Box is { } box && !isTaking ? Map.FindObstacle(box.Least, Map.Current_IDWithRot) : null;
        Show();
    }

    void Begin(bool taking) => (isTaking, raise, begin) = (taking, 0, Aim(taking));

    void End()
    {
        var box = IsDragging ? Reach() : null;
        begin = null;
        if (box is { } cells && isTaking)
            Map.Remove(cells);
        else if (box is { } room)
            Map.Build(room);
        isTaking = false;
    }

    /// <summary>A drag stays on the level where it has begun.</summary>
    CellRange? Reach()
    {
        if (begin is not { } start)
            return Aim(taking: false) is { } cell ? new(cell, cell) : null;
        var place = Ray is { } ray && ray.AtHeight((start.y + (isTaking ? 1 : 0)) * CMapCommon.RECT_HEIGHT) is { } there ? MapBlocks.CellAt(there) : start;
        return CellRange.Between(start, CellWalk.Clamp(place with { y = start.y + raise }));
    }

    XYZPos? Aim(bool taking) => Ray is not { } ray || UiHit.At(InputDevices.Pointer, Layer.Ui) != null ? null
        : Map.Floor is { } floor ? CellWalk.OnFloor(ray, floor) is { } cell && Map.IsFull(cell) == taking ? cell : null
        : CellWalk.Walk(ray, Map.IsFull) is var (full, empty) && taking ? full : empty;

    void Show()
    {
        ghost.Object.SetActive(Box != null);
        if (Box is not { } box)
            return;
        const float Play = 0.06f; // it stands out a little, so that one sees it around what is there
        var size = new Vector3(box.Size.x * CMapCommon.RECT_WIDTH, box.Size.y * CMapCommon.RECT_HEIGHT, box.Size.z * CMapCommon.RECT_WIDTH);
        var (one, other) = (MapBlocks.PlaceOf(box.Least), MapBlocks.PlaceOf(box.Most));
        ghost.Object.LocalPosition = ((one + other) / 2) with { Y = one.Y - Play / 2 };
        ghost.Object.LocalScale = size + new Vector3(Play);
        ghost.Color = isTaking || Obstacle != null && box.Count == 1 ? Taking : Setting;
    }

    /// <summary>One metre, on the ground.</summary>
    sealed class Cube : Model
    {
        protected override void Draw(Pen pen) => pen.In(new Paint(Color.White, 0)).Box(0, 0.5f, 0, 1, 1, 1, 0.01f);
    }
}

using Game.Workshop.Blocks;

namespace Game.Workshop.Design;

/// <summary>The mouse as a hand that builds: its left button sets, its right one takes away, as Delete does, and the wheel makes what is dragged higher.</summary>
public sealed class DesignPointer : VComponent
{
    /// <summary>Pixels by which a hand moves that points elsewhere, and by which at least if it drags.</summary>
    const float Stir = 20, Pull = 4;

    /// <summary>Red is what goes, and where an exit may stand. Where nothing can stand, it is grey as the <see cref="FloorGrid"/>.</summary>
    static readonly Color Setting = Color.Hex(0xFFE27A, 0.35f), Taking = Color.Hex(0xFF5A4A, 0.45f), Closed = FloorGrid.Closed.Fade(0.7f);

    CellAim? begin;

    /// <summary>Where a drag would have ended in the moment when it began.</summary>
    XYZPos first;

    /// <summary>The pixel where it began: if the view turns below a hand that rests there, that is no drag.</summary>
    Vector2 pressed;

    /// <summary>By how many levels the wheel has raised the drag. Fingers on a touchpad turn it by parts of a step.</summary>
    float raise;

    /// <summary>Where the hand was when he built. As long as it rests there, he sees what he has built, and not what could come next.</summary>
    Vector2? rest;

    bool isTaking, isTurnedByHand;
    string inHand = "";
    ModelView ghost = null!;

    /// <summary>The thing in hand, as it would stand.</summary>
    SceneObject? sample;
    string sampleType = "";

    /// <summary>He has once made a drag higher, and need not be shown how.</summary>
    const string KnowsWheel = "CMapKnowsWheel";

    static CMapDesignSceneModule Map => CMapDesignSceneModule.Instance!;

    /// <summary>What would be built or taken away now. Null if he points beside the map.</summary>
    public CellRange? Box { get; private set; }

    /// <summary>The thing that would be built there, turned as it would stand.</summary>
    public string TypeID { get; private set; } = "";

    /// <summary>Why nothing could be built there: the key of a text.</summary>
    public string? Obstacle { get; private set; }

    /// <summary>The thing at which he points, if it has something to ask: a click opens that.</summary>
    public ConstructObject? Asking { get; private set; }

    public bool IsDragging => begin != null;

    /// <summary>Whether he should be told what the wheel does.</summary>
    public bool NeedsWheelHint => IsDragging && !isTaking && !CMapDesignSceneModule.IsUniqueObject(Map.Current_IDWithRot) && !LocalDBCtrl.GetBool(KnowsWheel);

    /// <summary>Nothing comes of the drag.</summary>
    /// <returns>False if there was none.</returns>
    public bool LetGo()
    {
        var wasDragging = IsDragging;
        (begin, isTaking) = (null, false);
        return wasDragging;
    }

    protected override void OnCreate()
    {
        ghost = Object.Add(Model.Of<Cube>().Stand()).FindBelow<ModelView>()!;
        ghost.CastsShadow = false;
        CMapDesignSceneModule.onCurrentTypeIDChanged += Take;
    }

    protected override void OnDestroy() => CMapDesignSceneModule.onCurrentTypeIDChanged -= Take;

    protected override void OnEnable() => Application.Current.Pointing += Point;
    protected override void OnDisable() => Application.Current.Pointing -= Point;

    /// <summary>The camera must not hear of the left button, nor of the wheel during a drag.</summary>
    void Point()
    {
        foreach (var touch in InputDevices.Touches)
            if (touch is { Finger: 0, Phase: TouchPhase.Pressed, IsClaimed: false })
            {
                touch.Claim();
                Begin(taking: false, touch.Start); // in the same frame he may have gone on
                if (begin == null && Map.Spectator.IsAt(touch.Start))
                    CMapDesign_UIController.Instance?.TestKey.Click();
            }
            else if (touch is { Finger: 0, Phase: TouchPhase.Released } && !isTaking)
                End(touch.Position);
        if (IsDragging && InputDevices.TakeWheel() is not 0 and var steps)
        {
            raise += steps;
            LocalDBCtrl.SetBool(KnowsWheel, true);
        }
    }

    protected override void OnUpdate()
    {
        if (GameKeys.WasPressed(Key.MouseRight) && UiHit.At(InputDevices.Pointer, Layer.Ui) == null)
            if (FirstStep.IsMeant(InputDevices.Pointer))
                Set(new(FirstStep.Gap, FirstStep.Gap), Map.Current_IDWithRot); // he does not know yet what each button does
            else
                Begin(taking: true, InputDevices.Pointer);
        if (GameKeys.WasReleased(Key.MouseRight) && isTaking)
            End(InputDevices.Pointer);
        if (!IsDragging && (GameKeys.WasPressed(Key.Delete) || GameKeys.WasPressed(Key.Backspace)) && UiHit.At(InputDevices.Pointer, Layer.Ui) == null)
        {
            Begin(taking: true, InputDevices.Pointer);
            End(InputDevices.Pointer);
        }
        Look(InputDevices.Pointer);
        Show();
        ShowSample();
    }

    /// <summary>Who turns the thing in hand wants it like that; with another one he has yet to say how.</summary>
    void Take(string typeID)
    {
        rest = null;
        isTurnedByHand = CMapCommon.GetRawID(typeID) == CMapCommon.GetRawID(inHand) && (isTurnedByHand || typeID != inHand);
        inHand = typeID;
    }

    /// <param name="at">Pixels from the lower left corner.</param>
    void Begin(bool taking, Vector2 at)
    {
        (isTaking, raise, pressed, begin) = (taking, 0, at, CellAim.At(at, taking));
        first = begin is { Cell: var cell } ? EndOf(cell, at) : default;
    }

    /// <param name="at">Where the button went up: in the same frame the hand may have gone on.</param>
    void End(Vector2 at)
    {
        Look(at);
        var wasDragging = LetGo(out var wasTaking);
        if (!wasDragging || Box is not { } box)
            return;
        if (wasTaking)
            Map.Remove(box);
        else if (Asking?.OpenEdit() != true)
            Set(box, TypeID);
    }

    void Set(CellRange box, string typeID)
    {
        if (Map.Build(box, typeID) > 0)
            rest = InputDevices.Pointer;
    }

    bool LetGo(out bool wasTaking)
    {
        wasTaking = isTaking;
        return LetGo();
    }

    /// <param name="hand">Where it points.</param>
    void Look(Vector2 hand)
    {
        var aim = begin ?? CellAim.At(hand, isTaking);
        Box = aim is { } start ? begin != null ? Reach(start.Cell, hand) : new(start.Cell, start.Cell) : null;
        TypeID = aim is { } place ? Turned(place, hand) : "";
        XYZPos? cell = Box is { Count: 1 } box && !isTaking ? box.Least : null;
        Asking = cell is { } here && Map.ThingAt(here) is { Question: not null } thing ? thing : null;
        Obstacle = cell is { } room && Asking == null ? Map.FindObstacle(room, TypeID) : null;
        if (IsDragging || rest is { } still && Vector2.Distance(still, hand) > Stir)
            rest = null;
        else if (rest != null && Asking == null)
            (Box, Obstacle) = (null, null);
    }

    /// <summary>A drag stays on the level where it has begun, and ends where the map does. Of what a map has only one, it makes no box.</summary>
    CellRange Reach(XYZPos start, Vector2 hand)
    {
        if (!isTaking && (!Map.IfInEditableBound(start) || CMapDesignSceneModule.IsUniqueObject(Map.Current_IDWithRot)))
            return new(start, start);
        var there = EndOf(start, hand);
        var (end, bound) = (CellWalk.Clamp((there == first || Vector2.Distance(pressed, hand) < Pull ? start : there) + new XYZPos(0, (int)raise, 0)), Map.editableBound);
        return CellRange.Between(start, isTaking ? end : end with { x = Math.Min(end.x, bound.x - 1), z = Math.Min(end.z, bound.z - 1) });
    }

    /// <summary>The cell to which a drag leads, on the level where it has begun: at the floor there or, if something stands before that, where this stands or just before it.</summary>
    XYZPos EndOf(XYZPos start, Vector2 pixel)
    {
        if (Camera.Main?.RayThrough(pixel) is not { } ray)
            return start;
        var meansThings = isTaking || Map.GoesInto(start, Map.Current_IDWithRot);
        var (full, empty) = CellWalk.Walk(ray, cell => cell.y < start.y || IsInTheWay(cell));
        var end = meansThings && full is { } thing && thing.y >= start.y ? thing : empty;
        return (end ?? (ray.AtHeight(start.y * CMapCommon.RECT_HEIGHT) is { } place ? MapBlocks.CellAt(place) : start)) with { y = start.y };

        bool IsInTheWay(XYZPos cell) => (Map.Floor == null || meansThings && cell.y == Map.Floor) && (isTaking ? Map.IsFull(cell) : Map.IsGround(cell));
    }

    /// <summary>A slope leads up onto something, and belts lead where he drags, unless he has turned them himself.</summary>
    string Turned(CellAim aim, Vector2 hand)
    {
        var (type, kind) = (Map.Current_IDWithRot, CMapCommon.GetRawID(Map.Current_IDWithRot));
        if (isTurnedByHand || !CMapDesignSceneModule.CanRotate(type))
            return type;
        var isBelt = kind == $"{Block.Belt}" || kind == $"{Block.RisingBelt}";
        var side = kind == $"{CMapCommon.SLOPE}" ? SlopeWay.Find(Map, aim)
            : isBelt && Box is not { Count: > 1 } ? aim.Side
            : isBelt ? WayTo(EndOf(aim.Cell, hand) - aim.Cell)
            : null;
        return side is { } turn ? turn == 0 ? kind : $"{kind}_{turn}" : type;
    }

    static int WayTo(XYZPos way) => Math.Abs(way.x) >= Math.Abs(way.z) ? way.x >= 0 ? 0 : 2 : way.z > 0 ? 3 : 1;

    void Show()
    {
        var isShownHow = FirstStep.Place != null && Box?.Least == FirstStep.Gap; // what drops there must not lie below what he would set
        ghost.Object.SetActive(Box != null && !isShownHow);
        if (Box is not { } box)
            return;
        const float Play = 0.06f; // it stands out a little, so that one sees it around what is there
        if (TypeID == CMapCommon.WATER_ID && !isTaking && Obstacle == null)
            box = Flooded(box);
        var (one, other) = (MapBlocks.PlaceOf(box.Least), MapBlocks.PlaceOf(box.Most));
        ghost.Object.LocalPosition = ((one + other) / 2) with { Y = other.Y + CMapCommon.RECT_HEIGHT + Play / 2 };
        ghost.Object.LocalScale = new Vector3(box.Size.x * CMapCommon.RECT_WIDTH, box.Size.y * CMapCommon.RECT_HEIGHT, box.Size.z * CMapCommon.RECT_WIDTH) + new Vector3(Play);
        ghost.Color = isTaking ? Taking : Obstacle != null ? Closed : Setting;
    }

    /// <summary>The whole map, which becomes large enough for the cell of the water.</summary>
    static CellRange Flooded(CellRange water)
    {
        var bound = Map.targetRoot.boundXZ;
        return new(water.Least with { x = 0, z = 0 }, water.Most with { x = Math.Max(water.Most.x, bound.x - 1), z = Math.Max(water.Most.z, bound.z - 1) });
    }

    void ShowSample()
    {
        var type = Box is { Count: 1 } && !isTaking && Obstacle == null && Asking == null && ghost.Object.IsActive ? TypeID : "";
        if (type != sampleType)
        {
            sample?.Destroy();
            sample = type == "" ? null : Object.Add(ThingLook.Draft(new(type, Box!.Value.Least)));
            foreach (var view in sample?.FindAllBelow<ModelView>() ?? [])
                (view.Color, view.CastsShadow) = (view.Color.Fade(0.7f), false);
            sampleType = type;
        }
        sample?.LocalPosition = MapBlocks.PlaceOf(Box!.Value.Least);
    }

    /// <summary>One metre, below its origin: seen from above, it is nearer than the thing in it, which thus shows through.</summary>
    sealed class Cube : Model
    {
        protected override void Draw(Pen pen) => pen.In(new Paint(Color.White, 0)).Box(0, -0.5f, 0, 1, 1, 1, 0.01f);
    }
}

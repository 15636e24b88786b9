namespace Game.Combat.Driving;

/// <summary>
/// Tells each frame where the player steers: with his thumb on this part of the screen, or by keys. One finger owns it at a time. The stick comes to
/// the finger, unless the player wants it to stay. Who has keys and a mouse never sees it.
/// </summary>
public sealed class JoyStick : VComponent, IPressable, IDraggable
{
    /// <summary>How far the knob can be pushed, in units of the canvas.</summary>
    public const float RADIUS = 180;

    const int Nobody = -1;

    int fingerIndex = Nobody;
    Vector2 originPos, areaPos;
    bool started, isSteering;

    [field: ThreadStatic] public static JoyStick? instance { get; private set; }

    /// <summary>Comes every frame while the player steers: x to the right and y up, from 0 to 1 long.</summary>
    [field: ThreadStatic] public static event Action<Vector2>? onJoyStickMove_Vector2_NotNormalized;

    /// <summary>He has let go.</summary>
    [field: ThreadStatic] public static event Action? onJoyStickStop;

    public static bool FixedOrigionMode => TankSettingController.FixedJoyStickModeProperty.V;

    /// <summary>The ring in which the knob moves.</summary>
    public required UiObject joyArea { get; init; }

    /// <summary>The knob.</summary>
    public required UiObject joyTouch { get; init; }

    /// <summary>The middle of the ring gets no farther to the left and down than this.</summary>
    public required UiObject leftOrigin { get; init; }

    UiObject Rect => (UiObject)Object;

    /// <summary>A stick for the lower left of a canvas that is about 2560 wide.</summary>
    public static UiObject Build() => new("stick", Anchor.BottomLeft, size: new(900, 800))
    {
        new UiGroup { IsForFingers = true },
        new("left origin", out var leftOrigin, Corner, at: new(230, 230)),
        new("area", out var area, Corner, at: new(290, 290), size: new(2 * RADIUS))
        {
            new Box(Looks.StickGround, RADIUS),
            new("arrows", Anchor.Fill) { new Sketch(DrawArrows) },
        },
        new("knob", out var knob, Corner, at: new(290, 290), size: new(150, 150))
        {
            new Box(Looks.Knob, 75),
            new("dent", size: new(104, 104)) { new Box(Looks.KnobDent, 52) },
        },
        new JoyStick { joyArea = area, joyTouch = knob, leftOrigin = leftOrigin },
    };

    public void OnPress(PointerEvent pointer)
    {
        if (fingerIndex != Nobody)
            return;
        fingerIndex = pointer.Finger;
        areaPos = FixedOrigionMode ? PlaceOf(joyArea) : Vector2.Max(pointer.In(Rect), PlaceOf(leftOrigin));
        Follow(pointer);
    }

    public void OnDrag(PointerEvent pointer) => Follow(pointer);

    public void OnRelease(PointerEvent pointer)
    {
        if (pointer.Finger == fingerIndex)
            LetGo();
    }

    protected override void OnCreate() => instance = this;

    protected override void OnStart()
    {
        originPos = PlaceOf(joyTouch);
        if (Rect.Parent is UiObject parent && Rect.Canvas is { } canvas && parent.Width > canvas.ReferenceSize.X)
            Rect.Width += (parent.Width - canvas.ReferenceSize.X) / 2; // a wide screen has more room for the thumb
    }

    protected override void OnUpdate()
    {
        var way = Steering.Stick;
        if (way != default)
            onJoyStickMove_Vector2_NotNormalized.Tell(way);
        else if (isSteering && fingerIndex == Nobody)
            onJoyStickStop.Tell();
        isSteering = way != default;
    }

    protected override void OnDisable()
    {
        if (fingerIndex != Nobody)
            LetGo();
    }

    static Vector2 PlaceOf(UiObject part) => new(part.LocalPosition.X, part.LocalPosition.Y);

    static void Put(UiObject part, Vector2 place) => part.LocalPosition = new(place, 0);

    static void DrawArrows(Brush brush, Area area)
    {
        for (var i = 0; i < 4; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 2);
            var (ahead, aside) = (new Vector2(cos, sin), new Vector2(-sin, cos));
            var tip = area.Centre + ahead * (RADIUS - 24);
            brush.Line(tip, tip - (ahead + aside) * 17, 10, new(1, 1, 1, 0.6f));
            brush.Line(tip, tip - (ahead - aside) * 17, 10, new(1, 1, 1, 0.6f));
        }
    }

    void Follow(PointerEvent pointer)
    {
        if (pointer.Finger != fingerIndex)
            return;
        var way = pointer.In(Rect) - areaPos;
        if (!started && way == default)
            return;
        started = true;
        if (way.Length() > RADIUS)
            way = way.Normalised() * RADIUS;
        Put(joyArea, areaPos);
        Put(joyTouch, areaPos + way);
        Steering.Thumb = way / RADIUS;
    }

    void LetGo()
    {
        (fingerIndex, started, isSteering, Steering.Thumb) = (Nobody, false, false, default);
        Put(joyArea, originPos);
        Put(joyTouch, originPos);
        onJoyStickStop.Tell();
    }

    /// <summary>Holds on to the lower left corner by its middle, however wide the stick is.</summary>
    static readonly Anchor Corner = Anchor.BottomLeft with { Pivot = new(0.5f) };
}

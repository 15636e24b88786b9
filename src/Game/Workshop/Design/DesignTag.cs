namespace Game.Workshop.Design;

/// <summary>A paper tag that hangs at the pointer: how large a drag is, why nothing can stand there, what a thing asks, or what is special about it. No dialog interrupts who builds.</summary>
sealed class DesignTag : UiComponent
{
    static readonly BoxLook Paper = new() { Top = Color.Hex(0xFFF6DC), Bottom = Color.Hex(0xF2E2B8), Shadow = 8, ShadowDrop = 3, ShadowColor = Color.Hex(0x0A0E22, 0.35f) };
    static readonly TextStyle Words = new() { Size = 19, Color = Palette.Ink };

    /// <summary>Pixels from the tip of the pointer, and to the edge of the screen.</summary>
    const float Right = 26, Below = 20, Margin = 8;

    public required DesignPointer Pointer { get; init; }
    public required UiGroup Group { get; init; }
    public required Label Text { get; init; }

    /// <summary>A mouse whose wheel turns.</summary>
    public required UiObject Wheel { get; init; }

    public static UiObject Build(DesignPointer pointer) => new("tag", Anchor.BottomLeft with { Pivot = new(0, 1) }, size: new(0, 36))
    {
        new UiGroup { Alpha = 0, IsInteractive = false }.As(out var group),
        new Box(Paper, 7),
        new Hug { Margin = 28, MaxWidth = 460 },
        new("text", Anchor.Fill, size: new(-20, -4)) { new Label("", Words) { Align = Anchor.Centre, Shrinks = true, IsPlain = true }.As(out var text) },
        new("wheel", out var wheel, Anchor.Right with { Pivot = new(0, 0.5f) }, at: new(6, 0), size: new(36))
        {
            new Box(Paper, 18),
            new UiObject("mouse", Anchor.Fill, size: new(-8)) { new Icon("mouse") },
        },
        new DesignTag { Pointer = pointer, Group = group, Text = text, Wheel = wheel },
    };

    protected override void OnLateUpdate()
    {
        Text.Text = Pointer.Asking is { } thing ? thing.Words : Pointer.Obstacle is { } key ? Localization.Get(key)
            : Pointer is { Box: not null, TypeID: CMapCommon.EXIT_ID } ? Localization.Get("exit_at_other_edges") // or he takes red for a no
            : Pointer is { Box: not null, TypeID: CMapCommon.WATER_ID } ? Localization.Get("water_floods_map")
            : Pointer is { IsDragging: true, Box: { } box } ? $"{box.Size.x} × {box.Size.z} × {box.Size.y}"
            : "";
        Group.Alpha = Text.Text == "" || InputDevices.IsTouchInUse ? 0 : 1;
        Wheel.SetActive(Pointer.NeedsWheelHint);
        Wheel.LocalPosition = Wheel.LocalPosition with { Y = 4 * MathF.Sin((float)Time.RealNow * 6) };
        var width = Rect.PointToWorld(new(Rect.Width, 0, 0)).X - Rect.PointToWorld(default).X;
        Rect.Position = new(Math.Min(InputDevices.Pointer.X + Right, Screen.Size.X - width - Margin), InputDevices.Pointer.Y - Below, 0);
    }
}

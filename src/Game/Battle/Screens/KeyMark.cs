namespace Game.Battle.Screens;

/// <summary>A little key on the corner of a button: the one of the keyboard that does the same. A click on it means the button, too. Who uses his fingers does not see it.</summary>
sealed class KeyMark(string name) : Graphic, IPointerTarget
{
    static readonly TextStyle Letters = new() { Size = 15, Color = Palette.Ink };

    readonly Caption caption = new();

    public string Name { get; set; } = name;

    public static UiObject Build(string name) => new("mark", Anchor.TopRight, at: new(9, 9), size: new(0, 27)) { new KeyMark(name) };

    bool IsShown => !InputDevices.IsTouchInUse && Name != "";

    /// <summary>As wide as its letters, to the left of its corner.</summary>
    Area Key => new(Rect.Area.Max - new Vector2(18 + 9.5f * Name.Length, Rect.Height), Rect.Area.Max);

    Area IPointerTarget.Reach(UiObject rect) => IsShown ? Key : default;

    protected override void Paint(Brush brush)
    {
        if (!IsShown)
            return;
        brush.Box(Key, Looks.Knob, 8);
        caption.Write(brush, Key, Name, Letters);
    }
}

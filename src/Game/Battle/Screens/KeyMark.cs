namespace Game.Battle.Screens;

/// <summary>A little key on the corner of a button: the one of the keyboard that does the same. Who uses his fingers does not see it.</summary>
sealed class KeyMark(string name) : Graphic
{
    static readonly TextStyle Letters = new() { Size = 15, Color = Palette.Ink };

    readonly Caption caption = new();

    public string Name { get; set; } = name;

    public static UiObject Build(string name) => new("mark", Anchor.TopRight, at: new(9, 9), size: new(0, 27)) { new KeyMark(name) };

    protected override void Paint(Brush brush)
    {
        if (InputDevices.IsTouchInUse || Name == "")
            return;
        var corner = Rect.Area.Max;
        var area = new Area(corner - new Vector2(18 + 9.5f * Name.Length, Rect.Height), corner);
        brush.Box(area, Looks.Knob, 8);
        caption.Write(brush, area, Name, Letters);
    }
}

namespace Game.Workshop.Design;

/// <summary>A paper tag that hangs on a thing and says what is wrong there.</summary>
sealed class FaultNote : UiComponent
{
    static readonly BoxLook Paper = new()
    {
        Top = Color.Hex(0xFFF6DC), Bottom = Color.Hex(0xF2E2B8), BorderWidth = 2, Border = Color.Hex(0xE63D54),
        BorderBottom = Color.Hex(0xB8283E), Shadow = 12, ShadowDrop = 4,
    };
    static readonly TextStyle Ink = new() { Size = 19, Color = Palette.Ink };

    /// <summary>Seconds that it stays.</summary>
    const float Stay = 6;

    /// <summary>Units: how far above the thing it hangs, and what it leaves free at the edges of the screen.</summary>
    const float Above = 30, Margin = 20;

    /// <summary>What it leaves free above and below its words.</summary>
    const float Rim = 24;

    Routine? end;
    SceneObject? thing;

    public required Label Text { get; init; }

    public static UiObject Build(out FaultNote note)
    {
        note = new() { Text = new("", Ink) { Wraps = true, Align = Anchor.Centre } };
        return new("note", size: new(0, 64), active: false)
        {
            new("tail", Anchor.Bottom with { Pivot = new(0.5f) }, size: new(20), turn: 45) { new Box(Paper, 4) },
            new("paper", Anchor.Fill) { new Box(Paper, 9) { IsSolid = true } },
            new Hug { Margin = 36, MaxWidth = 420 },
            new("words", Anchor.Fill, size: new(-28, -10)) { note.Text },
            note,
        };
    }

    public void Say(string line, SceneObject over)
    {
        (Text.Text, thing) = (line, over);
        Object.SetActive(true);
        end?.Stop();
        end = AfterReal(Stay, Hide);
    }

    public void Hide() => Object.SetActive(false);

    protected override void OnLateUpdate()
    {
        if (thing.Alive() is not { } over || Rect.Canvas is not { } canvas)
        {
            Hide();
            return;
        }
        Rect.Height = Text.PreferredSize.Y + Rim;
        var room = (canvas.Rect.Size - Rect.Size) / 2 - new Vector2(Margin);
        Rect.At = Vector2.Clamp(ScreenPlace.On(canvas, over) + new Vector2(0, Above + Rect.Height / 2), -room, room);
    }
}

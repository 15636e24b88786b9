/*
 * Builds the tree of interface objects for the proving ground and hands the changing ones to a
 * TrialDisplay, which updates them from then on. Data flows one way, from the tank to the widgets,
 * except for the thumb stick, which writes its direction to Steering.Thumb. The helpers below draw
 * the panel of key hints.
 */
using Game.Net;

namespace Game.Battlefield.Trial;

/// <summary>What lies over the proving ground: the own health, hits, the sight at the pointer, a thumb stick, and the keys for the first minute.</summary>
static class TrialHud
{
    /// <summary>
    /// The widgets are caught in out variables while the tree is being written down, so
    /// TrialDisplay has to stay after all of them. Whether the home button is active is decided
    /// once, here, from the login state at that moment.
    /// </summary>
    public static UiObject Build(string tank, Player player, Health health, Turret turret) => new("hud")
    {
        new Canvas(),
        new("own", Anchor.TopLeft, at: new(16, -14), size: new(236, 62))
        {
            new Panel(),
            new("tank", Anchor.Left, at: new(9, 0), size: new(46, 46)) { new Icon("tank") },
            new("name", Anchor.TopLeft, at: new(64, -8), size: new(150, 22)) { new Label(tank, TextStyles.Name) { Size = 16, Align = Anchor.Left } },
            new("health", Anchor.BottomLeft, at: new(64, 11), size: new(158, 18)) { new ProgressBar { Segments = 5 }.As(out var bar) },
        },
        new("home", Anchor.TopLeft, at: new(16, -88), size: new(52, 50), active: VNetworkManager.Logined)
        {
            new Button { Icon = "home", Clicked = static () => BaseSceneController.GoToScene("1Home") },
        },
        new("hits", Anchor.TopRight, at: new(-16, -16), size: new(112, 40)) { new Pill("target", "0").As(out var hits) },
        new("wrecks", Anchor.TopRight, at: new(-140, -16), size: new(112, 40)) { new Pill("skull", "0").As(out var wrecks) },
        new("sight", Anchor.BottomLeft with { Pivot = new(0.5f) }, size: new(46, 46))
        {
            // Half of the size of 46 as corner radius makes the square a circle. The reload ring,
            // 42 wide with radius 21, lies over this dark one, which keeps it visible on bright
            // ground.
            new Box(new() { BorderWidth = 6, Border = Color.Hex(0x0A0E22, 0.45f) }, 23),
            new("reload", size: new(42, 42)) { new Box(new() { BorderWidth = 3, Border = Color.White }, 21) { FillFrom = FillFrom.Round }.As(out var reload) },
            new("middle", size: new(7, 7)) { new Box(new() { Top = Color.White, BorderWidth = 1.5f, Border = Color.Hex(0x0A0E22, 0.7f) }, 4) },
        },
        new("stick", Anchor.BottomLeft, at: new(36, 34), size: new(170, 170))
        {
            new UiGroup().As(out var stick),
            new("thumb", Anchor.Fill) { new ThumbStick { Moved = way => Steering.Thumb = way } },
        },
        KeyHints(out var hints),
        new TrialDisplay
        {
            Player = player, Health = health, Turret = turret, Bar = bar, Hits = hits, Wrecks = wrecks, Reload = reload, Stick = stick, Hints = hints,
        },
    };

    /// <summary>
    /// Keys are laid out as on a keyboard, with W above S. They are 27 wide and 29 apart, which
    /// leaves a gap of 2; keep that step when moving one.
    /// </summary>
    static UiObject KeyHints(out UiGroup hints) => new("keys", Anchor.BottomRight, at: new(-16, 16), size: new(330, 92))
    {
        new UiGroup().As(out hints),
        new Panel(),
        Key("W", new(-117, 18)), Key("A", new(-146, -14)), Key("S", new(-117, -14)), Key("D", new(-88, -14)),
        Word("PG_Drive", new(-38, 0), 58),
        new("mouse", at: new(22, 2), size: new(38, 56)) { new Sketch(DrawMouse) },
        Word("PG_Aim", new(101, 13), 112), Word("PG_Zoom", new(101, -12), 112),
    };

    static UiObject Key(string letter, Vector2 at) => new("key", at: at, size: new(27, 27))
    {
        new Box(Tone.Slate.KeyFace, 7),
        new("letter") { new Label(letter, TextStyles.Key) { Size = 15 } },
    };

    /// <summary>
    /// Takes the key of a text, where Key above takes the letter itself. The width limits the
    /// label, which shrinks to fit.
    /// </summary>
    static UiObject Word(string key, Vector2 at, float width) => new("word", at: at, size: new(width, 20))
    {
        new Label { Key = key, Style = TextStyles.Detail, Shrinks = true },
    };

    /// <summary>
    /// Draws a mouse with its left button lit, since that one fires.
    /// </summary>
    static void DrawMouse(Brush brush, Area area)
    {
        brush.Box(area, Looks.Knob, 18);
        // In the 38 by 56 area the button runs from 4 to 18 across and from 30 to 52 up, so it is
        // the upper left quarter less a small rim.
        var button = new Area(new(area.Min.X + 4, area.Centre.Y + 2), new(area.Centre.X - 1, area.Max.Y - 4));
        brush.Box(button, Tone.Yellow.Chip, 8);
        // The wheel comes last because its stroke, 5 wide around the middle, overlaps the button's
        // edge.
        brush.Line(area.Centre + new Vector2(0, 12), area.Centre + new Vector2(0, 18), 5, Palette.Ink);
    }
}

/*
 * Builds the tree of objects for the map-building scene: floor grid, fault flags, the canvas with
 * its keys and drawer, and the object that keeps the last view. Build makes one
 * CMapDesign_UIController first, and the helpers then hang its buttons, labels and rows into the
 * tree, so that controller can go on changing what they show. Clicks run back to it or to the map.
 * Each key is finished by the last Key overload, which joins button, handler, mark and shortcut.
 * The class itself keeps only constants and looks.
 */
using Game.Battle.Screens;

namespace Game.Workshop.Design;

/// <summary>
/// What lies over the map while one builds: a drawer with all that there is, and a key for each thing that one can do. Each wears the key of the keyboard that does
/// the same.
/// </summary>
static class DesignScreen
{
    /// <summary>Between two compartments, and from them to the edge of the drawer.</summary>
    public const float Gap = 8, Rim = 13;

    /// <summary>
    /// Side is taken from the thing button, so that empty compartments and the width of the drawer
    /// follow when that button changes size.
    /// </summary>
    const float Side = CMapDesign_Obj2DButton.Side, Margin = 20;

    /// <summary>
    /// KeySize serves each key that names no size of its own, and its height is also that of the
    /// command row.
    /// </summary>
    static readonly Vector2 KeySize = new(62, 56), ModeSize = new(136, 96);

    /// <summary>
    /// Hollow turns the shading of Wood round, dark above and light at the lower border, so that a
    /// compartment looks sunk into the panel.
    /// </summary>
    static readonly BoxLook
        Wood = new() { Top = Color.Hex(0xE0AA70), Bottom = Color.Hex(0xA56B38), BorderWidth = 2.5f, Border = Color.Hex(0xF9DCB0), BorderBottom = Color.Hex(0x6B4320), Shadow = 22, ShadowDrop = 4 },
        Hollow = new() { Top = Color.Hex(0x4A2E18), Bottom = Color.Hex(0x7A4E2A), BorderWidth = 2, Border = Color.Hex(0x3A2412), BorderBottom = Color.Hex(0xD9A066) },
        Paper = new() { Top = Color.Hex(0xFFF6DC), Bottom = Color.Hex(0xF2E2B8), Shadow = 6, ShadowDrop = 2 };

    /// <param name="target">What the camera looks at.</param>
    public static SceneObject Build(CMapDesignSceneModule map, SceneObject target)
    {
        // The note comes first because the controller needs its words at creation; the object
        // itself joins the canvas further down. The FaultFlags made here is the same one that goes
        // under "flags", outside the canvas.
        var note = FaultNote.Build(out var words);
        var screen = new CMapDesign_UIController { Map = map, Faults = new() { Map = map, Target = target }, Note = words };
        return new("interface")
        {
            new("grid") { new FloorGrid { Map = map } },
            new("flags") { screen.Faults },
            new UiObject("controls")
            {
                new Canvas(),
                BuildCommands(screen),
                BuildName(screen),
                new("tools", Anchor.Fill) { screen.Tools, BuildView(screen), BuildFingers(screen), BuildDrawer(screen) },
                BuildTest(screen),
                GuidingMouse.Build(() => FirstStep.Place ?? (screen.Call.IsCalling ? screen.TestKey.Object : null)),
                note,
                screen,
            },
            new("last view") { new LastView { Screen = screen, Target = target } },
        };
    }

    /// <summary>A compartment of the drawer with nothing in it.</summary>
    public static UiObject EmptyCompartment() => new("empty", size: new(Side)) { new Box(Hollow, 10) { Color = Color.White.Fade(0.55f) } };

    /// <summary>
    /// Five keys of 62 with four gaps of 26 take 414 of the 600 units, which leaves room for more.
    /// Undo, redo and save use buttons that the screen holds and can alter later, while those for
    /// leaving and resetting are made on the spot and kept nowhere else.
    /// </summary>
    static UiObject BuildCommands(CMapDesign_UIController screen) => new("commands", Anchor.TopLeft, at: new(Margin, -Margin - 4), size: new(600, KeySize.Y))
    {
        new Row { Gap = 26 },
        Key("leave", new() { Icon = "home" }, screen.ButtonAPI_QuitConstructScene, screen.LeaveMark),
        Key("undo", screen.UndoKey, screen.ButtonAPI_Undo, 'Z'),
        Key("redo", screen.RedoKey, screen.ButtonAPI_Redo, 'Y'),
        Key("save", screen.SaveKey, screen.ButtonAPI_SaveCurrentMap, 'S'),
        Key("reset", new() { Icon = "restore" }, screen.ButtonAPI_ResetMap),
    };

    /// <summary>
    /// The words lie 24 units narrower than the pill, which keeps them off its round ends.
    /// </summary>
    static UiObject BuildName(CMapDesign_UIController screen) => new("code", Anchor.Top, at: new(60, -Margin), size: new(300, 38))
    {
        new Box(Looks.Pill, 19) { IsSolid = true },
        new Hug { Margin = 40, MaxWidth = 380 },
        new("words", Anchor.Fill, size: new(-24, 0)) { screen.mapInfoText },
    };

    /// <summary>The way onto the map, with the number of all that is wrong there.</summary>
    static UiObject BuildTest(CMapDesign_UIController screen) => new("test", Anchor.TopRight, at: new(-Margin - 4, -Margin), size: new(112, 74))
    {
        new("way", Anchor.Fill with { Pivot = new(1, 1) })
        {
            // Call shares its object with the key, and the guiding mouse asks it whether to point
            // at TestKey. The pivot in the upper right corner keeps that corner in place if the
            // object is scaled.
            screen.Call,
            screen.Call.Ring,
            Key("drive", screen.TestKey, screen.ButtonAPI_TestMap, "F5", new() { Key = Engine.Input.Key.F5 }, new(112, 74)),
        },
        new("faults", Anchor.TopLeft, at: new(-16, 12), size: new(44), active: false) { screen.FaultCount, new Button(null) { Clicked = screen.TellNextFault } },
    };

    /// <summary>Levels, and sides from which to look.</summary>
    static UiObject BuildView(CMapDesign_UIController screen) => new("view", Anchor.Right, at: new(-Margin - 4, 30), size: new(76, 0))
    {
        new Column { Gap = 18, Hugs = true },
        Key("up", new() { Icon = "up" }, screen.Map.MoveUpLevel, "PgUp", new() { Key = Engine.Input.Key.PageUp }),
        Key("level", screen.levelText, screen.ShowAllLevels, screen.LevelMark, size: new(76, 42)),
        Key("down", new() { Icon = "down" }, screen.Map.MoveDownLevel, "PgDn", new() { Key = Engine.Input.Key.PageDown }),
        Key("left", new() { Icon = "view_left" }, screen.ButtonAPI_ViewTurnLeft, Keyboard.LabelOf(Engine.Input.Key.Q)),
        Key("right", new() { Icon = "view_right" }, screen.ButtonAPI_ViewTurnRight, Keyboard.LabelOf(Engine.Input.Key.E)),
    };

    /// <summary>A mouse has a button for each of these.</summary>
    static UiObject BuildFingers(CMapDesign_UIController screen) => new("fingers", Anchor.Left, at: new(Margin, 30), size: new(ModeSize.X, 0))
    {
        new UiGroup { IsForFingers = true },
        new Column { Gap = 14, Hugs = true },
        Key("mode", screen.ModeKey, screen.ButtonAPI_ChangeMode, size: ModeSize),
        Key("batch", screen.BatchKey, screen.ButtonAPI_SetBatchMode, size: ModeSize),
    };

    /// <summary>
    /// Wood stands before the window in the list, so that the panel lies behind the compartments.
    /// The arrows slide by half of what is shown, so part of the old view stays in sight.
    /// </summary>
    static UiObject BuildDrawer(CMapDesign_UIController screen)
    {
        // One gap fewer than compartments: three with a side of 60 would need 3 * 68 - 8 = 196,
        // which is 180 plus two gaps of 8.
        const float Width = CMapDesign_UIController.Shown * (Side + Gap) - Gap;
        return new("drawer", Anchor.Bottom, at: new(0, -6), size: new(Width + 2 * Rim, Side + 2 * Rim + 6))
        {
            screen.GroupRow,
            new("thing", Anchor.TopRight, at: new(-96, 42), size: new(230, 36))
            {
                new Box(Paper, 8) { IsSolid = true },
                new("words", Anchor.Fill, size: new(-20, -4)) { screen.ThingText },
            },
            new("turn", Anchor.TopRight, at: new(-18, 48), size: new(58, 44))
            {
                Key("key", screen.TurnKey, screen.TurnInHand, Keyboard.LabelOf(Engine.Input.Key.R), new() { Key = Engine.Input.Key.R }, new(58, 42)),
            },
            new("wood", Anchor.Fill) { new Panel(Wood, 18) },
            new("window", Anchor.Top, at: new(0, -2), size: new(Width + 8, Side + 2 * Rim - 4))
            {
                screen.Scroll,
                screen.Compartments,
            },
            End(screen.Before, () => screen.Slide(-CMapDesign_UIController.Shown / 2)),
            End(screen.Beyond, () => screen.Slide(CMapDesign_UIController.Shown / 2)),
        };
    }

    /// <summary>
    /// The place belongs to the screen and is changed here, then handed back so that it can stand
    /// in the list of children. Call it once for each place, or a second button is added.
    /// </summary>
    static UiObject End(UiObject place, Action clicked)
    {
        // Both ends get the same icon, so only the place handed in can make one arrow differ from
        // the other.
        place.Add(new Button { Icon = "arrow", Clicked = clicked });
        return place;
    }

    /// <summary>One that works with Control and a letter, too.</summary>
    static UiObject Key(string name, Button button, Action clicked, char letter) => Key(name, button, clicked, $"Ctrl+{letter}", new() { Command = letter });

    /// <summary>
    /// Without a mark the key still gets a KeyMark, with empty text.
    /// </summary>
    static UiObject Key(string name, Button button, Action clicked, string mark = "", Shortcut? shortcut = null, Vector2? size = null) =>
        Key(name, button, clicked, new KeyMark(mark), shortcut, size);

    /// <summary>
    /// The other overloads end here. Mark and shortcut are independent: the mark only shows text,
    /// so whoever changes one must change the other, as with "F5" and Key.F5. A caller that passes
    /// a KeyMark of the screen, such as LevelMark, lets the screen reach it afterwards.
    /// </summary>
    static UiObject Key(string name, Button button, Action clicked, KeyMark mark, Shortcut? shortcut = null, Vector2? size = null)
    {
        // This replaces a handler that the button already had, so handlers for these buttons
        // belong in the call to Key.
        button.Clicked = clicked;
        var key = new UiObject(name, size: size ?? KeySize) { button, new("mark", Anchor.TopRight, at: new(9, 15), size: new(0, 27)) { mark } };
        if (shortcut != null)
            key.Add(shortcut);
        // Without a shortcut, as for the Q and E of the view keys, nothing added here listens to
        // the keyboard.
        return key;
    }
}

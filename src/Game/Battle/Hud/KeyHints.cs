using Game.Battle.Lessons;
using Game.Combat;

namespace Game.Battle.Hud;

/// <summary>Shows the keys in a corner until the player has driven and fired for a while; in later battles not at all. Whoever uses a finger never sees them.</summary>
public sealed class KeyHints : VComponent
{
    /// <summary>Metres that one has to drive, and shots to fire, until they go.</summary>
    const float LessonLength = 30, LessonShots = 4;

    /// <summary>Who has driven so many metres, and has fired, begins the next battle without them.</summary>
    const float FirstDrive = 8;

    /// <summary>What is left of them while a tank is behind them, and how quickly that changes, for each second.</summary>
    const float Faint = 0.3f, Fading = 4;

    const string Learned = "KeysLearned";

    Vector3? last;
    float driven, strength = 1;
    int shots;
    bool wasLoaded = true, isLearned;

    public required UiGroup Group { get; init; }

    public static UiObject Build() => new("keys", Anchor.BottomRight, at: new(-16, 8), size: new(330, 92))
    {
        new UiGroup().As(out var group),
        new KeyHints { Group = group },
        new Panel(),
        Cap(Key.W, new(-117, 18)), Cap(Key.A, new(-146, -14)), Cap(Key.S, new(-117, -14)), Cap(Key.D, new(-88, -14)),
        Word("PG_Drive", new(-38, 0), 58),
        new("mouse", at: new(22, 2), size: new(38, 56)) { new Sketch(DrawMouse) },
        Word("PG_Aim", new(101, 14), 112),
        Cap(Key.Space, new(101, -15), width: 104),
    };

    protected override void OnStart()
    {
        Object.SetActive(!LocalDBCtrl.GetBool(Learned) && !InputDevices.IsTouchInUse);
        if (Scene.Find<TeachStepRoot>() != null)
            Group.Alpha = 0; // a lesson shows them in its own way, and what the player does there counts
    }

    protected override void OnUpdate()
    {
        if (BaseCampObject.localCampObject is { } player)
        {
            if (last is { } before)
                driven += Math.Min(1, Vector3.Distance(before, player.Object.Position));
            last = player.Object.Position;
            CountShot(player);
        }
        if (!isLearned && driven > FirstDrive && shots > 0)
            LocalDBCtrl.SetBool(Learned, isLearned = true);
        if (driven < LessonLength || shots < LessonShots)
        {
            var wanted = HidesSomebody() ? Faint : 1;
            strength += Math.Clamp(wanted - strength, -Fading * Time.RealDelta, Fading * Time.RealDelta);
            if (Group.Alpha > 0)
                Group.Alpha = strength;
            return;
        }
        if ((Group.Alpha -= Time.RealDelta) <= 0)
            Object.SetActive(false);
    }

    bool HidesSomebody()
    {
        const float Margin = 0.6f; // metres that a tank reaches from its middle
        Vector2 tank = new(42), strip = new(42, 95); // so far from there one sees it, and what hangs above it
        if (Camera.Main is not { } camera || Object is not UiObject panel)
            return false;
        var (low, high) = (panel.PointToWorld(new(panel.Area.Min - strip, 0)), panel.PointToWorld(new(panel.Area.Max + tank, 0)));
        foreach (var life in BaseLifeObject.LifeObjectsPool)
            if (life.hp > 0 && camera.ToScreen(life.Object.Position + new Vector3(0, Margin, 0)) is { Z: > 0 } place && place.X > low.X && place.X < high.X && place.Y > low.Y && place.Y < high.Y)
                return true;
        return false;
    }

    static UiObject Cap(Key key, Vector2 at, float width = 27) => new("key", at: at, size: new(width, 27))
    {
        new Box(Tone.Slate.KeyFace, 7),
        new("letter") { new Label(Keyboard.LabelOf(key), TextStyles.Key) { Size = 15 } },
    };

    static UiObject Word([TextKey] string key, Vector2 at, float width) => new("word", at: at, size: new(width, 20))
    {
        new Label { Key = key, Style = TextStyles.Detail, Shrinks = true },
    };

    static void DrawMouse(Brush brush, Area area)
    {
        brush.Box(area, Looks.Knob, 18);
        var button = new Area(new(area.Min.X + 4, area.Centre.Y + 2), new(area.Centre.X - 1, area.Max.Y - 4));
        brush.Box(button, Tone.Yellow.Chip, 8);
        brush.Line(area.Centre + new Vector2(0, 12), area.Centre + new Vector2(0, 18), 5, Palette.Ink);
    }

    /// <summary>Whatever his gun fires, it has to load after that: a beam is no shell.</summary>
    void CountShot(BaseCampObject player)
    {
        var isLoaded = player is not BaseTankBody { hp: > 0, turret: { } turret } || turret.LoadedFor(default) >= 1;
        shots += wasLoaded && !isLoaded ? 1 : 0;
        wasLoaded = isLoaded;
    }
}

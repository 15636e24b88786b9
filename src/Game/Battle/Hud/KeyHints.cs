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

    const string Learned = "KeysLearned";

    Vector3? last;
    float driven;
    int shots;
    bool wasLoaded = true, isLearned;

    public required FaintOverTanks View { get; init; }

    public static UiObject Build() => new("keys", Anchor.BottomRight, at: new(-16, 8), size: new(330, 92))
    {
        new UiGroup().As(out var group),
        new FaintOverTanks { Group = group }.As(out var view),
        new KeyHints { View = view },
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
            View.Alpha = 0; // a lesson shows them in its own way, and what the player does there counts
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
        if (driven >= LessonLength && shots >= LessonShots && (View.Alpha -= Time.RealDelta) <= 0)
            Object.SetActive(false);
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

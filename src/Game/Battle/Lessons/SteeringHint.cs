using Game.Combat;
using Game.Combat.Driving;

namespace Game.Battle.Lessons;

/// <summary>
/// Lays the four keys that steer around the player's tank, each where it takes him, and lets those shine that lead to the <see cref="TeachStep"/>. For
/// a thumb, a hand pulls the stick there. It goes as soon as he has driven a little, and comes back if he has stood still for long.
/// </summary>
sealed class SteeringHint : UiComponent
{
    /// <summary>Metres after which the player can drive.</summary>
    const float LessonLength = 3;

    /// <summary>Seconds that somebody stands still who may have forgotten how to drive.</summary>
    const float Patience = 9;

    /// <summary>Seconds for which the call to begin is where the keys will be.</summary>
    const float CallTime = 0.8f;

    /// <summary>How much of it comes or goes in a second.</summary>
    const float FadeSpeed = 3.5f;

    /// <summary>From how far beside the way a key still helps: a little more than half a right angle would light two keys all the time.</summary>
    const float Lead = 0.42f;

    /// <summary>Units from the tank to the middle of a key, and those that the hand moves.</summary>
    const float KeyDistance = 124, HandWay = 72;

    /// <summary>The upper key leaves room for what hangs above the tank.</summary>
    static readonly Vector2 Strip = new(0, 4);

    Vector3? last;
    float driven, still;

    public required UiGroup Group { get; init; }
    public required UILockTarget Place { get; init; }
    public required (KeyCap Cap, Vector2 Way)[] Keys { get; init; }
    public required UiObject Hand { get; init; }

    public static UiObject Build()
    {
        var group = new UiGroup { Alpha = 0, IsInteractive = false };
        (Key Key, Vector2 Way)[] keys = [(Key.W, Vector2.UnitY), (Key.A, -Vector2.UnitX), (Key.S, -Vector2.UnitY), (Key.D, Vector2.UnitX)];
        var caps = new (KeyCap, Vector2)[keys.Length];
        var cross = new UiObject("keys");
        for (var i = 0; i < keys.Length; i++)
        {
            cross.Add(KeyCap.Build(keys[i].Key, keys[i].Way * KeyDistance + (i == 0 ? Strip : default), out var cap, size: 42));
            caps[i] = (cap, keys[i].Way);
        }
        var hand = new UiObject("hand", at: new(0, -34), size: new(92)) { new Icon("hand") };
        var thumb = new UiObject("thumb") { hand };
        return new("steering")
        {
            group,
            new UILockTarget().As(out var place),
            new ByDevice { Keys = cross, Touch = thumb },
            new SteeringHint { Group = group, Place = place, Keys = caps, Hand = hand },
            cross, thumb,
        };
    }

    protected override void OnUpdate()
    {
        if (BaseCampObject.localCampObject is not { } player)
            return;
        Watch(player.Object.Position);
        var isWanted = driven < LessonLength && NetGameController.instance is { state: GameState.InGame, GameTime: > CallTime };
        Group.Alpha = Math.Clamp(Group.Alpha + (isWanted ? FadeSpeed : -FadeSpeed) * Time.RealDelta, 0, 1);
        Place.lockTarget = InputDevices.IsTouchInUse ? JoyStick.instance.Alive()?.joyArea : player.Object;
        if (Group.Alpha > 0)
            Point(player.Object);
    }

    void Watch(Vector3 place)
    {
        var way = Math.Min(1, Vector3.Distance(last ?? place, place));
        last = place;
        driven += way;
        var isLost = way < 0.01f && NetGameController.instance is { state: GameState.InGame } && TeachStep.currentTeachStep is { finishWay: FinishWay.OnTankEnter };
        still = isLost ? still + Time.Delta : 0;
        if (still > Patience)
            driven = 0;
    }

    /// <summary>Shows the way to the goal, as the player sees it.</summary>
    void Point(SceneObject player)
    {
        var way = Vector2.Zero;
        if (TeachStep.currentTeachStep is { } goal && ScreenPlace.Of(goal.Object) is { } there && ScreenPlace.Of(player) is { } here)
            way = (there - here).Normalised();
        foreach (var (cap, direction) in Keys)
            cap.IsWanted = Vector2.Dot(way, direction) > Lead;
        var part = (float)(Time.RealNow % 1.5) / 1.1f;
        Hand.At = new Vector2(18, -34) + way * HandWay * Ease.Smooth(Math.Min(1, part));
    }
}

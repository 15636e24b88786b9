/*
 * Builds the overlay of three hints, one tap and two swipes, and hands their parts to a
 * GesturesController, which places and shows them. Each hint holds a hand for touch and a mouse or
 * key cap for the rest, and ByDevice switches between the two while the hint is up.
 */
namespace Game.Battle.Lessons;

/// <summary>What <see cref="GesturesController"/> shows: a hand that taps or swipes; who has a mouse sees that, and the keys of the skills.</summary>
static class GestureHints
{
    /// <summary>Units that the hand swipes.</summary>
    const float Way = 150;

    /// <summary>
    /// Has a border and shadow but no fill set. Ripple gives it a corner of 37, half its size of
    /// 74, which makes it a circle.
    /// </summary>
    static readonly BoxLook Ring = new()
    {
        BorderWidth = 5,
        Border = Color.Hex(0xFFE27A),
        BorderBottom = Palette.Gold,
        Shadow = 12,
        ShadowDrop = 0,
        ShadowColor = Color.Hex(0xFFD04A, 0.6f),
    };

    public static UiObject Build()
    {
        // Q goes with the upward swipe and E with the downward one, as SkillKeys gives Q to the
        // first skill and E to the second; change them together.
        var (tap, up, down) = (Tap(out var onTap), Swipe(1, Key.Q, out var onUp, out var upward), Swipe(-1, Key.E, out var onDown, out var downward));
        return new("gestures", Anchor.Fill)
        {
            new UiGroup { IsInteractive = false },
            new GesturesController
            {
                tapGesture = onTap, swipUpGesture = onUp, swipDownGesture = onDown, swipUpGestureController = upward, swipDownGestureController = downward,
            },
            tap, up, down,
        };
    }

    static UiObject Tap(out UILockTarget place)
    {
        var hand = new UiObject("hand", at: new(12, -42), size: new(84)) { Press(), new Icon("hand") };
        var mouse = new UiObject("mouse", at: new(88, -10), size: new(70)) { Press(), new Icon("mouse") };
        // The ripple is not given to ByDevice, so it shows with the hand and with the mouse.
        return new("tap")
        {
            new UILockTarget().As(out place),
            new ByDevice { Touch = hand, Keys = mouse },
            Ripple(0.9f),
            hand, mouse,
        };
    }

    /// <summary>A ring that spreads from where something taps.</summary>
    /// <param name="beat">Seconds.</param>
    public static UiObject Ripple(float beat) => new("ring", size: new(74))
    {
        new Box(Ring, 37),
        new VScale { playOnAwake = true, playStyle = VStyle.Loop, duration = beat, from = new(0.35f), to = new(1.15f), animationCurve = Ease.Out },
        new VCanvasGroup { playOnAwake = true, playStyle = VStyle.Loop, duration = beat, from = 1, to = 0 },
    };

    /// <summary>
    /// Makes a new tween per call, as the hand and the mouse each need their own.
    /// </summary>
    static VScale Press() => new() { playOnAwake = true, playStyle = VStyle.PingPong, duration = 0.45f, from = new(1.08f), to = new(0.88f) };

    /// <summary>
    /// A sign of 1 swipes up and -1 down; place and motion go out to the controller, which starts
    /// the motion by calling Play.
    /// </summary>
    static UiObject Swipe(int sign, Key key, out UILockTarget place, out VController motion)
    {
        // The path is centred on -42: with sign 1 the hand runs from -42 - 75 = -117 to -42 + 75 =
        // 33, and with -1 the other way.
        var hand = new UiObject("hand", size: new(92))
        {
            new Icon("hand"),
            new VUIPosition
            {
                playStyle = VStyle.Loop,
                duration = 0.8f,
                from = new(12, -42 - sign * Way / 2),
                to = new(12, -42 + sign * Way / 2),
                animationCurve = Ease.Out,
            },
        };
        var cap = KeyCap.Build(key, default, out var wanted, size: 58);
        // Makes the cap shine and bob until the player holds the key.
        wanted.IsWanted = true;
        return new($"swipe {key}")
        {
            new UILockTarget().As(out place),
            new VController { disableAfterFinish = false }.As(out motion),
            new ByDevice { Touch = hand, Keys = cap },
            hand, cap,
        };
    }
}

using Game.Battle.Lessons;

namespace Game.Garage.Guides;

/// <summary>
/// A toy hand that taps on a key. It reaches there from above or below, wherever there is more room, or from beside if there are words, and while it draws back, its
/// own key turns.
/// </summary>
sealed class WindUpHand : UiComponent
{
    /// <summary>Seconds from tap to tap, and the part of them in which it strikes.</summary>
    const float Beat = 1.1f, Strike = 0.16f;

    /// <summary>Units: how far it draws back, and how large it is.</summary>
    const float Swing = 26, Size = 92;

    /// <summary>How many times as wide as high a key is whose icon is far from its end.</summary>
    const float Long = 4;

    /// <summary>Degrees by which it leans towards the middle of the screen.</summary>
    const float Tilt = 24;

    /// <summary>From its fingertip.</summary>
    static readonly Vector2 Palm = new(9, -42), Cuff = new(18, -84);

    readonly UILockTarget place = new();
    readonly UiObject key = new("key", at: Cuff - new Vector2(0, 26), size: new(46)) { new Icon("windup") };
    readonly UiObject arm, glove;
    readonly VBase ripple;

    WindUpHand()
    {
        glove = new("glove")
        {
            key,
            new("rod", at: Cuff - new Vector2(0, 8), size: new(8, 26)) { new Box(Tone.Yellow.Chip, 3) },
            new("hand", at: Palm, size: new(Size)) { new Icon("hand") },
        };
        arm = new("arm") { GestureHints.Ripple(Beat), glove };
        ripple = arm.FindBelow<VScale>()!;
    }

    public static UiObject Build(out WindUpHand hand)
    {
        hand = new();
        return new("finger", active: false) { new UiGroup { IsInteractive = false }, hand.place, hand, hand.arm };
    }

    /// <param name="button">Null hides it.</param>
    public void Show(UiObject? button)
    {
        place.lockTarget = button;
        if (Object.IsSwitchedOn != (button != null))
            Object.SetActive(button != null);
    }

    protected override void OnLateUpdate()
    {
        if (place.lockTarget is not UiObject button || ScreenPlace.Of(button) is not { } at)
            return;
        var (isLow, isLeft) = (at.Y < Screen.Size.Y / 2, at.X < Screen.Size.X / 2);
        var end = MathF.Max(0, (button.Width - button.Height) / 2);
        var isOutside = !isLeft && button.Width > Long * button.Height; // so it does not reach over the keys in the middle
        arm.At = new(isOutside ? end : -end, 0); // else on the icon: the name stays readable
        var isBeside = !isLeft && button.Width < 2 * button.Height; // small keys stand there in a row, between words
        arm.LocalRotation = Space.Turn(new Vector3(0, 0, isBeside ? 90 : (isLow ? 180 : 0) + (isLow == isLeft ? -Tilt : Tilt)));
        var beat = ripple.percent;
        glove.At = new(0, -Swing * (beat < 1 - Strike ? Ease.Smooth(beat / (1 - Strike)) : 1 - Ease.In((beat - 1 + Strike) / Strike)));
        key.LocalScale = new(MathF.Cos(MathF.Tau * Ease.Smooth(MathF.Min(1, beat / (1 - Strike)))), 1, 1);
    }
}

namespace Game.Framework.Motion;

/// <summary>Lets a button give way under the finger. Put it beside the button. However short the tap, one sees it.</summary>
public class UIPressScaler : VScale, IPressable
{
    /// <summary>No view plays tweens of this group.</summary>
    const ushort g = 10000;

    bool pressed;

    public UIPressScaler() => (group, duration, from, to) = (g, 0.1f, Vector3.One, new(0.9f));

    public override ushort Group => g;

    public virtual void OnPress(PointerEvent pointer)
    {
        pressed = true;
        Play(true);
    }

    public virtual void OnRelease(PointerEvent pointer)
    {
        pressed = false;
        if (!isPlaying)
            Play(false);
    }

    /// <summary>It stays awake for the next finger.</summary>
    protected override void AfterTweenFinish(bool forward)
    {
        isPlaying = false;
        if (forward && !pressed)
            Play(false);
    }

    protected override void OnStart() { }

    /// <summary>What is hidden under the finger never hears that it is released.</summary>
    protected override void OnDisable()
    {
        pressed = isPlaying = false;
        SetPercent(0);
    }
}

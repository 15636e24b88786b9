namespace Game.Account.Diagnostics;

/// <summary>Whoever taps fast and long enough on the game's name sees what developers see, or sees it no more.</summary>
public sealed class LogoOption : UiComponent, IClickable
{
    /// <summary>Seconds between two taps, at most; and how many have to follow the first.</summary>
    const float Pause = 1;

    const int Taps = 15;

    int dCount;
    double lastClickTime = double.MinValue;

    public bool activate { get; init; }

    public void OnClick(PointerEvent pointer) => OnClick();

    public void OnClick()
    {
        if (!activate)
            return;
        dCount = Time.RealNow - lastClickTime < Pause ? dCount + 1 : 0;
        lastClickTime = Time.RealNow;
        if (dCount < Taps)
            return;
        dCount = 0;
        DLog.L(static () => "开关debug模式！");
        DebugLogger.instance?.Switch();
    }
}

using Game.Combat.Cooldowns;

namespace Game.Combat.Strips;

/// <summary>Fills up while a gun or a skill cools down, and is crossed out while that is forbidden.</summary>
public sealed class CooldownCell : UiComponent
{
    /// <summary>What is not ready yet, in its own colours but without light.</summary>
    public static readonly Color Dim = Color.Hex(0x9AA2C4);

    TimeCD? cd;

    public required Icon Image { get; init; }
    public required SceneObject ForbidMark { get; init; }

    /// <summary>The colour for how much of the pause is over.</summary>
    public required Func<float, Color> ColorAt { get; init; }

    /// <summary>Dim until it is ready.</summary>
    public static Color Light(float percent) => percent >= 1 ? Color.White : Dim;

    /// <summary>Shows this one from now on. Without any, the cell is not there.</summary>
    public void Watch(TimeCD? next)
    {
        cd?.onEnableStateChange -= ShowWhetherEnabled;
        cd = next;
        cd?.onEnableStateChange += ShowWhetherEnabled;
        Object.SetActive(cd != null);
        ShowWhetherEnabled(cd?.Enable ?? true);
    }

    protected override void OnLateUpdate()
    {
        if (cd == null)
            return;
        Image.FillAmount = cd.CDPercent;
        Image.Color = ColorAt(cd.CDPercent);
    }

    protected override void OnDestroy() => cd?.onEnableStateChange -= ShowWhetherEnabled;

    void ShowWhetherEnabled(bool state) => ForbidMark.SetActive(!state);
}

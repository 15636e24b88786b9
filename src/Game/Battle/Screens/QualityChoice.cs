using Game.Presentation;

namespace Game.Battle.Screens;

/// <summary>
/// Chooses how fine the pictures are, once on each device, by how many of them the first seconds of the first battle could show. A player who has chosen
/// himself is not asked.
/// </summary>
public sealed class QualityChoice : VComponent
{
    /// <summary>Seconds to look at. The very first pictures of a battle don't count: much is still being made.</summary>
    const float Trial = 5;

    const int Skipped = 4;

    /// <summary>Shares of the screen's own rate below which the pictures are plain, or less than the best.</summary>
    const float Plain = 0.75f, Middling = 0.92f;

    int pictures;
    float seconds, longest, shortest = float.MaxValue;

    /// <summary>Whether somebody plays here in a window. Whoever takes single pictures is not to be judged by their pace.</summary>
    [field: ThreadStatic] public static bool IsWanted { get; set; }

    /// <summary>The level that such a rate allows, if the player has this one now.</summary>
    /// <param name="share">Of the screen's own rate.</param>
    public static int LevelFor(float share, int now) => Math.Min(now, share < Plain ? 0 : share < Middling ? 1 : 2);

    protected override void OnStart()
    {
        if (!IsWanted || LocalDBCtrl.GetAutoSetQuality())
            Object.Remove(this);
    }

    protected override void OnUpdate()
    {
        if (!Screen.IsWhole || ++pictures <= Skipped)
            return;
        seconds += Time.RealDelta;
        (shortest, longest) = (Math.Min(shortest, Time.RealDelta), Math.Max(longest, Time.RealDelta));
        if (seconds <= Trial)
            return;
        var rate = (pictures - Skipped) / seconds;
        QualityController.SetBaseSystemQuality(LevelFor(rate / Screen.RefreshRate, QualityController.CurrentLevel));
        LocalDBCtrl.SetAutoSetQuality();
        DLoger.L($"设置自动画质等级为：{QualityController.CurrentLevel} 平均FPS:{rate:F0} 最大FPS：{1 / shortest:F0} 最小FPS：{1 / longest:F0}", LogLevel.Test);
        Object.Remove(this);
    }
}

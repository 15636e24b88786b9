namespace Game.Data.PlayerInfo;

/// <summary>Counts up or down to what the player has now of a currency, so that he sees it grow.</summary>
public abstract class BaseGrowContentInfoListener : BasePlayerInfoListener
{
    /// <summary>Seconds of real time for any way.</summary>
    public const float DURATION = 1;

    int shown, targetCount;
    float t;
    bool startGrow;

    public required Label text { get; init; }

    /// <summary>Hears each number that is shown, and after a change of language the last one again: a word beside it may depend on it.</summary>
    public Action<int>? Counted { get; init; }

    /// <summary>What the player has seen last, and from which it counts on. It changes when the count has arrived, or goes another way.</summary>
    public abstract int CurrentCount { get; set; }

    /// <summary>The record counts, which is there before any change is told.</summary>
    public override void OnPropertyChanged(JsonValue? value)
    {
        if (PlayerData.Singleton.playerData is { } player)
            targetCount = player.GetInt(PropertyName);
        if (startGrow && t > 0)
            CurrentCount = shown;
        (startGrow, t) = (true, 0);
    }

    protected override void OnUpdate()
    {
        if (!startGrow)
            return;
        t += Time.RealDelta;
        if (t > DURATION)
            (startGrow, CurrentCount) = (false, targetCount);
        shown = (int)double.Lerp(CurrentCount, targetCount, Math.Min(t, DURATION));
        text.Text = Numerals.Of(shown);
        Counted?.Invoke(shown);
    }
}

namespace GameServer.Desks;

/// <summary>What the server itself has seen of a player's levels. All else that it hears of them is claimed by his game.</summary>
readonly struct LevelWatch(Player player)
{
    /// <summary>The note of when he was last paid for a level, in seconds since 1970.</summary>
    const string PaidAt = "level_paid_at";

    /// <summary>The most that a victory of now can have taken: nobody is paid twice for the same time.</summary>
    public long Seconds => Math.Abs(STool.GetTimeStamp() - Math.Max(player.Notes[PaidAt], new DateTimeOffset(player.PlaysSince, TimeSpan.Zero).ToUnixTimeSeconds()));

    /// <summary>He goes into a level now.</summary>
    public void LetIn() => player.PlaysSince = Time.Date.UtcDateTime;

    public void Pay() => player.Notes[PaidAt] = STool.GetTimeStamp();

    /// <summary>What it brings now to win a level that he has won before. It counts among those of his day.</summary>
    public (int Coins, int Exp) WorthOfReplay() => WorthOfReplay(Seconds);

    /// <param name="seconds">That it has taken, if more than one was won in the time.</param>
    /// <inheritdoc cref="WorthOfReplay()"/>
    public (int Coins, int Exp) WorthOfReplay(long seconds) =>
        VictoryPay.OfReplay(seconds) is { Coins: > 0 } worth && player.MayToday("level_replays", VictoryPay.ReplaysADay) ? worth : default;
}

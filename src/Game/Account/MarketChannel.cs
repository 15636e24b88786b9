namespace Game.Account;

/// <summary>The store for which this build of the game is made.</summary>
public static class MarketChannel
{
    public static MarketChannelType CurrentChannel => Enum.Parse<MarketChannelType>(BuildSettings.Current.channel);

    /// <summary>Whether everything in the garage is free, as in builds for reviewers.</summary>
    public static bool IsFreeChannel => false;
}

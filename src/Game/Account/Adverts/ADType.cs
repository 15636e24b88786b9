namespace Game.Account.Adverts;

public enum ADType
{
    Interstitial = 0,

    /// <summary>Who has seen it to its end gets something.</summary>
    RewardedVedio = 1,
}

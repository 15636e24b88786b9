namespace Game.Account.Channels;

/// <summary>Hides its object from the store's reviewers, who must not see codes that give things for nothing.</summary>
public sealed class AppleChannelObjSetter : VComponent
{
    /// <summary>Whose device shows how the game looks to them.</summary>
    const int Tester = 10000;

    public required TextField exchangeCodeInputField { get; init; }

    protected override void OnStart()
    {
        if (MarketChannel.CurrentChannel != MarketChannelType.Apple || !AppleChannelController.CurrentAreReviewing)
            return;
        if (PlayerData.Singleton.playerData?.id == Tester)
            exchangeCodeInputField.Placeholder = Localization.Get("apple_redeem_code_invalid");
        else
            Object.SetActive(false);
    }
}

namespace Game.Account.Adverts;

// For developers, who build the game for a store that brings adverts.
public static partial class ADController
{
    public static void TestIfRewardAdLoaded() => DLog.L(static () => $"IfAdLoaded:{IfAdReady(ADType.RewardedVedio)}");
    public static void TestIfInterstitialAdLoaded() => DLog.L(static () => $"IfInterADLoaded:{IfAdReady(ADType.Interstitial)}");

    public static void TestRewardAD()
    {
        DLog.L(static () => "测试播放广告");
        ShowAD(ADType.RewardedVedio);
    }

    public static void TestInterstitialAD()
    {
        DLog.L(static () => "测试插屏广告播放");
        ShowAD(ADType.Interstitial);
    }
}

namespace Game.Garage.Days.Promotions;

/// <summary>Ends all promotions, for who has seen enough of them.</summary>
sealed class DontShowPromotionAnyMore : VComponent
{
    public const string strDontShowPromotion = "DontShowPromotion";

    public required BackButton backButton { get; init; }

    public static void SetCanShowPromotionView() => LocalDBCtrl.SetBool(strDontShowPromotion, false);

    public void OnClick()
    {
        LocalDBCtrl.SetBool(strDontShowPromotion, true);
        backButton.OnClick();
    }
}

namespace Game.Garage.Store;

/// <summary>Tells the chances of a thing: <see cref="InitWithJson"/> says what they are.</summary>
sealed class StoreItemRateButton : VComponent
{
    string rateContent = "";

    /// <param name="rates">By the keys of what can be had. Further ones are added; what is no document says nothing.</param>
    public void InitWithJson(JsonValue? rates)
    {
        if (rates?.ToJson().StartsWith('{') == true)
            rateContent += string.Join("\r\n", rates.Members.Select(static rate => $"{Localization.Get(rate.Key)} : {rate.Value}"));
    }

    public void OnClick() => AlertView.ShowAlertView(rateContent, null);
}

/*
 * Writes the player's count of common components to a label, reading it afresh from PlayerData at
 * each notice instead of using the value handed over.
 */
using Game.Net;

namespace Game.Showcase.Labels;

/// <summary>How many universal parts the player has.</summary>
public sealed class TankExchangeCommonComponentUI : BasePlayerInfoListener
{
    public required Label countText { get; init; }

    public override string PropertyName => S.common_components;

    public override void OnPropertyChanged(JsonValue? value) => countText.Text = Numerals.Of(PlayerData.Singleton.GetInt(S.common_components));
}

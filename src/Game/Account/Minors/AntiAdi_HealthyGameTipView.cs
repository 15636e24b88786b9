namespace Game.Account.Minors;

/// <summary>Tells a minor when he may play. When it closes, he does.</summary>
public sealed class AntiAdi_HealthyGameTipView : AntiAdi_TextView
{
    protected override string TextFor(UserType user) => user switch
    {
        UserType.Child => Localization.Get("minors_tip", 8),
        UserType.Teen => Localization.Get("minors_tip", 16),
        UserType.Young => Localization.Get("minors_tip", 18),
        _ => Localization.Get("minors_unknown_tip"),
    };
}

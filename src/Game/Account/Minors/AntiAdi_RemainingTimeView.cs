namespace Game.Account.Minors;

/// <summary>A quarter of an hour is left.</summary>
public sealed class AntiAdi_RemainingTimeView : AntiAdi_TextView
{
    protected override string TextFor(UserType user) => user == UserType.Unknown
        ? Localization.Get("minors_unknown_remaining") : Localization.Get("minors_remaining", AntiAddictionController.IsHoliday ? 165 : 75);
}

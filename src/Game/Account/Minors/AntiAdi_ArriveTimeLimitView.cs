namespace Game.Account.Minors;

/// <summary>Tells a minor that his time for today is over.</summary>
public sealed class AntiAdi_ArriveTimeLimitView : AntiAdi_TextView
{
    /// <summary>For players whose age is known.</summary>
    public required UiObject switchAccountButton { get; init; }

    public override void PresentView(bool present)
    {
        switchAccountButton.SetActive(AntiAddictionController.userType != UserType.Unknown);
        base.PresentView(present);
    }

    /// <summary>Opens as if a minor played.</summary>
    public void PresentViewForTestChildrenLimit()
    {
        contentText.Text = TextFor(UserType.Child);
        PresentViewImmediatly(true);
    }

    protected override string TextFor(UserType user) => Localization.Get(user == UserType.Unknown ? "minors_unknown_limit" : "child_timeArrangeLimit");
}

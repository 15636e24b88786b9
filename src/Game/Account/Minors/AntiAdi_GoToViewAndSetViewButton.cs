namespace Game.Account.Minors;

/// <summary>Leads to a view whose own key then leads back.</summary>
public sealed class AntiAdi_GoToViewAndSetViewButton : GoToViewButton
{
    public required BaseView myView { get; init; }

    /// <summary>The key back.</summary>
    public required GoToViewButton targetGoToViewButton { get; init; }

    public override void GoToView()
    {
        base.GoToView();
        targetGoToViewButton.targetView = myView;
    }
}

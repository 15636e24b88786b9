/*
 * Closes its given view directly on a click, by its tweens or at once, without going through a
 * BaseViewControlCenter as BackButton does.
 */
namespace Game.Framework.Views;

/// <summary>Closes a view.</summary>
public class CloseViewButton : ViewButton
{
    public required BaseView view { get; init; }
    public bool closeImmediatly { get; init; }

    public virtual void CloseView()
    {
        if (closeImmediatly)
            view.PresentViewImmediatly(false);
        else
            view.PresentView(false);
    }

    public override void OnClick() => CloseView();
}

namespace Game.Framework.Views;

/// <summary>Returns to the view before.</summary>
public class BackButton : ViewButton
{
    /// <summary>Somebody has gone back by a button.</summary>
    [field: ThreadStatic] public static event Action? onBackButtonClick;

    public bool closeImmediatly { get; init; }

    /// <summary>Who knows the way; the nearest above, unless given.</summary>
    public BaseViewControlCenter? currentViewController { get; set; }

    public virtual void Back() => (currentViewController ??= Object.FindAbove<BaseViewControlCenter>())?.Back(closeImmediatly);

    public override void OnClick()
    {
        Back();
        onBackButtonClick.Tell();
    }
}

namespace Game.Social.Tips;

/// <summary>Tells what the thing is for that it lies on.</summary>
sealed class GoToDescViewButton : GoToViewButton
{
    /// <summary>The tip's key.</summary>
    [TextKey] public required string buttonContent { get; init; }

    public override void OnClick() => DescOnClick();

    public void DescOnClick()
    {
        if (TipView.instance is not { } tipView)
            return;
        targetView = tipView;
        GoToView();
        tipView.PresentViewWithContent((UiObject)Object, Localization.Get(buttonContent));
    }
}

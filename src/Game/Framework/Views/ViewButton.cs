namespace Game.Framework.Views;

/// <summary>Lets the button on its object do something with views.</summary>
public abstract class ViewButton : VComponent
{
    /// <summary>Does what a click does.</summary>
    public abstract void OnClick();

    protected override void OnCreate() => Object.Get<Button>().Clicked += OnClick;
}

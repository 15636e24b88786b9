namespace Game.Presentation.Views;

/// <summary>Marks a <see cref="ScreenView"/> that is a tab of another.</summary>
/// <param name="screen">A <see cref="TabbedView"/>.</param>
/// <param name="place">Its key's place among those of the other tabs, from 1. The first tab is open at first.</param>
public sealed class TabOfAttribute(Type screen, int place) : ScreenAttribute(place)
{
    public Type Screen => screen;
}

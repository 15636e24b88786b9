namespace Game.Framework.Widgets;

/// <summary>Says for a screen whether the interface keeps its fingers to itself, or lets gestures reach through it.</summary>
public sealed class UICompatibility : UiComponent
{
    public void SetCompatibility(bool value) => Gestures.ReachThrough = !value;
}

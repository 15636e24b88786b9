namespace Game.Framework.Tools;

/// <summary>Short forms for the interface.</summary>
public static class ComponentExtensions
{
    /// <summary>The rectangle of a component; null if it is none of the interface.</summary>
    public static UiObject? rectTransform(this Component component) => component.Object as UiObject;

    /// <summary>Takes a number from one range to another. Beyond the ends it goes on.</summary>
    public static float Remap(this float value, float from1, float to1, float from2, float to2) => (value - from1) / (to1 - from1) * (to2 - from2) + from2;
}

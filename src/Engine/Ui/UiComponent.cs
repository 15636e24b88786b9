namespace Engine.Ui;

/// <summary>A component of a <see cref="UiObject"/>.</summary>
public abstract class UiComponent : Component
{
    /// <summary>Its object, as the rectangle that it is.</summary>
    public UiObject Rect => field ??= Object as UiObject
        ?? throw new InvalidOperationException($"{this} needs a rectangle: put it on a UiObject.");
}

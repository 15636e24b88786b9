namespace Game.Framework.Tweens;

/// <summary>A tween of the rectangle that its object is.</summary>
public abstract class VRectTween : VBase
{
    protected UiObject Rect => field ??= Object as UiObject ?? throw new InvalidOperationException($"{this} needs a rectangle: put it on a UiObject.");
}

namespace Engine.Ui.Pointing;

/// <summary>Hears of fingers that come down on it, and of their release wherever that is.</summary>
public interface IPressable : IPointerTarget
{
    /// <summary>Whether it cares for presses; else they go to the next one above.</summary>
    bool WantsPress => true;

    void OnPress(PointerEvent pointer);
    void OnRelease(PointerEvent pointer) { }
}

namespace Engine.Ui.Pointing;

/// <summary>Hears of fingers that come down and are released on it, without a drag in between.</summary>
public interface IClickable : IPointerTarget
{
    /// <summary>Whether it cares for clicks; else they go to the next one above.</summary>
    bool TakesClick => true;

    void OnClick(PointerEvent pointer);
}

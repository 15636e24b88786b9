namespace Engine.Ui.Pointing;

/// <summary>Hears of fingers that come down and are released on it, without a drag in between.</summary>
public interface IClickable : IPointerTarget
{
    void OnClick(PointerEvent pointer);
}

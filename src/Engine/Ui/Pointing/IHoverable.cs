namespace Engine.Ui.Pointing;

/// <summary>Hears when the pointer comes over it, or over anything below it, and when it leaves.</summary>
public interface IHoverable : IPointerTarget
{
    void OnEnter(PointerEvent pointer);
    void OnExit(PointerEvent pointer);
}

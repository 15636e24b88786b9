namespace Engine.Ui.Pointing;

/// <summary>Hears of drags that began elsewhere and end on it.</summary>
public interface IDropTarget : IPointerTarget
{
    void OnDrop(PointerEvent pointer);
}

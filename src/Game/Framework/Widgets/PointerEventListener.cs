/*
 * Turns the input interfaces of a UI object into plain C# events, so that code outside can
 * subscribe without writing a component. GetListener finds or adds the listener, and the
 * properties then tell from the current subscribers which input it takes. Handlers get only the
 * rectangle: pointer, wheel and direction data are not passed on.
 */
namespace Game.Framework.Widgets;

/// <summary>Lets others hear what pointers and the keyboard do with an object. Each event brings that object.</summary>
public sealed class PointerEventListener : UiComponent, IHoverable, IPressable, IClickable, IDraggable, IDropTarget, IScrollable, IFocusable
{
    public event Action<UiObject>? onPointerEnter, onPointerExit, onPointerDown, onPointerUp, onPointerClick;
    public event Action<UiObject>? onInitializePotentialDrag, onBeginDrag, onDrag, onEndDrag, onDrop, onScroll;
    public event Action<UiObject>? onUpdateSelected, onSelect, onDeselect, onMove, onSubmit, onCancel;

    // What nobody listens to here is for what is around it: a press for the button, a drag for the list.
    bool IPressable.WantsPress => (onPointerDown ?? onPointerUp) != null;
    /// <summary>
    /// Read from the event at each query, so subscribing or unsubscribing changes the next answer.
    /// </summary>
    bool IClickable.TakesClick => onPointerClick != null;
    bool IDropTarget.TakesDrop => onDrop != null;
    /// <summary>
    /// One handler for a single phase is enough to take the whole drag: with only onEndDrag set,
    /// this is true.
    /// </summary>
    bool IDraggable.TakesDrag(PointerEvent pointer) => (onInitializePotentialDrag ?? onBeginDrag ?? onDrag ?? onEndDrag) != null;
    bool IScrollable.TakesWheel(PointerEvent pointer) => onScroll != null;
    /// <summary>
    /// A handler for onCancel alone already makes the object take focus.
    /// </summary>
    bool IFocusable.TakesFocus => (onUpdateSelected ?? onSelect ?? onDeselect ?? onMove ?? onSubmit ?? onCancel) != null;

    /// <summary>The listener of an object, which gets one if it has none.</summary>
    public static PointerEventListener GetListener(UiObject rect) => rect.Find<PointerEventListener>() ?? rect.Add(new PointerEventListener());

    void IHoverable.OnEnter(PointerEvent pointer) => onPointerEnter?.Invoke(Rect);
    void IHoverable.OnExit(PointerEvent pointer) => onPointerExit?.Invoke(Rect);
    void IPressable.OnPress(PointerEvent pointer) => onPointerDown?.Invoke(Rect);
    void IPressable.OnRelease(PointerEvent pointer) => onPointerUp?.Invoke(Rect);
    void IClickable.OnClick(PointerEvent pointer) => onPointerClick?.Invoke(Rect);
    void IDraggable.OnDragReady(PointerEvent pointer) => onInitializePotentialDrag?.Invoke(Rect);
    void IDraggable.OnDragBegin(PointerEvent pointer) => onBeginDrag?.Invoke(Rect);
    void IDraggable.OnDrag(PointerEvent pointer) => onDrag?.Invoke(Rect);
    void IDraggable.OnDragEnd(PointerEvent pointer) => onEndDrag?.Invoke(Rect);
    void IDropTarget.OnDrop(PointerEvent pointer) => onDrop?.Invoke(Rect);
    void IScrollable.OnWheel(PointerEvent pointer) => onScroll?.Invoke(Rect);
    /// <summary>
    /// Mind the similar names: OnFocused raises onUpdateSelected, while OnFocus raises onSelect.
    /// </summary>
    void IFocusable.OnFocused() => onUpdateSelected?.Invoke(Rect);
    void IFocusable.OnFocus() => onSelect?.Invoke(Rect);
    void IFocusable.OnBlur() => onDeselect?.Invoke(Rect);
    void IFocusable.OnSubmit() => onSubmit?.Invoke(Rect);

    bool IFocusable.OnMove(Vector2 direction)
    {
        onMove?.Invoke(Rect);
        // False with or without a handler, so a subscriber cannot change the answer; OnCancel does
        // the same.
        return false;
    }

    bool IFocusable.OnCancel()
    {
        onCancel?.Invoke(Rect);
        return false;
    }
}

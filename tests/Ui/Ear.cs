/*
 * Turns pointer callbacks into journal entries of the form name.event, so that a test can compare
 * who heard what, and in which order, as one string. The handlers hand a short word to Note, which
 * filters it and writes it to Probe.
 */
namespace Tests.Ui;

/// <summary>Writes all pointer events of its object into the journal.</summary>
sealed class Ear : UiComponent, IPressable, IClickable, IHoverable, IDraggable, IDropTarget, IScrollable
{
    /// <summary>Only these events are written down, if any are named.</summary>
    public string[] Only { get; init; } = [];

    /// <summary>
    /// Answers TakesDrag: when true, a drag that starts here can go to a parent instead.
    /// </summary>
    public bool IsDeafToDrags { get; init; }

    public bool TakesDrag(PointerEvent pointer) => !IsDeafToDrags;

    public void OnPress(PointerEvent pointer) => Note("press");
    public void OnRelease(PointerEvent pointer) => Note("release");
    public void OnClick(PointerEvent pointer) => Note("click");
    public void OnEnter(PointerEvent pointer) => Note("enter");
    public void OnExit(PointerEvent pointer) => Note("exit");
    public void OnDragReady(PointerEvent pointer) => Note("ready");
    public void OnDragBegin(PointerEvent pointer) => Note("begin");
    public void OnDrag(PointerEvent pointer) => Note($"drag{pointer.DeltaIn(Rect).X:+0;-0;0}");
    public void OnDragEnd(PointerEvent pointer) => Note("end");
    public void OnDrop(PointerEvent pointer) => Note($"drop of {pointer.Pressed!.Name}");
    public void OnWheel(PointerEvent pointer) => Note($"wheel{pointer.Wheel:+0;-0}");

    void Note(string what)
    {
        // Beginnings are compared because some words carry a number or a name: "drag" also lets
        // drag+50 through.
        if (Only.Length == 0 || Only.Any(what.StartsWith))
            Probe.Write($"{Object.Name}.{what}");
    }
}

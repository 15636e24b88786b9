namespace Game.Garage.Shells;

/// <summary>Lies over the shelf: there one pushes the row of shells, turns the wheel, or clicks at a shell.</summary>
sealed class ShellTray : UiComponent, IDraggable, IScrollable, IClickable
{
    Vector2 last;
    int lastFrame;

    public static UiObject Build(Vector2 at) => new("tray", Anchor.Centre, at, new(840, 216))
    {
        new Box(Looks.Plain) { Color = Color.Clear, IsSolid = true },
        new ShellTray(),
    };

    public void OnDragReady(PointerEvent pointer) => ShellShelf.Row.Grab();

    public void OnDrag(PointerEvent pointer)
    {
        (last, lastFrame) = (pointer.Delta, Time.Frame);
        ShellShelf.Row.Pull(pointer.Delta);
    }

    /// <summary>A mouse that has come to rest throws nothing.</summary>
    public void OnDragEnd(PointerEvent pointer) => ShellShelf.Row.Release(Time.Frame - lastFrame <= 1 ? last : default);

    public void OnWheel(PointerEvent pointer) => ShellShelf.Row.Step(pointer.Wheel > 0 ? -1 : 1);

    public void OnClick(PointerEvent pointer) => ShellShelf.Row.Fetch(pointer.Position);
}

namespace Engine.Ui.Pointing;

/// <summary>Follows one finger, or the mouse, from what it comes down on to what it is released on.</summary>
sealed class Finger(int number)
{
    /// <summary>A click may tremble by this share of the screen's height.</summary>
    const float Tremble = 0.011f;

    /// <summary>Seconds in which one more click at the same place belongs to the one before: what has come there since does not hear of a double click.</summary>
    const float DoubleClick = 0.35f;

    readonly PointerEvent pointer = new(number);
    readonly List<UiObject> under = [];
    UiObject? pressed, clickable, draggable, lastClicked;
    Vector2 lastPlace;
    double lastClick = double.NegativeInfinity;

    public int Number => number;

    public void Follow(Touch touch)
    {
        Hover(touch.Position);
        if (touch.Phase == TouchPhase.Pressed)
        {
            if (pointer.Over is { Canvas.IsInScene: false } && !Gestures.ReachThrough)
                touch.Claim(); // what stands in the scene leaves the finger to the game as well
            Press();
        }
        Move();
        if (touch.Phase == TouchPhase.Released)
            Release();
    }

    /// <summary>No finger is down. Only the mouse is still over something.</summary>
    public void Rest()
    {
        if (!IsDoubleClickTime)
            lastClicked = null; // or its whole screen would be kept as long as nobody clicks
        if (number == 0)
            Hover(InputDevices.Pointer);
        else
            Enter(null);
    }

    /// <summary>Takes the wheel for what is under the mouse, if anybody there wants it.</summary>
    public void TurnWheel()
    {
        if (InputDevices.Wheel == 0)
            return;
        pointer.Wheel = InputDevices.Wheel;
        if (Targets.Find<IScrollable>(pointer.Over, static (target, pointer) => target.TakesWheel(pointer), pointer) is { } rect)
        {
            InputDevices.TakeWheel();
            Targets.Tell<IScrollable>(rect, pointer, static (target, pointer) => target.OnWheel(pointer));
        }
        pointer.Wheel = 0;
    }

    void Hover(Vector2 position)
    {
        (pointer.Delta, pointer.Position) = (position - pointer.Position, position);
        Enter(UiHit.At(position));
    }

    /// <summary>Tells those that the pointer has left, and those that it has come over.</summary>
    void Enter(UiObject? over)
    {
        if (pointer.Over == over)
            return;
        pointer.Over = over;
        for (var i = under.Count - 1; i >= 0; i--)
            if (under[i] is var left && !IsOver(left))
            {
                under.RemoveAt(i);
                Targets.Tell<IHoverable>(left, pointer, static (target, pointer) => target.OnExit(pointer));
            }
        for (SceneObject? place = over; place != null; place = place.Parent)
            if (place is UiObject rect && !under.Contains(rect) && rect.Find<IHoverable>() != null)
            {
                under.Add(rect);
                Targets.Tell<IHoverable>(rect, pointer, static (target, pointer) => target.OnEnter(pointer));
            }
    }

    void Press()
    {
        (pointer.Start, pointer.Pressed, pointer.IsDragging) = (pointer.Position, pointer.Over, false);
        pressed = Targets.Find<IPressable>(pointer.Over, static (target, _) => target.WantsPress, pointer);
        clickable = FindClickable();
        draggable = FindDraggable();
        Focus.FollowPress(pointer.Over);
        Targets.Tell<IPressable>(pressed, pointer, static (target, pointer) => target.OnPress(pointer));
        Targets.Tell<IDraggable>(draggable, pointer, static (target, pointer) => target.OnDragReady(pointer));
    }

    void Move()
    {
        if (pointer.Pressed == null)
            return;
        if (!pointer.IsDragging && Vector2.Distance(pointer.Position, pointer.Start) > Tremble * Screen.Size.Y)
            BeginDrag();
        if (pointer.IsDragging && pointer.Delta != default)
            Targets.Tell<IDraggable>(draggable, pointer, static (target, pointer) => target.OnDrag(pointer));
    }

    void BeginDrag()
    {
        pointer.IsDragging = true;
        draggable = FindDraggable(); // now that the direction is known, it may be another one
        if (draggable != null && draggable != pressed)
            ReleasePressed(); // such as a key in a list that is dragged by it
        Targets.Tell<IDraggable>(draggable, pointer, static (target, pointer) => target.OnDragBegin(pointer));
    }

    UiObject? FindClickable() => Targets.Find<IClickable>(pointer.Over, static (target, _) => target.TakesClick, pointer);
    UiObject? FindDropTarget(UiObject? from) => Targets.Find<IDropTarget>(from, static (target, _) => target.TakesDrop, pointer);
    UiObject? FindDraggable() => Targets.Find<IDraggable>(pointer.Pressed, static (target, pointer) => target.TakesDrag(pointer), pointer);

    void Release()
    {
        if (pointer.Pressed == null)
            return;
        ReleasePressed();
        if (pointer.IsDragging)
            Drop();
        var isDrag = pointer.IsDragging && draggable != null;
        if (!isDrag && clickable != null && clickable == FindClickable() && (clickable == lastClicked || !IsDoubleClick))
            Click(clickable);
        (pointer.Pressed, pointer.IsDragging, clickable, draggable) = (null, false, null, null);
    }

    bool IsDoubleClickTime => Time.RealNow < lastClick + DoubleClick;

    bool IsDoubleClick => IsDoubleClickTime && Vector2.Distance(pointer.Position, lastPlace) < Tremble * Screen.Size.Y;

    void Click(UiObject target)
    {
        (lastClicked, lastPlace, lastClick) = (target, pointer.Position, Time.RealNow);
        Targets.Tell<IClickable>(target, pointer, static (target, pointer) => target.OnClick(pointer));
    }

    void Drop()
    {
        var dropTarget = FindDropTarget(pointer.Over);
        if (dropTarget != null && dropTarget != FindDropTarget(pointer.Pressed))
            Targets.Tell<IDropTarget>(dropTarget, pointer, static (target, pointer) => target.OnDrop(pointer));
        Targets.Tell<IDraggable>(draggable, pointer, static (target, pointer) => target.OnDragEnd(pointer));
    }

    void ReleasePressed()
    {
        var last = pressed;
        pressed = null;
        Targets.Tell<IPressable>(last, pointer, static (target, pointer) => target.OnRelease(pointer));
    }

    bool IsOver(UiObject rect)
    {
        for (SceneObject? place = pointer.Over; place != null; place = place.Parent)
            if (place == rect)
                return true;
        return false;
    }
}

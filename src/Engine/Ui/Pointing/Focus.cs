namespace Engine.Ui.Pointing;

/// <summary>Who has the keyboard. Tab brings it to the interface, Tab and the arrows move it on; a press elsewhere gives it back to the game.</summary>
public static class Focus
{
    [field: ThreadStatic] static List<UiObject> Reachable => field ??= [];
    [field: ThreadStatic] static UiObject? Holder { get; set; }

    /// <summary>The object that has the keyboard, or null.</summary>
    public static UiObject? Current => Holder is { IsActive: true, IsDestroyed: false } ? Holder : null;

    /// <summary>Whether something lies over who has the keyboard. Then he does not hear what would close him, or send him off.</summary>
    public static bool IsCovered => Current is { } holder && !IsOnTop(holder);

    /// <summary>Gives the keyboard to an object with something that takes it, or back to the game.</summary>
    public static void Set(UiObject? rect)
    {
        var next = Ask(rect, static listener => listener.TakesFocus) ? rect : null;
        if (next == Holder)
            return;
        var last = Current;
        Holder = next;
        Tell(last, static listener => listener.OnBlur());
        if (Holder == next)
            Tell(next, static listener => listener.OnFocus());
    }

    /// <summary>A press gives the keyboard to a text field, and takes it from all others: the next key is meant for the game.</summary>
    internal static void FollowPress(UiObject? over)
    {
        for (SceneObject? place = over; place != null; place = place.Parent)
            if (place is UiObject rect && Ask(rect, static listener => listener.TakesPress))
            {
                Set(rect);
                return;
            }
        Set(null);
    }

    internal static void Update()
    {
        if (Holder != null && Current == null)
            Set(null);
        if (InputDevices.WasPressed(Key.Tab))
            Step(InputDevices.IsHeld(Key.Shift) ? -1 : 1);
        if (Current is not { } holder)
            return;
        if ((InputDevices.WasPressed(Key.Enter) || InputDevices.WasPressed(Key.Escape)) && IsCovered)
            return;
        if (Arrow is var arrow && arrow != default && !TakesArrow(holder, arrow))
            Move(arrow);
        else if (InputDevices.WasPressed(Key.Enter))
            Tell(holder, static listener => listener.OnSubmit());
        else if (InputDevices.WasPressed(Key.Escape) && !AskUpwards(holder, static listener => listener.OnCancel())
            || IsGameWanted && !AskUpwards(holder, static listener => listener.IsTyping))
            Set(null);
        Tell(Current, static listener => listener.OnFocused());
    }

    /// <summary>On its own, for what the question keeps would else be garbage of every frame.</summary>
    static bool TakesArrow(UiObject holder, Vector2 arrow) => Ask(holder, listener => listener.OnMove(arrow));

    /// <summary>What one of the listeners throws is logged, and the others go on.</summary>
    static void Tell(UiObject? rect, Action<IFocusable> tell)
    {
        for (var i = 0; i < rect?.Components.Count; i++)
            if (rect.Components[i] is IFocusable listener)
                try
                {
                    tell(listener);
                }
                catch (Exception error)
                {
                    ((Component)listener).Complain(nameof(IFocusable), error);
                }
    }

    /// <summary>Asks on an object, and then on those above it until somebody says yes: such as the dialog around a key.</summary>
    static bool AskUpwards(UiObject rect, Func<IFocusable, bool> ask)
    {
        for (SceneObject? place = rect; place != null; place = place.Parent)
            if (Ask(place as UiObject, ask))
                return true;
        return false;
    }

    /// <summary>Asks all who listen on an object, and answers whether anybody said yes.</summary>
    static bool Ask(UiObject? rect, Func<IFocusable, bool> ask)
    {
        var answer = false;
        for (var i = 0; i < rect?.Components.Count; i++)
            answer |= rect.Components[i] is IFocusable listener && ask(listener);
        return answer;
    }

    /// <summary>Whoever presses a letter after a visit to the interface wants to play on.</summary>
    internal static bool IsGameWanted
    {
        get
        {
            for (var key = Key.A; key <= Key.Z; key++)
                if (InputDevices.WasPressed(key))
                    return true;
            return false;
        }
    }

    static Vector2 Arrow => new(
        (InputDevices.WasPressed(Key.Right) ? 1 : 0) - (InputDevices.WasPressed(Key.Left) ? 1 : 0),
        (InputDevices.WasPressed(Key.Up) ? 1 : 0) - (InputDevices.WasPressed(Key.Down) ? 1 : 0));

    /// <summary>Goes to the next one in the order of the tree.</summary>
    static void Step(int way)
    {
        Collect();
        if (Reachable.Count == 0)
            return;
        var index = Current == null ? -1 : Reachable.IndexOf(Current);
        Set(Reachable[index < 0 ? way > 0 ? 0 : ^1 : (index + way + Reachable.Count) % Reachable.Count]);
    }

    /// <summary>Goes to the nearest one in a direction.</summary>
    static void Move(Vector2 direction)
    {
        Collect();
        var (from, nearest, best) = (CentreOf(Current!), (UiObject?)null, float.MaxValue);
        foreach (var rect in Reachable)
        {
            var way = CentreOf(rect) - from;
            var (ahead, aside) = (Vector2.Dot(way, direction), Math.Abs(way.X * direction.Y - way.Y * direction.X));
            if (rect != Current && ahead > 1 && ahead + aside * 2 is var distance && distance < best)
                (nearest, best) = (rect, distance);
        }
        if (nearest != null)
            Set(nearest);
    }

    /// <summary>Finds what the keyboard can go to: all that the pointer could press too, so nothing behind a dialog.</summary>
    static void Collect()
    {
        Reachable.Clear();
        foreach (var canvas in Canvas.All)
            if (!canvas.IsInScene && canvas.IsOutermost)
                Collect(canvas.Rect);
    }

    static void Collect(UiObject rect)
    {
        if (!rect.IsActive || rect.Group is { IsInteractive: false })
            return;
        if (Ask(rect, static listener => listener is { TakesFocus: true, IsStop: true }) && IsOnTop(rect))
            Reachable.Add(rect);
        foreach (var child in rect.Children)
            if (child is UiObject below)
                Collect(below);
    }

    /// <summary>Whether a press on the middle of an object would reach it.</summary>
    public static bool IsOnTop(UiObject rect)
    {
        for (SceneObject? place = UiHit.At(CentreOf(rect)); place != null; place = place.Parent)
            if (place == rect)
                return true;
        return false;
    }

    static Vector2 CentreOf(UiObject rect)
    {
        var centre = rect.PointToWorld(new(rect.Area.Centre, 0));
        return new(centre.X, centre.Y);
    }
}

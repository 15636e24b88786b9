namespace Engine.Ui.Pointing;

/// <summary>Finds who hears of an event, and tells all such components of that object.</summary>
static class Targets
{
    /// <summary>The object itself or the nearest above with a listener that wants it, left out those whose group rests.</summary>
    public static UiObject? Find<T>(UiObject? from, Func<T, PointerEvent, bool> wants, PointerEvent pointer) where T : class, IPointerTarget
    {
        UiObject? found = null;
        for (SceneObject? place = from; place != null; place = place.Parent)
        {
            if (place is not UiObject rect)
                continue;
            if (rect.Group is { IsInteractive: false })
                found = null;
            else if (found == null && Has(rect, wants, pointer))
                found = rect;
        }
        return found;
    }

    /// <summary>Calls the listeners of one object. What one of them throws is logged, and the others go on.</summary>
    public static void Tell<T>(UiObject? rect, PointerEvent pointer, Action<T, PointerEvent> tell) where T : class, IPointerTarget
    {
        for (var i = 0; rect.Alive() != null && i < rect!.Components.Count; i++)
            if (rect.Components[i] is T listener && rect.Components[i].IsActive)
                try
                {
                    tell(listener, pointer);
                }
                catch (Exception error)
                {
                    Log.Error($"{rect.Components[i]}: {typeof(T).Name} failed.", error);
                }
    }

    static bool Has<T>(UiObject rect, Func<T, PointerEvent, bool> wants, PointerEvent pointer) where T : class, IPointerTarget
    {
        foreach (var component in rect.Components)
            if (component.IsActive && component is T listener && wants(listener, pointer))
                return true;
        return false;
    }
}

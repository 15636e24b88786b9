namespace Engine.Ui.Pointing;

/// <summary>What a finger or the mouse does on the interface. It belongs to that finger: do not keep it.</summary>
public sealed class PointerEvent
{
    internal PointerEvent(int finger) => Finger = finger;

    /// <summary>0 is the mouse as well.</summary>
    public int Finger { get; }

    /// <summary>Pixels from the lower left corner.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>The way since the last frame, in pixels.</summary>
    public Vector2 Delta { get; internal set; }

    /// <summary>Steps of the wheel, while it turns; up is positive.</summary>
    public float Wheel { get; internal set; }

    /// <summary>Where the finger came down.</summary>
    public Vector2 Start { get; internal set; }

    /// <summary>How far the finger has come from there.</summary>
    public Vector2 Way => Position - Start;

    /// <summary>The topmost object under the pointer, or null.</summary>
    public UiObject? Over { get; internal set; }

    /// <summary>The object that the finger came down on, until it is released.</summary>
    public UiObject? Pressed { get; internal set; }

    public bool IsDragging { get; internal set; }

    /// <summary>The pointer in a rectangle's own units, from its pivot.</summary>
    public Vector2 In(UiObject rect) => Place(Position, rect);

    /// <summary>The way since the last frame in a rectangle's own units.</summary>
    public Vector2 DeltaIn(UiObject rect) => Place(Position, rect) - Place(Position - Delta, rect);

    static Vector2 Place(Vector2 point, UiObject rect) => rect.Canvas?.RayThrough(point) is { } ray && rect.Meet(ray) is { } place ? place : default;
}

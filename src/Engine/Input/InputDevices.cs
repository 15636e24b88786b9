namespace Engine.Input;

/// <summary>
/// The state of the player's keys, mouse and fingers in this frame. A window tells what happens to them; tests and tools tell the same.
/// What is told between two frames counts in the next one. The game itself asks <see cref="GameKeys"/>, <see cref="Steering"/> and <see cref="Gestures"/>.
/// </summary>
public static class InputDevices
{
    readonly record struct News(Key Key, int Finger, TouchPhase Phase, Vector2 At);

    [field: ThreadStatic] static List<News> Coming => field ??= [];
    [field: ThreadStatic] static HashSet<Key> Held => field ??= [];
    [field: ThreadStatic] static HashSet<Key> Pressed => field ??= [];
    [field: ThreadStatic] static HashSet<Key> Released => field ??= [];
    [field: ThreadStatic] static List<Touch> Fingers => field ??= [];
    [ThreadStatic] static string? typedNow, comingText;
    [ThreadStatic] static float comingWheel;

    /// <summary>Where the mouse is, or where a finger was last: pixels from the lower left corner.</summary>
    [field: ThreadStatic] public static Vector2 Pointer { get; private set; }

    /// <summary>Whether the window leaves out the arrow of the mouse, because the game draws something in its place.</summary>
    [field: ThreadStatic] public static bool IsPointerHidden { get; set; }

    /// <summary>Steps of the wheel in this frame; up is positive.</summary>
    [field: ThreadStatic] public static float Wheel { get; private set; }

    /// <summary>The characters typed in this frame.</summary>
    public static string Typed => typedNow ?? "";

    public static Group<Touch> Touches => new(Fingers);

    /// <summary>Whether the player used a finger last, and no key or mouse.</summary>
    [field: ThreadStatic] public static bool IsTouchInUse { get; private set; }

    public static bool IsHeld(Key key) => Held.Contains(key);
    public static bool WasPressed(Key key) => Pressed.Contains(key);
    public static bool WasReleased(Key key) => Released.Contains(key);

    public static void Press(Key key) => Coming.Add(new(key, 0, TouchPhase.Pressed, default));
    public static void Release(Key key) => Coming.Add(new(key, 0, TouchPhase.Released, default));
    public static void TouchDown(int finger, Vector2 at) => Coming.Add(new(Key.None, finger, TouchPhase.Pressed, at));
    public static void TouchMove(int finger, Vector2 at) => Coming.Add(new(Key.None, finger, TouchPhase.Held, at));
    public static void TouchUp(int finger, Vector2 at) => Coming.Add(new(Key.None, finger, TouchPhase.Released, at));
    public static void PointAt(Vector2 at) => Pointer = at;
    public static void Scroll(float steps) => comingWheel += steps;
    public static void Type(string text) => comingText += text;

    /// <summary>Reads the wheel and leaves nothing for others: for the user interface, when the pointer is over it.</summary>
    public static float TakeWheel()
    {
        var steps = Wheel;
        Wheel = 0;
        return steps;
    }

    /// <summary>Begins a frame. A press and a release between two frames are spread over two, so that nobody misses a short click.</summary>
    internal static void Begin()
    {
        Pressed.Clear();
        Released.Clear();
        (Wheel, comingWheel) = (comingWheel, 0);
        (typedNow, comingText) = (comingText, null);
        Fingers.RemoveAll(static touch => touch.Phase == TouchPhase.Released);
        foreach (var touch in Fingers)
            (touch.Phase, touch.Delta) = (TouchPhase.Held, default);
        var taken = 0;
        while (taken < Coming.Count && Take(Coming[taken]))
            taken++;
        Coming.RemoveRange(0, taken);
    }

    /// <summary>Answers false if it has to wait for the next frame.</summary>
    static bool Take(News news) => news.Key == Key.None ? TakeTouch(news) : TakeKey(news.Key, news.Phase == TouchPhase.Pressed);

    static bool TakeKey(Key key, bool isDown)
    {
        if ((isDown ? Released : Pressed).Contains(key))
            return false;
        if (isDown ? Held.Add(key) : Held.Remove(key))
            (isDown ? Pressed : Released).Add(key);
        IsTouchInUse = false;
        return true;
    }

    static bool TakeTouch(News news)
    {
        var touch = Fingers.Find(touch => touch.Finger == news.Finger);
        if (news.Phase == TouchPhase.Pressed)
        {
            if (touch != null)
                return false;
            IsTouchInUse = news.Finger != 0;
            Fingers.Add(new() { Finger = news.Finger, Start = news.At, Position = news.At, PressedAt = Time.RealNow });
        }
        else if (touch != null)
        {
            if (touch.Phase == TouchPhase.Released || touch.Phase == TouchPhase.Pressed && news.Phase == TouchPhase.Released)
                return false;
            touch.Delta += news.At - touch.Position;
            touch.Position = news.At;
            if (news.Phase == TouchPhase.Released)
                touch.Phase = news.Phase;
        }
        Pointer = news.At;
        return true;
    }
}

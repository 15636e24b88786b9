using System.Runtime.InteropServices;

namespace Engine.Input;

/// <summary>
/// The state of the player's keys, mouse and fingers in this frame. A window tells what happens to them; tests and tools tell the same.
/// What is told between two frames waits in one queue, and counts in the next frame, in its order. The game itself asks <see cref="GameKeys"/>, <see cref="Steering"/> and <see cref="Gestures"/>.
/// </summary>
public static class InputDevices
{
    readonly record struct News(Key Key, int Finger, TouchPhase Phase, Vector2 At, string? Text = null);

    [field: ThreadStatic] static List<News> Coming => field ??= [];
    [field: ThreadStatic] static HashSet<Key> Held => field ??= [];
    [field: ThreadStatic] static List<Key> Down => field ??= [];
    [field: ThreadStatic] static List<Key> Up => field ??= [];
    [field: ThreadStatic] static List<Key> Short => field ??= [];
    [field: ThreadStatic] static List<Touch> Fingers => field ??= [];
    [ThreadStatic] static string? typed;
    [ThreadStatic] static bool hasCommand;
    [ThreadStatic] static float comingWheel;

    /// <summary>Where the mouse is, or where a finger was last: pixels from the lower left corner.</summary>
    [field: ThreadStatic] public static Vector2 Pointer { get; private set; }

    /// <summary>Whether the window leaves out the arrow of the mouse, because the game draws something in its place.</summary>
    [field: ThreadStatic] public static bool IsPointerHidden { get; set; }

    /// <summary>Steps of the wheel in this frame; up is positive.</summary>
    [field: ThreadStatic] public static float Wheel { get; private set; }

    /// <summary>The characters typed in this frame.</summary>
    public static string Typed => typed ?? "";

    /// <summary>The keys that went down in this frame, in their order.</summary>
    public static ReadOnlySpan<Key> Pressed => CollectionsMarshal.AsSpan(Down);

    public static Group<Touch> Touches => new(Fingers);

    /// <summary>Whether the player used a finger last, and no key or mouse.</summary>
    [field: ThreadStatic] public static bool IsTouchInUse { get; private set; }

    public static bool IsHeld(Key key) => Held.Contains(key);
    public static bool WasPressed(Key key) => Down.Contains(key);
    public static bool WasReleased(Key key) => Up.Contains(key);

    public static void Press(Key key) => Coming.Add(new(key, 0, TouchPhase.Pressed, default));
    public static void Release(Key key) => Coming.Add(new(key, 0, TouchPhase.Released, default));
    public static void TouchDown(int finger, Vector2 at) => Coming.Add(new(Key.None, finger, TouchPhase.Pressed, at));
    public static void TouchMove(int finger, Vector2 at) => Coming.Add(new(Key.None, finger, TouchPhase.Held, at));
    public static void TouchUp(int finger, Vector2 at) => Coming.Add(new(Key.None, finger, TouchPhase.Released, at));
    public static void PointAt(Vector2 at) => Pointer = at;
    public static void Scroll(float steps) => comingWheel += steps;
    public static void Type(string text) => Coming.Add(new(Key.None, 0, default, default, text));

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
        Down.Clear();
        Up.Clear();
        foreach (var key in Short)
            Lift(key);
        Short.Clear();
        (Wheel, comingWheel) = (comingWheel, 0);
        (typed, hasCommand) = (null, false);
        Fingers.RemoveAll(static touch => touch.Phase == TouchPhase.Released);
        foreach (var touch in Fingers)
            (touch.Phase, touch.Delta) = (TouchPhase.Held, default);
        var taken = 0;
        while (taken < Coming.Count && Take(Coming[taken]))
            taken++;
        Coming.RemoveRange(0, taken);
    }

    /// <summary>
    /// Answers false if it has to wait for the next frame, and with it all that came later. While somebody writes, a frame holds either what he writes or
    /// one press that does something to it, or leads away: so a text field need not ask which came first.
    /// </summary>
    static bool Take(News news)
    {
        var isModifier = Keyboard.IsModifier(news.Key);
        if (isModifier && hasCommand)
            return false; // that was meant without it, or with it
        var isPress = news.Text == null && news.Phase == TouchPhase.Pressed && !isModifier;
        var isCommand = isPress && (!Keyboard.Writes(news.Key) || IsHeld(Key.Control));
        if (GameKeys.AreSilent && (hasCommand ? isPress || news.Text != null : isCommand && typed != null))
            return false;
        if (news.Text != null)
            typed += news.Text;
        else if (!(news.Key == Key.None ? TakeTouch(news) : TakeKey(news.Key, news.Phase == TouchPhase.Pressed)))
            return false;
        hasCommand |= isCommand;
        return true;
    }

    static bool TakeKey(Key key, bool isDown)
    {
        if (isDown && (Up.Contains(key) || Short.Contains(key)))
            return false;
        if (!isDown && Down.Contains(key))
        {
            if (Keyboard.IsModifier(key))
                return false; // the keys after it no longer mean what they mean with it
            Short.Add(key);
        }
        else if (!isDown)
            Lift(key);
        else if (Held.Add(key))
            Down.Add(key);
        IsTouchInUse = false;
        return true;
    }

    static void Lift(Key key)
    {
        if (Held.Remove(key))
            Up.Add(key);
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

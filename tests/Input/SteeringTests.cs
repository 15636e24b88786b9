/*
 * Checks how Steering turns held keys and a thumb stick into one direction. Keys move the stick
 * gradually, so most tests change a key, let After run some frames and look at angle and length. A
 * thumb acts at once and goes before the keys.
 */
namespace Tests.Input;

public class SteeringTests
{
    /// <summary>Where the stick points, in degrees from up clockwise, and how far it is out, after some frames of 10 ms.</summary>
    static (float Degrees, float Length) After(int frames)
    {
        for (; frames > 0; frames--)
            Application.Current.Frame(0.01f);
        // X comes before Y here, so that up is 0 and right is 90 degrees, clockwise.
        return (float.RadiansToDegrees(MathF.Atan2(Steering.Stick.X, Steering.Stick.Y)), Steering.Stick.Length());
    }

    [GameTest]
    public void Keys_make_a_quick_and_round_stick()
    {
        InputDevices.Press(Key.W);
        Assert.That(After(4), Is.EqualTo((0f, 0.5f)).Within(0.01), "half way after 40 ms");
        Assert.That(After(4), Is.EqualTo((0f, 1f)).Within(0.01));
        InputDevices.Press(Key.Right);
        // Straight after the second key the stick is between up and the diagonal; it turns there
        // instead of jumping.
        Assert.That(After(3).Degrees, Is.InRange(10, 35), "on its way, without a leap");
        Assert.That(After(5), Is.EqualTo((45f, 1f)).Within(0.01));
        InputDevices.Release(Key.W);
        Assert.That(After(20), Is.EqualTo((90f, 1f)).Within(0.01));
    }

    [GameTest]
    public void A_stop_is_no_turn_though_fingers_never_leave_two_keys_at_once()
    {
        InputDevices.Press(Key.W);
        InputDevices.Press(Key.D);
        After(20);
        InputDevices.Release(Key.D);
        // D comes up 40 ms before W. This gap must not turn the stick towards W alone on its way
        // to the middle.
        After(4);
        InputDevices.Release(Key.W);
        var seen = new List<float>();
        // The loop ends before a stick of length 0 is noted, because that has no direction and
        // would give 0 degrees.
        for (var (degrees, length) = After(1); length > 0; (degrees, length) = After(1))
            seen.Add(degrees);
        Assert.That(seen, Has.Count.InRange(1, 10).And.All.EqualTo(45).Within(0.01));
    }

    [GameTest]
    public void Of_two_opposite_keys_the_newer_one_counts()
    {
        var seen = new List<float>();
        foreach (var change in (Action[])[() => InputDevices.Press(Key.A), () => InputDevices.Press(Key.D), () => InputDevices.Release(Key.D), () => InputDevices.Release(Key.A)])
        {
            change();
            After(20);
            seen.Add(Steering.Stick.X);
        }
        // A alone, then the newer D, then A again as it is still held, then nothing.
        Assert.That(seen, Is.EqualTo(new[] { -1f, 1, -1, 0 }));
    }

    [GameTest]
    public void What_is_held_when_the_player_has_to_let_go_steers_only_when_it_is_pressed_anew()
    {
        InputDevices.Press(Key.W);
        Steering.Thumb = new(0, 1);
        After(20);
        // Mutes both the held key and the thumb as it stands. Each is freed by itself: the thumb
        // by a clearly different direction, a key by a new press.
        Steering.LetGo();
        Assert.That(After(20).Length, Is.Zero);
        Steering.Thumb = new(0.2f, 0.9f);
        Assert.That(After(1).Length, Is.Zero, "a thumb that trembles");
        Steering.Thumb = new(1, 0);
        Assert.That(After(1), Is.EqualTo((90f, 1f)).Within(0.01));
        Steering.Thumb = default;
        Assert.That(After(20).Length, Is.Zero, "the key is still down");
        InputDevices.Press(Key.D);
        // D is new and steers alone. W is still muted, or the angle would be 45.
        Assert.That(After(20), Is.EqualTo((90f, 1f)).Within(0.01));
        InputDevices.Release(Key.W);
        After(1);
        InputDevices.Press(Key.W);
        Assert.That(After(20), Is.EqualTo((45f, 1f)).Within(0.01));
    }

    [GameTest]
    public void A_thumb_stick_goes_first_and_typing_steers_nothing()
    {
        InputDevices.Press(Key.W);
        After(20);
        Steering.Thumb = new(0.3f, 0);
        // No frame has passed since the thumb moved, so it takes over from the key at once and
        // keeps its own length.
        Assert.That(Steering.Stick, Is.EqualTo(new Vector2(0.3f, 0)));
        Steering.Thumb = new(0, -5);
        // A longer stick is cut to length 1.
        Assert.That(Steering.Stick, Is.EqualTo(new Vector2(0, -1)));
        Steering.Thumb = default;
        Application.Current.Pointing += () => GameKeys.AreSilent = true;
        After(20);
        // The key is still held for InputDevices; only GameKeys hides it from the game.
        Assert.That((Steering.Stick, GameKeys.IsHeld(Key.W), InputDevices.IsHeld(Key.W)), Is.EqualTo((Vector2.Zero, false, true)));
    }
}

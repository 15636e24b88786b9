/*
 * Checks how the keyboard focus moves between buttons, and when a key stroke belongs to the
 * interface or to the game. The tests put buttons on a canvas, strike keys through UiPlay, and
 * then read Focus.Current and the journal. Each stroke starts from the focus that the one before
 * it left, so the order of strokes matters.
 */
using static Tests.Ui.UiPlay;

namespace Tests.Ui;

public class FocusTests
{
    static UiObject Key(string name, float x, float y) => new(name, at: new(x, y), size: new(100, 50)) { new Button { Clicked = () => Probe.Write(name) } };

    [GameTest]
    public void Tab_and_arrows_lead_to_all_that_one_could_press()
    {
        var canvas = Canvas();
        foreach (var key in new[] { Key("a", -200, 100), Key("b", 200, 100), Key("c", -200, -100), Key("d", 200, -90) })
            canvas.Add(key);
        string After(params Key[] keys)
        {
            Strike(keys);
            return Focus.Current?.Name ?? "";
        }
        // Left from a finds nothing and stays on a. Shift with Tab then goes round from the first
        // key to the last, which is d, although d stands 10 higher than c.
        Assert.That(new[] { After(Input.Tab), After(Input.Tab), After(Input.Down), After(Input.Left), After(Input.Up), After(Input.Left), After(Engine.Input.Key.Shift, Input.Tab) },
            Is.EqualTo(new[] { "a", "b", "d", "c", "a", "a", "d" }));
        Strike(Input.Enter);
        AssertJournal("d");
        // The focus was on d, yet once the dialog covers it Enter must no longer click it.
        canvas.Add(new UiObject("dialog", Anchor.Fill) { new Panel(), Key("e", 0, 0) });
        Strike(Input.Enter);
        AssertJournal("");
        Assert.That(new[] { After(Input.Tab), After(Input.Tab), After(Input.Left) }, Is.EqualTo(new[] { "e", "e", "e" }), "nothing behind a dialog");
    }

    [GameTest]
    public void Whoever_has_clicked_plays_on_with_the_next_key()
    {
        var canvas = Canvas();
        canvas.Add(Key("key", 0, 0));
        Drag(new Vector2(640, 360));
        AssertJournal("key");
        Strike(Input.Enter);
        AssertJournal("");
        Strike(Input.Tab);
        InputDevices.Press(Engine.Input.Key.W);
        Frames();
        // W takes the focus away that Tab has set, and reaches the game as well.
        Assert.That((Focus.Current, GameKeys.IsHeld(Engine.Input.Key.W)), Is.EqualTo(((UiObject?)null, true)));
    }

    [GameTest]
    public void A_key_that_fails_is_named_and_keeps_the_keyboard()
    {
        Canvas().Add(new UiObject("broken") { new Button { Clicked = () => throw new InvalidOperationException() } });
        Strike(Input.Tab);
        Strike(Input.Enter);
        AssertError("canvas/broken (Button)");
        Assert.That(Focus.Current?.Name, Is.EqualTo("broken"));
    }

    /// <summary>
    /// In expressions the plain name Key means the method above, so key values need these constants
    /// or their full name.
    /// </summary>
    static class Input
    {
        public const Key Tab = Engine.Input.Key.Tab, Enter = Engine.Input.Key.Enter, Up = Engine.Input.Key.Up, Down = Engine.Input.Key.Down, Left = Engine.Input.Key.Left;
    }
}

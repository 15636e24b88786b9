/*
 * Checks that Keyboard.LabelOf follows the keyboard layout while a window is open. Choose changes
 * the layout with setxkbmap and waits for it to finish, so that Steering reads the labels
 * afterwards.
 */
using System.Diagnostics;
using Tests.Drawing;

namespace Tests.Input;

public class KeyboardTests
{
    [GameTest, Platform("Linux")]
    public void A_window_knows_what_is_printed_on_the_keys()
    {
        using var window = new Darkroom();
        Assert.That(Steering(), Is.EqualTo("W A S D Space"));
        Choose("fr");
        try
        {
            Assert.That(Steering(), Is.EqualTo("Z Q S D Space"));
            Choose("ru");
            Assert.That(Steering(), Is.EqualTo("W A S D Space"), "what has no Latin letter is known by its place");
        }
        finally
        {
            // The layout belongs to the whole desktop and outlives the test, so it is put back
            // even when an assertion fails.
            Choose("us");
        }

        static string Steering() => string.Join(' ', new[] { Key.W, Key.A, Key.S, Key.D, Key.Space }.Select(Keyboard.LabelOf));

        static void Choose(string layout) => Process.Start("setxkbmap", layout).WaitForExit();
    }
}

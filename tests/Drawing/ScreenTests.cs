/*
 * Checks the screen's settings: a stored quality outside the known range becomes the nearest valid
 * one, and the window can be made full and small again.
 */
namespace Tests.Drawing;

public class ScreenTests
{
    [GameTest, TestCase(-1, Quality.Low), TestCase(1, Quality.Medium), TestCase(99, Quality.High)]
    public void A_damaged_setting_still_gives_a_picture(int stored, Quality quality)
    {
        Screen.Quality = (Quality)stored;
        Assert.That(Screen.Quality, Is.EqualTo(quality));
    }

    [GameTest]
    public void A_window_fills_the_screen_and_comes_back_to_its_size()
    {
        using var room = new Darkroom();
        Screen.IsFull = true;
        room.Shoot(5);
        // Holds on a display more than three times as wide as the Darkroom.
        Assert.That(Screen.Size.X, Is.GreaterThan(Darkroom.Width * 3));
        Screen.IsFull = false;
        room.Shoot(5);
        Assert.That(Screen.Size, Is.EqualTo(new Vector2(Darkroom.Width, Darkroom.Height)));
    }
}

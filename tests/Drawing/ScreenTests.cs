namespace Tests.Drawing;

public class ScreenTests
{
    [GameTest, TestCase(-1, Quality.Low), TestCase(1, Quality.Medium), TestCase(99, Quality.High)]
    public void A_damaged_setting_still_gives_a_picture(int stored, Quality quality)
    {
        Screen.Quality = (Quality)stored;
        Assert.That(Screen.Quality, Is.EqualTo(quality));
    }
}

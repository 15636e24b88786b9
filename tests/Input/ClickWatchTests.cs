using Engine.Desktop.Input;

namespace Tests.Input;

public class ClickWatchTests
{
    /// <summary>P and R: the button goes down and up. A frame ends with 1 if the window library says that it is down, else with 0.</summary>
    [TestCase("PR0 0", "1 0", TestName = "Within a frame")]
    [TestCase("P0 R0 0", "0 1 0", TestName = "Its news come in two parts")]
    [TestCase("PRPR0 0", "2 0", TestName = "Two within a frame")]
    [TestCase("P1 1 R0 0", "0 0 0 0", TestName = "A long press")]
    [TestCase("PR1 0", "0 0", TestName = "The library will hear of its end later")]
    [TestCase("P1 RPR0 0", "0 1 0", TestName = "A short one after a long one")]
    [TestCase("PRP1 R0", "1 0", TestName = "A short one before a long one")]
    public void Only_clicks_that_nobody_saw_are_found(string frames, string expected)
    {
        var watch = new ClickWatch();
        var found = frames.Split(' ').Select(frame =>
        {
            foreach (var news in frame)
                if (news == 'P')
                    watch.Press(default);
                else if (news == 'R')
                    watch.Release();
            return watch.Take(isDown: frame.EndsWith('1')).Length;
        });
        Assert.That(string.Join(' ', found), Is.EqualTo(expected));
    }
}

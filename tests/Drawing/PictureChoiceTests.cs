/*
 * Checks the two judgements on whether a new picture is worth drawing. PictureChoice decides by
 * time, movement and cost; Try drives it with a made-up clock, so that forty seconds pass without
 * waiting. NewsWatch decides by what a view would show, and is asked after one change at a time in
 * a real window.
 */
using Engine.Desktop;
using Engine.Desktop.Drawing;
using Engine.Desktop.Effects;
using Engine.Desktop.Ui;

namespace Tests.Drawing;

public class PictureChoiceTests
{
    const int Rate = 60;

    [TestCase(true, true, true, 0.002, ExpectedResult = Rate, TestName = "A battle has all its pictures")]
    [TestCase(true, true, false, 0.002, ExpectedResult = Rate, TestName = "So has mere wind with a graphics card")]
    [TestCase(true, true, false, 0.15, ExpectedResult = 15, TestName = "Without one, wind needs fewer")]
    [TestCase(true, false, false, 0.15, ExpectedResult = 1, TestName = "In a pause nothing moves")]
    [TestCase(false, true, true, 0.002, ExpectedResult = 0.3, TestName = "Nobody sees a window that is put away")]
    public double In_a_second(bool isSeen, bool isTimeRunning, bool isMoving, double work)
    {
        var (choice, count) = (new PictureChoice(), 0);
        // Try comes first in the condition, so the first ten seconds are played as well and merely
        // not counted. What counts are the 30 seconds from frame 600 to 2399.
        for (var frame = 0; frame < 40 * Rate; frame++)
            count += Try(choice, frame, isSeen, isTimeRunning, isMoving, work) && frame >= 10 * Rate ? 1 : 0; // it has to learn what a picture costs
        // Low rates keep one decimal, or they would be rounded away: 9 pictures in 30 seconds are
        // 0.3, while 450 are 15.
        return Math.Round(count / 30.0, count < 100 ? 1 : 0);
    }

    [Test]
    public void What_begins_to_move_is_shown_at_once()
    {
        var choice = new PictureChoice();
        for (var frame = 0; frame < 10 * Rate; frame++)
            Try(choice, frame, isSeen: true, isTimeRunning: false, isMoving: false, 0.15);
        // Ten seconds of pause have made pictures rare by now. All asks frame by frame, and a
        // single refusal within this second fails the test.
        Assert.That(Enumerable.Range(10 * Rate, Rate).All(frame => Try(choice, frame, isSeen: true, isTimeRunning: false, isMoving: true, 0.15)));
    }

    [GameTest]
    public void News_are_what_a_player_can_see()
    {
        // These are disposed of in reverse order: the effects before the lighting they were given,
        // and the window last.
        using var room = new Darkroom();
        using var lighting = new Lighting();
        using var ui = new UiPainter();
        using var effects = new EffectPainter(lighting);
        var watch = new NewsWatch(ui, effects);
        Place(new("crate", out var crate) { new ModelView { Shape = new Mesh().Set([new() { Position = Vector3.One }], []) }.As(out var look) });
        Place(new UiObject("canvas") { new Canvas(), new("label", size: new(80, 20)) { new Label("1").As(out var label) } });
        var view = new View(new(0, 0, -10), Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ,
            Matrix4x4.CreateLookToLeftHanded(new(0, 0, -10), Vector3.UnitZ, Vector3.UnitY) * Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(1, 1, 1, 50),
            new(800), 0, Quality.High, Layers.All, null);
        Assert.That(watch.Look(view));
        // The steps build on one another, so their order matters. A move too small to be news is
        // not forgotten: 0.01 is refused, and the next 0.02 counts as 0.03. The last step shows
        // that a loss is reported once.
        foreach (var (isNews, change) in new (bool, Action)[]
        {
            (false, static () => { }),
            (false, () => crate.Position += new Vector3(0.01f, 0, 0)),
            (true, () => crate.Position += new Vector3(0.02f, 0, 0)), // the two together are more than a pixel
            (true, () => crate.LocalDegrees = new(0, 5, 0)),
            (true, () => look.Color = Color.Black),
            (true, () => look.OwnMaterial.RibOffset = 0.2f),
            (true, () => label.Text = "2"),
            (true, () => Place(new("lamp") { new PointLight() })),
            (true, () => Place(new("ray") { new Line { Points = { Vector3.Zero, Vector3.One } } })),
            (true, () => crate.DestroyNow()),
            (false, static () => { }),
        })
        {
            change();
            Frames();
            Assert.That(watch.Look(view), Is.EqualTo(isNews));
        }
    }

    static bool Try(PictureChoice choice, int frame, bool isSeen, bool isTimeRunning, bool isMoving, double work)
    {
        // In a pause the clock runs on while the game time stays at 0.
        var (now, gameTime) = (100 + (double)frame / Rate, isTimeRunning ? frame : 0);
        var isTaken = choice.Take(now, gameTime, isSeen, () => isMoving);
        // The choice learns the cost from pictures that were taken, so a refused frame reports
        // nothing.
        if (isTaken)
            choice.Note(now, gameTime, 0.01, work);
        return isTaken;
    }
}

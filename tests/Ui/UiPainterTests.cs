/*
 * Composes a canvas with a single box and counts the painter's quads: a clear colour gives none,
 * while an alpha of 0.1 is enough for one.
 */
using Engine.Desktop.Ui;
using Tests.Drawing;

namespace Tests.Ui;

public class UiPainterTests
{
    [GameTest]
    public void What_nobody_can_see_is_not_drawn()
    {
        using var room = new Darkroom();
        using var ui = new UiPainter();
        Place(new UiObject("canvas") { new Canvas(), new("curtain", size: new(80, 20)) { new Box { Color = Color.Clear }.As(out var curtain) } });
        ui.Compose();
        Assert.That(ui.Quads.Count, Is.Zero);
        curtain.Color = new(0, 0, 0, 0.1f);
        ui.Compose();
        Assert.That(ui.Quads.Count, Is.EqualTo(1));
        ui.Quads.Forget();
    }
}

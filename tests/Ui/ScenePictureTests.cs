/*
 * Checks canvases in the scene by their pixels, since only the finished picture shows what hides
 * what. Each test opens a Darkroom, places a camera and a canvas, calls Shoot and then reads
 * colours with At. Shoot has to come after everything is placed and before the first reading.
 */
using Tests.Drawing;

namespace Tests.Ui;

/// <summary>Canvases that stand in the scene, as a camera sees them.</summary>
public class ScenePictureTests
{
    readonly TextStyle outlined = new() { Size = 1, Outline = 0.13f, OutlineColor = Color.White };

    [GameTest]
    public void A_wall_hides_what_stands_behind_it_unless_that_shows_through([Values] bool showsThrough)
    {
        using var room = new Darkroom();
        Place(new("camera", at: new(0, 0, -4)) { new Camera { Backdrop = Color.Black }.As(out var camera) });
        var pen = new Pen().In(new Paint(0x00FF00));
        pen.Box(default, new(4, 4, 0.1f));
        // The green wall is 4 wide around x = -2 and nearer to the camera than the canvas, so it
        // covers the red plate at x = -1 and leaves it free at x = 1.
        Place(new("wall", at: new(-2, 0, -1)) { new ModelView { Shape = pen.ToMesh() } });
        Place(new UiObject("canvas") { new Canvas { IsInScene = true, ShowsThrough = showsThrough }, new("plate", size: new(4, 2)) { new Box(Looks.Plain) { Color = Color.Hex(0xFF0000) } } });
        room.Shoot(2);
        Assert.That(new[] { -1f, 1 }.Select(x => room.At(camera, new(x, 0, 0)).R > 0.9f), Is.EqualTo(new[] { showsThrough, true }));
    }

    /// <summary>The line around a full stop is round: nothing fills the corners around it.</summary>
    [GameTest]
    [TestCase(90f)]
    [TestCase(40f)]
    public void Broad_lines_around_letters_keep_their_shape_at_any_size(float pixels)
    {
        using var room = new Darkroom();
        // The camera sees Height / pixels units from bottom to top, so a letter of size 1 is drawn
        // at the size the case names.
        Place(new("camera", at: new(0, 0, -4)) { new Camera { Backdrop = Color.Black, FlatHeight = Darkroom.Height / pixels } });
        Place(new UiObject("canvas") { new Canvas { IsInScene = true }, new("text") { new Label(".", outlined) } });
        room.Shoot(2);
        var lit = (from x in Enumerable.Range(0, Darkroom.Width) from y in Enumerable.Range(0, Darkroom.Height) where IsLit(x, y) select (x, y)).ToArray();
        var (left, right, bottom, top) = (lit.Min(place => place.x), lit.Max(place => place.x), lit.Min(place => place.y), lit.Max(place => place.y));
        Assert.That(right - left, Is.InRange(pixels * 0.25f, pixels * 0.6f));
        // These are the corners of the smallest box around all lit pixels. A disc does not reach
        // them, whereas an outline with square corners would light them.
        Assert.That(new[] { IsLit(left, bottom), IsLit(right, bottom), IsLit(left, top), IsLit(right, top) }, Is.All.False);

        bool IsLit(int x, int y) => room.At(new(x, y)).R > 0.4f;
    }
}

/*
 * Checks when a Lid hides a box from a viewer, who is given as a point with a fourth number of 1
 * or, without perspective, as a direction with 0.
 */
namespace Tests.Drawing;

public class LidTests
{
    /// <summary>Five metres high lies a board of 20 by 4 metres, with a hole of one metre in its middle. Somebody looks from 10 metres above the hole at a box of 2 metres.</summary>
    [GameTest]
    [TestCase(20, -15, true, TestName = "What stands far below a lid is hidden, though it is not underneath")]
    [TestCase(40, -15, false, TestName = "What one sees past its edge is not")]
    [TestCase(2, -15, false, TestName = "Nor is what one sees some of through a hole")]
    [TestCase(2, 3, true, TestName = "Close below it, that is beside the hole")]
    [TestCase(5, 5, false, TestName = "What stands in a lid is to be seen")]
    public void Hidden(float x, float y, bool isHidden)
    {
        // Covers judges boxes in the board's own space, where its length runs along z. The quarter
        // turn lays that along the x of the world.
        Scene.Active.Add(new SceneObject("board", at: new(3, 5, 0), turn: new(0, 90, 0))
        {
            new Lid { Covers = static box => box is { Min: { X: > -2, Z: > -10 }, Max: { X: < 2, Z: < 10 } } && (box.Min.Z > 0.5f || box.Max.Z < -0.5f) }.As(out var lid),
        });
        var place = new Vector3(3 + x, y, 0);
        // The eye is 10 above the board and 30 above a box at -15, so the view to 20 aside crosses
        // the board at 20 / 3 = 6.7, within its 10, and the view to 40 aside at 13.3, past its
        // edge.
        Assert.That(lid.Hides(new(3, 15, 0, 1), new(place - Vector3.One, place + Vector3.One)), Is.EqualTo(isHidden));
        Assert.That(lid.Hides(new(3, -30, 0, 1), new(place - Vector3.One, place + Vector3.One)), Is.False, "from below");
    }

    [GameTest]
    [TestCase(5, true)]
    [TestCase(12, false)]
    public void Without_perspective_it_hides_what_is_underneath(float x, bool isHidden)
    {
        Scene.Active.Add(new SceneObject("board") { new Lid { Covers = static box => box is { Min.X: > -10, Max.X: < 10 } }.As(out var lid) });
        Assert.That(lid.Hides(new(0, 1, 0, 0), new(new(x, -60, 0), new(x + 1, -50, 1))), Is.EqualTo(isHidden));
    }
}

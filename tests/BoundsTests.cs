/*
 * Checks `Bounds.IsPierced`, which tells whether the way between two points leads through the
 * round body that fills a box.
 */
namespace Tests;

/// <summary>
/// The corner case shows the roundness: that way cuts the box, but passes the upright axis at 1.9 /
/// √2, about 1.34, outside a radius of 1.
/// </summary>
public sealed class BoundsTests
{
    /// <summary>The box around it is two metres high and wide, and stands on the middle of the ground.</summary>
    [TestCase(0, 9, -4, 0, 1, 1.1f, true, Description = "from above, to somebody close behind it")]
    [TestCase(0, 9, -4, 0, 1, 6, false, Description = "over it, to somebody far behind")]
    [TestCase(0, 9, -4, 0, 1, -2, false, Description = "to somebody before it")]
    [TestCase(3, 1, -4, 3, 1, 4, false, Description = "beside it, along one of its sides")]
    [TestCase(2, 1, -0.1f, -0.1f, 1, 2, false, Description = "across a corner of the box")]
    [TestCase(0, 1, -4, 0, 1, 4, true, Description = "right through")]
    [TestCase(0, 1, 0, 0, 1.5f, 0, true, Description = "within it")]
    public void A_way_leads_through_a_round_thing(float x, float y, float z, float toX, float toY, float toZ, bool expected) =>
        Assert.That(new Bounds(new(-1, 0, -1), new(1, 2, 1)).IsPierced(new(x, y, z), new(toX, toY, toZ)), Is.EqualTo(expected));
}

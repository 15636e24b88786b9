/*
 * Pins down the conventions of the vector and rotation helpers in Space: which way positive angles
 * turn, in what order they apply, and what comes out for zero, opposite or out-of-range input.
 * Each test turns one of the three unit axes and compares where it lands, mostly through
 * AssertNear. The tests share only these constant axes, so they can run in any order.
 */
namespace Tests;

public class SpaceTests
{
    static readonly Vector3 Forward = Vector3.UnitZ, Up = Vector3.UnitY, Right = Vector3.UnitX;

    [Test]
    public void Turns_go_the_way_the_house_says()
    {
        // The arguments are pitch, yaw and roll in degrees. A positive yaw takes +Z to +X, a
        // positive pitch takes +Z down to -Y, and a positive roll takes +X up to +Y.
        AssertNear(Vector3.Transform(Forward, Space.Turn(0, 90)), Right);
        AssertNear(Vector3.Transform(Forward, Space.Turn(90, 0)), -Up);
        AssertNear(Vector3.Transform(Right, Space.Turn(0, 0, 90)), Up);
        // The inner Transform acts first, so a combined turn equals roll, then pitch, then yaw.
        AssertNear(Vector3.Transform(Forward, Space.Turn(30, 90)), Vector3.Transform(Vector3.Transform(Forward, Space.Turn(30, 0)), Space.Turn(0, 90)), "pitch before yaw");
        AssertNear(Vector3.Transform(Up, Space.Turn(30, 0, 90)), Vector3.Transform(Vector3.Transform(Up, Space.Turn(0, 0, 90)), Space.Turn(30, 0)), "roll before pitch");
    }

    /// <summary>
    /// Beyond 90 the pitch folds back: 100 reads as 80 with yaw and roll both at 180. Straight down
    /// or up, yaw and roll turn about the same line, so the roll reads as 0 and the yaw takes it
    /// in: 40 - 15 = 25 looking down, 40 + 15 = 55 looking up.
    /// </summary>
    [TestCase(0, 0, 0, 0, 0, 0)]
    [TestCase(-10, 45, 0, 350, 45, 0)]
    [TestCase(20, -30, -5, 20, 330, 355)]
    [TestCase(100, 0, 0, 80, 180, 180, Description = "over the top")]
    [TestCase(90, 40, 15, 90, 25, 0, Description = "straight down, yaw and roll are one")]
    [TestCase(-90, 40, 15, 270, 55, 0)]
    public void Degrees_read_back_from_0_to_360(float pitch, float yaw, float roll, float readPitch, float readYaw, float readRoll)
    {
        var turn = Space.Turn(pitch, yaw, roll);
        var read = Space.Degrees(turn);
        Assert.That(Vector3.Distance(read, new(readPitch, readYaw, readRoll)), Is.LessThan(0.05f), $"{read}");
        // A quaternion and its negative are the same rotation, so the sign of the dot product is
        // dropped.
        Assert.That(Math.Abs(Quaternion.Dot(Space.Turn(read), turn)), Is.GreaterThan(0.99999f), "the same turn");
    }

    [Test]
    public void A_look_keeps_its_direction_and_leans_towards_its_up()
    {
        var (direction, up) = (new Vector3(1, 2, 3), new Vector3(0.3f, 1, -0.5f));
        var turn = Space.Look(direction, up);
        AssertNear(Vector3.Transform(Forward, turn), direction.Normalised());
        AssertNear(Vector3.Transform(Up, turn), up.OnPlane(direction).Normalised());
        AssertNear(Vector3.Transform(Forward, Space.Look(direction)), direction.Normalised());
        Assert.That(Vector3.Transform(Right, Space.Look(direction)).Y, Is.Zero.Within(1e-6f), "upright");
        AssertNear(Vector3.Transform(Forward, Space.Look(Up, Up)), Up, "an up along the direction says nothing");
    }

    [Test]
    public void Zero_never_becomes_not_a_number()
    {
        // The square of 1e-30 is too small for a float and becomes 0, so this vector is not zero
        // but its computed length can be. A check against exact zero would miss it.
        foreach (var tiny in (float[])[0, 1e-30f])
        {
            var zero = new Vector3(tiny, 0, 0);
            Assert.That(zero.Normalised().Length(), Is.Zero.Or.EqualTo(1).Within(1e-3f));
            Assert.That(float.IsFinite(Space.Angle(zero, Forward) + Space.Slerp(zero, Forward, 0.5f).Length() + Forward.OnPlane(zero).Length()));
            Assert.That(float.IsFinite(Space.Look(zero).Length() + Space.Look(zero, Up).Length() + Space.Look(Forward, zero).Length()));
        }
        Assert.That(Vector2.Zero.Normalised(), Is.EqualTo(Vector2.Zero));
    }

    [Test]
    public void Angles_have_a_size_and_around_an_axis_a_side()
    {
        Assert.That((Space.Angle(Forward, Right), Space.Angle(Right, Forward), Space.Angle(Forward, -Forward)), Is.EqualTo((90f, 90f, 180f)));
        Assert.That((Space.Angle(Forward, Right, Up), Space.Angle(Forward, -Right, Up)), Is.EqualTo((90f, -90f)));
    }

    [TestCase(-1, 0), TestCase(0.5f, 45), TestCase(2, 90)]
    public void Ways_between_two_end_at_their_ends(float share, float yaw)
    {
        var (from, to) = (Space.Turn(0, 0), Space.Turn(0, 90));
        // Vectors are swung in direction and stretched in length: from length 1 to 3, a share of
        // 0.5 gives 45 degrees and length 2. Shares of -1 and 2 are held to 0 and 1.
        AssertNear(Space.Slerp(Forward, 3 * Right, share), Vector3.Transform(Forward, Space.Turn(0, yaw)) * (1 + 2 * Math.Clamp(share, 0, 1)));
        AssertNear(Vector3.Transform(Forward, Space.Slerp(from, to, share)), Vector3.Transform(Forward, Space.Turn(0, yaw)));
        AssertNear(Vector3.Transform(Forward, Space.Lerp(from, to, share)), Vector3.Transform(Forward, Space.Turn(0, yaw)));
        AssertNear(Space.Lerp(Forward, Right, share), Forward + (Right - Forward) * Math.Clamp(share, 0, 1));
    }

    [Test]
    public void A_swing_to_the_very_back_stays_level()
    {
        // Between exact opposites there are endless equal ways round. The expected one passes
        // through +X, staying level and at full length, where a plain blend would shrink to zero.
        var half = Space.Slerp(Forward, -Forward, 0.5f);
        Assert.That((half.Length(), half.Y, half.Z), Is.EqualTo((1f, 0f, 0f)).Using<(float, float, float)>((one, other) =>
            Math.Abs(one.Item1 - other.Item1) + Math.Abs(one.Item2 - other.Item2) + Math.Abs(one.Item3 - other.Item3) < 1e-5f));
    }

    static void AssertNear(Vector3 found, Vector3 expected, string why = "") =>
        Assert.That(Vector3.Distance(found, expected), Is.LessThan(1e-5f), $"{found}, not {expected}. {why}");
}

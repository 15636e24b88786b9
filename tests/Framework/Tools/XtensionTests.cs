/*
 * Checks small extension methods, and that values packed by GetMsgBytes are the same when read
 * back.
 */
namespace Tests.Framework.Tools;

public partial class XtensionTests
{
    [Test]
    public void Directions_and_times()
    {
        Assert.That((new Vector3(0, 5, 2).Left(), new Vector3(0, 5, 2).Right()), Is.EqualTo((-Vector3.UnitX, Vector3.UnitX)));
        Assert.That(new Vector2(1, 0).Rotate(90).Y, Is.EqualTo(1).Within(1e-6));
        // Seconds are cut off, not rounded, so 59.9 is still 0:59; negative times show as 0:00.
        Assert.That(new[] { 59.9f, 60, 65, 600, -3 }.Select(Xtension.ToTimeString), Is.EqualTo(new[] { "0:59", "1:00", "1:05", "10:00", "0:00" }));
    }

    [GameTest]
    public void Details_travel_in_a_few_bytes()
    {
        var shot = new Shot { Frame = 7, Target = new(1, 2, 3) };
        Assert.That(Xtension.Read<Shot>(Xtension.GetMsgBytes(shot)), Is.EqualTo(shot));
        // A single bool cannot supply the int and the vector of a Shot, so reading must throw
        // rather than return a half-filled one.
        Assert.That(() => Xtension.Read<Shot>(Xtension.GetMsgBytes(true)), Throws.InstanceOf<InvalidDataException>());
        Xtension.GetMsgBytes(0.3f).Open().Read(out float number);
        Xtension.GetMsgBytes(true).Open().Read(out bool flag);
        Assert.That((number, flag), Is.EqualTo((0.3f, true)));
    }

    [Wire]
    public partial record struct Shot
    {
        public int Frame;
        public Vector3 Target;
    }
}

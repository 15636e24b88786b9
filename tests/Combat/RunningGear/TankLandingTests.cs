/*
 * Drops a standing tank from two heights and compares the hull's height above the tank with its
 * value at rest: only the deep fall may press the springs down and raise dust, and afterwards the
 * hull must return.
 */
namespace Tests.Combat.RunningGear;

public sealed class TankLandingTests
{
    [GameTest, TestCase(0.1f, false), TestCase(3, true)]
    public void Whoever_falls_deep_goes_down_on_his_springs_and_stirs_up_dust(float height, bool isHard)
    {
        var tank = new DrivingTank("...........", cell: 5);
        tank.Drive(default, 30);
        var (hull, rest, lowest, hasDust) = (tank.Object.FindPart("hull")!, 0f, 0f, false);
        rest = hull.Position.Y - tank.Object.Position.Y;
        tank.Object.Position += new Vector3(0, height, 0);
        tank.Drive(default, 60, () =>
        {
            // Sinking counts only within 2 cm of the ground, so the hull's motion in the air is
            // ignored.
            lowest = Math.Min(lowest, tank.Object.Position.Y < 0.02f ? hull.Position.Y - tank.Object.Position.Y - rest : 0);
            hasDust |= Scene.FindNamed("Effects/Dust") != null || Scene.FindNamed("Dust") != null;
        });
        Assert.That((lowest < -0.06f, hasDust), Is.EqualTo((isHard, isHard)), $"{lowest}");
        tank.Drive(default, 100);
        Assert.That(hull.Position.Y - tank.Object.Position.Y, Is.EqualTo(rest).Within(0.01f));
    }
}

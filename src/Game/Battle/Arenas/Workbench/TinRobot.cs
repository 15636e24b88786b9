/*
 * Gives TinRobotModel a size and an endless clip that moves its arm and its hamster.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.Workbench;

/// <summary>It shows everybody what drives it: that is at lunch.</summary>
[Resource("Arenas/TinRobot")]
sealed class TinRobot : Belonging<TinRobotModel>
{
    /// <summary>
    /// Both tracks end at 2.4 seconds as they began, bite 12 being even, so the loop does not jump.
    /// </summary>
    static readonly Clip Lunch = new Clip("lunch") { IsEndless = true }
        .Turn(TinRobotModel.Arm, [(0, default), (0.3f, new(0, 4, 0)), (0.6f, default), (0.9f, new(0, 4, 0)), (1.2f, default), (2.4f, default)])
        .Move(TinRobotModel.Hamster, [.. from bite in Enumerable.Range(0, 13) select (0.2f * bite, new Vector3(0, bite % 2 * 0.06f, 0))]);

    protected override Vector3 Size => new(6.4f, 2.2f, 8.8f);
    protected override Clip Habit => Lunch;
}

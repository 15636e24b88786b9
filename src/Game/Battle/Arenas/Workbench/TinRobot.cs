using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.Workbench;

/// <summary>Somebody has not finished it yet. It holds its own head, and is proud of it.</summary>
[Resource("Arenas/TinRobot")]
sealed class TinRobot : Belonging<TinRobotModel>
{
    static readonly Clip Juggling = new Clip("juggling") { IsEndless = true }
        .Turn(TinRobotModel.Waiter, [(0, new(0, 0, -3)), (0.8f, new(0, 0, 4)), (1.6f, new(0, 0, -3))])
        .Turn(TinRobotModel.Scratcher, [(0, default), (0.2f, new(0, 0, 6)), (0.4f, default), (0.6f, new(0, 0, 6)), (0.8f, default), (1.6f, default)]);

    protected override Vector3 Size => new(6.4f, 2.2f, 8.8f);
    protected override Clip Habit => Juggling;
}

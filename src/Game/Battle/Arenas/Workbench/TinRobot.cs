using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.Workbench;

/// <summary>It greets everybody with its own head, which it sways like a hat.</summary>
[Resource("Arenas/TinRobot")]
sealed class TinRobot : Belonging<TinRobotModel>
{
    static readonly Clip Greeting = new Clip("greeting") { IsEndless = true }
        .Turn(TinRobotModel.Hat, [(0, new(0, 0, -3)), (0.9f, new(0, 0, 4)), (1.8f, new(0, 0, -3))])
        .Turn(TinRobotModel.Neck, [(0, new(0, 0, 7)), (0.45f, new(0, 0, -7)), (0.9f, new(0, 0, 7)), (1.35f, new(0, 0, -7)), (1.8f, new(0, 0, 7))]);

    protected override Vector3 Size => new(6.4f, 2.2f, 8.8f);
    protected override Clip Habit => Greeting;
}

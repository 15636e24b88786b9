using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.Workbench;

/// <summary>Somebody has not finished it yet. It does not mind, and waves with the arm that it has.</summary>
[Resource("Arenas/TinRobot")]
sealed class TinRobot : Belonging<TinRobotModel>
{
    protected override Vector3 Size => new(6.4f, 2.2f, 8.8f);
    protected override string Head => TinRobotModel.Head;
}

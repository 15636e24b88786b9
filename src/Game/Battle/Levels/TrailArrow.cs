using Game.Ai.Navigation;
using Game.Battle.Lessons;
using Game.Combat;

namespace Game.Battle.Levels;

/// <summary>Shows the way to the nearest enemy, when the player has met nobody for a while.</summary>
public sealed class TrailArrow : VComponent
{
    /// <summary>Seconds.</summary>
    const float Patience = 10, Interval = 0.5f;

    /// <summary>Metres: so near he has met him; how far ahead of the tank the arrow lies, and how far down the way it points.</summary>
    const float Meeting = 11, Ahead = 3, Hop = 0.3f, High = 0.35f, Reach = 4;

    readonly List<Vector3> path = [];
    double metAt, nextLook;
    Vector3 way;

    /// <summary>What is seen of it.</summary>
    public required SceneObject Look { get; init; }

    protected override void OnUpdate()
    {
        if (TeachStep.currentTeachStep != null || NetGameController.instance is not { state: GameState.InGame }
            || BaseCampObject.localCampObject is not NetTankBody { hp: > 0 } player)
            metAt = Time.Now;
        else if (Time.Now > nextLook)
        {
            nextLook = Time.Now + Interval;
            Search(player.Object.Position);
        }
    }

    protected override void OnLateUpdate()
    {
        Look.SetActive(Time.Now - metAt > Patience && way != default);
        if (!Look.IsActive || BaseCampObject.localCampObject is not { } player)
            return;
        Object.Position = player.Object.Position + way * (Ahead + Hop * MathF.Abs(MathF.Sin((float)Time.Now * 4))) + new Vector3(0, High, 0);
        Object.Rotation = Space.Slerp(Object.Rotation, Space.Look(way), 8 * Time.Delta);
    }

    void Search(Vector3 here)
    {
        if (GameOverDetector.Instance?.Enemies.MinBy(enemy => Vector3.DistanceSquared(here, enemy.Object.Position)) is not { } enemy
            || Vector3.Distance(here, enemy.Object.Position) < Meeting)
        {
            metAt = Time.Now;
            return;
        }
        var goal = enemy.Object.Position;
        if (NavGround.instance?.FindPath(here, goal, path) == true)
            goal = path.Find(corner => Vector3.Distance(here, corner) > Reach) is var corner && corner != default ? corner : goal;
        way = ((goal - here) with { Y = 0 }).Normalised();
    }
}

using Game.Ai.Navigation;
using Game.Battle.Lessons;
using Game.Combat;

namespace Game.Battle.Levels;

/// <summary>
/// Shows the way to the nearest enemy, when the player has met nobody for a while. It lies on that way, some metres ahead. Who hides is not given away.
/// </summary>
public sealed class TrailArrow : VComponent
{
    /// <summary>Seconds.</summary>
    const float Patience = 10, Interval = 0.25f;

    /// <summary>Metres: so near he has met him; how far down the way the arrow lies, how it hops there, and how high.</summary>
    const float Meeting = 11, Ahead = 3, Hop = 0.3f, High = 0.35f;

    /// <summary>How eagerly it follows the way, for each second.</summary>
    const float Speed = 8;

    readonly List<Vector3> path = [];
    double metAt, nextLook;
    Vector3 offset, wantedOffset, way;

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
        var (wasSeen, isSeen) = (Look.IsActive, Time.Now - metAt > Patience && way != default);
        Look.SetActive(isSeen);
        if (!isSeen || BaseCampObject.localCampObject is not { } player)
            return;
        var share = wasSeen ? Speed * Time.Delta : 1;
        offset = Space.Lerp(offset, wantedOffset, share);
        Object.Position = player.Object.Position + offset + way * (Hop * MathF.Abs(MathF.Sin((float)Time.Now * 4))) + new Vector3(0, High, 0);
        Object.Rotation = Space.Slerp(Object.Rotation, Space.Look(way), share);
    }

    void Search(Vector3 here)
    {
        var enemy = GameOverDetector.Instance?.Enemies.Where(static enemy => enemy.Object.Find<Lurking>() == null)
            .MinBy(enemy => Vector3.DistanceSquared(here, enemy.Object.Position));
        if (enemy == null || Vector3.Distance(here, enemy.Object.Position) < Meeting)
            metAt = Time.Now;
        else if (NavGround.instance is { } ground && FindWay(ground, here, enemy.Object.Position))
        {
            (var place, way) = NavGround.Follow(path, Ahead);
            wantedOffset = place - here;
        }
        else
            way = default;
    }

    /// <summary>To an enemy whom nobody can reach, such as one on a tower, it leads as near as one can get.</summary>
    bool FindWay(NavGround ground, Vector3 here, Vector3 enemy) =>
        ground.FindPath(here, enemy, path) || ground.FindPath(here, ground.NearestOn(ground.IslandAt(ground.Nearest(here)), enemy), path);
}

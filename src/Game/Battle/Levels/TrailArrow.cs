using Game.Ai.Navigation;
using Game.Battle.Lessons;
using Game.Combat;

namespace Game.Battle.Levels;

/// <summary>
/// Shows the way to what the player looks for, when he has not found it for a while: in levels that is the nearest enemy. It lies on that way, some metres
/// ahead. Who hides is not given away.
/// </summary>
public sealed class TrailArrow : VComponent
{
    /// <summary>Seconds from one look for the way to the next.</summary>
    const float Interval = 0.25f;

    /// <summary>Metres: how far down the way the arrow lies, how it hops there, and how high.</summary>
    const float Ahead = 3, Hop = 0.3f, High = 0.35f;

    /// <summary>How eagerly it follows the way, for each second.</summary>
    const float Speed = 8;

    /// <summary>Where one stands who can't reach an enemy: at this share of <see cref="Meeting"/> from him, on one of so many sides.</summary>
    const float StandOff = 0.8f;
    const int Sides = 12;

    /// <summary>Metres round the middle of a tank that belong to it.</summary>
    const float TankRoom = 1.5f;

    /// <summary>From the ground to the guns of tanks.</summary>
    static readonly Vector3 Muzzle = new(0, 0.8f, 0);

    readonly List<Vector3> path = [];
    double metAt, nextLook;
    Vector3 offset, wantedOffset, way;

    /// <summary>What the player looks for, from where he is; null if there is nothing.</summary>
    public Func<Vector3, Vector3?> FindGoal { get; init; } = static here => GameOverDetector.Instance?.Enemies
        .Where(static enemy => enemy.Object.Find<Lurking>() == null).MinBy(enemy => Vector3.DistanceSquared(here, enemy.Object.Position))?.Object.Position;

    /// <summary>So near he has found it, in metres, if no wall is between them.</summary>
    public float Meeting { get; init; } = 11;

    /// <summary>Seconds for which he looks about first.</summary>
    public float Patience { get; init; } = 10;

    /// <summary>What is seen of it.</summary>
    public SceneObject Look { get; private set; } = null!;

    protected override void OnCreate() => Look = Object.Add(new SceneObject("look", active: false) { LeadArrowModel.Lay() });

    protected override void OnUpdate()
    {
        if (TeachStep.currentTeachStep != null || NetGameController.instance is not { state: GameState.InGame }
            || NetTankBody.Player is not { } player)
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
        if (FindGoal(here) is not { } goal || Vector3.Distance(here, goal) < Meeting && IsFree(here, goal))
            metAt = Time.Now;
        else if (Time.Now - metAt > Patience && NavGround.instance is { } ground && FindWay(ground, here, goal))
        {
            (var place, way) = NavGround.Follow(path, Ahead);
            wantedOffset = place - here;
        }
        else
            way = default;
    }

    /// <summary>To an enemy whom nobody can reach, such as one on a tower, it leads to where one can fire at him, or else as near as one can get.</summary>
    bool FindWay(NavGround ground, Vector3 here, Vector3 enemy)
    {
        if (ground.FindPath(here, enemy, path))
            return true;
        var island = ground.IslandAt(ground.Nearest(here));
        return ground.FindPath(here, FiringPlace(ground, island, here, enemy) ?? ground.NearestOn(island, enemy), path);
    }

    /// <summary>The nearest place round an enemy from which nothing but he is in the way of a shell.</summary>
    Vector3? FiringPlace(NavGround ground, int island, Vector3 here, Vector3 enemy)
    {
        var (nearest, shortest) = (null as Vector3?, float.MaxValue);
        for (var yaw = 0; yaw < 360; yaw += 360 / Sides)
        {
            var place = ground.NearestOn(island, enemy + Vector3.Transform(new(0, 0, Meeting * StandOff), Space.Turn(0, yaw)));
            var way = Vector3.Distance(here, place);
            if (way < shortest && Vector3.Distance(place, enemy) < Meeting && IsFree(place, enemy))
                (nearest, shortest) = (place, way);
        }
        return nearest;
    }

    /// <summary>Whether a shell can fly from one place to a tank at another.</summary>
    static bool IsFree(Vector3 from, Vector3 to) =>
        !World.Ray(from + Muzzle, to - from, out _, Layer.Default, Math.Max(0, Vector3.Distance(from, to) - TankRoom), triggers: false);
}

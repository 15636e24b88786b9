using Game.Battle.Lessons;
using Game.Battlefield.Props;
using Game.Combat;

namespace Game.Battle.Levels;

/// <summary>
/// Shows the way to what the player looks for, when he has not found it for a while: in levels that is the nearest enemy. It lies on that way, some metres
/// ahead, and leads over the <see cref="Detour"/> if there is one. Who hides is not given away, and nobody is sent into a light that burns.
/// </summary>
public sealed class TrailArrow : VComponent
{
    /// <summary>Seconds from one look for the way to the next.</summary>
    const float Interval = 0.25f;

    /// <summary>
    /// Metres: how far down the way the arrow lies, and how much farther if that leads up the screen, where the player's strip would cover it; how it hops there, and how high.
    /// </summary>
    const float Ahead = 3, PastStrip = 2.2f, Hop = 0.3f, High = 0.42f;

    /// <summary>Metres beyond it that nothing burns, as a tank needs some to stop; and from how near one has been somewhere.</summary>
    const float Beyond = 2, Near = 4;

    /// <summary>Degrees to which a way still counts as straight.</summary>
    const float Straight = 12;

    /// <summary>How eagerly it follows the way, for each second.</summary>
    const float Speed = 8;

    readonly ShownWay shown = new();
    double metAt, nextLook;
    Vector3 offset, wantedOffset, way;
    int passed;

    /// <summary>What the player looks for, from where he is; null if there is nothing. In a level it is an enemy.</summary>
    public Func<Vector3, Vector3?>? FindGoal { get; init; }

    /// <summary>So near he has found it, in metres.</summary>
    public float Meeting { get; init; } = 11;

    /// <summary>Where it leads on the way up the map, one after the other, if there is a better way than the shortest.</summary>
    public IReadOnlyList<Vector3> Detour { get; init; } = [];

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
        var goal = FindGoal != null ? FindGoal(here) : NearestEnemy(here);
        if (goal == null || HasMet(here, goal.Value))
            metAt = Time.Now;
        (var place, way) = goal != null && Time.Now - metAt > Patience ? Follow(here, Next(here, goal.Value)) : (here, default);
        if (BunkerTurret.IsLightBetween(here, place + way * Beyond))
            way = default;
        wantedOffset = place - here;
    }

    /// <summary>Never past a corner: whoever drives straight to the arrow would be stuck there.</summary>
    (Vector3 Place, Vector3 Ahead) Follow(Vector3 here, Vector3 goal)
    {
        var near = shown.Follow(here, goal, Ahead);
        var up = (near.Place - here).Normalised().Z;
        return up > 0 && shown.Follow(here, goal, Ahead + PastStrip * up) is var far && Space.Angle((far.Place - here) with { Y = 0 }, far.Ahead with { Y = 0 }) < Straight ? far : near;
    }

    /// <summary>Below him, the picture ends nearer to him than above and beside him.</summary>
    bool HasMet(Vector3 here, Vector3 goal) => Vector3.Distance(here, goal) < Meeting && (goal.Z > here.Z || !ScreenPlace.IsOutside(goal)) && shown.IsFound(here, goal);

    /// <summary>Who is behind a gate has time until that opens, however near he is.</summary>
    Vector3? NearestEnemy(Vector3 here)
    {
        var places = GameOverDetector.Instance?.Enemies.Where(static enemy => enemy.Object.Find<Lurking>() == null)
            .Select(static enemy => (Vector3?)enemy.Object.Position).OrderBy(place => Vector3.DistanceSquared(here, place!.Value)).ToArray() ?? [];
        return places.FirstOrDefault(place => HasMet(here, place!.Value) || shown.LeadsTo(here, place.Value)) ?? places.FirstOrDefault();
    }

    /// <summary>Where to lead him now. Who has taken another way has got past the detour, too.</summary>
    Vector3 Next(Vector3 here, Vector3 goal)
    {
        while (passed < Detour.Count && (here.Z > Detour[passed].Z || Vector3.Distance(here, Detour[passed]) < Near))
            passed++;
        return passed < Detour.Count && goal.Z > Detour[0].Z ? Detour[passed] : goal;
    }
}

using Game.Battlefield.Props;
using Game.Combat;
using Game.Devices.Traps;

namespace Game.Ai.Navigation;

/// <summary>Knows the ways through a battlefield. It lies on the object of the map: what is asked and answered is in the scene.</summary>
public sealed class NavGround : VComponent
{
    [field: ThreadStatic] public static NavGround? instance { get => field.Alive(); private set; }

    /// <summary>The ways that players are shown. They are those of all others, unless the map has a ground of its own for them.</summary>
    [field: ThreadStatic] public static NavGround? ForPlayers { get => field.Alive() ?? instance; private set; }

    /// <summary>Whether this is that ground.</summary>
    public bool IsForPlayers { get; init; }

    /// <summary>What everybody fights for, if there is something: the computer's drivers go there more often than elsewhere.</summary>
    public List<Vector3> Goals { get; } = [];

    public required IGroundShape Shape { get; init; }

    NavMesh? mesh, slimMesh;

    /// <summary>Counts how often the ways have changed. Numbers of grounds are good as long as it stays the same.</summary>
    public int Version { get; private set; }

    NavMesh Mesh => mesh ??= NavMesh.Build([.. Shape.Solids, .. Things()]);

    /// <summary>Something has gone that was in the way, or stands there now, or the ground itself has changed.</summary>
    public void Renew() => (mesh, slimMesh, Version) = (null, null, Version + 1);

    /// <summary>The way as corners, of which the first is the start. False if there is none.</summary>
    /// <param name="isSlim">Whether it may lead through gaps in which others would be stuck: see <see cref="BaseTankBody.IsSlim"/>.</param>
    public bool FindPath(Vector3 from, Vector3 to, List<Vector3> path, bool isSlim = false)
    {
        var isThere = MeshFor(isSlim).FindPath(Object.PointToLocal(from), Object.PointToLocal(to), path);
        for (var i = 0; i < path.Count; i++)
            path[i] = Object.PointToWorld(path[i]);
        return isThere;
    }

    /// <summary>How long a way is, in metres.</summary>
    public static float LengthOf(List<Vector3> path)
    {
        var length = 0f;
        for (var i = 1; i < path.Count; i++)
            length += Vector3.Distance(path[i - 1], path[i]);
        return length;
    }

    /// <summary>Where one is after so many metres of a way, and where it leads there; nowhere if it has no length.</summary>
    public static (Vector3 Place, Vector3 Ahead) Follow(List<Vector3> path, float metres)
    {
        var (place, ahead) = (path[0], Vector3.Zero);
        for (var i = 1; i < path.Count && metres > 0; i++)
        {
            var part = path[i] - path[i - 1];
            var length = part.Length();
            place = path[i - 1] + part * Math.Min(1, metres / length);
            ahead = (part with { Y = 0 }).Normalised();
            metres -= length;
        }
        return (place, ahead);
    }

    /// <summary>The place nearest to another one where a tank can stand; that place itself if there is none.</summary>
    public Vector3 Nearest(Vector3 place) => Mesh.Nearest(Object.PointToLocal(place), float.MaxValue, out var point) ? Object.PointToWorld(point) : place;

    /// <inheritdoc cref="NavMesh.IslandAt"/>
    public int IslandAt(Vector3 place, bool isSlim = false) => MeshFor(isSlim).IslandAt(Object.PointToLocal(place));

    /// <inheritdoc cref="NavMesh.IslandNear"/>
    public int IslandNear(Vector3 place, bool isSlim = false) => MeshFor(isSlim).IslandNear(Object.PointToLocal(place));

    /// <inheritdoc cref="NavMesh.NearestOn"/>
    public Vector3 NearestOn(int island, Vector3 place, bool isSlim = false) => Object.PointToWorld(MeshFor(isSlim).NearestOn(island, Object.PointToLocal(place)));

    /// <summary>Any place to which one can drive from another one.</summary>
    public Vector3 AnyPlace(Vector3 from, bool isSlim = false) => MeshFor(isSlim).AnyPlace(Object.PointToLocal(from), out var place) ? Object.PointToWorld(place) : from;

    /// <summary>Any place on the largest ground that there is.</summary>
    public Vector3 AnyPlace() => Mesh.AnyPlace(out var place) ? Object.PointToWorld(place) : Object.Position;

    protected override void OnCreate()
    {
        if (IsForPlayers)
            ForPlayers = this;
        else
            (instance, ForPlayers) = (this, null);
        Obstacle.Changed += Renew;
    }

    protected override void OnDestroy() => Obstacle.Changed -= Renew;

    /// <summary>Whoever thinks here will ask soon: now nobody is disturbed yet.</summary>
    protected override void OnStart() => _ = Mesh;

    /// <summary>Most grounds have no gaps, and so are the same for all.</summary>
    NavMesh MeshFor(bool isSlim) => !isSlim ? Mesh : slimMesh ??= Shape.Gaps.ToArray() is { Length: > 0 } gaps ? NavMesh.Build([.. Shape.Solids, .. Things()], gaps) : Mesh;

    /// <summary>What stands on the map and does not give way, also if it has been put there beside it.</summary>
    IEnumerable<NavSolid> Things() => (Object.Parent ?? Object).FindAllBelow<Obstacle>().Select(thing => SolidOf(thing.Object, thing.Size)).Concat(Traps());

    /// <summary>Nobody drives into a mousetrap that he sees. Players see all of them.</summary>
    IEnumerable<NavSolid> Traps() => (Object.Parent ?? Object).FindAllBelow<NetAntiTankMain>().Where(trap => IsForPlayers || !trap.IsTempting)
        .Select(trap => SolidOf(trap.Object, new(MousetrapModel.Width, 0, MousetrapModel.Length)));

    NavSolid SolidOf(SceneObject thing, Vector3 size)
    {
        var (place, ahead) = (Object.PointToLocal(thing.Position), thing.Forward);
        return NavSolid.Box(place, Vector3.Max(size * thing.Scale, new(NavSolid.Least)), float.RadiansToDegrees(MathF.Atan2(ahead.X, ahead.Z)), isDrivable: false);
    }
}

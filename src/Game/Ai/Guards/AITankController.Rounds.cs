using Game.Ai.Navigation;

namespace Game.Ai.Guards;

// Its rounds.
public sealed partial class AITankController
{
    /// <summary>So near it has reached a point, in metres.</summary>
    const float REACH_POINT_RANGE = 0.5f;

    /// <summary>Seconds that it rests at the end of a way, or before it looks for another one.</summary>
    const float Rest = 2;

    /// <summary>It is stuck if it has not come so far since one has last looked, in metres.</summary>
    const float LeastProgress = 1;

    /// <summary>So near to a corner, a way round something takes its place, in metres.</summary>
    const float NearCorner = 2;

    /// <summary>What it touches is a wall if that is steeper than 50 degrees.</summary>
    static readonly float wallSlope = MathF.Cos(float.DegreesToRadians(50));

    readonly List<Vector3> pathPoints = [];

    /// <summary>Where it is on its way; -1 without one.</summary>
    int pointIndex = -1;

    int wayIndex;
    float delayFindPath = Rest, lastLocationTime = 1;
    Vector3 lastTimeLocation;
    (Vector3 Place, Vector2 Way, double Since)? post;

    public PatrolType patrolType { get; set; } = PatrolType.RectPatrol;

    /// <summary>For a patrol from point to point; after the last comes the first.</summary>
    public IReadOnlyList<SceneObject> wayPoints { get; init; } = [];

    /// <summary>Around its post: seconds until it turns elsewhere, how far it goes to each side, in metres, and whether it heeds that.</summary>
    public float randomMoveTimeInterval { get; init; } = 2;

    /// <inheritdoc cref="randomMoveTimeInterval"/>
    public Vector2 inRegion { get; init; } = new(2, 2);

    /// <inheritdoc cref="randomMoveTimeInterval"/>
    public bool keepInRegion { get; init; } = true;

    void MakeRounds()
    {
        if (patrolType == PatrolType.NavPathPatrol)
            Patrol();
        else if (patrolType == PatrolType.RectPatrol)
            RectPatrol();
        else
            WayPointsPatrol();
    }

    /// <summary>To any place on the map, and after a rest to another one.</summary>
    void Patrol()
    {
        if (delayFindPath > 0)
        {
            delayFindPath -= Time.Step;
            return;
        }
        if (IsStuck(seconds: 1))
            pointIndex = -1;
        if (pointIndex < 0 && !GetNewPath(GetRandomPos()))
            return;
        if (!DriveTo(pathPoints[pointIndex]) || ++pointIndex < pathPoints.Count)
            return;
        (pointIndex, delayFindPath) = (-1, Rest);
    }

    /// <summary>Whether something keeps it where it is. To be asked in each step of a way.</summary>
    /// <param name="seconds">From one look to the next.</param>
    bool IsStuck(float seconds)
    {
        lastLocationTime -= Time.Step;
        if (lastLocationTime >= 0)
            return false;
        var isStuck = Vector3.Distance(Object.Position, lastTimeLocation) < LeastProgress;
        (lastLocationTime, lastTimeLocation) = (seconds, Object.Position);
        return isStuck;
    }

    /// <summary>Plans a way. If there is none, it tries again later.</summary>
    bool GetNewPath(Vector3 target)
    {
        pathPoints.Clear();
        var isThere = NavGround.instance?.FindPath(Object.Position, target, pathPoints, TankBody!.IsSlim) == true && pathPoints.Count > 0;
        (pointIndex, delayFindPath) = isThere ? (0, 0) : (-1, Rest);
        return isThere;
    }

    /// <summary>Anywhere on the map, or in one of the zones that all fight for.</summary>
    Vector3 GetRandomPos() => NavGround.instance is not { } ground ? Object.Position
        : ground.Goals.Count == 0 ? ground.AnyPlace(Object.Position, TankBody!.IsSlim)
        : ground.Nearest(Chance.Of(ground.Goals) + new Vector3(Chance.Between(-3f, 3), 0, Chance.Between(-2f, 2)));

    /// <summary>To and fro around where it has stood at first.</summary>
    void RectPatrol()
    {
        var (place, way, since) = post ?? (Object.Position, AnyWay(), Time.Now);
        if (Time.Now - since >= randomMoveTimeInterval)
            (way, since) = (AnyWay(), Time.Now);
        if (keepInRegion)
            way = new(Inwards(way.X, Object.Position.X - place.X, inRegion.X), Inwards(way.Y, Object.Position.Z - place.Z, inRegion.Y));
        post = (place, way, since);
        TankBody!.ApplyMoveTowards(way, 1);

        static float Inwards(float way, float offset, float most) => Math.Abs(offset) > most ? -MathF.CopySign(way, offset) : way;
    }

    void WayPointsPatrol()
    {
        if (wayPoints.Count > 0 && DriveTo(wayPoints[wayIndex].Position))
            wayIndex = (wayIndex + 1) % wayPoints.Count;
    }

    /// <summary>Whether it is there.</summary>
    bool DriveTo(Vector3 place)
    {
        var way = (place - Object.Position).XZ_To_Vector2();
        TankBody!.ApplyMoveTowards(way.Normalised(), 1);
        return way.Length() < REACH_POINT_RANGE;
    }

    /// <summary>It has driven against something: it goes round that.</summary>
    void IContactListener.OnContactBegin(in Contact contact)
    {
        for (var i = 0; i < contact.Count; i++)
            if (contact[i] is var touch && touch.Normal.Y < wallSlope && Vector3.Dot(touch.Normal, Object.Forward) < 0)
            {
                FixPath(touch.Point);
                return;
            }
    }

    /// <summary>Leads it aside, away from what it touches, and a little ahead.</summary>
    void FixPath(Vector3 contactPoint)
    {
        if (pointIndex < 0 || pointIndex >= pathPoints.Count)
            return;
        var away = Vector3.Transform(Object.Position - contactPoint, Quaternion.Inverse(Object.Rotation));
        away = new Vector3(away.X, 0, Math.Abs(away.X) * 0.5f).Normalised();
        var detour = Object.Position + Vector3.Transform(away, Object.Rotation);
        if (Vector3.Distance(detour, pathPoints[pointIndex]) < NearCorner)
            pathPoints[pointIndex] = detour;
        else
            pathPoints.Insert(pointIndex, detour);
    }
}

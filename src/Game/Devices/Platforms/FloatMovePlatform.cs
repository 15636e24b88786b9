using Game.Combat;
using Game.Combat.Frames;

namespace Game.Devices.Platforms;

/// <summary>
/// Shuttles between two blocks of a built map, and takes along what stands on it. It lies below the first of them. Its place comes from the clock of the
/// battle, so that all see it in the same one. For whoever plays alone, its clock stands still until he is aboard, or waits at the other end.
/// </summary>
public sealed class FloatMovePlatform : Component, ITriggerListener
{
    /// <summary>In metres and seconds: how it sets off and brakes, how fast it goes, and how far it comes in doing so.</summary>
    const float a = 4, v = 4, al = 4;

    /// <summary>Seconds at each end.</summary>
    const float tPause = 1;

    /// <summary>
    /// From how near one calls it to the other shore, in metres. And the seconds after which it leaves all the same: somebody may wait for it
    /// half way, or want to go back with it.
    /// </summary>
    const float Call = 10, Patience = 10, Stay = 30;

    /// <summary>Of a tank that looks as if it were aboard, seen from its foot, a metre above the ground.</summary>
    static readonly Vector3[] Corners = [new(0.6f, 1, 0.8f), new(-0.6f, 1, 0.8f), new(0.6f, 1, -0.8f), new(-0.6f, 1, -0.8f)];

    Vector3 start, end, way;
    float dis, t0, t1, idle;
    bool moving, hasBrought;

    /// <summary>Steps for which its clock has stood still.</summary>
    int late;

    /// <summary>Rings before it leaves.</summary>
    public required Bell Bell { get; init; }

    /// <summary>Whether it lies at an end until somebody comes aboard, or calls it.</summary>
    public bool IsWaiting { get; private set; }

    Body platformRigidbody => field ??= Object.Get<Body>();

    /// <summary>Seconds from one end to the other, with the pause there.</summary>
    public float Leg => t0 + t1 + t0 + tPause;

    /// <summary>Its block has been put into a battle.</summary>
    /// <param name="isStartPos">Whether it is the first one of the two: the other one has no platform of its own.</param>
    public void OnPutInScene(bool isStartPos) => Object.SetActive(isStartPos);

    /// <summary>Sets off, once both blocks stand where they belong. Whoever plays alone finds it at the first one, with all that stands on it.</summary>
    public void Init(SceneObject startTrans, SceneObject endTrans)
    {
        (start, end, moving) = (startTrans.Position, endTrans.Position, true);
        dis = Vector3.Distance(start, end);
        (t0, t1) = al <= dis ? (1f, (dis - al) / v) : (MathF.Sqrt(dis / 4), 0f);
        late = Loner == null ? 0 : NetFrame.CurrentFrame - 2 * Steps(Leg) + Steps(tPause);
    }

    /// <summary>Its block is taken out of the battle: it lies on it again.</summary>
    public void OnRecycleInGameScene()
    {
        moving = false;
        Object.LocalPosition = default;
        Object.SetActive(true);
    }

    protected override void OnFixedUpdate()
    {
        if (!moving)
            return;
        var steps = Steps(Leg);
        var (from, to) = (NetFrame.CurrentFrame - late) / steps % 2 == 0 ? (start, end) : (end, start);
        var pause = Steps(tPause);
        var rest = (NetFrame.CurrentFrame - late) % steps - (steps - pause);
        IsWaiting = rest >= 0 && !IsDue(to, from);
        if (IsWaiting)
            late += rest + 1; // and the pause begins anew
        else if (rest == 1)
            Bell.Ring();
        if (rest == -pause)
            (idle, hasBrought) = (0, IsAboard && !hasBrought); // neither who jumps on in the last moment, nor who is carried back
        var place = from + (to - from).Normalised() * Math.Min(WayAfter((NetFrame.CurrentFrame - late) % steps * Time.Step), dis);
        way = place - Object.Position;
        platformRigidbody.MoveTo(place);
    }

    /// <summary>Whole ones: else a rounded second would throw it to the other end.</summary>
    static int Steps(float seconds) => (int)MathF.Round(seconds / Time.Step);

    /// <summary>Who plays alone, as long as he lives.</summary>
    static NetTankBody? Loner => Network.IsServer && !Network.IsClient ? NetTankBody.Player : null;

    /// <summary>Whether he stands on it, with no corner of his tank still on the shore.</summary>
    bool IsAboard => Loner is { } player && Vector3.Abs(player.Object.Position - Object.Position) is { X: < PlatformModel.Size / 2, Y: < 1, Z: < PlatformModel.Size / 2 }
        && !Corners.Any(corner => IsAshore(player.Object.PointToWorld(corner)));

    bool IsAshore(Vector3 place) => World.Ray(place, -Vector3.UnitY, out var hit, Layer.Default, 2, triggers: false) && hit.Body != platformRigidbody;

    /// <summary>Whether it leaves an end where it lies. Whom it has brought there may stay aboard for a while.</summary>
    bool IsDue(Vector3 here, Vector3 there)
    {
        if (Loner is not { } player)
            return true;
        idle += Time.Step;
        if (IsAboard)
            return !hasBrought || idle > Stay;
        hasBrought = false;
        var (toHere, toThere) = (Vector3.Distance(player.Object.Position, here), Vector3.Distance(player.Object.Position, there));
        return toThere < toHere && toThere < Call || toHere > Call && idle > Patience;
    }

    /// <summary>Physics carry all that stands on it. But to the server a guest's tank would be too fast, if nobody spoke for it.</summary>
    void ITriggerListener.OnTriggerStay(Collider other)
    {
        if (Network.IsServer && moving && BaseTankBody.Of(other) is NetTankBody { IsHeldObject: false } guest)
            guest.ConveyorMove(way);
    }

    /// <summary>Metres from where it has set off.</summary>
    float WayAfter(float t)
    {
        var first = a * t0 * t0 / 2;
        if (t < t0)
            return a * t * t / 2;
        if (t < t0 + t1)
            return first + (t - t0) * v;
        var braking = t - t0 - t1;
        return braking < t0 ? first + v * t1 + braking * (v - a * braking / 2) : dis;
    }
}

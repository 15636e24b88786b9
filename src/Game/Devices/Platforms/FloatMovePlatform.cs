using Game.Combat;
using Game.Combat.Frames;

namespace Game.Devices.Platforms;

/// <summary>
/// Shuttles between two blocks of a built map, and takes along what stands on it. It lies below the first of them. Its place comes from the clock of the
/// battle, so that all see it in the same one.
/// </summary>
public sealed class FloatMovePlatform : Component, ITriggerListener
{
    /// <summary>In metres and seconds: how it sets off and brakes, how fast it goes, and how far it comes in doing so.</summary>
    const float a = 4, v = 4, al = 4;

    /// <summary>Seconds at each end.</summary>
    const float tPause = 1;

    Vector3 start, end, way;
    float dis, t0, t1;
    bool moving;

    Body platformRigidbody => field ??= Object.Get<Body>();

    /// <summary>Seconds from one end to the other, with the pause there.</summary>
    public float Leg => t0 + t1 + t0 + tPause;

    /// <summary>Its block has been put into a battle.</summary>
    /// <param name="isStartPos">Whether it is the first one of the two: the other one has no platform of its own.</param>
    public void OnPutInScene(bool isStartPos) => Object.SetActive(isStartPos);

    /// <summary>Sets off, once both blocks stand where they belong.</summary>
    public void Init(SceneObject startTrans, SceneObject endTrans)
    {
        (start, end, moving) = (startTrans.Position, endTrans.Position, true);
        dis = Vector3.Distance(start, end);
        (t0, t1) = al <= dis ? (1f, (dis - al) / v) : (MathF.Sqrt(dis / 4), 0f);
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
        var steps = (int)MathF.Round(Leg / Time.Step); // whole ones: else a rounded second would throw it to the other end
        var (from, to) = NetFrame.CurrentFrame / steps % 2 == 0 ? (start, end) : (end, start);
        var place = from + (to - from).Normalised() * Math.Min(WayAfter(NetFrame.CurrentFrame % steps * Time.Step), dis);
        way = place - Object.Position;
        platformRigidbody.MoveTo(place);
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

namespace Game.Combat.Driving;

/// <summary>
/// Lies on a device that a shot sets off. Who points beside it means it, or a level shot would fly over; and so does who fires with a key, if the hull of his tank
/// points there: see <see cref="Aim"/>.
/// </summary>
public sealed class Bullseye : Component
{
    /// <summary>Metres in a step from which on it has not moved, but been put elsewhere; and the share of each step in what is known of its way.</summary>
    const float Leap = 0.5f, Smoothing = 0.1f;

    /// <summary>So high is at most what lies on the ground, in metres.</summary>
    const float Flat = 0.6f;

    /// <summary>Metres per second. Its body does not know of belts.</summary>
    Vector3 velocity;
    Vector3 last;

    [field: ThreadStatic] internal static List<Bullseye> All => field ??= [];

    /// <summary>So high above its foot one hits it, in metres.</summary>
    public float Height { get; init; } = 0.5f;

    /// <summary>So near its middle somebody points who means it, in metres.</summary>
    public float Beside { get; init; } = 1.7f;

    /// <summary>Whether another shot would do nothing now.</summary>
    public Func<bool> IsSpent { get; init; } = static () => false;

    /// <summary>How far around it enemies are hurt, in metres. If it is more than 0, who fires with a key means it as soon as one of them is beside it.</summary>
    public float Blast { get; set; }

    /// <summary>All that one can see of it. It is asked for in each frame.</summary>
    ModelView[] Parts => field ??= [.. Object.FindAllBelow<ModelView>(inactive: true)];

    internal Vector3 Middle => Object.Position + new Vector3(0, Height, 0);

    /// <summary>Where a shell that is fired now meets it.</summary>
    internal Vector3 MiddleFor(Vector3 gun) => Middle + velocity * (Vector3.Distance(gun, Middle) / Config.ShellSpeed);

    /// <summary>What is meant by who points at a part of a device or at the ground beside it.</summary>
    internal static Bullseye? At(Hit hit)
    {
        foreach (var device in All)
            if ((hit.Object.IsIn(device.Object) || Vector3.DistanceSquared(device.Middle, hit.Point) < device.Beside * device.Beside) && !device.IsSpent())
                return device;
        return null;
    }

    /// <summary>The device whose picture is there, however high that is above its foot. What lies flat on the ground does not count: there one fights.</summary>
    /// <param name="reach">Metres to what is solid there.</param>
    internal static Bullseye? SeenAlong(Ray ray, float reach)
    {
        var nearest = null as Bullseye;
        foreach (var device in All)
            foreach (var part in device.Parts)
                if (part.IsActive && part.Bounds is { IsNone: false } room && room.Max.Y > device.Object.Position.Y + Flat
                    && Vector3.Distance(ray.From, room.Center) is var distance && distance < reach && !device.IsSpent()
                    && part.OwnBounds.IsPierced(part.Object.PointToLocal(ray.From), part.Object.PointToLocal(ray.At(distance))))
                    (nearest, reach) = (device, distance);
        return nearest;
    }

    protected override void OnEnable()
    {
        All.Add(this);
        last = Object.Position;
    }

    protected override void OnFixedUpdate()
    {
        var way = Object.Position - last;
        velocity = way.Length() > Leap ? default : Vector3.Lerp(velocity, way / Time.Step, Smoothing);
        last = Object.Position;
    }

    protected override void OnDisable() => All.Remove(this);
}

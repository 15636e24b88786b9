namespace Game.Combat.Driving;

/// <summary>
/// Lies on a device that a shot sets off. Who points beside it means it, or a level shot would fly over; and so does who fires with a key, if the hull of his tank
/// points there: see <see cref="Aim"/>.
/// </summary>
public sealed class Bullseye : Component
{
    [field: ThreadStatic] internal static List<Bullseye> All => field ??= [];

    /// <summary>So high above its foot one hits it, in metres.</summary>
    public float Height { get; init; } = 0.5f;

    /// <summary>So near its middle somebody points who means it, in metres.</summary>
    public float Beside { get; init; } = 1.7f;

    /// <summary>Whether another shot would do nothing now.</summary>
    public Func<bool> IsSpent { get; init; } = static () => false;

    internal Vector3 Middle => Object.Position + new Vector3(0, Height, 0);

    /// <summary>What is meant by who points at a place on the ground.</summary>
    internal static Bullseye? At(Vector3 place)
    {
        foreach (var device in All)
            if (Vector3.DistanceSquared(device.Middle, place) < device.Beside * device.Beside && !device.IsSpent())
                return device;
        return null;
    }

    protected override void OnEnable() => All.Add(this);
    protected override void OnDisable() => All.Remove(this);
}

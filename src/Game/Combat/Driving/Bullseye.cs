namespace Game.Combat.Driving;

/// <summary>Lies on a device that a shot sets off. Who fires with a key means it if the hull of his tank points there: see <see cref="Aim"/>.</summary>
public sealed class Bullseye : Component
{
    [field: ThreadStatic] internal static List<Bullseye> All => field ??= [];

    /// <summary>So high above its foot one hits it, in metres.</summary>
    public float Height { get; init; } = 0.5f;

    /// <summary>Whether another shot would do nothing now.</summary>
    public Func<bool> IsSpent { get; init; } = static () => false;

    internal Vector3 Middle => Object.Position + new Vector3(0, Height, 0);

    protected override void OnEnable() => All.Add(this);
    protected override void OnDisable() => All.Remove(this);
}

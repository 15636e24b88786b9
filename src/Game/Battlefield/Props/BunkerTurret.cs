using Game.Combat.Frames;
using Game.Combat.Lasers;
using Game.Presentation.Audio;

namespace Game.Battlefield.Props;

/// <summary>
/// Lets a laser that stands on the ground burn again and again, straight ahead. Each peer reads from the common clock when, so that all see what burns them;
/// a thread of light shows the way a moment before.
/// </summary>
public sealed class BunkerTurret : Component
{
    /// <summary>Seconds in which it shows where it is going to burn.</summary>
    public const float Warning = 1.1f;

    /// <summary>Metres ahead at which it aims.</summary>
    const float Ahead = 10;

    /// <summary>Later than that, in seconds, a newcomer sees a beam that is open already.</summary>
    const float Late = 0.2f;

    /// <summary>So many seconds before it burns, nobody should still set out through its light.</summary>
    const float LastMoment = 0.4f;

    /// <summary>How strong the thread looks, from 0 to 1, and that which is always there.</summary>
    const float Thread = 0.25f, Ribbon = 0.5f;

    /// <summary>Which shot, counted from the start of the battle, was shown last, and of which the way.</summary>
    int shown = int.MinValue, announced = int.MinValue;

    /// <summary>Seconds until the first shot, and from one to the next.</summary>
    public float startDelay { get; private set; } = 2;

    /// <inheritdoc cref="startDelay"/>
    public float interval { get; init; } = 5;

    /// <summary>Whether the thread of light shows the way all the time, so that one sees where mirrors send it.</summary>
    public bool AlwaysShowsWay { get; set; }

    /// <summary>Whether it clicks before it burns. Of several that burn at the same time, one is enough.</summary>
    public bool IsHeard { get; init; } = true;

    /// <summary>The one on its own object, unless given.</summary>
    public LaserTurret? turret { get; set; }

    /// <summary>How far the beam is from here, in seconds: up to 0 it is open.</summary>
    public float UntilShot { get; private set; }

    [field: ThreadStatic] static List<BunkerTurret> All => field ??= [];

    /// <summary>Whether the way from one place to another leads through a beam that burns, or is about to.</summary>
    public static bool IsLightBetween(Vector3 from, Vector3 to)
    {
        foreach (var bunker in All)
            if (bunker is { UntilShot: < LastMoment, turret.laser: { } laser })
                for (var i = 0; i < laser.Look.Way.Count; i++)
                    if (laser.Look.Way[i] is var (start, end) && Side(start, from, to) * Side(end, from, to) < 0 && Side(from, start, end) * Side(to, start, end) < 0)
                        return true;
        return false;

        static int Side(Vector3 place, Vector3 from, Vector3 to) => MathF.Sign((to.X - from.X) * (place.Z - from.Z) - (to.Z - from.Z) * (place.X - from.X));
    }

    /// <summary>Whether a beam leads over a place, or would if nobody stood in its way there.</summary>
    public static bool IsInLight(Vector3 place)
    {
        const float Near = 1.8f, Beyond = 6;
        foreach (var bunker in All)
            if (bunker.turret?.laser is { } laser)
                for (var i = 0; i < laser.Look.Way.Count; i++)
                {
                    var (start, end) = laser.Look.Way[i];
                    var (way, to) = ((end - start) with { Y = 0 }, (place - start) with { Y = 0 });
                    var share = Math.Clamp(Vector3.Dot(to, way) / way.LengthSquared(), 0, 1 + Beyond / way.Length());
                    if (Vector3.DistanceSquared(to, way * share) < Near * Near)
                        return true;
                }
        return false;
    }

    /// <summary>Fires at once, on this peer.</summary>
    public void TestFire() => turret!.TurretFX(Object.Position + Object.Forward * Ahead);

    /// <summary>Burns no more for so many seconds. Then it begins anew.</summary>
    public void Rest(float seconds)
    {
        turret?.CloseLasers();
        (startDelay, shown, announced) = (NetFrame.CurrentFrame * Time.Step + seconds, int.MinValue, int.MinValue);
    }

    protected override void OnCreate()
    {
        if (turret != null)
            return;
        turret = Object.Get<LaserTurret>();
        (turret.use3DSound, turret.lockTurretDirFlag) = (true, false);
    }

    protected override void OnEnable() => All.Add(this);
    protected override void OnDisable() => All.Remove(this);

    protected override void OnLateUpdate()
    {
        if (turret?.laser is not { } laser)
            return;
        var clock = NetFrame.CurrentFrame * Time.Step - startDelay;
        var shot = (int)MathF.Floor(clock / interval);
        var age = clock - shot * interval;
        UntilShot = age < laser.duration && shot >= 0 ? -age : interval - age;
        if (shot >= 0 && shot > shown)
            Fire(laser, age);
        shown = Math.Max(shown, shot);
        if (laser.IsOpen || age < interval - Warning && !AlwaysShowsWay || shot < announced)
            return;
        announced = shot + 1;
        laser.Aim(interval - age, AlwaysShowsWay ? Ribbon : Thread);
        if (IsHeard)
            BattlefieldSounds.TorchClick.PlayAt(Object.Position);
    }

    void Fire(LaserShell laser, float age)
    {
        if (age >= laser.duration)
            return;
        TestFire();
        if (age > Late)
            After(laser.duration - age, laser.CloseLaser);
    }
}

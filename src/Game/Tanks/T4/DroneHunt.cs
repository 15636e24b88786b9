using Game.Combat.Skills;

namespace Game.Tanks.T4;

/// <summary>
/// The Dragonfly sends its drone up, and burns by way of its mirror what no straight beam reaches. The tank drives faster meanwhile, and the spot of light
/// goes the other way: so it hunts. On the moon nothing holds a drone in the air.
/// </summary>
public sealed class DroneHunt : Skill<Place, Hover>
{
    /// <summary>Metres of the drone above its tank or the target, whichever is higher.</summary>
    const float TH = 8;

    /// <summary>Seconds.</summary>
    const float SKILL_LASER_DURATION = 4, Breath = 0.2f;

    /// <summary>How many times as hard the spot burns as a straight beam: it is hard to keep on somebody, and the gun is silent meanwhile.</summary>
    const float Focus = 2.5f;

    static readonly TankForm Hunting = new() { Speed = 1.3f };

    /// <summary>Its driver sees more from there, so many seconds later.</summary>
    static readonly Vector3 ViewPlace = new(0, 4, 0);
    const float ViewTime = 0.4f;

    DriversView view = null!;

    public required T4Turret Gun { get; init; }
    public required T4Drone Drone { get; init; }

    /// <summary>Where the first beam comes down, while the drone turns it.</summary>
    public Vector3? Light => Drone.Mirror.IsActive && Gun.laser is { IsOpen: true, Look.Way: [.., var last] } ? last.To : null;

    protected override bool GoesOn => IsAtWork;

    protected override Place Aim(Vector2 touch) => Tank.PlaceAt(touch);

    protected override bool Allows(ref Place order) => Tank.CanMean(order.at);

    protected override Hover Answer(in Place order)
    {
        var (tank, target) = (Tank.Object, order.at);
        var ahead = ((target - tank.Position) with { Y = 0 }).Normalised();
        if (ahead == default)
            ahead = (tank.Forward with { Y = 0 }).Normalised();
        var eye = Gun.EyeTowards(ahead);
        var height = MathF.Max(tank.Position.Y, target.Y) + TH;
        var (up, down) = (height - eye.Y, height - target.Y);
        var way = MathF.Max(0, Vector3.Dot(target - eye, ahead)) * up / (up + down * DroneMirror.Stretch);
        return new((eye + ahead * way) with { Y = height }, Space.Degrees(Space.Look(ahead)), SKILL_LASER_DURATION);
    }

    protected override void Do(in Hover deed) => Run(Hunt(deed));

    protected override void OnCreate()
    {
        base.OnCreate();
        view = Tank.Object.Add(new DriversView());
    }

    protected override void OnStart()
    {
        if (World.Gravity == World.MoonGravity)
            Cooldown.Hold();
    }

    IEnumerator<Wait> Hunt(Hover deed)
    {
        using var silent = Gun.fireCD.Hold();
        try
        {
            Gun.CloseLasers();
            yield return Wait.Seconds(Gun.Pad.Play(true));
            Tank.Form = Hunting;
            view.GoTo(ViewPlace, ViewTime);
            var flight = Drone.FlyOutTo(deed.at, Space.Turn(deed.turn));
            Gun.LookUp(deed.at, flight);
            yield return Wait.Seconds(flight + Breath);
            Gun.OpenLasers(deed.seconds, harmless: 2);
            Gun.Focus(Focus);
            yield return Wait.Seconds(deed.seconds + Breath / 2);
            Gun.Focus(1);
            Gun.LookDown();
            silent.Dispose(); // the drone finds home by itself, and its driver's first shot may be here before that
            flight = Drone.FlyBack();
            view.Back(flight);
            yield return Wait.Seconds(flight);
            Tank.Form = TankForm.Usual;
            yield return Wait.Seconds(Gun.Pad.Play(false));
        }
        finally
        {
            Gun.Focus(1);
            Gun.LookDown();
            Tank.Form = TankForm.Usual;
        }
    }
}

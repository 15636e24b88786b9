/*
 * Turns the events of a tank's Health and Chassis into what is seen and heard, and runs its death
 * and return. Suffer darkens the model with each hit survived; Fall handles the fatal one,
 * switches chassis, turret and driver off and starts ComeBack, which later resets everything and
 * switches them on again. This component is not switched off with them, so the routine and the
 * landing effects go on.
 */
using Game.Combat.Effects;
using Game.Combat.Sounds;
using Game.Tanks.Kit;

namespace Game.Battlefield.Trial;

/// <summary>What a tank goes through: it blackens and smokes, blows up, burns for a while, and comes back new where it began.</summary>
public sealed class TankFate : Component
{
    /// <summary>Seconds.</summary>
    const float BurningTime = 4;

    /// <summary>
    /// Taken once at creation; each return leads here, wherever the tank fell.
    /// </summary>
    Vector3 home;
    Quaternion homeTurn;
    SceneObject? smoke;

    public required SceneObject Model { get; init; }
    public required Health Health { get; init; }
    public required Chassis Chassis { get; init; }
    public required Turret Turret { get; init; }
    public required TrackPrints Prints { get; init; }
    public required Component Driver { get; init; }
    public required Color Team { get; init; }

    /// <summary>Some tank has blown up.</summary>
    [field: ThreadStatic] public static event Action<TankFate>? Fell;

    protected override void OnCreate() => (home, homeTurn) = (Object.Position, Object.Rotation);

    protected override void OnEnable()
    {
        Health.Damaged += Suffer;
        Health.Broken += Fall;
        Chassis.Landed += Land;
        Chassis.Splashed += Splash;
    }

    protected override void OnDisable()
    {
        Health.Damaged -= Suffer;
        Health.Broken -= Fall;
        Chassis.Landed -= Land;
        Chassis.Splashed -= Splash;
    }

    void Suffer(float damage)
    {
        ImpactSounds.Steel.PlayAt(Object.Position);
        // With 40% of its health left the soot is 0.55 * 0.6 = 0.33. Only a wreck gets the full 1.
        Model.Get<Soot>().Share = 0.55f * (1 - Health.Share);
        // Smoke starts below 45% but goes only above 60%, so healing around one limit does not
        // make it flicker. The null check keeps it to one cloud.
        if (Health.Share < 0.45f && smoke == null)
            smoke = Template.Make("Effects/Smoke", at: new(0, 0.7f, -0.4f), parent: Object);
    }

    void Fall()
    {
        var death = Template.Make("Effects/TankDeath", at: Object.Position);
        death.Get<Debris>().TeamColor = Team;
        ImpactSounds.LargeExplosion.PlayAt(Object.Position);
        Shake.At(Object.Position, 1.2f);
        Model.Get<Soot>().Share = 1;
        Object.Get<Body>().Velocity += new Vector3(0, 9, 0);
        Object.Get<Body>().AngularVelocity += new Vector3(Chance.Between(-2f, 2), 0, Chance.Between(-2f, 2));
        // Cuts the controls but leaves the body moving, so the wreck still flies up and tumbles.
        Switch(false);
        Fell?.Invoke(this);
        Run(ComeBack());
    }

    IEnumerator<Wait> ComeBack()
    {
        yield return Wait.Seconds(BurningTime);
        // Has to come before the move, to mark the place where the wreck lay.
        Template.Make("Effects/Dust", at: Object.Position);
        (Object.Position, Object.Rotation) = (home + new Vector3(0, 5, 0), homeTurn); // a hand puts it back on the table
        // Otherwise the wreck's speed and spin would go along into the drop from 5 m above home.
        var body = Object.Get<Body>();
        (body.Velocity, body.AngularVelocity) = (default, default);
        Object.FindBelow<SmoothMotion>()!.Restart();
        Clean();
        // Until here Health.Hurt returns at once, so a wreck cannot break a second time. Full
        // health comes before the controls do.
        Health.Restore();
        Switch(true);
    }

    void Switch(bool isAlive)
    {
        Chassis.Stop();
        Chassis.IsEnabled = Turret.IsEnabled = Driver.IsEnabled = isAlive;
    }

    protected override void OnUpdate()
    {
        Prints.Strength = Chassis.IsInWater ? 0 : 1;
        if (smoke != null && !Health.IsGone && Health.Share > 0.6f) // it has healed
            Clean();
    }

    void Clean()
    {
        smoke.Alive()?.Get<EndsItself>().Stop();
        smoke = null;
        Model.Get<Soot>().Share = 0;
    }

    void Land(float speed)
    {
        Template.Make("Effects/Dust", at: Object.Position);
        // Landing at 10 m/s gives volume 0.6 and a shake of 0.3; from 15 m/s the volume stays at
        // 0.9.
        ImpactSounds.Earth.PlayAt(Object.Position, volume: Math.Min(0.9f, speed * 0.06f), pitch: 0.7f);
        Shake.At(Object.Position, Math.Min(0.5f, speed * 0.03f));
    }

    void Splash()
    {
        // One metre ahead when driving forward, one behind in reverse, and at the tank itself when
        // it stands.
        Template.Make("Effects/Splash", at: Object.Position + Object.Forward * Math.Sign(Chassis.Speed));
        Sounds.BattlefieldSounds.Splash.PlayAt(Object.Position);
    }
}

/*
 * Steers a practice tank through its Chassis and Turret. The Wander routine only picks a heading;
 * the fixed update turns it into stick input, stops before obstacles, and aims and fires while the
 * tank is angry. Anger comes from Health.Damaged and runs out by itself. Enabling starts the
 * routine and disabling stops it, so the tank is calm again after each return.
 */
namespace Game.Battlefield.Trial;

/// <summary>Strolls about near its place, and shoots back at the player once it has been hit.</summary>
public sealed class Sparring : Component
{
    /// <summary>Metres.</summary>
    const float Stroll = 7, Sight = 20, Whisker = 3;

    /// <summary>Seconds.</summary>
    const float Grudge = 14, Breath = 1.1f;

    /// <summary>
    /// Metres by which a shot may miss on each ground axis.
    /// </summary>
    const float Scatter = 1.1f;

    Chassis chassis = null!;
    Turret turret = null!;
    Health health = null!;
    Vector3 home;
    Vector2 heading;
    double angryUntil, nextShot;

    public required Player Player { get; init; }

    protected override void OnCreate()
    {
        (chassis, turret, health) = (Object.Get<Chassis>(), Object.Get<Turret>(), Object.Get<Health>());
        home = Object.Position;
    }

    protected override void OnEnable()
    {
        angryUntil = 0;
        health.Damaged += GetAngry;
        Run(Wander());
    }

    protected override void OnDisable()
    {
        health.Damaged -= GetAngry;
        StopRoutines();
    }

    protected override void OnFixedUpdate()
    {
        // Drives at half stick. With something closer than Whisker ahead it stands still until
        // Wander picks another heading.
        chassis.Stick = IsFree(heading) ? heading * 0.5f : default;
        if (Time.Now > angryUntil || !Player.IsActive)
        {
            turret.Aim = Object.Position + Object.Forward * 8 + new Vector3(0, 0.7f, 0);
            return;
        }
        var target = Player.Object.Position + new Vector3(0, 0.5f, 0);
        turret.Aim = target;
        if (Time.Now < nextShot || !Sees(target))
            return;
        // Waits a random part of Breath beyond the reload time, so that its shots do not come in a
        // steady beat.
        nextShot = Time.Now + turret.ReloadTime + Breath * Chance.Next();
        turret.Fire(target + new Vector3(Chance.Between(-Scatter, Scatter), 0, Chance.Between(-Scatter, Scatter)));
    }

    IEnumerator<Wait> Wander()
    {
        while (true)
        {
            var back = home - Object.Position;
            var (sine, cosine) = MathF.SinCos(Chance.Between(0, MathF.Tau));
            // Beyond 7 m from home it heads straight back; otherwise any direction will do.
            heading = back.Length() > Stroll ? new Vector2(back.X, back.Z).Normalised() : new(sine, cosine);
            yield return Wait.Seconds(Chance.Between(0.8f, 2));
            // A calm tank rests between two strolls. An angry one keeps its heading through the
            // second wait and so stays on the move.
            if (Time.Now > angryUntil)
                heading = default;
            yield return Wait.Seconds(Chance.Between(0.3f, 1.6f));
        }
    }

    void GetAngry(float damage)
    {
        // Only the hit that starts the quarrel delays the first shot. Hit at second 20, it fires
        // from 20.7 and stays angry until 34; another hit at 25 moves that to 39 and leaves the
        // next shot alone.
        if (Time.Now > angryUntil)
            nextShot = Time.Now + 0.7f;
        angryUntil = Time.Now + Grudge;
    }

    bool IsFree(Vector2 way) => way == default
        || !World.Ray(Object.Position + new Vector3(0, 0.5f, 0), new(way.X, 0, way.Y), out _, length: Whisker, triggers: true, except: Object.Get<Body>());

    /// <summary>
    /// The first thing on the line from the muzzle must be the player's body, so walls and other
    /// tanks block the view.
    /// </summary>
    bool Sees(Vector3 target) => Vector3.Distance(target, turret.Muzzle) < Sight
        && World.Ray(turret.Muzzle, target - turret.Muzzle, out var hit, [Layer.Default, Layer.Tank], triggers: false, except: Object.Get<Body>())
        && hit.Body == Player.Object.Get<Body>();
}

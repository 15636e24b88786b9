namespace Game.Battlefield.Trial;

/// <summary>
/// Drives a tank where it is told to. It has weight: it gathers speed and brakes, turns in a curve, and keeps its way while it is in the air.
/// Its object stands on the ground.
/// </summary>
public sealed class Chassis : Component, ITriggerListener
{
    /// <summary>Metres per second in a second.</summary>
    const float Push = 13, Brake = 24;

    /// <summary>Degrees per second, and in a second.</summary>
    const float MostTurn = 200, TurnPush = 1100;

    /// <summary>Beyond this angle it would rather go backwards, in degrees, and it changes its mind late.</summary>
    const float Behind = 118, Doubt = 25;

    /// <summary>Seconds: who wants to go farther back than that is turned round.</summary>
    const float LongestRetreat = 0.9f;

    /// <summary>How far the ground under the tracks has to look up: they find no hold on a wall.</summary>
    const float Steepest = 0.6f;

    /// <summary>Metres per second.</summary>
    const float SlideSpeed = 3;

    /// <summary>The share of its speed that is left in water.</summary>
    const float Wading = 0.5f;

    Vector3 way, last, ground;
    float turnSpeed, airTime, upsideDown, retreat;
    bool isReversing, isStuck;
    int pools;

    /// <summary>Where to, x to the right and y forward in the world; its length, from 0 to 1, is the speed.</summary>
    public Vector2 Stick { get; set; }

    /// <summary>Metres per second.</summary>
    public float TopSpeed { get; init; } = 7.5f;

    /// <summary>Forwards, in metres per second.</summary>
    public float Speed { get; private set; }

    /// <summary>By how much it gathers speed, in metres per second in a second.</summary>
    public float Thrust { get; private set; }

    /// <summary>To the right, in degrees per second.</summary>
    public float TurnSpeed => turnSpeed;

    public bool IsOnGround => airTime < 0.06f;

    public bool IsInWater => pools > 0;

    /// <summary>It came down from the air, with so many metres per second.</summary>
    public event Action<float>? Landed;

    /// <summary>It drives into water.</summary>
    public event Action? Splashed;

    Body Body { get; set; } = null!;

    protected override int Weight => 100;

    void ITriggerListener.OnTriggerEnter(Collider other)
    {
        if (other.Object.Layer == Layer.Water && pools++ == 0)
            Splashed?.Invoke();
    }

    void ITriggerListener.OnTriggerExit(Collider other)
    {
        if (other.Object.Layer == Layer.Water)
            pools--;
    }

    /// <summary>Stands still at once.</summary>
    public void Stop() => (Speed, turnSpeed, Stick, way) = (0, 0, default, default);

    protected override void OnCreate() => Body = Object.Get<Body>();

    protected override void OnEnable() => pools = 0;

    protected override void OnFixedUpdate()
    {
        Feel();
        if (airTime == 0)
        {
            Steer();
            way = Object.Forward.OnPlane(ground).Normalised() * (Speed * Time.Step); // along the ground, even if a wall lifts the nose
            if (isStuck)
                way.Y = Math.Min(0, way.Y); // a slope that ends at a wall throws nobody up
        }
        else if (way.Y != 0) // it takes off: from now on it flies by itself, and only its way over the ground goes on
        {
            Body.Velocity += new Vector3(0, way.Y / Time.Step, 0);
            way.Y = 0;
        }
        else if (airTime > 0.2f && Object.Up.Y < 0.9f && Body.Velocity.Length() < 1) // it leans on something, and slides off
            way = (Object.Up with { Y = 0 }) * (SlideSpeed * Time.Step);
        Body.Move(way - Vector3.UnitY * 0.001f); // pressed down a little, or it would hop over each crest
        StandUp();
    }

    /// <summary>Finds out whether there is ground under the tracks.</summary>
    void Feel()
    {
        var isTouching = World.Ray(Object.Position + Object.Up * 0.3f, -Object.Up, out var hit, length: 0.55f, triggers: false, except: Body)
            && hit.Normal.Y > Steepest;
        ground = isTouching ? hit.Normal : Vector3.UnitY;
        if (!isTouching)
            airTime += Time.Step;
        else if (airTime > 0)
        {
            if (airTime > 0.12f)
                Landed?.Invoke(airTime * -World.Gravity.Y);
            airTime = 0;
        }
    }

    void Steer()
    {
        var wish = Math.Min(1, Stick.Length());
        var forward = Object.Forward;
        var angle = wish > 0 ? Angle(new(forward.X, forward.Z), Stick) : 0;
        if (Math.Abs(angle) < 90)
            retreat = 0;
        if (wish > 0)
            isReversing = Math.Abs(angle) > Behind + (isReversing ? -Doubt : Doubt) && (retreat += Time.Step) < LongestRetreat;
        if (isReversing)
            angle -= MathF.CopySign(180, angle);

        var turn = wish > 0 ? Math.Clamp(angle * 7, -MostTurn, MostTurn) : 0;
        turnSpeed = Approach(turnSpeed, turn, TurnPush * Time.Step);
        Object.Rotation *= Space.Turn(0, turnSpeed * Time.Step);

        var aim = wish * TopSpeed * MathF.Max(0.12f, MathF.Cos(float.DegreesToRadians(Math.Min(90, Math.Abs(angle) * 1.1f))));
        aim *= (isReversing ? -0.8f : 1) * (IsInWater ? Wading : 1);
        var isBraking = Speed * (aim - Speed) < 0;
        var before = Speed;
        Speed = Approach(Speed, aim, (isBraking ? Brake : Push * (1.25f - 0.6f * Math.Abs(Speed) / TopSpeed)) * Time.Step);
        Thrust = (Speed - before) / Time.Step;
        isStuck = Math.Abs(Speed) > 0.3f && HasNotMoved();
        if (isStuck && Math.Abs(Speed) > 1)
            Speed *= 0.7f;
    }

    /// <summary>Whether something stands in its way.</summary>
    bool HasNotMoved()
    {
        var moved = Vector3.Dot(Object.Position - last, Object.Forward);
        last = Object.Position;
        return Math.Abs(moved) < 0.2f * Math.Abs(Speed) * Time.Step;
    }

    /// <summary>Whoever lies on his roof for a while is put back on his tracks.</summary>
    void StandUp()
    {
        upsideDown = Object.Up.Y < 0.35f ? upsideDown + Time.Step : 0;
        if (upsideDown < 1)
            return;
        upsideDown = 0;
        Object.Position += Vector3.UnitY * 0.8f;
        Object.Rotation = Space.Look(Object.Forward with { Y = 0 });
        (Body.Velocity, Body.AngularVelocity) = (default, default);
    }

    /// <summary>From one way to another on the ground, to the right, in degrees.</summary>
    static float Angle(Vector2 from, Vector2 to) => Space.Angle(new(from.X, 0, from.Y), new(to.X, 0, to.Y), Vector3.UnitY);

    static float Approach(float value, float aim, float step) => value + Math.Clamp(aim - value, -step, step);
}

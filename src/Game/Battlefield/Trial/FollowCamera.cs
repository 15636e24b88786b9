namespace Game.Battlefield.Trial;

/// <summary>Follows a tank softly, looks a little ahead to where it drives and aims, and trembles with the ground. Wheel and pinch bring it closer.</summary>
public sealed class FollowCamera : Component
{
    const float Pitch = 57, Nearest = 9, Farthest = 28;

    /// <summary>How far it looks ahead: as a share of the way to the target, and for each metre per second.</summary>
    const float TargetShare = 0.3f, SpeedShare = 0.28f, MostAhead = 5;

    /// <summary>How many metres it shows beyond the edge of the map.</summary>
    const float Margin = 1.5f;

    /// <summary>How eagerly it follows.</summary>
    const float Stiffness = 8.5f;

    /// <summary>Metres between the camera and what is below it.</summary>
    const float Clearance = 3;

    Vector3 focus, speed;
    float distance = 17.5f, wantedDistance = 17.5f, pinchStart, pinchDistance, shaking;

    public required Player Player { get; init; }

    /// <summary>Of the map around the origin, in metres: little more than that is shown.</summary>
    public required Vector2 MapSize { get; init; }

    SceneObject Tank => Player.Object;

    /// <summary>Half of what it sees of the ground, to the right and forward.</summary>
    Vector2 Reach
    {
        get
        {
            var (camera, steepness) = (Object.Get<Camera>(), MathF.Sin(float.DegreesToRadians(Pitch)));
            return new Vector2(camera.Aspect, 1 / steepness) * (distance * MathF.Tan(float.DegreesToRadians(camera.FieldOfView / 2)));
        }
    }

    protected override void OnEnable()
    {
        Shake.Felt += Feel;
        Gestures.PinchStarted += StartPinch;
        Gestures.PinchHeld += Pinch;
    }

    protected override void OnDisable()
    {
        Shake.Felt -= Feel;
        Gestures.PinchStarted -= StartPinch;
        Gestures.PinchHeld -= Pinch;
    }

    protected override void OnStart()
    {
        focus = Wanted();
        Place();
    }

    protected override void OnLateUpdate()
    {
        var offset = focus - Wanted(); // a spring that never swings over
        var (push, left) = ((speed + offset * Stiffness) * Time.Delta, MathF.Exp(-Stiffness * Time.Delta));
        speed = (speed - push * Stiffness) * left;
        focus += (offset + push) * left - offset;
        distance += (wantedDistance - distance) * (1 - MathF.Exp(-10 * Time.Delta));
        shaking = Math.Max(0, shaking - 1.9f * Time.Delta);
        Place();
    }

    Vector3 Wanted()
    {
        var (place, ahead) = (Tank.Position, Vector3.Zero);
        if (Player.IsActive)
            ahead = (Player.Target - place) * TargetShare + Tank.Forward * (Tank.Get<Chassis>().Speed * SpeedShare);
        ahead.Y = 0;
        if (ahead.Length() > MostAhead)
            ahead = ahead.Normalised() * MostAhead;
        var wanted = place + ahead;
        var room = Vector2.Max(default, MapSize / 2 - Reach + new Vector2(Margin));
        return new(Math.Clamp(wanted.X, -room.X, room.X), Math.Max(0, place.Y * 0.6f), Math.Clamp(wanted.Z, -room.Y, room.Y));
    }

    void Place()
    {
        var (turn, strength) = (Space.Turn(Pitch, 0), shaking * shaking);
        var eye = focus - Vector3.Transform(Vector3.UnitZ, turn) * distance;
        if (World.Ray(eye + Vector3.UnitY * 20, -Vector3.UnitY, out var hit, Layer.Default, triggers: false) && hit.Body == null)
            eye.Y = Math.Max(eye.Y, hit.Point.Y + Clearance);
        var time = (float)(Time.Now % 1000) * 23;
        Object.Position = eye + new Vector3(Tremble(time, 1), Tremble(time, 2), Tremble(time, 3)) * (1.2f * strength);
        Object.Rotation = turn * Space.Turn(0, 0, Tremble(time, 4) * 3 * strength);
    }

    static float Tremble(float time, int kind) => 2 * Noise.Smooth(new(time, kind * 9.7f, 0)) - 1;

    void Feel(Vector3 place, float strength)
    {
        var nearness = Math.Clamp(1.25f - Vector3.Distance(place, Tank.Position) / 22, 0, 1);
        shaking = Math.Min(1, shaking + strength * nearness * 0.75f);
    }

    void StartPinch(Gesture gesture) => (pinchStart, pinchDistance) = (gesture.Distance, wantedDistance);

    void Pinch(Gesture gesture) => wantedDistance = Math.Clamp(pinchDistance * pinchStart / Math.Max(1, gesture.Distance), Nearest, Farthest);
}

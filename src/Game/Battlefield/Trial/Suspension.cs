namespace Game.Battlefield.Trial;

/// <summary>Lets the hull rock on its wheels: it lifts its nose when the tank starts, dips it to brake, leans in curves, and jumps when the gun fires.</summary>
public sealed class Suspension : Component
{
    /// <summary>Degrees for each metre per second squared, ahead and aside.</summary>
    const float Squat = 0.25f, Lean = 0.13f;

    const float MostTilt = 9;

    Spring pitch = new(210, 11), roll = new(210, 11), height = new(260, 15);
    Vector3 place;

    public required SceneObject Hull { get; init; }
    public required Chassis Chassis { get; init; }
    public required Turret Turret { get; init; }

    protected override void OnCreate() => place = Hull.LocalPosition;

    protected override void OnEnable()
    {
        Turret.Fired += Recoil;
        Chassis.Landed += Land;
    }

    protected override void OnDisable()
    {
        Turret.Fired -= Recoil;
        Chassis.Landed -= Land;
    }

    protected override void OnUpdate()
    {
        var aside = Chassis.Speed * float.DegreesToRadians(Chassis.TurnSpeed);
        pitch.Follow(-Chassis.Thrust * Squat, Time.Delta);
        roll.Follow(aside * Lean * 2, Time.Delta);
        height.Follow(0, Time.Delta);
        var idle = 0.004f * MathF.Sin((float)(Time.Now * 46 % Math.Tau)) * (1 - Math.Min(1, Math.Abs(Chassis.Speed)));
        Hull.LocalRotation = Space.Turn(Math.Clamp(pitch.Value, -MostTilt, MostTilt), 0, Math.Clamp(roll.Value, -MostTilt, MostTilt));
        Hull.LocalPosition = place + new Vector3(0, Math.Clamp(height.Value, -0.09f, 0.12f) + idle, 0);
    }

    void Recoil(Vector3 direction)
    {
        var way = Object.DirectionToLocal(direction);
        pitch.Push(-way.Z * 75);
        roll.Push(way.X * 75);
    }

    void Land(float speed) => height.Push(-Math.Min(2.4f, speed * 0.16f));
}

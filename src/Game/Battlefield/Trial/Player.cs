namespace Game.Battlefield.Trial;

/// <summary>Drives a tank as the player steers, seen from the camera, and fires where he points.</summary>
public sealed class Player : Component
{
    static readonly Layers Targets = [Layer.Default, Layer.Tank, Layer.Water];

    Chassis chassis = null!;
    Turret turret = null!;

    /// <summary>The point of the scene under the pointer.</summary>
    public Vector3 Target { get; private set; }

    protected override void OnCreate()
    {
        (chassis, turret) = (Object.Get<Chassis>(), Object.Get<Turret>());
        Target = Object.Position + Object.Forward * 6;
    }

    protected override void OnEnable()
    {
        Gestures.TouchStarted += FireByMouse;
        Gestures.TouchHeld += FireByMouse;
        Gestures.Tapped += FireByFinger;
    }

    protected override void OnDisable()
    {
        Gestures.TouchStarted -= FireByMouse;
        Gestures.TouchHeld -= FireByMouse;
        Gestures.Tapped -= FireByFinger;
    }

    protected override void OnUpdate()
    {
        if (Camera.Main is not { } camera)
            return;
        var ahead = camera.Object.Forward with { Y = 0 };
        var right = camera.Object.Right;
        var way = ahead.Normalised() * Steering.Stick.Y + right * Steering.Stick.X;
        chassis.Stick = new(way.X, way.Z);
        turret.Aim = Target = Devices.Pointer == default ? Object.Position + Object.Forward * 6 : Find(camera, Devices.Pointer); // the mouse has not come yet
        if (GameKeys.IsHeld(Key.Space))
            turret.Fire(Target);
    }

    /// <summary>The mouse fires at once and goes on; a finger may still mean something else.</summary>
    void FireByMouse(Gesture gesture)
    {
        if (gesture is { Finger: 0, FingerCount: 1 })
            turret.Fire(Find(Camera.Main!, gesture.Position));
    }

    void FireByFinger(Gesture gesture)
    {
        if (gesture.Finger != 0)
            turret.Fire(Find(Camera.Main!, gesture.Position));
    }

    Vector3 Find(Camera camera, Vector2 point)
    {
        var ray = camera.RayThrough(point);
        return World.Ray(ray.From, ray.Direction, out var hit, Targets, except: Object.Get<Body>()) ? hit.Point : ray.AtHeight(Object.Position.Y) ?? Target;
    }
}

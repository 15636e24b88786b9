using Game.Combat.Sounds;

namespace Game.Battlefield.Trial;

/// <summary>Turns the turret of a tank model to a point, lifts its gun, and fires when it is loaded.</summary>
public sealed class Turret : Component
{
    /// <summary>Degrees per second.</summary>
    const float MostSpeed = 620;

    const float Highest = 42, Lowest = -14;

    /// <summary>How far the barrel may point aside when it fires, in degrees: the shell flies to the point all the same.</summary>
    const float Tolerance = 7;

    SceneObject turret = null!, gun = null!, muzzle = null!;
    Vector3 gunPlace;
    float yaw, pitch;
    Spring recoil = new(160, 17);
    Vector3? order;
    double loadedAt;

    /// <summary>The standing model.</summary>
    public required SceneObject Model { get; init; }

    public float ReloadTime { get; init; } = 0.85f;
    public float Damage { get; init; } = 34;

    /// <summary>Metres per second.</summary>
    public float ShellSpeed { get; init; } = 38;

    /// <summary>The point it looks at.</summary>
    public Vector3 Aim { get; set; }

    /// <summary>From 0, just fired, to 1, ready.</summary>
    public float Loaded => 1 - (float)Math.Clamp((loadedAt - Time.Now) / ReloadTime, 0, 1);

    public Vector3 Muzzle => muzzle.Position;

    /// <summary>It has fired, in this direction.</summary>
    public event Action<Vector3>? Fired;

    /// <summary>Fires at a point as soon as the gun is ready and looks there.</summary>
    public void Fire(Vector3 at)
    {
        if (Loaded > 0.75f) // who presses a little early means the next shot
            order = at;
    }

    protected override void OnCreate()
    {
        (turret, gun, muzzle) = (Model.Part("turret"), Model.Part("gun"), Model.Part("gun muzzle"));
        gunPlace = gun.LocalPosition;
        Aim = Object.Position + Object.Forward * 10;
    }

    protected override void OnDisable() => order = null;

    protected override void OnUpdate()
    {
        var target = order ?? Aim;
        var way = turret.Parent!.DirectionToLocal(target - turret.Position);
        var (yawAim, reach) = (float.RadiansToDegrees(MathF.Atan2(way.X, way.Z)), new Vector2(way.X, way.Z).Length());
        var missing = yawAim - yaw - 360 * MathF.Round((yawAim - yaw) / 360);
        if (reach > 0.3f)
            yaw += Math.Clamp(missing * Math.Min(1, 22 * Time.Delta), -MostSpeed * Time.Delta, MostSpeed * Time.Delta);
        turret.LocalRotation = Space.Turn(0, yaw);

        var rise = Math.Clamp(float.RadiansToDegrees(MathF.Atan2(way.Y - gunPlace.Y, Math.Max(1, reach))), Lowest, Highest);
        pitch += (rise - pitch) * Math.Min(1, 14 * Time.Delta);
        recoil.Follow(0, Time.Delta);
        gun.LocalRotation = Space.Turn(-pitch, 0);
        gun.LocalPosition = gunPlace - new Vector3(0, 0, Math.Clamp(recoil.Value, -0.05f, 0.3f));
        if (order is { } point && Loaded == 1 && MathF.Abs(missing) < Tolerance)
            Shoot(point);
    }

    void Shoot(Vector3 point)
    {
        order = null;
        loadedAt = Time.Now + ReloadTime;
        var (from, root) = (muzzle.Position, gun.Position);
        var ahead = (point + new Vector3(0, Shell.Radius, 0) - from).Normalised(); // or it would graze the ground before
        if (Vector3.Dot(ahead, muzzle.Forward) < 0.9f) // right before the muzzle, or below it
            ahead = muzzle.Forward;
        // a barrel that reaches into a wall fires from this side of it
        var start = World.Ray(root, from - root, out var wall, Layer.Default, Vector3.Distance(root, from), triggers: false) && wall.Body == null ? root : from;
        Scene.Active.Add(Shell.Build(start, ahead * ShellSpeed, Damage, Object.Get<Body>()));
        Template.Make("Effects/Muzzle", parent: muzzle);
        WeaponSounds.LightCannon.PlayAt(from);
        Shake.At(from, 0.32f);
        recoil.Push(4.6f);
        Fired?.Invoke(ahead);
    }
}

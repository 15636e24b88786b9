using Game.Combat.Sounds;

namespace Game.Battlefield.Props;

/// <summary>Swings a target down when it is hit, and up again after a while.</summary>
public sealed class TargetBoard : Component
{
    const float Lying = 84;

    Spring tilt = new(120, 9);
    bool isDown;

    public required Fragile Health { get; init; }
    public required Collider Face { get; init; }
    public required SceneObject Hinge { get; init; }

    /// <summary>Seconds that it stays down.</summary>
    public float RestTime { get; set; } = 3.5f;

    /// <summary>How far it leans back while it stands, in degrees: near the lower edge of the picture one would see its rim alone.</summary>
    public float Lean { get; init; }

    /// <summary>Some target has been hit.</summary>
    [field: ThreadStatic] public static event Action<TargetBoard>? Fell;

    protected override void OnEnable() => Health.Broken += Fall;
    protected override void OnDisable() => Health.Broken -= Fall;

    protected override void OnUpdate()
    {
        tilt.Follow(isDown ? Lying : -Lean, Time.Delta);
        Hinge.LocalRotation = Space.Turn(-Math.Min(tilt.Value, Lying + 4), 0); // on its face: from above one would still see a target
    }

    void Fall()
    {
        isDown = true;
        tilt.Push(500);
        Face.IsEnabled = false;
        ImpactSounds.Steel.PlayAt(Object.Position, pitch: 1.3f);
        Fell?.Invoke(this);
        After(RestTime, Rise);
    }

    void Rise()
    {
        isDown = false;
        Face.IsEnabled = true;
        Health.Restore();
    }
}

using Game.Combat.Sounds;

namespace Game.Battlefield.Props;

/// <summary>Swings a target down when it is hit, and up again after a while.</summary>
public sealed class TargetBoard : Component
{
    const float Lying = 84;

    Spring tilt = new(120, 9);
    float aim;

    public required Fragile Health { get; init; }
    public required Collider Face { get; init; }
    public required SceneObject Hinge { get; init; }

    /// <summary>Seconds that it stays down.</summary>
    public float RestTime { get; set; } = 3.5f;

    /// <summary>Some target has been hit.</summary>
    [field: ThreadStatic] public static event Action<TargetBoard>? Fell;

    protected override void OnEnable() => Health.Broken += Fall;
    protected override void OnDisable() => Health.Broken -= Fall;

    protected override void OnUpdate()
    {
        tilt.Follow(aim, Time.Delta);
        Hinge.LocalRotation = Space.Turn(-Math.Min(tilt.Value, Lying + 4), 0); // on its face: from above one would still see a target
    }

    void Fall()
    {
        aim = Lying;
        tilt.Push(500);
        Face.IsEnabled = false;
        ImpactSounds.Steel.PlayAt(Object.Position, pitch: 1.3f);
        Fell?.Invoke(this);
        After(RestTime, Rise);
    }

    void Rise()
    {
        aim = 0;
        Face.IsEnabled = true;
        Health.Restore();
    }
}

using Game.Battlefield.Props;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Breathes in its sleep, starts when it is hit, and sits up to throw.</summary>
sealed class Sleeper : Component
{
    /// <summary>Seconds from when it wakes up until its paw lets go, and until it sleeps again.</summary>
    public const float Swing = 0.55f, Awake = 2.4f;

    /// <summary>Radians per second; how much larger its belly gets; and how far its head sinks, in degrees.</summary>
    const float Pace = 1.5f, Depth = 0.045f, Nod = 4;

    /// <summary>Degrees: how far it rises to throw, how far it starts when it is hit, and its arm before and after the throw.</summary>
    const float Rise = 32, Start = 9, Aloft = -165, Ahead = -50;

    Spring start = new(120, 7);
    float age = float.MaxValue;

    public required Fragile Plush { get; init; }
    public required SceneObject Back { get; init; }
    public required SceneObject Belly { get; init; }
    public required SceneObject Head { get; init; }
    public required SceneObject Arm { get; init; }
    public required SceneObject Eyes { get; init; }

    /// <summary>Where it holds what it throws.</summary>
    public Vector3 Paw => Arm.PointToWorld(new(1.55f, -1.25f, 0.5f));

    public void Throw() => age = 0;

    protected override void OnCreate() => Eyes.SetActive(false);
    protected override void OnEnable() => Plush.Struck += Twitch;
    protected override void OnDisable() => Plush.Struck -= Twitch;

    void Twitch() => start.Jump(1);

    protected override void OnUpdate()
    {
        age += Time.Delta;
        start.Follow(0, Time.Delta);
        var (breath, up) = (MathF.Sin((float)Time.Now * Pace), Ease.Between(0, Swing * 0.7f, age) - Ease.Between(Awake - 0.9f, Awake, age));
        Belly.LocalScale = new(1 + Depth * breath);
        Head.LocalRotation = Space.Turn(Nod * breath * (1 - up) - Start * start.Value - Rise * up, 0); // its face always looks up
        Back.LocalRotation = Space.Turn(-SleepingBearModel.Lean + Rise * up + Start * start.Value, 0);
        var arm = age < Swing ? Aloft * Ease.Between(0, Swing * 0.6f, age) : float.Lerp(Aloft, Ahead, Ease.Between(Swing, Swing + 0.12f, age)) * (1 - Ease.Between(Swing + 0.4f, Awake, age));
        Arm.LocalRotation = Space.Turn(arm, 0);
        Eyes.SetActive(up > 0.2f);
    }
}

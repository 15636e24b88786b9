using Game.Battlefield.Props;
using Game.Presentation.Audio;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Holds an alarm clock that trembles, and rings every three hours. It starts when it is hit, and bends forward to throw.</summary>
sealed class Latecomer : Component
{
    /// <summary>Hours until the time is up.</summary>
    public const int Hours = 12;

    /// <summary>Seconds from when it loses patience until its paw lets go, and until it holds the clock again.</summary>
    public const float Swing = 0.55f, Cross = 2.4f;

    /// <summary>Degrees: how far it bends to throw, how far it starts when it is hit, and its arm before and after the throw.</summary>
    const float Rise = 10, Start = 8, Aloft = 95, Ahead = 40;

    /// <summary>How the clock trembles, in degrees and in radians per second.</summary>
    const float Tremble = 2.5f, Pace = 38;

    /// <summary>What its arm turns around, from the clock up past its cheek.</summary>
    static readonly Vector3 Outward = Vector3.Normalize(new(-4.4f, 4.2f, 3.8f));

    Spring start = new(120, 7), hand = new(160, 9);
    Quaternion seat;
    float age = float.MaxValue;
    int hour;

    public required Fragile Plush { get; init; }
    public required SceneObject Body { get; init; }
    public required SceneObject Arm { get; init; }
    public required SceneObject Clock { get; init; }
    public required SceneObject Hand { get; init; }

    /// <summary>Where it holds what it throws.</summary>
    public Vector3 Paw => Arm.PointToWorld(SlothModel.Paw);

    public void Throw() => age = 0;

    /// <summary>Puts the clock forward.</summary>
    /// <param name="now">Hours since the battle began.</param>
    public void Strike(int now)
    {
        if (now > hour && now % 3 == 0)
            HouseSounds.Ring.PlayAt(Clock.Position);
        hour = now;
    }

    protected override void OnCreate() => seat = Body.LocalRotation;
    protected override void OnEnable() => Plush.Struck += Twitch;
    protected override void OnDisable() => Plush.Struck -= Twitch;

    void Twitch() => start.Jump(1);

    protected override void OnUpdate()
    {
        age += Time.Delta;
        start.Follow(0, Time.Delta);
        hand.Follow(hour, Time.Delta);
        var up = Ease.Between(0, Swing * 0.7f, age) - Ease.Between(Cross - 0.9f, Cross, age);
        Body.LocalRotation = Space.Turn(Rise * up + Start * start.Value, 0) * seat;
        var arm = age < Swing ? Aloft * Ease.Between(0, Swing * 0.6f, age) : float.Lerp(Aloft, Ahead, Ease.Between(Swing, Swing + 0.12f, age)) * (1 - Ease.Between(Swing + 0.4f, Cross, age));
        Arm.LocalRotation = Quaternion.CreateFromAxisAngle(Outward, float.DegreesToRadians(arm));
        Clock.LocalRotation = Space.Turn(0, 0, Tremble * MathF.Sin((float)(Time.Now % 60) * Pace));
        Hand.LocalRotation = Space.Turn(0, 0, 360 * hand.Value / Hours);
    }
}

using Game.Battlefield.Props;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Snores with one eye open. It starts when it is hit; when that is too much for it, it is wide awake, and bends forward to throw.</summary>
sealed class Watchman : Component
{
    /// <summary>Seconds from when it loses patience until its wing lets go, and until it is asleep again.</summary>
    public const float Swing = 0.55f, Cross = 2.4f;

    /// <summary>Degrees: how far it bends to throw, how far it starts when it is hit, and its wing before and after the throw.</summary>
    const float Rise = 10, Start = 8, Aloft = 105, Ahead = 50;

    /// <summary>Seconds that a breath takes, and how small its snoring gets.</summary>
    const float Breath = 3.2f, Small = 0.86f;

    /// <summary>How far the lantern swings, in degrees.</summary>
    const float Sway = 5;

    Spring start = new(120, 7), snoring = new(90, 12);
    Quaternion seat;
    float age = float.MaxValue;

    public required Fragile Plush { get; init; }
    public required SceneObject Body { get; init; }
    public required SceneObject Wing { get; init; }
    public required SceneObject Lid { get; init; }
    public required SceneObject Snore { get; init; }
    public required SceneObject Lantern { get; init; }

    bool IsAwake => age < Cross;

    /// <summary>Where it holds what it throws.</summary>
    public Vector3 Tip => Wing.PointToWorld(OwlModel.Tip);

    public void Throw() => age = 0;

    protected override void OnCreate() => seat = Body.LocalRotation;
    protected override void OnEnable() => Plush.Struck += Twitch;
    protected override void OnDisable() => Plush.Struck -= Twitch;

    void Twitch()
    {
        start.Jump(1);
        snoring.Jump(0);
    }

    protected override void OnUpdate()
    {
        age += Time.Delta;
        start.Follow(0, Time.Delta);
        snoring.Follow(IsAwake ? 0 : 1, Time.Delta);
        var up = Ease.Between(0, Swing * 0.7f, age) - Ease.Between(Cross - 0.9f, Cross, age);
        Body.LocalRotation = Space.Turn(Rise * up + Start * start.Value, 0) * seat;
        var wing = age < Swing ? Aloft * Ease.Between(0, Swing * 0.6f, age) : float.Lerp(Aloft, Ahead, Ease.Between(Swing, Swing + 0.12f, age)) * (1 - Ease.Between(Swing + 0.4f, Cross, age));
        Wing.LocalRotation = Space.Turn(-wing, 0);
        Lid.SetActive(!IsAwake);
        var breath = MathF.Sin((float)(Time.Now % Breath) / Breath * MathF.Tau);
        Snore.LocalScale = new(Math.Max(0.01f, snoring.Value * float.Lerp(Small, 1, (1 + breath) / 2)));
        Lantern.LocalRotation = Space.Turn(0, 0, Sway * breath);
    }
}

using Engine.Sounds.Making;

namespace Game.Garage.Supplies;

/// <summary>Waits beside the stand with free supplies. Once they are taken it drives off, and when there are new ones it comes back and honks.</summary>
sealed class SupplyLorry : VComponent
{
    /// <summary>Metres that it drives away, and seconds for that.</summary>
    const float Way = 6, Drive = 1.6f;

    /// <summary>It is a toy beside a toy.</summary>
    const float Size = 0.72f;

    /// <summary>Degrees in a second, while it stands and while it drives; and how high it bounces, in metres.</summary>
    const float KeySpeed = 50, KeyRush = 540, Bounce = 0.03f;

    /// <summary>A rubber ball with a small trumpet: honk, honk.</summary>
    static readonly Sound Horn = new SoundEffect("6AudioSource/Garage/Horn", SoundKind.Interface, 0.8f, static synth => synth
        .Saw(392).Plus(synth.Saw(494), 0.7f).LowPass(1900, 1.2f).Drive(1.5f)
        .Shape(Curve.Of(static t => t < 0.14f ? Honk(t, 0.14f) : t < 0.22f ? 0 : Honk(t - 0.22f, 0.3f)))
        .Room(0.2f, 0.2f));

    float away;
    bool isKnown;
    Vector3 place;

    [field: ThreadStatic] public static SupplyLorry? instance { get => field.Alive(); private set; }

    /// <summary>Whether there is something to fetch.</summary>
    public bool IsWanted { get; private set; }

    public static SceneObject Build(Vector3 at, float yaw)
    {
        var lorry = Model.Of<SupplyLorryModel>().Stand();
        (lorry.LocalPosition, lorry.LocalRotation, lorry.LocalScale) = (at, Space.Turn(0, yaw), new(Size));
        lorry.Add(new SupplyLorry());
        return lorry;
    }

    public void Show(bool isHere)
    {
        if (isKnown && isHere && !IsWanted)
            Horn.Play();
        if (!isKnown)
            Stand(isHere ? 0 : 1);
        (IsWanted, isKnown) = (isHere, true);
    }

    protected override void OnCreate() => (instance, place) = (this, Object.LocalPosition);

    protected override void OnUpdate()
    {
        var goal = IsWanted ? 0 : 1;
        var isDriving = away != goal;
        Object.Part("key").LocalRotation *= Space.Turn(0, 0, (isDriving ? KeyRush : KeySpeed) * Time.Delta);
        if (!isDriving)
            return;
        Stand(IsWanted ? Math.Max(0, away - Time.Delta / Drive) : Math.Min(1, away + Time.Delta / Drive));
    }

    /// <param name="part">Of its way from the stand to where nobody sees it.</param>
    void Stand(float part)
    {
        away = part;
        var hop = MathF.Abs(MathF.Sin(away * 40)) * Bounce;
        Object.LocalPosition = place + Vector3.Transform(Vector3.UnitZ, Object.LocalRotation) * (Ease.In(away) * Way) + new Vector3(0, hop, 0);
    }

    static float Honk(float time, float length) => Math.Clamp(time / 0.015f, 0, 1) * Math.Clamp((length - time) / 0.05f, 0, 1);
}

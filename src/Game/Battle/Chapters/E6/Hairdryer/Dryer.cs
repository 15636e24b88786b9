using Game.Battle.Levels;
using Game.Battlefield.Props;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E6;

/// <summary>
/// A hairdryer with which a lamb drives its <see cref="Pinwheel"/>. A shot at its switch, and it turns ahead and blows for a while; then it has to cool down.
/// Soon after the fight has begun it does so for a moment: so one sees what it can do.
/// </summary>
sealed class Dryer : ShotTrigger
{
    /// <summary>Seconds: from the click until the wind is there, how long that blows, and how long it then cools.</summary>
    const float Warming = 0.35f, Blowing = 9, Cooling = 12;

    /// <summary>When it shows itself, and for how long.</summary>
    const float Calm = 3, Show = 1.3f;

    /// <summary>How far to the right of its switch the middle of the wind is, in metres: that is where players are.</summary>
    const float Lane = 5;

    /// <summary>How it is held at a pinwheel on its right, and how while it blows at tanks.</summary>
    static readonly Quaternion AtWheel = Space.Look(new(1, 0, 0.12f), new(-0.15f, 0.7f, 0.7f)), Ahead = Space.Look(Vector3.UnitZ, new(0.85f, 0.5f, 0));

    /// <summary>Behind it, where it draws in air.</summary>
    public static readonly Vector3 Intake = new(1.5f, 0, -3.5f);

    /// <summary>Where the lamb sits.</summary>
    static readonly Vector3 Seat = new(-2.55f, 0, 0);

    static readonly ParticleRecipe Streaks = new()
    {
        Look = ParticleLook.Spark, Rate = 55, Life = new(0.6f, 1.1f), Room = new(0.9f, 0.7f, 0.2f), Direction = Vector3.UnitZ, Spread = new(0, 24), Speed = new(15, 24),
        Colors = [Color.White, Color.Hex(0xFFF0D0)], Size = new(0.03f, 0.07f), Tail = 0.16f, Opacity = 0.8f, FadeIn = 0.1f, FadeOut = 0.5f, Shine = 0.4f,
    };

    /// <summary>As broad as it can be felt.</summary>
    static readonly ParticleRecipe Gusts = Streaks with { Rate = 34, Life = new(0.5f, 0.9f), Room = new(Headwind.Half - 1, 0.8f, 3), Spread = new(0, 5) };

    static readonly ParticleRecipe Warmth = new()
    {
        Rate = 16, Life = new(0.7f, 1.2f), Room = new(0.7f, 0.5f, 0.2f), Direction = Vector3.UnitZ, Spread = new(0, 24), Speed = new(9, 15), Drag = 0.6f,
        Colors = [Color.White, Color.Hex(0xFFE7C4)], Size = new(0.3f, 0.6f), Growth = new(0.5f, 3), Opacity = 0.18f, FadeIn = 0.2f, FadeOut = 0.6f, Wear = new(0.4f, 0.9f),
    };

    /// <summary>What always comes out of it, and is just enough for a pinwheel.</summary>
    static readonly ParticleRecipe Breath = Warmth with { Rate = 7, Speed = new(6, 9), Opacity = 0.3f };

    Spring pushed = new(260, 16), heat = new(30, 11);
    bool isOn, isSpent;
    double until;

    public required Headwind Wind { get; init; }
    public required Particles[] Air { get; init; }
    public required Glow Ember { get; init; }
    public required SoundSource Motor { get; init; }

    public override bool IsReady => !isSpent;

    SceneObject Switch => field ??= Object.Part("switch");
    SceneObject Lamp => field ??= Object.Part("lamp");
    SceneObject Hand => field ??= Object.Part("hand");

    public static SceneObject Build() => new("dryer")
    {
        new Obstacle { Size = new(5, 1.4f, 1.4f) },
        new("seat", at: Seat) { Template.Draft("Props/Lamb") },
        new("hand", at: Seat + LambModel.Hoof, scale: new(0.85f))
        {
            Model.Of<DryerModel>().Stand(),
            new("mouth", at: DryerModel.Mouth)
            {
                new Particles { Recipe = Streaks, PlaysAtOnce = false }.As(out var streaks),
                new("warmth") { new Particles { Recipe = Warmth, PlaysAtOnce = false }.As(out var warmth) },
                new("breath") { new Particles { Recipe = Breath } },
                new("ember") { new Glow().As(out var ember) },
            },
        },
        new SoundSource { Sound = BathSounds.Dryer, Volume = 0 }.As(out var motor),
        new("wind", at: new(Lane, 0, 0))
        {
            new Headwind().As(out var wind),
            new("gusts", at: new(0, 2, 8)) { new Particles { Recipe = Gusts, PlaysAtOnce = false }.As(out var gusts) },
        },
        new Dryer { Wind = wind, Air = [streaks, warmth, gusts], Ember = ember, Motor = motor },
    };

    protected override void OnStart() => Run(ShowItself());

    protected override void OnHit()
    {
        isSpent = true;
        Blow(Blowing);
        After(Warming + Blowing + Cooling, () => isSpent = false);
    }

    protected override void OnUpdate()
    {
        pushed.Follow(isOn ? 1 : 0, Time.Delta);
        heat.Follow(isOn ? 1 : 0, Time.Delta);
        var warm = Math.Clamp(heat.Value, 0, 1);
        Switch.LocalPosition = DryerModel.SwitchAt(pushed.Value);
        Lamp.SetActive(IsReady);
        Hand.LocalRotation = Quaternion.Slerp(AtWheel, Ahead, warm);
        (Ember.Radius, Ember.Color) = (2 * warm, Color.Hex(0xFF7A22) * (0.8f * warm));
        (Motor.Volume, Motor.Pitch) = (0.7f * warm, 0.5f + 0.5f * warm);
        if (warm > 0.01f == Motor.IsPlaying)
            return;
        if (Motor.IsPlaying)
            Motor.Stop();
        else
            Motor.Play();
    }

    IEnumerator<Wait> ShowItself()
    {
        yield return Wait.Until(static () => NetGameController.instance is { state: GameState.InGame });
        yield return Wait.Seconds(Calm);
        if (IsReady)
            Blow(Show);
    }

    void Blow(float seconds)
    {
        until = Time.Now + Warming + seconds;
        if (!isOn)
            Run(Work());
    }

    IEnumerator<Wait> Work()
    {
        isOn = true;
        BathSounds.Click.PlayAt(Object.Position);
        yield return Wait.Seconds(Warming);
        SetWind(true);
        yield return Wait.Until(() => Time.Now > until);
        isOn = false;
        SetWind(false);
        BathSounds.Click.PlayAt(Object.Position, pitch: 0.8f);
    }

    void SetWind(bool isBlowing)
    {
        Wind.IsBlowing = isBlowing;
        foreach (var air in Air)
            if (isBlowing)
                air.Play();
            else
                air.Stop();
    }
}

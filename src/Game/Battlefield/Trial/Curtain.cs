namespace Game.Battlefield.Trial;

/// <summary>Hides the scene, and holds its time, until all that stands in it can be seen. That takes a while once, after a map has changed.</summary>
public sealed class Curtain : Component
{
    /// <summary>Frames in which nobody has asked for anything any more.</summary>
    const int QuietFrames = 3;

    /// <summary>Seconds.</summary>
    const float Fading = 0.45f;

    int quiet;

    public required UiGroup Cloth { get; init; }

    public static UiObject Build(string words) => new("curtain")
    {
        new Canvas { Order = 100 },
        new UiGroup().As(out var cloth),
        new("ground", Anchor.Fill) { new Backdrop() },
        new("tank", at: new(0, 34), size: new(150, 150)) { new Icon("tank") },
        new("words", at: new(0, -70)) { new Label(words, TextStyles.Title) },
        new Curtain { Cloth = cloth },
    };

    protected override void OnEnable() => TimeSpeedController.Pause(true);
    protected override void OnDisable() => TimeSpeedController.Pause(false);

    protected override void OnUpdate()
    {
        quiet = Bakery.IsIdle ? quiet + 1 : 0;
        if (quiet < QuietFrames)
            return;
        TimeSpeedController.Pause(false);
        Cloth.Alpha -= Time.RealDelta / Fading;
        if (Cloth.Alpha <= 0)
            Object.Destroy();
    }
}

using Game.Battle;
using Game.Battle.Hud;
using Game.Combat;
using Game.Combat.Effects;
using Game.Presentation.Cameras;
using Game.Workshop.Online.Landmarks;

namespace Game.Workshop.Online.Wreckers;

/// <summary>
/// Shows how a great ball wakes up: a chain comes down to it, it looks along its way, and a shadow runs ahead there. When that has reached its end, the ball swings.
/// </summary>
sealed class WreckingCrewView : VComponent
{
    /// <summary>Seconds in which the chain comes down, and the ball turns; and of which its pictures may be off before they jump.</summary>
    const float Hooking = 0.45f, Waking = 0.9f, Late = 0.15f;

    /// <summary>How far it trembles, in metres, and how fast, in radians per second.</summary>
    const float Tremble = 0.07f, Pace = 55;

    /// <summary>Metres: how broad the shadow is, how much of both ends of the way is free of it, and from how far away one feels a blow.</summary>
    const float Breadth = 5.8f, Free = 3, Near = 15;

    static readonly Color Shadow = Color.Hex(0x2A1040), Alarm = Color.Hex(0xE02A1A), Light = Color.Hex(0xFFC93C);

    GreatBallPlace[] balls = [];
    Swing swing;
    GreatBallPlace? ball;
    float age;
    int pass;
    bool isExplained, isTaught;

    public required WreckingCrew Crew { get; init; }

    /// <summary>Lies on the way, with its z along it.</summary>
    public required Decal Line { get; init; }

    /// <summary>Runs ahead on it.</summary>
    public required Decal Front { get; init; }

    protected override void OnStart()
    {
        balls = [.. Scene.FindAll<GreatBallPlace>()];
        if (!Config.activateFX)
            IsEnabled = false;
    }

    protected override void OnLateUpdate()
    {
        if (Crew.Swing is { IsOn: true } now && now != swing)
            Begin(now);
        foreach (var other in balls)
            if (other != ball && !other.IsDestroyed)
                other.Lie();
        if (ball.Alive() is not { } hung)
            return;
        age += Time.Delta;
        if (!Crew.Swing.IsOn)
            age = Math.Max(age, Swing.Duration - Swing.Drop); // the battle is over: it goes home at once
        else if (Math.Abs(age - swing.Age) > Late)
            age = swing.Age;
        if (age >= Swing.Duration)
        {
            Land(hung);
            return;
        }
        var (lift, place) = (Swing.LiftAt(age), swing.At(age));
        if (age < Swing.Warning)
            place += new Vector3(MathF.Sin(age * Pace), 0, MathF.Cos(age * Pace * 0.8f)) * (Tremble * (1 - lift));
        hung.Hang(place, swing.Hook, swing.Way, awake: Math.Min(Ease.Between(0.2f, Waking, age), Ease.Between(0, 0.5f, lift + (age < Swing.Warning ? 1 : 0))),
            lift, slack: 1 - Ease.In(Math.Min(1, age / Hooking)));
        Mark();
        if (Swing.PassAt(age) is var next && next != pass && next is 0 or 1)
            WreckingSounds.Swing.PlayAt(Object.Position);
        pass = next;
    }

    void Begin(in Swing now)
    {
        ball?.Alive()?.Rest();
        (swing, age) = (now, now.Age);
        pass = Swing.PassAt(age);
        ball = balls.Where(static place => !place.IsDestroyed).MinBy(place => Vector3.Distance(place.Object.Position, swing.hole));
        Object.Position = (swing.hole + swing.far) / 2 + new Vector3(0, 0.06f, 0);
        Object.Rotation = Space.Look(swing.Way);
        if (age > Swing.Warning)
            return; // who comes late sees it swing
        WreckingSounds.Chain.PlayAt(swing.hole);
        if (!isExplained)
            GameTipsPool.ShowEvent(Localization.Get("wrecking_ball_wakes"));
        isExplained = true;
    }

    /// <summary>Where it will swing low. The shadow leaves when the ball comes back.</summary>
    void Mark()
    {
        var length = Vector3.Distance(swing.hole, swing.far) - 2 * Free;
        var (share, left) = (Math.Min(1, age / Swing.Warning), 1 - Ease.Between(Swing.Warning + 1.5f * Swing.Pass, Swing.Warning + 2 * Swing.Pass, age));
        Line.Size = new(Breadth, length);
        Line.Color = Color.Lerp(Shadow, Alarm, share * (0.6f + 0.4f * MathF.Sin(age * 16))).Fade((0.3f + 0.3f * share) * left);
        var run = age * 1.25f % 1; // it runs there three times
        Front.Size = new(Breadth, 2.6f);
        Front.Object.LocalPosition = new(0, 0.02f, (run - 0.5f) * (length - Front.Size.Y));
        Front.Color = Light.Fade(age < Swing.Warning ? 0.75f * MathF.Sin(MathF.PI * run) : 0);
    }

    void Land(GreatBallPlace hung)
    {
        hung.Rest();
        ball = null;
        Line.Color = Front.Color = Color.Clear;
        Dust.Ring(hung.Object.Position, GreatBall.Radius);
        WreckingSounds.Crash.PlayAt(hung.Object.Position, pitch: 0.8f);
        if (BaseCampObject.localCampObject is { } player && Vector3.Distance(player.Object.Position, hung.Object.Position) < Near)
            CameraController.instance.Alive()?.ShakeCamera();
        if (!isTaught && NetGameController.instance is { state: GameState.InGame })
            GameTipsPool.ShowEvent(Localization.Get("wrecking_ball_obeys")); // one has seen what it does, and has time to read
        isTaught = true;
    }
}

using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E3.Eggs;

/// <summary>
/// What one sees and hears of an <see cref="EggClock"/>. The chick beams at whoever comes. Once it is wound up it ticks, and the chick ducks into its shell, over which one
/// sees all who hatch. It grows nervous, and bursts out again when it rings.
/// </summary>
sealed class ChickLook : Component
{
    /// <summary>Seconds in which it is wound up, in which it is nervous at the end, and for which it rings.</summary>
    const float Winding = 0.9f, Nervous = 10, Ringing = 2.6f;

    /// <summary>How high it jumps for joy, in metres.</summary>
    const float Jumps = 1.6f;

    /// <summary>Seconds for which it stays out when it has rung; how deep it ducks, in metres; and how much smaller its head and its wings make themselves for that.</summary>
    const float Joy = 4, Deep = 1.8f, HeadIn = 0.16f, WingsIn = 0.8f;

    Spring hop = new(300, 9), hand = new(260, 16), duck = new(90, 13);
    SceneObject body = null!, head = null!, left = null!, right = null!, pointer = null!;
    SceneObject[] slices = [];
    Quaternion rest;
    Vector3 place, neck, shoulder;
    SoundSource ticking = null!;
    double woundAt = double.MaxValue, rungAt = double.MinValue;
    int second, tooth;

    public required EggClock Clock { get; init; }
    public required SceneObject Look { get; init; }

    /// <summary>Whether the chick looks out of its shell. It does so only while it hides nobody who fights.</summary>
    public bool IsOut => Clock.Passed == 0 || Time.Now - rungAt < Joy;

    protected override void OnCreate()
    {
        (body, head, left, right, pointer) = (Look.Part("chick"), Look.Part("chick head"), Look.Part("left wing"), Look.Part("right wing"), Look.Part("hand"));
        slices = [.. Enumerable.Range(0, ChickTimerModel.Slices).Select(i => Look.Part($"slice {i}"))];
        (rest, place, neck, shoulder) = (body.LocalRotation, body.LocalPosition, head.LocalPosition, left.LocalPosition);
        ticking = body.Add(new SoundSource { Sound = HouseSounds.Ticking });
        Show(0);
    }

    protected override void OnEnable()
    {
        Clock.Turned += Jump;
        Clock.Rung += Ring;
    }

    protected override void OnDisable()
    {
        Clock.Turned -= Jump;
        Clock.Rung -= Ring;
    }

    protected override void OnLateUpdate()
    {
        if (!Screen.IsWatched)
            return;
        Tick();
        hop.Follow(0, Time.Delta);
        var rung = (float)(Time.Now - rungAt);
        var ring = rung < Ringing ? MathF.Sin(rung * 60) : 0;
        body.LocalPosition = place + new Vector3(0, rung < Ringing ? Jumps * Math.Abs(MathF.Sin(rung * 6)) * (1 - rung / Ringing) : 0, 0);
        var squash = Math.Clamp(hop.Value, -0.3f, 0.3f);
        body.LocalScale = new(1 - squash / 2, 1 + squash, 1 - squash / 2);
        body.LocalRotation = rest * Space.Turn(0, 0, 7 * ring);
        head.LocalRotation = Space.Turn(0, 0, 9 * MathF.Sin((float)(Time.Now * Math.PI % Math.Tau)) + 12 * ring);
        duck.Follow(IsOut ? 0 : 1, Time.Delta);
        head.LocalPosition = neck - new Vector3(0, Deep * duck.Value, 0);
        head.LocalScale = new(1 - HeadIn * duck.Value);
        var (flap, folded) = (40 * Math.Abs(ring) + 60 * Math.Max(0, squash) + 8 * MathF.Sin((float)(Time.Now * Math.Tau % Math.Tau)), Math.Clamp(duck.Value, 0, 1));
        foreach (var (wing, side) in new[] { (left, 1), (right, -1) })
        {
            wing.LocalPosition = (shoulder - new Vector3(shoulder.X * folded, Deep * folded, 0)) * new Vector3(side, 1, 1);
            wing.LocalRotation = Space.Turn(0, 0, side * flap);
            wing.LocalScale = new(1 - WingsIn * folded);
        }
    }

    void Tick()
    {
        if (Clock.Left is not { } seconds)
        {
            ticking.Stop();
            Show(0);
            return;
        }
        woundAt = Math.Min(woundAt, Time.Now);
        var wound = Math.Min(1, (float)(Time.Now - woundAt) / Winding);
        if (wound < 1 && (int)(wound * ChickTimerModel.Slices) is var next && next != tooth)
            BattlefieldSounds.Ratchet.PlayAt(Object.Position, pitch: 0.8f + 0.05f * (tooth = next));
        Show(Math.Min(seconds, wound * (seconds + Clock.Passed)));
        ticking.Pitch = seconds < Nervous ? 1.6f : 1;
        if (!Clock.IsRunning)
            ticking.Stop();
        else if (!ticking.IsPlaying && wound >= 1)
            ticking.Play();
        if ((int)seconds == second || !Clock.IsRunning)
            return;
        second = (int)seconds;
        hop.Push(seconds < Nervous ? 3.2f : 1);
    }

    /// <summary>The last slice shrinks until it is gone.</summary>
    void Show(float seconds)
    {
        var full = Clock.Left is { } left ? (left + Clock.Passed) / slices.Length : 1;
        for (var i = 0; i < slices.Length; i++)
        {
            var share = Math.Clamp(seconds / full - i, 0, 1);
            slices[i].SetActive(share > 0);
            slices[i].LocalScale = new(MathF.Sqrt(Math.Max(0.01f, share)));
        }
        hand.Follow(seconds / full / slices.Length * 360, Time.Delta);
        pointer.LocalRotation = Space.Turn(0, 0, hand.Value);
    }

    void Jump()
    {
        hop.Push(6);
        BattlefieldSounds.Ratchet.PlayAt(Object.Position, pitch: 0.7f);
        BattlefieldSounds.Squeak.PlayAt(Object.Position, pitch: 1.5f);
    }

    void Ring()
    {
        rungAt = Time.Now;
        HouseSounds.Ring.PlayAt(Object.Position);
        Template.Make("Lessons/Confetti", at: Scene.Active.PointToLocal(Object.Position + new Vector3(0, 2, 0)));
    }
}

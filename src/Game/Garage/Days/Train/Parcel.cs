using Engine.Sounds.Making;

namespace Game.Garage.Days.Train;

/// <summary>A parcel on a wagon. It hops as long as it may be opened; then it trembles until the paper bursts.</summary>
sealed class Parcel : UiComponent
{
    /// <summary>Seconds of trembling.</summary>
    public const float Trembling = 0.7f;

    /// <summary>Seconds from hop to hop, and how many it could make before it begins anew; and their height in units.</summary>
    const float Beat = 0.4f, Beats = 5, Hops = 2, Height = 16;

    /// <summary>Paper rustles, ever more, until it tears; and then there are bells.</summary>
    static readonly Sound Unwrapping = new SoundEffect("6AudioSource/Garage/Parcel", SoundKind.Interface, 2.2f, static synth => synth
        .Silence()
        .Plus(new Synth(Trembling).Crackle(700).BandPass(2600, 0.7f).Envelope(Trembling * 0.9f, 0.1f).Full(), 0.5f)
        .Plus(new Synth(0.5f).PinkNoise().BandPass(3400, 0.8f).Envelope(0.01f, 0.25f).Full(), 0.7f, at: Trembling)
        .Plus(new Synth(0.5f).Thump(260, 90, 0.02f, 0.22f), 1.1f, at: Trembling)
        .Plus(new Synth(1.3f).Chimes(0.06f, 1047, 1319, 1568, 2093), 0.7f, at: Trembling + 0.04f)
        .Room(0.25f, 0.2f));

    float trembles = -1;

    public bool Beckons { get; set; }

    /// <summary>Called in the moment when it bursts.</summary>
    public required Action Burst { get; init; }

    public void Open()
    {
        trembles = 0;
        Unwrapping.Play();
    }

    protected override void OnUpdate()
    {
        if (trembles >= 0)
            Tremble();
        else
            Hop(Beckons ? (float)(Time.RealNow / Beat % Beats) : Beats);
    }

    void Hop(float time)
    {
        var way = time < Hops ? MathF.Sin(time % 1 * MathF.PI) : 0;
        var tall = time < Hops ? 1 + 0.14f * (way - 0.5f) : 1;
        Rect.Shift = new(0, Height * way);
        Object.LocalScale = new(1 / MathF.Sqrt(tall), tall, 1);
    }

    void Tremble()
    {
        trembles += Time.RealDelta;
        var part = Math.Min(1, trembles / Trembling);
        Rect.Shift = new(MathF.Sin(trembles * 70) * 5 * part, 0);
        Object.LocalScale = new(1 + 0.22f * part * part, 1 - 0.16f * MathF.Sin(part * MathF.PI) + 0.2f * part * part, 1);
        if (part < 1)
            return;
        trembles = -1;
        Burst();
        Object.SetActive(false);
    }
}

using Engine.Sounds.Making;

namespace Game.Garage.Days.Tasks;

/// <summary>The print of a rubber stamp. <see cref="Slam"/> brings it down from above, so hard that everything under it shakes.</summary>
sealed class Stamp : Graphic
{
    /// <summary>Seconds until it hits, and those in which the paper comes to rest.</summary>
    public const float Fall = 0.42f, Shake = 0.35f;

    /// <summary>How much larger it is at first, and how far the paper is knocked away, in units.</summary>
    const float Height = 2.4f, Knock = 7;

    static readonly BoxLook Ring = new() { BorderWidth = 5, Border = Color.Hex(0xFF5A4A), BorderBottom = Color.Hex(0xE23B54), Top = Color.Hex(0xFF5A4A, 0.16f) },
        Inner = new() { BorderWidth = 2, Border = Color.Hex(0xFF7A6A), BorderBottom = Color.Hex(0xE23B54) };

    /// <summary>Through the air, and down on a table.</summary>
    static readonly Sound Slamming = new SoundEffect("6AudioSource/Garage/Stamp", SoundKind.Interface, 1.4f, static synth => synth
        .Silence()
        .Plus(new Synth(0.4f).PinkNoise().BandPass(900, 0.8f).Envelope(0.3f, 0.08f).Full(), 0.25f, at: 0.06f)
        .Plus(new Synth(0.5f).Thump(190, 60, 0.02f, 0.24f), 1.5f, at: Fall)
        .Plus(new Synth(0.3f).Strike(3200).Ring(240, Bodies.Wood).Full(), 1, at: Fall)
        .Plus(new Synth(0.8f).Chimes(0.05f, 1568, 2093), 0.4f, at: Fall + 0.1f)
        .Room(0.2f, 0.15f));

    float age = Fall + Shake;
    Action? hit;

    public void Slam(Action hit)
    {
        (IsEnabled, age, this.hit) = (true, 0, hit);
        Slamming.Play();
    }

    protected override void OnUpdate()
    {
        if (age >= Fall + Shake)
            return;
        age += Time.RealDelta;
        if (age < Fall)
            return;
        var rest = Math.Clamp((age - Fall) / Shake, 0, 1);
        if (Object.Parent is UiObject paper)
            paper.LocalScale = new(1 - 0.04f * (1 - rest) * MathF.Cos(rest * 14));
        Rect.Shift = new(0, -Knock * (1 - rest) * MathF.Cos(rest * 18));
        hit?.Invoke();
        hit = null;
    }

    protected override void OnDisable()
    {
        (age, hit, Rect.Shift) = (Fall + Shake, null, default);
        (Object.Parent as UiObject)?.LocalScale = Vector3.One;
    }

    protected override void Paint(Brush brush)
    {
        var part = Math.Clamp(age / Fall, 0, 1);
        var area = Rect.Area;
        area = Area.Around(area.Centre, area.Size * (1 + Height * (1 - part * part * part)));
        var ink = new Color(1, 1, 1, part * part);
        brush.Box(area, part < 1 ? Ring with { Border = Ring.Border.Fade(ink.A), BorderBottom = Ring.BorderBottom!.Value.Fade(ink.A), Top = default } : Ring, area.Size.X / 2);
        brush.Box(area.Grow(-9), part < 1 ? Inner with { Border = Inner.Border.Fade(ink.A), BorderBottom = Inner.BorderBottom!.Value.Fade(ink.A) } : Inner, area.Size.X / 2);
        brush.Icon("stamped", area.Grow(-area.Size.X * 0.2f), ink, Portion.All);
    }
}

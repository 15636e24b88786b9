using Engine.Sounds.Making;

namespace Game.Garage.Days.Calendar;

/// <summary>A door of cardboard on its left hinge, with a number on it. It rattles while somebody may open it; when it opens, it knocks first and then flies up.</summary>
sealed class LittleDoor(int number) : Graphic
{
    /// <summary>Seconds of knocking, from its start to the moment when the latch gives way.</summary>
    public const float Knocking = 0.62f;

    /// <summary>Degrees when it stands open, and while light falls through the chink.</summary>
    const float Open = 97, Ajar = 13;

    /// <summary>How much larger the free edge gets as it comes nearer, and the seconds from rattle to rattle.</summary>
    const float Nearness = 0.16f, Beat = 1.9f;

    /// <summary>Two knocks from within, the latch, the door, and bells.</summary>
    static readonly Sound Opening = new SoundEffect("6AudioSource/Garage/Door", SoundKind.Interface, 2.2f, static synth => synth
        .Silence()
        .Plus(Knock(210), 0.9f, at: 0.02f)
        .Plus(Knock(240), 1.2f, at: 0.26f)
        .Plus(new Synth(0.3f).Clunk(820, 0.5f), 0.8f, at: Knocking - 0.05f)
        .Plus(new Synth(0.5f).Thump(320, 110, 0.02f, 0.2f), 1.2f, at: Knocking)
        .Plus(new Synth(1.2f).Chimes(0.06f, 1319, 1568, 2093, 2637), 0.7f, at: Knocking + 0.05f)
        .Room(0.25f, 0.2f));

    static readonly TextStyle Digits = new() { Size = 21, Color = Color.Hex(0xFFF6E0), Outline = 0.09f, OutlineColor = Color.Hex(0x4A2A12) };

    static readonly Color[] Colors = [Color.Hex(0xE8573F), Color.Hex(0x3B8DE8), Color.Hex(0xF2B632), Color.Hex(0x4FB563), Color.Hex(0x9A6BE0)];

    static readonly Color Inside = Color.Hex(0xE9D2A4), Knob = Color.Hex(0xFFD98A);

    readonly Caption caption = new();
    readonly Color color = Colors[number * 3 % Colors.Length];
    readonly BoxLook shut = new()
    {
        Top = Color.Lerp(Colors[number * 3 % Colors.Length], Color.White, 0.14f), Bottom = Color.Lerp(Colors[number * 3 % Colors.Length], Color.Black, 0.14f),
        BorderWidth = 2, Border = new(1, 1, 1, 0.5f), BorderBottom = new(0, 0, 0, 0.25f), Shadow = 5, ShadowDrop = 2,
    };

    Spring swing = new(150, 9);
    float knocks = -1;

    public bool IsOpen { get; private set; }

    /// <summary>Whether the player may open it now.</summary>
    public bool Beckons { get; set; }

    /// <summary>Called in the moment when it flies open.</summary>
    public Action? Sprung { get; init; }

    /// <summary>From 0 to 1, and a little beyond.</summary>
    public float Openness => swing.Value / Open;

    /// <param name="isWatched">Whether the player sees it happen. If not, it just stands open, or shut.</param>
    public void Set(bool isOpen, bool isWatched)
    {
        if (isOpen == IsOpen)
            return;
        IsOpen = isOpen;
        if (isOpen && isWatched)
        {
            knocks = 0;
            Opening.Play();
        }
        else
            swing.Jump(isOpen ? Open : 0);
    }

    protected override void OnUpdate()
    {
        if (knocks >= 0)
            KnockOn();
        else if (Beckons && Time.RealNow % Beat < Time.RealDelta)
            swing.Push(150);
        swing.Follow(IsOpen && knocks < 0 ? Open : Beckons ? Ajar : 0, Time.RealDelta);
        Rect.Shift = knocks >= 0 ? new(MathF.Sin(knocks * 75) * 3.5f * knocks / Knocking, 0) : default;
    }

    protected override void OnDisable()
    {
        if (knocks < 0)
            return;
        knocks = -1;
        swing.Jump(Open);
    }

    protected override void Paint(Brush brush)
    {
        var area = Rect.Area;
        if (swing.Value < 1)
        {
            brush.Box(area, shut, 7);
            brush.Box(Area.Around(new(area.Max.X - 12, area.Centre.Y), new(8)), Looks.Plain with { Top = Knob }, 4);
            WriteNumber(brush, area);
            return;
        }
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(Math.Clamp(swing.Value, 0, 165)));
        var (hinge, free, nearer) = (area.Min.X, area.Min.X + area.Size.X * cosine, area.Size.Y * Nearness * sine / 2);
        var face = cosine > 0 ? color : Inside;
        var (light, shade) = (Color.Lerp(face, Color.White, 0.25f * sine), Color.Lerp(face, Color.Black, 0.3f * sine));
        brush.Quad(new(hinge, area.Min.Y), new(hinge, area.Max.Y), new(free, area.Max.Y + nearer), new(free, area.Min.Y - nearer), shade, light);
        if (swing.Value < 2 * Ajar)
            WriteNumber(brush, area);
    }

    void WriteNumber(Brush brush, Area area) =>
        caption.Write(brush, new(new(area.Min.X + 4, area.Max.Y - 28), new(area.Min.X + 36, area.Max.Y - 3)), $"{number}", Digits);

    static Wave Knock(float hertz)
    {
        var synth = new Synth(0.3f);
        return synth.Strike(5200).Ring(hertz * 2.4f, Bodies.Wood).Full().Plus(synth.Thump(hertz, hertz * 0.6f, 0.02f, 0.09f), 0.9f);
    }

    void KnockOn()
    {
        knocks += Time.RealDelta;
        if (knocks < Knocking)
            return;
        knocks = -1;
        swing.Push(900);
        Sprung?.Invoke();
    }
}

using Engine.Sounds.Making;

namespace Game.Garage.Store.Daily;

/// <summary>The front of a drawer. It jerks, and then slides out towards the player, so that one looks down into it.</summary>
sealed class Drawer : Graphic
{
    /// <summary>How far it comes down, and how much wider it gets as it comes nearer.</summary>
    const float Out = 34, Nearness = 0.05f;

    static readonly BoxLook
        Inside = new() { Top = Color.Hex(0x2E170A), Bottom = Color.Hex(0x6B3F1E), BorderWidth = 2, Border = Color.Hex(0x2A1508), BorderBottom = Color.Hex(0xF4CE8C, 0.6f) },
        Front = new() { Top = Color.Hex(0xEDB877), Bottom = Color.Hex(0xC08047), BorderWidth = 2, Border = Color.Hex(0xFFE9C4), BorderBottom = Color.Hex(0x7A4A20), Shadow = 10, ShadowDrop = 5 },
        Knob = new() { Top = Color.Hex(0xFFE08A), Bottom = Color.Hex(0xC98324), BorderWidth = 1.5f, Border = Color.Hex(0xFFF3C8), Shadow = 4, ShadowDrop = 3 };

    /// <summary>Wood on wood, a stop, and what lies in it rattles.</summary>
    static readonly Sound Sliding = new SoundEffect("6AudioSource/Garage/Drawer", SoundKind.Interface, 1, static synth => synth
        .PinkNoise().BandPass(620, 1.4f).Envelope(0.12f, 0.08f).Full().Gain(0.5f)
        .Plus(new Synth(0.4f).Thump(170, 80, 0.02f, 0.14f), 1, at: 0.2f)
        .Plus(new Synth(0.4f).Clunk(420, 0.6f), 0.7f, at: 0.2f)
        .Plus(new Synth(0.3f).Strike(9000).Ring(1900, Bodies.Coin), 0.3f, at: 0.27f)
        .Room(0.2f, 0.15f));

    Spring way = new(260, 14);

    public bool HasKnob { get; init; } = true;

    public bool IsOpen { get; private set; }

    /// <param name="isWatched">Whether the player sees it happen.</param>
    public void Set(bool isOpen, bool isWatched)
    {
        if (isOpen != IsOpen && isWatched)
            Sliding.Play();
        IsOpen = isOpen;
        if (!isWatched)
            way.Jump(isOpen ? 1 : 0);
    }

    protected override void OnUpdate() => way.Follow(IsOpen ? 1 : 0, Time.RealDelta);

    protected override void Paint(Brush brush)
    {
        var (area, part) = (Rect.Area, way.Value);
        brush.Box(area, Inside, 10);
        var front = Area.Around(area.Centre - new Vector2(0, Out * part), area.Size * (1 + Nearness * part) - new Vector2(0, Out * 0.6f * part));
        brush.Box(front, Front, 10);
        if (HasKnob)
            brush.Box(Area.Around(new(front.Centre.X, front.Min.Y + 13), new(54, 12)), Knob, 6);
    }
}

namespace Game.Battle.Lessons;

/// <summary>A key as it lies on the player's keyboard: it goes down with his own, and shines when it is the one to press.</summary>
sealed class KeyCap : UiComponent
{
    /// <summary>Units that it can be pressed down, and how often it calls in a second.</summary>
    const float Travel = 5, Pace = 1.6f;

    static readonly BoxLook Halo = new() { Top = Color.Hex(0xFFD04A, 0.35f), Shadow = 22, ShadowDrop = 0, ShadowColor = Color.Hex(0xFFD04A, 0.95f) };

    public required Key Key { get; init; }
    public required Box Face { get; init; }
    public required Box Light { get; init; }

    public bool IsWanted { get; set; }

    public static UiObject Build(Key key, Vector2 at, out KeyCap cap, float size = 46)
    {
        var face = new Box(Tone.Slate.KeyFace, 11);
        var light = new Box(Halo, 13);
        cap = new() { Key = key, Face = face, Light = light };
        return new($"{key}", at: at, size: new(size, size + Travel))
        {
            cap,
            new("light", Anchor.Fill) { light },
            new("side", Anchor.Bottom, size: new(size, size)) { new Box(Tone.Slate.KeySide, 11) },
            new("face", Anchor.Top, size: new(size, size)) { face, new("letter") { new Label(Keyboard.LabelOf(key), TextStyles.Key) { Size = size * 0.52f } } },
        };
    }

    protected override void OnUpdate()
    {
        var isDown = InputDevices.IsHeld(Key);
        var call = IsWanted && !isDown ? 0.5f - 0.5f * MathF.Cos((float)Time.RealNow * Pace * MathF.Tau) : 0;
        Face.Look = isDown ? Tone.Green.KeyFace : IsWanted ? Tone.Yellow.KeyFace : Tone.Slate.KeyFace;
        Face.Rect.At = new(0, isDown ? -Travel : -Travel * 0.7f * call);
        Light.Color = Color.White with { A = IsWanted ? 0.35f + 0.65f * (1 - call) : 0 };
    }
}

namespace Game.Tanks.KongFuTank;

/// <summary>One of the cards of <see cref="KongFuTankComboUI"/>: a colour, a sign, and its letters. Fingers see arrows in place of those.</summary>
sealed class ComboCard
{
    const float Width = 98, Height = 58;

    /// <summary>How much larger the one is that glows, and how fast it grows.</summary>
    const float Grown = 1.12f, Speed = 16;

    /// <summary>By how much it breathes, and how often in a second: one sees it out of the corner of one's eye.</summary>
    const float Breath = 0.035f, Pace = 2.2f;

    /// <summary>How much is seen of what can't come now, or begins with other letters.</summary>
    const float Faded = 0.32f;

    static readonly BoxLook Halo = new()
    {
        BorderWidth = 5,
        Border = Color.Hex(0xFFF6C0),
        BorderBottom = Palette.Gold,
        Shadow = 20,
        ShadowDrop = 0,
        ShadowColor = Color.Hex(0xFFD83A),
    };

    static readonly BoxLook Check = Halo with { BorderBottom = Palette.Good, Border = Palette.Good, ShadowColor = Color.Hex(0x58E04A, 0.9f) };

    readonly List<(UiObject Letter, UiObject Arrow, Box Key)> keys = [];
    UiGroup group = null!;
    Box halo = null!;

    public required Move Move { get; init; }
    public UiObject Rect { get; private set; } = null!;

    public static ComboCard Build(Move move, Vector2 at)
    {
        var card = new ComboCard { Move = move };
        card.Rect = new(move.Keys, Anchor.Bottom, at: at - new Vector2(0, Height / 2), size: new(Width, Height))
        {
            new UiGroup().As(out card.group),
            new("halo", Anchor.Fill, size: new(8, 8)) { new Box(Halo, 15).As(out card.halo) },
            new("face", Anchor.Fill) { new Box(ToneOf(move.Color).KeyFace, 12) },
            new("sign", at: new(0, 11), size: new(30, 30)) { new Icon(move.Sign) },
            move.Keys.Select((sign, i) => card.Key(sign, new((i - (move.Keys.Length - 1) / 2f) * 22, -17))),
        };
        return card;
    }

    public void Show(ComboTyping typing, bool isGlowing, bool isChosen)
    {
        var fits = isChosen || Move.Keys.StartsWith(typing.Typed) && typing.Tank.Fighter.Takes(Move);
        group.Alpha = fits ? 1 : typing.Tank.Fighter.IsBusy ? Faded : 0; // the golden card also lies there alone
        halo.IsEnabled = isGlowing || isChosen;
        halo.Look = isChosen ? Check : Halo;
        var (scale, breath) = (Rect.LocalScale.X, isGlowing ? Breath * MathF.Sin(MathF.Tau * Pace * (float)Time.RealNow) : 0);
        Rect.LocalScale = new(scale + ((isGlowing || isChosen ? Grown + breath : 1) - scale) * Math.Min(1, Time.RealDelta * Speed));
        for (var i = 0; i < keys.Count; i++)
        {
            keys[i].Key.Look = fits && i < typing.Typed.Length ? Tone.Yellow.KeyFace : Tone.Slate.KeyFace;
            keys[i].Letter.SetActive(!InputDevices.IsTouchInUse);
            keys[i].Arrow.SetActive(InputDevices.IsTouchInUse);
        }
    }

    UiObject Key(char sign, Vector2 at)
    {
        var key = new UiObject("key", at: at, size: new(20, 20))
        {
            new Box(Tone.Slate.KeyFace, 5).As(out var face),
            new("letter", out var letter) { new Label(ComboTyping.LabelOf(sign), TextStyles.Key) { Size = 14 } },
            new("arrow", out var arrow, size: new(11, 11), turn: ComboTyping.ArrowOf(sign), active: false) { new Icon("arrow") },
        };
        keys.Add((letter, arrow, face));
        return key;
    }

    static Tone ToneOf(PunchColor color) => color switch
    {
        PunchColor.Red => Tone.Red,
        PunchColor.Yellow => Tone.Yellow,
        PunchColor.Blue => Tone.Blue,
        _ => Tone.Green,
    };
}

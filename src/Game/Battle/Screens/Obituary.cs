using Game.Battle.Hud;
using Game.Showcase;

namespace Game.Battle.Screens;

/// <summary>Tells the player what has ended his tank, with a picture of who it was.</summary>
sealed class Obituary : VComponent
{
    const float Width = 560, PictureWidth = 150;

    static readonly BoxLook Card = Looks.Dialog with
    {
        Top = Color.Hex(0x8C2B45),
        Bottom = Color.Hex(0x3A1430),
        Border = Color.Hex(0xFF9A90),
        BorderBottom = Color.Hex(0x8A3B55),
    };

    public required PictureView Portrait { get; init; }
    public required Icon Skull { get; init; }
    public required Label Words { get; init; }

    /// <param name="title">What that means for the player.</param>
    public static UiObject Build([TextKey] string title) => new("obituary", Anchor.Top, at: new(0, -34), size: new(Width, 122))
    {
        new VUIPosY { yFrom = 150, yTo = -34, duration = 0.34f, animationCurve = Ease.Spring },
        new Panel(Card, 26),
        new("portrait", Anchor.Left, at: new(18, 0), size: new(PictureWidth, 104)) { new PictureView().As(out var portrait) },
        new("skull", Anchor.Left, at: new(50, 0), size: new(84)) { new Icon("skull").As(out var skull) },
        new("title", Anchor.TopLeft, at: new(PictureWidth + 34, -16), size: new(Width - PictureWidth - 56, 48))
        {
            new Label { Key = title, Style = TextStyles.Call, Size = 36, Align = Anchor.Left, Shrinks = true },
        },
        new("words", Anchor.BottomLeft, at: new(PictureWidth + 34, 18), size: new(Width - PictureWidth - 56, 32))
        {
            new Label("", TextStyles.Caption) { Size = 21, Align = Anchor.Left, Shrinks = true }.As(out var words),
        },
        new Obituary { Portrait = portrait, Skull = skull, Words = words },
    };

    protected override void OnEnable() => OnUpdate();

    /// <summary>Whoever has no way back reads this before all is known. The skull stands in for the picture until that has been taken.</summary>
    protected override void OnUpdate()
    {
        var blow = LastBlow.Instance;
        Words.Text = blow?.Words ?? "";
        Portrait.Picture = blow?.Killer is { } killer ? Photographer.OfEnemy(killer) : null;
        Skull.Object.SetActive(Portrait.Picture is not { } picture || !Photographer.Has(picture));
    }
}

using Game.Combat;
using Game.Showcase;

namespace Game.Battle.Proving;

/// <summary>Stands for one of the tanks that one can go on in; blue is the one that the player has.</summary>
sealed class TankKey : UiComponent
{
    public const float Width = 100;

    public static readonly Vector2 Size = new(Width, 74);

    public required TankType Tank { get; init; }
    public required PictureView Picture { get; init; }

    /// <summary>One line below the tank: the sign of its series would make it two, over the picture.</summary>
    public required Label Name { get; init; }

    public static UiObject Build(TankType tank, Action chosen) => new($"{tank}", size: Size)
    {
        new Button { Radius = 14, Height = 5, Clicked = chosen },
        new("picture", at: new(0, 9), size: new(74, 55.5f)) { new PictureView().As(out var picture) },
        new("name", Anchor.Bottom, at: new(0, 4), size: new(94, 18))
        {
            new Label("", TextStyles.Caption) { Size = 13, Shrinks = true, Align = Anchor.Centre }.As(out var name),
        },
        new TankKey { Tank = tank, Picture = picture, Name = name },
    };

    /// <summary>The pictures are taken when somebody first wants to see them, not while the battle is loaded.</summary>
    protected override void OnEnable()
    {
        Picture.Picture ??= Photographer.Of(Tank);
        Name.Text = Localization.Get($"{Tank}").Replace($"{Tank}", "").Trim();
        Object.Get<Button>().Tone = BaseCampObject.localCampObject is BaseTankBody own && own.tankType == Tank ? Tone.Blue : Tone.Slate;
    }
}

using Game.Garage.Supplies;
using Game.Presentation.Views;
using Game.Showcase;
using Game.Social;

namespace Game.Garage.Home;

/// <summary>What the player sees first at home: his tank on its stand, all others to choose from, his tasks, and the keys that lead on.</summary>
public sealed class HomeView : AdvanceView
{
    const float Margin = 16, CardGap = 10, CardMargin = 6, Side = 292, KeyHeight = 62, KeyGap = 10;

    static readonly Vector2 PlaySize = new(326, 116);

    [field: ThreadStatic] public static event Action? onPresentHomeView;

    public override void PresentView(bool present)
    {
        base.PresentView(present);
        if (!present)
            return;
        var stand = ShowSingleTankController.instance;
        stand?.ShowTank();
        stand?.CheckTankPaintID(); // he may come from choosing one
        onPresentHomeView.Tell();
    }

    /// <param name="screens">Those that have a key here, in their order.</param>
    internal UiObject Build(ScreenView[] screens)
    {
        var play = Play();
        var home = HomeScreens.Frame("home", this,
            Turntable.Build(),
            PlayerPlate.Build(Anchor.TopLeft, new(Margin, -12), static () => HomeSceneController.instance?.GoToPlayerInfoView()).SlidesIn(-320),
            TankPlate.Build(new(Margin, -100)).SlidesIn(-320),
            FreeSupplyButton.Build(Anchor.TopLeft, new(Margin, -404), new(Side, 58)).SlidesIn(-320),
            new UiObject("news", Anchor.TopRight, at: new(-Margin, -HomeScreens.Top), size: new(Side, 412))
            {
                new Column { Gap = 14 },
                NextTankCard.Build(Side),
                TaskBoard.Build(Side, most: 280),
            }.SlidesIn(320),
            SwitchTankButton.Build(left: true, -252),
            SwitchTankButton.Build(left: false, 268),
            ShowTankTransformAniButton.Build(new(268, 74)),
            TankLock.Build(Anchor.Bottom, new(8, 150)),
            Cards(),
            Keys(screens),
            play);
        home.Add(new ViewKeys { Main = () => play, Turned = static side => ShowSingleTankController.instance?.ShowNextTank(side < 0) });
        return home;
    }

    /// <summary>They have all the room that the key beside them leaves.</summary>
    static UiObject Cards()
    {
        var row = new Row { Hugs = true, Margin = CardMargin };
        var cards = new UiObject("tanks", Anchor.AlongBottom, at: new(-(PlaySize.X + Margin) / 2, 14), size: new(-3 * Margin - PlaySize.X, 118))
        {
            new ScrollView { IsHorizontal = true, IsVertical = false },
            new("row", Anchor.Left, size: new(0, 118)) { row, ShowSingleTankController.Tanks.Select(SelectTankButton.Build) },
        };
        cards.Resized += () => row.Gap = GapIn(cards.Width - CardMargin);
        return cards;
    }

    /// <summary>If there are more cards than fit, one of them is cut in half: so the player sees that the row goes on.</summary>
    static float GapIn(float width)
    {
        var fitting = width / (SelectTankButton.Width + CardGap);
        return fitting >= ShowSingleTankController.Tanks.Length ? CardGap : width / (MathF.Floor(fitting - 0.5f) + 0.5f) - SelectTankButton.Width;
    }

    /// <summary>Together they are as wide as the key below them.</summary>
    static UiObject Keys(ScreenView[] screens)
    {
        var size = new Vector2((PlaySize.X + KeyGap) / Math.Max(1, screens.Length) - KeyGap, KeyHeight);
        return new("ways", Anchor.BottomRight, at: new(-Margin, 24 + PlaySize.Y + KeyGap), size: new(PlaySize.X, KeyHeight))
        {
            new Row { Gap = KeyGap },
            screens.Select(screen =>
            {
                var key = screen.MakeKey(size);
                key.Get<Button>().Clicked = screen.Open;
                return key;
            }),
        };
    }

    static UiObject Play() => new("play", Anchor.BottomRight, at: new(-Margin, 24), size: PlaySize)
    {
        new Button(Tone.Yellow) { Clicked = static () => HomeSceneController.instance?.GoToSelectGameView() },
        new("icon", Anchor.Left, at: new(20, 2), size: new(84, 84)) { new Icon("target") },
        new("word", Anchor.TopLeft, at: new(112, -14), size: new(200, 54))
        {
            new Label { Key = "start_play", Style = TextStyles.Call, Shrinks = true, Align = Anchor.Centre },
        },
        new("next", Anchor.BottomLeft, at: new(112, 16), size: new(200, 24))
        {
            new Label("", TextStyles.MainKey) { Size = 18, Shrinks = true, Align = Anchor.Centre },
            new NextLevelText(),
        },
    };
}

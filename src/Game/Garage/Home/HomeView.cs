using Game.Garage.Boxes;
using Game.Garage.Days;
using Game.Garage.Play;
using Game.Garage.Supplies;
using Game.Garage.Unlocking;
using Game.Garage.Wardrobe;
using Game.Presentation.Views;
using Game.Showcase;
using Game.Social;
using Game.Social.Comments;
using Game.Social.Notices;

namespace Game.Garage.Home;

/// <summary>What the player sees first at home: his tank on its stand, all others to choose from, his tasks, and the keys that lead on.</summary>
public sealed class HomeView : AdvanceView
{
    const float Margin = 16, CardGap = 10, CardMargin = 6, Side = 292, KeyHeight = 62, KeyGap = 10;

    /// <summary>Units between the player's name and his purse.</summary>
    const float RoomForSmallKeys = 262, SmallGap = 8;

    /// <summary>Seconds after coming home in which a click on his name is none: it was meant once more for the key that has led back, which lay there.</summary>
    const float Hasty = 1;

    static readonly Vector2 PlaySize = new(326, 116), SmallKey = new(56, 52);

    double openedAt;

    [field: ThreadStatic] public static event Action? onPresentHomeView;

    public override void PresentView(bool present)
    {
        base.PresentView(present);
        if (!present)
        {
            BarragesController.CloseBarrage();
            CommentDesk.instance?.Close();
            return;
        }
        openedAt = Time.RealNow;
        BarragesController.OpenBarrage();
        var stand = ShowSingleTankController.instance;
        stand?.ShowTank();
        Visit.Hurry();
        stand?.CheckTankPaintID(); // he may come from choosing one
        onPresentHomeView.Tell();
    }

    /// <param name="screens">Those that have a key here, in their order.</param>
    /// <param name="others">Those whose key is a small one.</param>
    internal UiObject Build(ScreenView[] screens, ScreenView[] others)
    {
        var at = new Vector2(-Margin, 24);
        var quick = PlayKey.Quick(at, PlaySize);
        var play = PlayKey.Build(at, PlaySize, quick);
        var supplies = FreeSupplyButton.Build(Anchor.TopLeft, new(Margin, -404), new(Side, 58));
        var home = HomeScreens.Frame("home", this,
            Turntable.Build(),
            LorryPlace.Build(supplies.Get<Button>()),
            BoxOnLawn.Build(),
            BarragesController.Build(),
            PlayerPlate.Build(Anchor.TopLeft, new(Margin, -12), GoToPlayer).SlidesIn(-320),
            TankPlate.Build(new(Margin, -100)).SlidesIn(-320),
            supplies.SlidesIn(-320),
            new UiObject("news", Anchor.TopRight, at: new(-Margin, -HomeScreens.Top), size: new(Side, 412))
            {
                new Column { Gap = 8 },
                NextTankCard.Build(Side),
                TodayKeys.Build(Side),
                TaskBoard.Build(Side, most: 228),
            }.SlidesIn(320),
            SwitchTankButton.Build(left: true, -252),
            SwitchTankButton.Build(left: false, 268),
            ShowTankTransformAniButton.Build(new(268, 74)),
            PurchaseTankButton.Build(Anchor.Bottom, new(8, 150)),
            Cards(),
            Keys(screens),
            SmallKeys(others),
            quick,
            play);
        home.Add(new ViewKeys { Main = () => play, First = () => play, Turned = static side => ShowSingleTankController.instance?.ShowNextTank(side < 0) });
        return home;
    }

    void GoToPlayer()
    {
        if (Time.RealNow > openedAt + Hasty)
            HomeSceneController.instance?.GoToPlayerInfoView();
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

    /// <summary>The ways to other players, and to the makers.</summary>
    static UiObject SmallKeys(ScreenView[] screens)
    {
        screens = Array.FindAll(screens, static screen => screen.HasKey);
        var size = SmallKey with { X = Math.Min(SmallKey.X, (RoomForSmallKeys + SmallGap) / (screens.Length + 2) - SmallGap) };
        return new("others", Anchor.TopLeft, at: new(Margin + Side + 14, -14), size: new(0, size.Y))
        {
            new Row { Gap = SmallGap, Hugs = true },
            screens.Select(screen =>
            {
                var key = new UiObject(screen.GetType().Name, size: size) { new Button { Icon = screen.Icon, Clicked = screen.Open } };
                screen.Complete(key);
                return key;
            }),
            new UiObject("notice", size: size) { new NoticeButton() },
            new UiObject("comments", size: size) { new Button { Icon = "megaphone", Clicked = static () => CommentDesk.instance?.Turn() } },
        };
    }
}

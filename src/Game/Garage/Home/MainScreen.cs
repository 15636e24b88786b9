/*
 * Puts together the home screen around the tank on its stand, and keeps no state of its own. Build
 * makes the play key first, because it is both a part of the frame and the main key of the view.
 * Clicks and turns go to the current scene or tank controller, and do nothing while there is none.
 * The row of cards gets its gap only once its width is known.
 */
using Game.Showcase;
using Game.Social;

namespace Game.Garage.Home;

/// <summary>The player's tank, all others to choose from, his tasks, and the key that leads into battle.</summary>
static class MainScreen
{
    const float Margin = 16, CardGap = 10, CardMargin = 6, Side = 292;

    static readonly Vector2 PlaySize = new(326, 116);

    public static UiObject Build(HomeView view, SceneObject stand)
    {
        var play = Play();
        // A negative side is the left, and hands true to ShowNextTank.
        var keys = new ViewKeys { Main = () => play, Turned = static side => ShowSingleTankController.instance?.ShowNextTank(side < 0) };
        // The box of "drag" is clear but solid: it is there to be dragged over, not to be seen.
        return HomeScreens.Frame("home", view, keys,
            new("drag", Anchor.Fill) { new Box(Looks.Plain) { Color = Color.Clear, IsSolid = true }, new Turntable { Stand = stand } },
            PlayerPlate.Build(Anchor.TopLeft, new(Margin, -12), static () => HomeSceneController.instance?.GoToPlayerInfoView()).SlidesIn(-320),
            TankPlate.Build(new(Margin, -100)).SlidesIn(-320),
            new UiObject("news", Anchor.TopRight, at: new(-Margin, -HomeScreens.Top), size: new(Side, 470))
            {
                new Column { Gap = 14 },
                NextTankCard.Build(Side),
                TaskBoard.Build(Side),
            }.SlidesIn(320),
            Arrow(left: true, -252),
            Arrow(left: false, 268),
            TankLock.Build(Anchor.Bottom, new(8, 150)),
            Cards(),
            play);
    }

    static UiObject Arrow(bool left, float x)
    {
        var arrow = HomeScreens.Arrow(left ? "before" : "after", left, Anchor.Centre, new(x, -6));
        arrow.Add(new SwitchTankButton { left = left });
        return arrow;
    }

    /// <summary>They have all the room that the key beside them leaves.</summary>
    static UiObject Cards()
    {
        var row = new Row { Hugs = true, Margin = CardMargin };
        // The size is what is taken off the screen's width: 3 * 16 + 326 = 374. Moved left by 171,
        // the row keeps 16 to the screen's edge and 16 to the play key.
        var cards = new UiObject("tanks", Anchor.AlongBottom, at: new(-(PlaySize.X + Margin) / 2, 14), size: new(-3 * Margin - PlaySize.X, 118))
        {
            new ScrollView { IsHorizontal = true, IsVertical = false },
            new("row", Anchor.Left, size: new(0, 118)) { row, ShowSingleTankController.Tanks.Select(SelectTankButton.Build) },
        };
        // The margin before the first card is no room for cards, so it is taken off.
        cards.Resized += () => row.Gap = GapIn(cards.Width - CardMargin);
        return cards;
    }

    /// <summary>If there are more cards than fit, one of them is cut in half: so the player sees that the row goes on.</summary>
    static float GapIn(float width)
    {
        var fitting = width / (SelectTankButton.Width + CardGap);
        // Otherwise the count is lowered to the nearest half, and the width shared out among so
        // many: 5.7 becomes 5.5, and 5.2 becomes 4.5. As it is only ever lowered, the gap does not
        // fall below CardGap, provided that at least half a card fits.
        return fitting >= ShowSingleTankController.Tanks.Length ? CardGap : width / (MathF.Floor(fitting - 0.5f) + 0.5f) - SelectTankButton.Width;
    }

    /// <summary>
    /// The words begin at 112, right of the icon, which ends at 104, and end at 312 of 326.
    /// </summary>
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

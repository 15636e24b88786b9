namespace Game.Presentation.Views;

/// <summary>The ways to all screens at home, and what these look like.</summary>
public static class HomeScreens
{
    /// <summary>Seconds.</summary>
    const float Fade = 0.18f;

    /// <summary>The height of the strip at the top that all screens leave to the title and the purse.</summary>
    public const float Top = 84;

    /// <summary>A screen or a tab, be it open or not; null if there is none in this scene.</summary>
    public static T? Find<T>() where T : ScreenView => Scene.Active.FindBelow<T>(inactive: true);

    /// <summary>Leads the player there, if he is at home.</summary>
    public static void Open<T>() where T : ScreenView => Find<T>()?.Open();

    /// <summary>A screen with its title, and a key that leads back.</summary>
    /// <param name="showsScene">Or else the scene lies blurred behind it.</param>
    public static UiObject Build(ScreenView screen, bool showsScene)
    {
        (screen.controlBlur, screen.enableBlur) = (true, !showsScene);
        var frame = Frame(screen.GetType().Name, screen,
        [
            .. showsScene ? [] : new UiObject[] { new("shade", Anchor.Fill) { new Box(Looks.Sheet) { IsSolid = true } } },
            .. screen.Build(),
            new("back", Anchor.TopLeft, at: new(16, -14), size: new(64, 54)) { new Button { Icon = "back" }, new BackButton() },
            new("title", Anchor.TopLeft, at: new(98, -14), size: new(470, 54)) { screen.Heading },
        ]);
        frame.Add(new ViewKeys { Main = () => screen.MainKey, First = () => screen.FirstKey, Turned = screen.Turned });
        return frame;
    }

    /// <summary>A view over the whole screen that fades in and out.</summary>
    public static UiObject Frame(string name, BaseView view, params UiObject[] parts) => new(name, Anchor.Fill)
    {
        new UiGroup(),
        new VCanvasGroup { duration = Fade },
        view,
        parts,
    };

    /// <summary>A key that leads to what is beside.</summary>
    public static UiObject Arrow(string name, bool left, Anchor anchor, Vector2 at) => new(name, anchor, at, new(58, 64))
    {
        new Button(),
        new("icon", at: new(left ? -3 : 3, 0), size: new(40, 40), turn: left ? 180 : 0) { new Icon("arrow") },
    };

    /// <summary>Slides a part of a screen in from the side.</summary>
    /// <param name="by">Units.</param>
    public static UiObject SlidesIn(this UiObject part, float by)
    {
        part.Add(new VUIPosX { xFrom = part.At.X + by, xTo = part.At.X, duration = 0.32f, animationCurve = Ease.Out });
        return part;
    }
}

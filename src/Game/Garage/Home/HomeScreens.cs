namespace Game.Garage.Home;

/// <summary>What the screens at home have in common.</summary>
static class HomeScreens
{
    /// <summary>Seconds.</summary>
    const float Fade = 0.18f;

    /// <summary>The height of the strip at the top that all screens leave to the title and the purse.</summary>
    public const float Top = 84;

    /// <summary>A screen that fades in and out.</summary>
    public static UiObject Frame(string name, BaseView view, ViewKeys keys, params UiObject[] parts) => new(name, Anchor.Fill)
    {
        new UiGroup(),
        new VCanvasGroup { duration = Fade },
        view,
        keys,
        parts,
    };

    /// <summary>A screen with the scene blurred behind it, a title, and a key that leads back.</summary>
    public static UiObject FrameWithTitle(string name, BaseView view, ViewKeys keys, [TextKey] string title, params UiObject[] parts) => Frame(name, view, keys,
    [
        new("shade", Anchor.Fill) { new Box(Looks.Sheet) { IsSolid = true } },
        new("back", Anchor.TopLeft, at: new(16, -14), size: new(64, 54)) { new Button { Icon = "back" }, new BackButton() },
        new("title", Anchor.TopLeft, at: new(98, -14), size: new(470, 54))
        {
            new Label { Key = title, Style = TextStyles.Title, Align = Anchor.Left, Shrinks = true },
        },
        .. parts,
    ]);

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

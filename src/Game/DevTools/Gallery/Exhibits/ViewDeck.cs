/*
 * Builds a scene with a camera rig, three tanks on plinths and a canvas whose keys lead from view
 * to view. The constructor makes the view components first; Home, Garage, Languages, Gift and
 * Toast then each place one of them in the UI object it belongs to. That order lets a key point at
 * a view whose object is not built yet. A deck serves a single scene, because its views, camera
 * places and gift key are instances that get added to it. FirstStep finally runs the chosen
 * opener, if there is one.
 */
using Game.Presentation.Cameras;
using Game.Presentation.Views;
using Game.Tanks.E1;
using Game.Tanks.E3;
using Game.Tanks.E5;

namespace Game.DevTools.Gallery.Exhibits;

/// <summary>A small home screen: views that lead the camera, slide, spring up, slip out of a key and go by themselves.</summary>
sealed class ViewDeck
{
    /// <summary>Texts of all lengths.</summary>
    static readonly string[] Examples =
    [
        AltKey.Alt_IfQuitGame, AltKey.Alt_LevelLockedFinishPreLevel, AltKey.Alt_AccountSameName, AltKey.Alt_NoEnoughCoin, AltKey.Alt_ADRevive,
        AltKey.Alt_RateGame,
    ];

    /// <summary>
    /// Shared by the keys of Home and by the openers, which both change views through it.
    /// </summary>
    readonly BaseViewControlCenter centre;
    readonly BaseView home, garage, languages, gift;
    readonly AutoCloseView toast;
    /// <summary>
    /// A field and not a local of Home, because two places need the same object: Home puts it in
    /// the row of keys, and Gift names it as the pivot of its folding effect.
    /// </summary>
    readonly UiObject giftKey = Key(Tone.Green, "gift", "Gift");
    /// <summary>
    /// Empty objects that only mark where the camera can be. The home view takes overview as its
    /// camTransform and the garage takes closeUp; Build adds both to the scene.
    /// </summary>
    readonly SceneObject overview = new("overview", at: new(0, 4, -11.5f), turn: new(17, 0, 0)),
        closeUp = new("close-up", at: new(3.4f, 2.1f, -5.2f), turn: new(16, 10, 0));

    /// <summary>
    /// Every view starts hidden, and the centre gets home as its current view. The languages view
    /// has no camTransform but turns on blur instead, and the gift is a plain view with neither.
    /// </summary>
    ViewDeck()
    {
        home = new AdvanceView { StartsHidden = true, camTransform = overview };
        garage = new AdvanceView { StartsHidden = true, camTransform = closeUp };
        languages = new AdvanceView { StartsHidden = true, controlBlur = true, enableBlur = true };
        gift = new() { StartsHidden = true };
        toast = new() { StartsHidden = true, delayTime = 2 };
        centre = new() { currentView = home };
    }

    /// <summary>What the scene can begin with.</summary>
    public static IReadOnlyDictionary<string, Action<ViewDeck>> Openers { get; } = new Dictionary<string, Action<ViewDeck>>
    {
        ["Garage"] = deck => deck.centre.ShowTargetView(deck.garage, closeCurrent: true),
        ["Languages"] = deck => deck.centre.ShowTargetView(deck.languages, closeCurrent: true),
        ["Gift"] = deck => deck.gift.PresentView(true),
        ["Toast"] = deck => deck.Greet(),
    };

    /// <summary>
    /// Makes a new deck on each call, so two scenes never share a view. The name is only that of
    /// the scene object; what opens is decided by the action passed in, and null means that nothing
    /// is opened beyond the usual start.
    /// </summary>
    public static SceneObject Build(string name, Action<ViewDeck>? opened)
    {
        var deck = new ViewDeck();
        // The rig copies position and turn from overview, so the camera already stands where the
        // home view wants it and has no way to travel at the start.
        return new(name)
        {
            new BaseSceneController(),
            deck.overview,
            deck.closeUp,
            new("rig", at: deck.overview.LocalPosition, turn: deck.overview.LocalDegrees)
            {
                new Camera { FieldOfView = 34, Miniature = 0.3f },
                new CameraController(),
                new VTransform { duration = 0.9f },
                new VBlur { to = 1.6f, duration = 0.4f },
            },
            Stand<E1Model>(-4.6f, 0xF2B21B),
            Stand<E3Model>(0, 0xE5482F),
            Stand<E5Model>(4.6f, 0x2E7FE0),
            new UiObject("canvas")
            {
                new Canvas(),
                deck.centre,
                deck.Home(),
                deck.Garage(),
                deck.Languages(),
                deck.Gift(),
                deck.Toast(),
                new("blocker", Anchor.Fill) { new AvoidClickController() },
            },
            new FirstStep { Take = () => opened?.Invoke(deck) },
        };
    }

    /// <summary>
    /// Places differ only in x: the three stands are at -4.6, 0 and 4.6, with the same turn of 200
    /// degrees. The colour is given as a hex number and handed to the model as its paint.
    /// </summary>
    static SceneObject Stand<T>(float x, uint team) where T : Model, new() => new("stand", at: new(x, 0, 0), turn: new(0, 200, 0))
    {
        new PlinthModel(2).Stand(),
        Model.Of<T>().Stand(Color.Hex(team)),
    };

    /// <summary>
    /// The icon's name also becomes the name of the UI object. What the key does is left to the
    /// caller, who adds a button component or a click handler.
    /// </summary>
    static UiObject Key(Tone tone, string icon, string text) =>
        new(icon, size: new(170, 116)) { new Button(tone) { Icon = icon, Text = text }, new UIPressScaler() };

    static UiObject BackKey() =>
        new("back", Anchor.TopLeft, at: new(20, -20), size: new(64, 56)) { new Button { Icon = "back" }, new BackButton(), new UIPressScaler() };

    /// <summary>The keys come up one after the other.</summary>
    UiObject Home()
    {
        // Call it once per deck, since it adds a component to the shared giftKey and puts that key
        // into the tree.
        var (toGarage, toLanguages, greeting) = (Key(Tone.Blue, "tank", "Garage"), Key(Tone.Slate, "chat", "Languages"), Key(Tone.Slate, "mail", "Mail"));
        toGarage.Add(new GoToViewButton { targetView = garage, viewControlCenter = centre });
        toLanguages.Add(new GoToViewButton { targetView = languages, viewControlCenter = centre });
        // The mail key leads to no view by way of the centre: it calls Greet directly, and the
        // toast appears over whatever is open.
        greeting.Get<Button>().Clicked += Greet;
        // Leaves the home view open beneath the gift. It has to stay, as the gift's effect uses
        // this key as its pivot.
        giftKey.Add(new GoToViewButton { targetView = gift, closeCurrentView = false });
        // This order is the order from left to right and also that of appearance. For four keys, i
        // - 1.5 gives x = -285, -95, 95 and 285, and the delays are 0, 0.05, 0.1 and 0.15 seconds.
        // With another number of keys, 1.5 must become half of the count less one, or the row is
        // off centre. xFrom equals xTo, so that only the height moves.
        UiObject[] keys = [toGarage, giftKey, greeting, toLanguages];
        return new("home", Anchor.Fill)
        {
            home,
            new("title", Anchor.Top, at: new(0, -34), size: new(600, 60)) { new VAlpha(), new Label("Three of a kind", TextStyles.Call) },
            keys.Select((key, i) => new UiObject("place", Anchor.Bottom, size: new(170, 116))
            {
                new VUIPosX { xFrom = (i - 1.5f) * 190, xTo = (i - 1.5f) * 190 },
                new VUIPosY { yFrom = -150, yTo = 28, delay = i * 0.05f, duration = 0.35f, animationCurve = Ease.Spring },
                key,
            }),
        };
    }

    /// <summary>
    /// The sign slides in from -420, which is more than its own width of 400, and comes to rest 36
    /// from the left edge.
    /// </summary>
    UiObject Garage() => new("garage", Anchor.Fill)
    {
        garage,
        new TypeWriterEffect(),
        new("sign", Anchor.Left, size: new(400, 250))
        {
            new VUIPosX { xFrom = -420, xTo = 36, duration = 0.4f, animationCurve = Ease.Spring },
            new Panel { Title = "E5" },
            new("text", Anchor.Fill, at: new(0, -20), size: new(-48, -80))
            {
                new Label("Wound up by a key as large as a wheel, it rolls until somebody stops it. So far nobody has.")
                {
                    Wraps = true,
                    Align = Anchor.TopLeft,
                    Size = 20,
                },
            },
        },
        BackKey(),
    };

    /// <summary>
    /// Has one button per known language, which sets Localization.language, and beside them the
    /// example texts. Those labels are given a Key and not a finished text, so what they say
    /// depends on the language. Wraps and Shrinks are both on because the lengths differ widely
    /// from one language to the next.
    /// </summary>
    UiObject Languages() => new("languages", Anchor.Fill)
    {
        languages,
        new("board", size: new(880, 470))
        {
            new VScale { from = new(0.8f), animationCurve = Ease.Spring },
            new VAlpha(),
            new Panel(Looks.Dialog, 26),
            new("names", Anchor.Left, at: new(32, 0), size: new(250, 400))
            {
                new Column { Gap = 12 },
                Localization.knownLanguages.Select(name => new UiObject(name, size: new(250, 56))
                {
                    new Button(Tone.Blue) { Text = Localization.TitleOf(name), Clicked = () => Localization.language = name },
                }),
            },
            new("words", Anchor.Right, at: new(-32, 0), size: new(530, 400))
            {
                new Column { Gap = 12 },
                Examples.Select(key => new UiObject("line", size: new(530, 56))
                {
                    new Box(Looks.Well, 14),
                    new("text", Anchor.Fill, size: new(-32, -8)) { new Label { Key = key, Wraps = true, Shrinks = true, Align = Anchor.Left } },
                }),
            },
        },
        BackKey(),
    };

    /// <summary>
    /// Closed by its own button, which names the gift view, and not by a back key as in Garage and
    /// Languages.
    /// </summary>
    UiObject Gift() => new("gift", at: new(0, 40), size: new(360, 300))
    {
        gift,
        new VMat_AMFX { helpPivotTrans = giftKey, duration = 0.5f },
        new Panel(Looks.Dialog, 26) { Title = "For you!" },
        new("picture", at: new(0, 10), size: new(120, 120)) { new Icon("gift") },
        new("thanks", Anchor.Bottom, at: new(0, 24), size: new(180, 56))
        {
            new Button(Tone.Yellow) { Text = "Thanks!" },
            new CloseViewButton { view = gift },
            new UIPressScaler(),
        },
    };

    /// <summary>
    /// The box rests at -110 below the top edge and begins at 80, above it. How long it stays is
    /// set by delayTime in the constructor.
    /// </summary>
    UiObject Toast()
    {
        var made = new UiObject("toast", Anchor.Top, size: new(420, 62))
        {
            toast,
            new VUIPosY { yFrom = 80, yTo = -110, duration = 0.24f, animationCurve = Ease.Out },
            new Box(Looks.Pill, 31),
            new("text", Anchor.Fill) { new Label("", TextStyles.Caption) { Align = Anchor.Centre }.As(out var text) },
        };
        // The label is made inside the initializer and taken out by As. The toast must know it
        // before Greet presents a text, since the label itself starts empty.
        toast.contentText = text;
        return made;
    }

    /// <summary>
    /// Used by the mail key and by the "Toast" opener alike.
    /// </summary>
    void Greet() => toast.PresentViewWithContent("No letters today. Everybody is out to play.");

    sealed class FirstStep : Component
    {
        public required Action Take { get; init; }

        /// <summary>
        /// Runs Take once, 0.6 seconds after the start, so that an opener acts on a scene that
        /// already stands and its change of view can be seen.
        /// </summary>
        protected override void OnStart() => AfterReal(0.6f, Take);
    }
}

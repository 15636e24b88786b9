/*
 * Lays out a card for each kind of battle that the game can offer, and sends a click on to the
 * matching scene or screen. Build asks Campaign, ArenasScreen and Template what is there and
 * leaves out what is missing; the proving ground alone needs no check. MainKey reads the cards
 * that Build has stored, so Build has to run first. Adventure and Arenas share the layout of Card,
 * while the two grounds use the smaller one of Place.
 */
using Game.Battle.Arenas;
using Game.Battle.Peers;
using Game.Data.Scenes;
using Game.Presentation.Views;
using Game.Showcase;

namespace Game.Garage.Home;

/// <summary>All battles that there are, each with a picture of its place. What this version of the game does not have is not there.</summary>
[HomeScreen]
sealed class PlayScreen() : ScreenView("choose_battle")
{
    const string Training = "Game_SA_Training", ProvingGround = "ProvingGround";
    const float Height = 470, Wide = 540, Narrow = 318;

    UiObject[] cards = [];

    /// <summary>
    /// The start key hides itself through NextLevelKey when no level is left to win, and a first
    /// card other than the adventure has no such key. In both cases the whole card takes its place.
    /// </summary>
    public override UiObject MainKey => cards[0].Find("start") is UiObject { IsActive: true } start ? start : cards[0];

    public override UiObject[] Build()
    {
        cards =
        [
            .. Campaign.Chapters.Count > 0 ? [Adventure()] : Array.Empty<UiObject>(),
            .. ArenasScreen.First is { } arena ? [Arenas(arena)] : Array.Empty<UiObject>(),
            new("grounds", size: new(Narrow, Height))
            {
                new Column { Gap = 20 },
                Template.Has(Training) ? [Place(Training, "training_ground", GoToTraining)] : [],
                Place(ProvingGround, "proving_ground", GoToProvingGround),
            },
        ];
        // With all three columns the row takes 540 + 318 + 318 and two gaps of 22, which is 1220
        // of the 1240 there are.
        return [new("cards", at: new(0, -34), size: new(1240, Height)) { new Row { Align = 0.5f, Gap = 22 }, cards }];
    }

    static void GoToTraining() => TankBaseSceneController.GoToStandAloneScene(Training);

    static void GoToProvingGround()
    {
        TankBaseSceneController.waitMode = HomeSceneWaitMode.SelectGameMode; // that is where he comes back to
        BaseSceneController.GoToScene(ProvingGround);
    }

    static UiObject Adventure()
    {
        // Once all is won, level 0 of the last chapter stands in. Chapters[^1] would fail on an
        // empty list, so Build calls this only if there are chapters.
        var (chapter, level) = Campaign.Next ?? (Campaign.Chapters[^1], 0);
        var scene = Campaign.SceneOf(chapter, level);
        _ = Photographer.OfPlace(scene); // and so the level is made before the player gets there
        // The picture is 86 lower than that of the arenas, which makes room for the start key, 84
        // high, at the foot of the card.
        var card = Card("levels", new(Wide, 250), Tone.Blue, scene, "adventure", "adventure_words");
        card.Get<Button>().Clicked = static () => HomeSceneController.instance?.GoToStartStandAloneGameView();
        card.Add(new UiObject("start", Anchor.Bottom, at: new(0, 26), size: new(Wide - 60, 84))
        {
            new Button(Tone.Yellow) { Icon = "target" }, new NextLevelKey(), new Beckoning(),
        });
        return card;
    }

    static UiObject Arenas(string first)
    {
        var card = Card("arenas", new(Narrow, 336), Tone.Slate, first, "arenas", "arenas_words");
        card.Get<Button>().Clicked = HomeScreens.Open<ArenasScreen>;
        return card;
    }

    /// <summary>
    /// Two of these and the gap of 20 between them fill the height of a large card: 225 + 20 + 225
    /// = 470.
    /// </summary>
    static UiObject Place(string scene, [TextKey] string name, Action clicked) => new(scene, size: new(Narrow, (Height - 20) / 2))
    {
        new Button(Tone.Slate) { Radius = 24, Height = 8, Clicked = clicked },
        Photo.Build(scene, Anchor.Top, new(0, -12), new(Narrow - 24, 150), out _),
        new("title", Anchor.Bottom, at: new(0, 18), size: new(Narrow - 40, 34)) { new Label { Key = name, Style = TextStyles.Caption, Shrinks = true } },
    };

    /// <param name="photo">How wide the card is, and how high its picture.</param>
    static UiObject Card(string name, Vector2 photo, Tone tone, string scene, [TextKey] string title, [TextKey] string words) =>
        new(name, size: new(photo.X, Height))
    {
        new Button(tone) { Radius = 24, Height = 8 },
        Photo.Build(scene, Anchor.Top, new(0, -14), photo - new Vector2(28, 0), out _),
        new("title", Anchor.Top, at: new(0, -photo.Y - 24), size: new(photo.X - 40, 40))
        {
            new Label { Key = title, Style = TextStyles.Title, Shrinks = true },
        },
        new("words", Anchor.Top, at: new(0, -photo.Y - 64), size: new(photo.X - 48, 52))
        {
            new Label { Key = words, Style = TextStyles.Name, Wraps = true, Shrinks = true, Align = Anchor.Top },
        },
    };
}

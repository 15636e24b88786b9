/*
 * Lays out the choice of battles as a row of cards, with a row of room keys below. Build leaves
 * out the adventure without chapters and the arenas without a first arena, while the grounds are
 * there in either case. It then picks the card that matters most to this player, marks its start
 * key and keeps it in main, from which MainKey later finds the key to press. Card, Place and Key
 * do the shared layout; the callers add what a click does.
 */
using Game.Account;
using Game.Battle.Arenas;
using Game.Data.Scenes;
using Game.Garage.Home;
using Game.Garage.Maps;
using Game.Garage.Rooms;
using Game.Garage.Settings;
using Game.Presentation.Views;
using Game.Showcase;

namespace Game.Garage.Play;

/// <summary>All battles that there are, each with a picture of its place. What this version of the game does not have is not there.</summary>
[HomeScreen]
sealed class SelectGameView() : ScreenView("choose_battle")
{
    /// <summary>
    /// Serves both as the name of the scene to load and as that of the place in the picture.
    /// </summary>
    const string ProvingGround = "ProvingGround";
    /// <summary>
    /// Two wide cards, a narrow one and two gaps of 22 make 1220, which fits the row of 1240.
    /// </summary>
    const float Height = 470, Wide = 429, Narrow = 318, Margin = 24, Gap = 12, KeyHeight = 52, MainHeight = 80;

    /// <summary>How high a card's picture is above two keys, above one, and above none.</summary>
    const float Low = 196, Middle = 256, High = 336;

    /// <summary>
    /// Three of these with two gaps of 22 are also 1220 wide, so the lower row lines up with a full
    /// row of cards.
    /// </summary>
    static readonly Vector2 RoomKey = new(392, 66);

    /// <summary>
    /// Set by Build, so MainKey may only be asked after that.
    /// </summary>
    UiObject main = null!;

    /// <summary>
    /// A gate that is switched on comes before the start key. A card with neither, such as the
    /// grounds, stands for itself.
    /// </summary>
    public override UiObject MainKey => (main.Find("gate") is { IsSwitchedOn: true } gate ? gate : main.FindNamed("start")) as UiObject ?? main;

    /// <summary>Whether battles with others are what the player is here for: he has won all levels, or visits a friend.</summary>
    public static bool ComesForBattles => ArenasScreen.First != null && (Campaign.Next == null || FriendServer.Current != null);

    public override UiObject[] Build()
    {
        UiObject[] cards =
        [
            .. Campaign.Chapters.Count > 0 ? [Adventure()] : Array.Empty<UiObject>(),
            .. ArenasScreen.First is { } arena ? [Arenas(arena)] : Array.Empty<UiObject>(),
            new("grounds", size: new(Narrow, Height))
            {
                new Column { Gap = 20 },
                Template.Has(GoToTrainningScene.Place) ? [Place(GoToTrainningScene.Place, "training_ground", "training_ground_words", new GoToTrainningScene())] : [],
                Place(ProvingGround, "proving_ground", "proving_ground_words", new Button { Clicked = GoToProvingGround }),
            },
        ];
        // The grounds are last, and ComesForBattles implies that there is an arena, so the last
        // but one is the arenas card. Otherwise the first one there is counts: adventure, else
        // arenas, else grounds. A new card put after the arenas would break this.
        main = ComesForBattles ? cards[^2] : cards[0];
        main.FindNamed("start")?.Add(new Beckoning());
        return
        [
            new("cards", at: new(0, -20), size: new(1240, Height)) { new Row { Align = 0.5f, Gap = 22 }, cards },
            new("rooms", Anchor.Bottom, at: new(0, 16), size: new(1240, 66))
            {
                new Row { Align = 0.5f, Gap = 22 },
                GoToMatchTeamViewButton.Build(MatchTeamType.Team, RoomKey),
                GoToMatchTeamViewButton.Build(MatchTeamType.Customize, RoomKey),
                WorkshopKey.Build(RoomKey),
            },
        ];
    }

    static void GoToProvingGround()
    {
        // Set before the scene changes, so that it is in place when the way back is chosen.
        TankBaseSceneController.waitMode = HomeSceneWaitMode.SelectGameMode; // that is where he comes back to
        BaseSceneController.GoToScene(ProvingGround);
    }

    static UiObject Adventure()
    {
        // When no level is left, the card shows the first level of the last chapter. Build calls
        // this only if there are chapters, or the index from the end would throw.
        var (chapter, level) = Campaign.Next ?? (Campaign.Chapters[^1], 0);
        var scene = Campaign.SceneOf(chapter, level);
        _ = Photographer.OfPlace(scene); // and so the level is made before the player gets there
        var words = new Label();
        var card = Card("levels", Campaign.Next == null ? High : Middle, Tone.Blue, scene, "adventure", words);
        // AdventureText looks for the label on its own object, so it has to be added there and not
        // to the card.
        words.Object.Add(new AdventureText());
        card.Get<Button>().Clicked = static () => HomeSceneController.instance?.GoToStartStandAloneGameView();
        var start = Key("start", 26, MainHeight, new(Tone.Yellow) { Icon = "target" });
        start.Add(new NextLevelKey());
        card.Add(start);
        return card;
    }

    /// <summary>Battles with others, and with the computer on a map of one's choice. Until he may fight there, the player only sees what awaits him.</summary>
    static UiObject Arenas(string first)
    {
        var words = new Label();
        var card = Card("way", Low, Tone.Slate, first, "arenas", words);
        card.Get<Button>().Clicked = HomeScreens.Open<ArenasScreen>;
        // Writes into the same label that Card has placed, with one of two texts depending on the
        // setting.
        card.Add(new ListenConfigInfoText { enumKey = TankConfigName.SPVP_CasualMode, activateInfoKey = "arenas_casual", disableInfoKey = "arenas_words", text_Localize = words });
        // Stands above the map key: 26 + 52 + 12 = 90 from the bottom, so it reaches up to 170.
        // The words end 286 below the top of the 470 high card, which leaves 14 between them.
        card.Add(Key("start", 26 + KeyHeight + Gap, MainHeight, new StartGameButton { Tone = Tone.Yellow, Icon = "target", Key = "find_battle" }));
        card.Add(Key("map", 26, KeyHeight, new(Tone.Blue) { Icon = "map", Key = "choose_map", Clicked = HomeScreens.Open<ArenasScreen> }));
        card.Add(new UiObject("rules", Anchor.TopRight, at: new(-24, -24), size: new(46))
        {
            new("back", Anchor.Fill) { new Box(new() { Top = Color.White }, 23).As(out var back) },
            new("mark", size: new(30)) { new Icon("question") },
            new PVP_Single_InfoButton { image = back },
        });
        // An outer object of the card's size lets the lock lie over the card. Visitors of a friend
        // get no lock.
        return new("arenas", size: card.Size) // its name is a key of stored settings
        {
            card, FriendServer.Current == null ? [UIUnlockTool.Build(UnlockType.e1_levels, card.Get<Button>(), at: new(0, 106))] : [],
        };
    }

    static UiObject Key(string name, float y, float height, Button key) =>
        new(name, Anchor.Bottom, at: new(0, y), size: new(Wide - 2 * Margin, height)) { key };

    static UiObject Place(string scene, [TextKey] string name, [TextKey] string words, Button key)
    {
        (key.Tone, key.Radius, key.Height) = (Tone.Slate, 24, 8);
        // Two places and the gap of 20 fill the column: (470 - 20) / 2 = 225 each.
        return new(scene, size: new(Narrow, (Height - 20) / 2))
        {
            // The caller's button is the whole card here, so its click needs no key of its own.
            key,
            Photo.Build(scene, new(0, -12), new(Narrow - 24, 134), out _),
            new("title", Anchor.Bottom, at: new(0, 39), size: new(Narrow - 40, 30)) { new Label { Key = name, Style = TextStyles.Caption, Size = 22, Shrinks = true } },
            new("words", Anchor.Bottom, at: new(0, 14), size: new(Narrow - 36, 24)) { new Label { Key = words, Style = TextStyles.Name, Size = 17, Shrinks = true } },
        };
    }

    /// <param name="photo">How high its picture is.</param>
    static UiObject Card(string name, float photo, Tone tone, string scene, [TextKey] string title, Label words)
    {
        (words.Style, words.Shrinks, words.Align) = (TextStyles.Name, true, Anchor.Top);
        // The button gets no click here: the callers fetch it with Get and set one. Title and
        // words hang below the picture, so a higher picture leaves less room for keys.
        return new(name, size: new(Wide, Height))
        {
            new Button(tone) { Radius = 24, Height = 8 },
            Photo.Build(scene, new(0, -14), new(Wide - 28, photo), out _),
            new("title", Anchor.Top, at: new(0, -photo - 24), size: new(Wide - 40, 40)) { new Label { Key = title, Style = TextStyles.Title, Shrinks = true } },
            new("words", Anchor.Top, at: new(0, -photo - 64), size: new(Wide - 48, 26)) { words },
        };
    }
}

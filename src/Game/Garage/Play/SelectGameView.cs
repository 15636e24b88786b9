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
    const string ProvingGround = "ProvingGround";
    const float Height = 470, Wide = 540, Narrow = 318, Margin = 24, Gap = 12, KeyHeight = 52;

    static readonly Vector2 RoomKey = new(392, 66);

    UiObject[] cards = [];

    public override UiObject MainKey => (cards[0].Find("gate") is { IsSwitchedOn: true } gate ? gate : cards[0].FindNamed("start")) as UiObject ?? cards[0];

    /// <summary>Battles with others come first as soon as the player may fight them. Whoever visits a friend has come for that.</summary>
    public static bool MayFightOthers => ArenasScreen.First != null
        && (FriendServer.Current != null || Campaign.Chapters is [var first, ..] && Campaign.StateOf(first, Campaign.LevelsIn(first) - 1) >= LevelSign.Won);

    public override UiObject[] Build()
    {
        var (adventure, others) = MayFightOthers ? (Narrow, Wide) : (Wide, Narrow);
        cards =
        [
            .. Campaign.Chapters.Count > 0 ? [Adventure(adventure)] : Array.Empty<UiObject>(),
            .. ArenasScreen.First is { } arena ? [Arenas(others, arena)] : Array.Empty<UiObject>(),
            new("grounds", size: new(Narrow, Height))
            {
                new Column { Gap = 20 },
                Template.Has(GoToTrainningScene.Place) ? [Place(GoToTrainningScene.Place, "training_ground", "training_ground_words", new GoToTrainningScene())] : [],
                Place(ProvingGround, "proving_ground", "proving_ground_words", new Button { Clicked = GoToProvingGround }),
            },
        ];
        if (MayFightOthers && cards.Length > 2)
            (cards[0], cards[1]) = (cards[1], cards[0]);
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
        TankBaseSceneController.waitMode = HomeSceneWaitMode.SelectGameMode; // that is where he comes back to
        BaseSceneController.GoToScene(ProvingGround);
    }

    static UiObject Adventure(float width)
    {
        var (chapter, level) = Campaign.Next ?? (Campaign.Chapters[^1], 0);
        var scene = Campaign.SceneOf(chapter, level);
        _ = Photographer.OfPlace(scene); // and so the level is made before the player gets there
        var card = Card("levels", new(width, Campaign.Next == null ? 336 : width == Wide ? 250 : 196), Tone.Blue, scene, "adventure", new() { Key = "adventure_words" });
        card.Get<Button>().Clicked = static () => HomeSceneController.instance?.GoToStartStandAloneGameView();
        card.Add(new UiObject("start", Anchor.Bottom, at: new(0, 26), size: new(width - 2 * Margin, 80))
        {
            new Button(Tone.Yellow) { Icon = width == Wide ? "target" : "" }, new NextLevelKey(), new Beckoning { IsEnabled = width == Wide },
        });
        return card;
    }

    /// <summary>Battles with others, and with the computer on a map of one's choice. Until he may fight there, the player only sees what awaits him.</summary>
    static UiObject Arenas(float width, string first)
    {
        var words = new Label();
        var card = Card("way", new(width, width == Wide ? 196 : 336), Tone.Slate, first, "arenas", words);
        card.Get<Button>().Clicked = HomeScreens.Open<ArenasScreen>;
        card.Add(new ListenConfigInfoText { enumKey = TankConfigName.SPVP_CasualMode, activateInfoKey = "arenas_casual", disableInfoKey = "arenas_words", text_Localize = words });
        words.Wraps = width != Wide; // or its second line lies under the keys
        if (width == Wide)
            AddWays(card);
        return new("arenas", size: card.Size) // its name is a key of stored settings
        {
            card, FriendServer.Current == null ? [UIUnlockTool.Build(UnlockType.e1_levels, card.Get<Button>(), at: new(0, 106))] : [],
        };
    }

    static void AddWays(UiObject card)
    {
        card.Add(new UiObject("start", Anchor.Bottom, at: new(0, 26 + KeyHeight + Gap), size: new(Wide - 2 * Margin, 80))
        {
            new StartGameButton { Tone = Tone.Yellow, Icon = "target", Key = "find_battle" }, new Beckoning(),
        });
        card.Add(new UiObject("map", Anchor.Bottom, at: new(0, 26), size: new(Wide - 2 * Margin, KeyHeight))
        {
            new Button(Tone.Blue) { Icon = "map", Key = "choose_map", Clicked = HomeScreens.Open<ArenasScreen> },
        });
        card.Add(new UiObject("rules", Anchor.TopRight, at: new(-24, -24), size: new(46))
        {
            new("back", Anchor.Fill) { new Box(new() { Top = Color.White }, 23).As(out var back) },
            new("mark", size: new(30)) { new Icon("question") },
            new PVP_Single_InfoButton { image = back },
        });
    }

    static UiObject Place(string scene, [TextKey] string name, [TextKey] string words, Button key)
    {
        (key.Tone, key.Radius, key.Height) = (Tone.Slate, 24, 8);
        return new(scene, size: new(Narrow, (Height - 20) / 2))
        {
            key,
            Photo.Build(scene, new(0, -12), new(Narrow - 24, 134), out _),
            new("title", Anchor.Bottom, at: new(0, 39), size: new(Narrow - 40, 30)) { new Label { Key = name, Style = TextStyles.Caption, Size = 22, Shrinks = true } },
            new("words", Anchor.Bottom, at: new(0, 14), size: new(Narrow - 36, 24)) { new Label { Key = words, Style = TextStyles.Name, Size = 17, Shrinks = true } },
        };
    }

    /// <param name="photo">How wide the card is, and how high its picture.</param>
    static UiObject Card(string name, Vector2 photo, Tone tone, string scene, [TextKey] string title, Label words)
    {
        (words.Style, words.Wraps, words.Shrinks, words.Align) = (TextStyles.Name, true, true, Anchor.Top);
        return new(name, size: new(photo.X, Height))
        {
            new Button(tone) { Radius = 24, Height = 8 },
            Photo.Build(scene, new(0, -14), photo - new Vector2(28, 0), out _),
            new("title", Anchor.Top, at: new(0, -photo.Y - 24), size: new(photo.X - 40, 40)) { new Label { Key = title, Style = TextStyles.Title, Shrinks = true } },
            new("words", Anchor.Top, at: new(0, -photo.Y - 64), size: new(photo.X - 48, 52)) { words },
        };
    }
}

using Game.Battle.Peers;
using Game.Data.Scenes;
using Game.Presentation.Views;
using Game.Showcase;

namespace Game.Battle.Arenas;

/// <summary>All arenas, each with a picture and its rules. A press, and one fights there among five others.</summary>
[HomeScreen]
sealed class ArenasScreen() : ScreenView("arenas", "crown")
{
    const int Columns = 4;
    static readonly Vector2 Size = new(292, 214);

    readonly List<UiObject> cards = [];

    /// <summary>The first arena; null if there is none.</summary>
    public static string? First => TankBaseSceneController.OnlineScenes.FirstOrDefault();

    public override bool HasContent => First != null;
    public override UiObject? MainKey => cards.FirstOrDefault();

    public override UiObject[] Build()
    {
        cards.AddRange(TankBaseSceneController.OnlineScenes.Select(Card));
        return
        [
            new("arenas", at: new(0, 12), size: new(Columns * (Size.X + 16), 0)) { new Grid { Cell = Size, Gap = new(16), Columns = Columns, Hugs = true }, cards },
            new("friends", Anchor.Bottom, at: new(0, 26), size: new(640, 66))
            {
                new Row { Gap = 16, Align = 0.5f },
                new("any", size: new(312, 66)) { new Button(Tone.Yellow) { Icon = "question", Key = "random_map", Clicked = static () => Fight(Chance.Of(TankBaseSceneController.OnlineScenes)) } },
                new("join", size: new(312, 66)) { new Button(Tone.Blue) { Icon = "person", Key = "PG_Join", Clicked = BattleMenu.Join } },
            },
        ];
    }

    static void Fight(string scene)
    {
        TankBaseSceneController.waitMode = HomeSceneWaitMode.SelectGameMode; // that is where he comes back to
        TankBaseSceneController.GoToOwnOnlineScene(new(scene), isPublic: false);
    }

    static UiObject Card(string scene) => new(scene, size: Size)
    {
        new Button(Tone.Slate) { Radius = 20, Clicked = () => Fight(scene) },
        Photo.Build(scene, Anchor.Top, new(0, -10), new(Size.X - 20, 136), out _),
        new("title", Anchor.Top, at: new(0, -152), size: new(Size.X - 28, 28)) { new Label { Key = ArenaNames.KeyOf(scene), Style = TextStyles.Caption, Shrinks = true } },
        new("rules", Anchor.Top, at: new(0, -180), size: new(Size.X - 28, 20)) { new Label { Key = ArenaNames.ModeOf(scene), Style = TextStyles.Detail, Shrinks = true } },
    };
}

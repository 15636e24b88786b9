using Game.Battle.Peers;
using Game.Data.Scenes;
using Game.Presentation.Views;

namespace Game.Battle.Arenas;

/// <summary>All arenas, each with a picture and its rules. A press, and one fights there among five others.</summary>
[HomeScreen]
sealed class ArenasScreen() : ScreenView("arenas", "crown")
{
    /// <summary>Cards in a row, and the units between them. Three rows have room for all arenas.</summary>
    const int Columns = 6;
    const float Gap = 10;

    static readonly Vector2 Size = new(198, 166);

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
            new("arenas", Anchor.Top, at: new(0, -106), size: new(Columns * (Size.X + Gap) - Gap, 0)) { new Grid { Cell = Size, Gap = new(Gap), Columns = Columns, Hugs = true }, cards },
            new("friends", Anchor.Bottom, at: new(0, 18), size: new(640, 66))
            {
                new Row { Gap = 16, Align = 0.5f },
                new("any", size: new(312, 66)) { new Button(Tone.Yellow) { Icon = "question", Key = "random_map", Clicked = static () => Fight(Chance.Of(TankBaseSceneController.OnlineScenes)) } },
                new("join", size: new(312, 66)) { new Button(Tone.Blue) { Icon = "person", Key = "PG_Join", Clicked = BattleMenu.Join } },
            },
            new("fun", Anchor.BottomRight, at: new(-24, 18), size: new(270, 66))
            {
                new Label { Key = "arenas_for_fun", Style = TextStyles.Detail, Size = 18, Wraps = true, Shrinks = true, Align = Anchor.Centre },
            },
        ];
    }

    static void Fight(string scene)
    {
        TankBaseSceneController.waitMode = HomeSceneWaitMode.SelectGameMode; // that is where he comes back to
        TankBaseSceneController.GoToOwnOnlineScene(new(scene), isPublic: false);
    }

    static UiObject Card(string scene) => new(scene, size: Size) { new Button(Tone.Slate) { Radius = 18, Clicked = () => Fight(scene) }, ArenaFace.Build(scene, Size) };
}

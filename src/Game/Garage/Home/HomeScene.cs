using Game.Battlefield.Scenery;

namespace Game.Garage.Home;

/// <summary>Where the player is between battles: his tanks on the lawn, what he has, and what there is to do.</summary>
[Resource("1Home")]
sealed class HomeScene : Template
{
    static readonly BattleMap Map = new(
        """
        2222211.....1122222
        2TP2T1...T...1T2PT2
        22T11..P...n..112P2
        2211...........*112
        1P..*....n.......T1
        ..sb......*......b.
        1.T...::::::::..b.1
        ....:::::::::::....
        ...::::::::::::*...
        ..:::::::::::::....
        """);

    protected override SceneObject Build(string name) => new(name)
    {
        new BaseSceneController(),
        new Lasting("System/ClientNetwork"),
        Map.Build(),
        new("camera", at: new(0, 3.9f, -16.2f), turn: new(14, 0, 0)) { new Camera { FieldOfView = 33, Miniature = 0.25f } },
        new("tanks", at: new(-1.2f, 0, -7)) { new TankParade() },
        new UiObject("canvas")
        {
            new Canvas(),
            new("purse", Anchor.TopRight, at: new(-20, -20), size: new(700, 46))
            {
                new Row { Align = 1, Gap = 18 },
                Enum.GetValues<CurrencyType>().Select(CurrencyCount.Build),
            },
            TaskBoard.Build(Anchor.TopRight, new(-20, -86), new(366, 470)),
            new("play", Anchor.BottomRight, at: new(-20, 22), size: new(366, 112))
            {
                new Button(Tone.Yellow) { Icon = "target", Key = "start_play", Style = TextStyles.Call, Clicked = static () => BaseSceneController.GoToScene("ProvingGround") },
            },
        },
    };
}

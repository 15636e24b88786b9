namespace Game.Battle.Arenas.Workbench;

/// <summary>Somebody has chalked a court on it, and set up hoops. The screws that lie about roll in circles.</summary>
[Resource("Game_OL_10")]
public sealed class Workbench : ArenaScene
{
    static readonly ArenaMap Drawing = new(
        """
        BBBBBBBBBBBBBBBBBBBBBBBB
        BBBBBBBBBBBBBBBBBBBBBBBB
        BB....................BB
        BB...S................BB
        BB...B......s.........BB
        BB...B..bb............BB
        BB....................BB
        BB......S.........BB..BB
        """,
        """
        ........................
        ........................
        ...........i.?.......a..
        ........i...............
        .................r..a...
        ..............x.........
        .......i...i+........a..
        ...........&............
        """)
    {
        Theme = new() { Draw = static map => new WorkbenchModel(map), Softness = 0, Table = Color.Hex(0x8E8A84) },
        Things = new Dictionary<char, string> { ['i'] = "Arenas/Screw", ['r'] = "Arenas/TinRobot" },
        Ways = new Dictionary<string, string>
        {
            ["Devices/Hoop"] =
                """
                ........................
                ........................
                ........................
                ........................
                ........................
                ........................
                ........................
                ..>.....................
                """,
        },
    };

    protected override ArenaMap Map => Drawing;
    protected override GamePlayModeType Mode => GamePlayModeType.TeamFight;

    protected override void Decorate(SceneObject scene)
    {
        foreach (var side in new[] { 1, -1 })
            scene.Add(new SceneObject("rug", at: side * new Vector3(-15.7f, 0, -10.4f)) { Model.Of<CogRugModel>().Stand() });
    }
}

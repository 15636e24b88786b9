/*
 * Sets up a team fight on a map written in characters, with a grid of its own for the hoop. Things
 * binds a character to a resource, such as r to the tin robot. The theme hands the map to a
 * WorkbenchModel, which reads the table colour back from it, and Decorate adds two sunflowers by
 * coordinates.
 */
namespace Game.Battle.Arenas.Workbench;

/// <summary>Somebody has chalked a court on it, and set up hoops. Each team begins on a sunflower, the food of what drives the tin robot. The screws that lie about roll in circles.</summary>
[Resource("Game_OL_10")]
public sealed class Workbench : ArenaScene
{
    /// <summary>
    /// The hoop's &gt; stands in the third column of the last row. WorkbenchModel.DrawCourt paints
    /// key and arc there from its own numbers, so move both together.
    /// </summary>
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
        ................r..a....
        ............x...........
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
        // Place and mat turn by the same angle: half a turn takes (-22.3, -10.5) to (22.3, 10.5).
        foreach (var turn in new[] { 0, 180 })
            scene.Add(new SceneObject("sunflower", at: Vector3.Transform(new(-22.3f, 0, -10.5f), Space.Turn(0, turn)), turn: new(0, turn, 0)) { Model.Of<SunflowerMatModel>().Stand() });
    }
}


namespace Game.Battle.Arenas.GardenPath;

/// <summary>Between the flower pots lie marbles. Every blast sends them through whoever holds the mat.</summary>
[Resource("Game_OL_1")]
public sealed class GardenPath : ArenaScene
{
    static readonly ArenaMap Drawing = new(
        """
        SSSSSSSSSSSSSSSSSSSSSSSS
        SSSSSSSSSSSSSSSSSSSSSSSS
        SS....BB......B.......SS
        SS..B.BB..b...........SS
        SS..B..bb..b..........SS
        SS....................SS
        SS....................SS
        SS....................SS
        """,
        """
        ........................
        ........................
        ............?......a.a..
        ............c.+.........
        .................t......
        ........xRYLL.......a...
        ..........YRYR..........
        .........LYZZGG.........
        """)
    {
        Theme = new() { Draw = static map => new GardenPathModel(map), Softness = 0 },
        Things = new Dictionary<char, string> { ['t'] = "Arenas/Tortoise", ['R'] = "Arenas/Marble/Red", ['Y'] = "Arenas/Marble/Yellow", ['G'] = "Arenas/Marble/Green", ['L'] = "Arenas/Marble/Blue" },
    };

    protected override ArenaMap Map => Drawing;
    protected override GamePlayModeType Mode => GamePlayModeType.Occupied;

    /// <summary>Who starts first begins on the first field of a game in chalk, which leads to the tortoise.</summary>
    protected override void Decorate(SceneObject scene)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var turn = new Vector3(0, side < 0 ? 0 : 180, 0);
            scene.Add(new SceneObject("hopscotch", at: new Vector3(25.5f * side, 0.03f, 7.5f * side), turn: turn) { Model.Of<ChalkHopscotchModel>().Stand() });
        }
    }
}

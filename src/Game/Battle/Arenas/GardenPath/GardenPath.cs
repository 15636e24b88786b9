namespace Game.Battle.Arenas.GardenPath;

/// <summary>Between the flower pots lie marbles. Every blast sends them through whoever holds the mat.</summary>
[Resource("Game_OL_1")]
public sealed class GardenPath : ArenaScene
{
    static readonly ArenaMap Drawing = new(
        """
        SSSSSSSSSSSSSSSSSSSSSSSS
        SSSSSSSSSSSSSSSSSSSSSSSS
        SS....BB..........B...SS
        SS....BB..b...........SS
        SS..b......b..........SS
        SS....................SS
        SS..B..bb.............SS
        SS..B.................SS
        """,
        """
        ........................
        ........................
        ............?........a..
        ............c.+.....a...
        ........x.......t.......
        .........RYLL.......a...
        ..........YRYR..........
        .........LYZZGG.........
        """)
    {
        Theme = new() { Draw = static map => new GardenPathModel(map), Softness = 0, Grass = Color.Hex(0x72AA44), GrassLight = Color.Hex(0x96C656) },
        Things = new Dictionary<char, string> { ['t'] = "Arenas/Tortoise", ['R'] = "Arenas/Marble/Red", ['Y'] = "Arenas/Marble/Yellow", ['G'] = "Arenas/Marble/Green", ['L'] = "Arenas/Marble/Blue" },
    };

    protected override ArenaMap Map => Drawing;
    protected override GamePlayModeType Mode => GamePlayModeType.Occupied;

    /// <summary>Ahead of each team's first start a game in chalk leads to the tortoise.</summary>
    protected override void Decorate(SceneObject scene)
    {
        foreach (var side in new[] { -1, 1 })
            scene.Add(new SceneObject("hopscotch", at: new Vector3(15.3f * side, 0.03f, 11.6f * side), turn: new(0, side < 0 ? 0 : 180, 0)) { Model.Of<RainbowHopscotchModel>().Stand() });
    }
}

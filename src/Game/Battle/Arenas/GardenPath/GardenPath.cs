namespace Game.Battle.Arenas.GardenPath;

/// <summary>Between the flower pots a truck has tipped its marbles. Every blast sends them through whoever holds the mat.</summary>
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
        ........x...............
        .........RYL....t...a...
        ...........YRYR.........
        ........YL.ZZGG.L.......
        """)
    {
        Theme = new() { Draw = static map => new GardenPathModel(map), Softness = 0, Grass = Color.Hex(0x6E8F4E) },
        Things = new Dictionary<char, string> { ['t'] = "Arenas/Tortoise", ['R'] = "Arenas/Marble/Red", ['Y'] = "Arenas/Marble/Yellow", ['G'] = "Arenas/Marble/Green", ['L'] = "Arenas/Marble/Blue" },
    };

    protected override ArenaMap Map => Drawing;
    protected override GamePlayModeType Mode => GamePlayModeType.Occupied;

    /// <summary>A game in chalk leads from each team's first start to the tortoise, which is some fields ahead.</summary>
    protected override void Decorate(SceneObject scene)
    {
        foreach (var side in new[] { -1, 1 })
            scene.Add(new SceneObject("hopscotch", at: new Vector3(25.5f, 0, 8.2f) * side, turn: new(0, side < 0 ? 0 : 180, 0)) { Model.Of<RainbowHopscotchModel>().Stand() });
    }
}

using Game.Battlefield.Belongings;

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
        SS..b......b..BB......SS
        SS............BB......SS
        SS..B..bb............bSS
        SS..B.............B...SS
        """,
        """
        ........................
        ........................
        ............?........a..
        ............c.+.....a...
        ........x..........Y....
        .........RYL.....t..a...
        ............RYG....R....
        ........YL.ZZRG.L.......
        """)
    {
        Theme = new() { Draw = static map => new GardenPathModel(map), Softness = 0, Grass = Color.Hex(0x6E8F4E) },
        Things = new Dictionary<char, string> { ['t'] = "Arenas/Tortoise", ['R'] = "Arenas/Marble/Red", ['Y'] = "Arenas/Marble/Yellow", ['G'] = "Arenas/Marble/Green", ['L'] = "Arenas/Marble/Blue" },
    };

    protected override ArenaMap Map => Drawing;
    protected override GamePlayModeType Mode => GamePlayModeType.Occupied;

    /// <summary>A game in chalk leads ahead beside each team's first start.</summary>
    protected override void Decorate(SceneObject scene)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var game = Model.Of<HopscotchModel>().Stand();
            game.Part(HopscotchModel.Word).LocalRotation = Space.Turn(0, 90, 0); // for who comes from below
            scene.Add(new SceneObject("hopscotch", at: new(side * 22.4f, 0, side * 6.1f), turn: new(0, -90 * side - 180, 0), scale: new(0.74f)) { game });
        }
    }
}

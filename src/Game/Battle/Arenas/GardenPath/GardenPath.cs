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
        SS....BB..b........b..SS
        SS..b......b..BB......SS
        SS............BB......SS
        SS..B..bb.........b...SS
        SS..B.............B...SS
        """,
        """
        ........................
        ........................
        ............?........a..
        ..............+.........
        ........x........c.Y....
        .........RY.........a...
        ..........GLRY.....R....
        ........YL.ZZRG...L..a..
        """)
    {
        Theme = new() { Draw = static map => new GardenPathModel(map), Softness = 0, Grass = Color.Hex(0x6E8F4E) },
        Things = new Dictionary<char, string> { ['R'] = "Arenas/Marble/Red", ['Y'] = "Arenas/Marble/Yellow", ['G'] = "Arenas/Marble/Green", ['L'] = "Arenas/Marble/Blue" },
    };

    protected override ArenaMap Map => Drawing;
    protected override GamePlayModeType Mode => GamePlayModeType.Occupied;
}

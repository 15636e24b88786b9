namespace Game.Battle.Arenas.Sandpit;

/// <summary>What all want is in the castle. It has two gates, and as many more as one shoots into its walls.</summary>
[Resource("Game_OL_3")]
public sealed class Sandpit : ArenaScene
{
    static readonly ArenaMap Drawing = new(
        """
        SSSSSSSSSSSSSSSSSSSSSSSS
        SSSSSSSSSSSSSSSSSSSSSSSS
        SS....b............B..SS
        SS..B............b....SS
        SS.....S...ss...S.....SS
        SS........s........b..SS
        SS.b..................SS
        SS.b..............B...SS
        """,
        """
        ........................
        ........................
        ........................
        ............?.....+..a..
        ........................
        .............c......a...
        ..................x.....
        ...........ZZ........a..
        """)
    {
        Theme = new() { Draw = static map => new SandpitModel(map), Softness = 1, Grass = Color.Hex(0x6E8F4E) },
        Ways = new Dictionary<string, string>
        {
            ["Arenas/SandWall"] =
                """
                ........................
                ........................
                ........................
                ........................
                ........^^^..^^^........
                .......>........>.......
                .......>................
                .......>................
                """,
        },
    };

    protected override ArenaMap Map => Drawing;
    protected override GamePlayModeType Mode => GamePlayModeType.Occupied;
}

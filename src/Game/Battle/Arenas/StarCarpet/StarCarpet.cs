using Game.Devices.Wormholes;

namespace Game.Battle.Arenas.StarCarpet;

/// <summary>A fort of building bricks stands on the stars. Each team has a gate of its own, and a drain that leads right into it.</summary>
[Resource("Game_OL_7")]
public sealed class StarCarpet : ArenaScene
{
    static readonly ArenaMap Drawing = new(
        """
        SSSSSSSSSSSSSSSSSSSSSSSS
        SSSSSSSSSSSSSSSSSSSSSSSS
        SS...........b........SS
        SS..bb.......b....bb..SS
        SS...b....b...........SS
        SS......BBBBBBBB..B...SS
        SS.b....B.........B...SS
        SS.b....B.............SS
        """,
        """
        ........................
        ........................
        .....................a..
        .......?................
        ...............+.@......
        .....c..............a...
        .........@...x..........
        ...........ZZ......c.a..
        """)
    {
        Theme = new() { Draw = static map => new StarCarpetModel(map), Softness = 0.25f, Table = Color.Hex(0xC9A477) },
    };

    protected override ArenaMap Map => Drawing;
    protected override GamePlayModeType Mode => GamePlayModeType.Occupied;

    /// <summary>Each half has two drains, and they belong together: one at home, and one in the fort.</summary>
    protected override void Decorate(SceneObject scene)
    {
        foreach (var half in scene.FindAllBelow<NetWormhole>(inactive: true).GroupBy(static hole => hole.Object.LocalPosition.Z > 0))
            (half.First().anotherHole, half.Last().anotherHole) = (half.Last(), half.First());
    }
}

using Game.Battlefield.Props;
using Game.Battlefield.Scenery;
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
        SS..bb.......b........SS
        SS...b................SS
        SS......BBBBBBB.......SS
        SS.b....B.............SS
        SS.b....B...........b.SS
        """,
        """
        ........................
        ........................
        .....................a..
        .......?................
        ............+...........
        .....c..............a...
        .........@...x....@.....
        ...........ZZ........a..
        """)
    {
        Theme = new() { Draw = static map => new StarCarpetModel(map), Softness = 0.25f, Table = Color.Hex(0xC9A477) },
    };

    static readonly Clip Nodding = new Clip("nodding") { IsEndless = true }.Turn(SheepModel.Head, [(0, new(0, 0, -3)), (0.9f, new(0, 0, 4)), (1.8f, new(0, 0, -3))]);

    protected override ArenaMap Map => Drawing;
    protected override GamePlayModeType Mode => GamePlayModeType.Occupied;

    /// <summary>A sheep sits beside each team. Each half has two drains, and they belong together: one at home, and one in the fort.</summary>
    protected override void Decorate(SceneObject scene)
    {
        foreach (var side in new[] { 1, -1 })
        {
            var yaw = 90 - 90 * side;
            scene.Add(new SceneObject("sheep", at: new(side * -15.6f, 0, side * -11.4f), turn: new(0, yaw, 0)) { new Obstacle { Size = new(6, 4, 7) }, Lively.Stand<SheepModel>(Nodding) });
        }
        foreach (var half in scene.FindAllBelow<NetWormhole>(inactive: true).GroupBy(static hole => hole.Object.LocalPosition.Z > 0))
            (half.First().anotherHole, half.Last().anotherHole) = (half.Last(), half.First());
    }
}

using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Sofas;

/// <summary>Two sofas face each other, and between them lies what both want. The way round is long; the springs in the cushions know a shorter one.</summary>
[Resource("Game_OL_5")]
public sealed class Sofas : ArenaScene
{
    static readonly ArenaMap Drawing = new(
        """
        111111111......111111111
        111111111......111111111
        111111111......111111111
        111111111......111111111
        111111111......111111111
        111111111......111111111
        111111111......111111111
        111111111......111111111
        """,
        """
        SSSSSSSSSSSSSSSSSSSSSSSS
        SSSSSSSSSSSSSSSSSSSSSSSS
        SS...................aSS
        SS..b....<............SS
        SS..b.................SS
        SS............>.....a.SS
        SS....b........b......SS
        SS...................aSS
        """,
        """
        SS....................SS
        ........................
        ....+.......&...........
        .......?...c............
        ...........x...O........
        ........................
        ..........c.............
        ...........ZZ...........
        """)
    {
        Theme = new() { Draw = static map => new SofasModel(map), Softness = 0 },
        Ways = new Dictionary<string, string>
        {
            ["Devices/Spring/Way"] =
                """
                ........................
                ........................
                ........................
                ........................
                ........................
                ........................
                ........................
                ........>......<........
                """,
        },
    };

    protected override ArenaMap Map => Drawing;
    protected override GamePlayModeType Mode => GamePlayModeType.Occupied;

    /// <summary>Beside each team sits a rabbit that has seen the whole film.</summary>
    protected override void Decorate(SceneObject scene)
    {
        foreach (var side in new[] { -1, 1 })
            scene.Add(new SceneObject("rabbit", at: new(side * 17, BattleMap.BlockHeight, side * 10), turn: new(0, 90 + 90 * -side, 0))
            {
                new Obstacle { Size = new(5, 3.5f, 9) },
                new SceneObject("plush", at: new(0, 0.6f, 1.6f), turn: new(-50, 0, 0), scale: new(0.47f)) { Lively.Stand<RabbitModel>() },
            });
    }
}

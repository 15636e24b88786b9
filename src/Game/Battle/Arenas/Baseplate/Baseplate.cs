using Game.Battlefield.Scenery;
using Game.Devices.Forces;

namespace Game.Battle.Arenas.Baseplate;

/// <summary>A town that somebody has begun to build. Nobody knows where the next present lies, and drains lead from one corner to the other.</summary>
[Resource("Game_OL_9")]
public sealed class Baseplate : ArenaScene
{
    static readonly ArenaMap Drawing = new(
        """
        SSSSSSSSSSSSSSSS
        SssssssssssssssS
        Ss.....::.....sS
        Ss.BB..::..bb.sS
        Ss..B..::.....sS
        Ss.....::.BB..sS
        Ssb..b.::..B..sS
        Ss::::::::::::sS
        """,
        """
        ................
        ................
        ................
        .........c......
        .............@..
        ...@..?.a...?...
        .........x......
        ....a.a...O..a..
        """)
    {
        Theme = new() { Draw = static map => new BaseplateModel(map), Softness = 0 },
    };

    protected override ArenaMap Map => Drawing;
    protected override GamePlayModeType Mode => GamePlayModeType.ChaosFight;

    /// <summary>The sun on the crossroads looks at whoever plays, and above a brick beside the road a helicopter hovers in each half of the town, with its nose up.</summary>
    protected override void Decorate(SceneObject scene)
    {
        scene.Add(new SceneObject("sun", at: new(0, 0.012f, 0)) { Model.Of<SunModel>().Stand(), new Onlooker() });
        foreach (var side in new[] { -1, 1 })
        {
            var look = Model.Of<HelicopterModel>().Stand();
            look.Part("rotor").Add(new Spinner { rotateSpeed = 200 });
            scene.Add(new SceneObject("helicopter", at: new(side * 9, BattleMap.BlockHeight + 0.9f, side * 6.9f), turn: new(-22, side < 0 ? 108 : -72, 0), scale: new(0.88f)) { look });
        }
    }
}

namespace Game.Battle.Arenas.Baseplate;

/// <summary>A town that somebody has begun to build, and a dinosaur that has its picnic there. Nobody knows where the next present lies, and drains lead from one corner to the other.</summary>
[Resource("Game_OL_9")]
public sealed class Baseplate : ArenaScene
{
    static readonly ArenaMap Drawing = new(
        """
        SSSSSSSSSSSSSSSS
        SssssssssssssssS
        Ss.....::.....sS
        SsBB...::...bbsS
        Ss.....::.....sS
        Ss.....::.....sS
        Ss.B...::...B.sS
        Ss::::::::::::sS
        """,
        """
        ................
        ................
        ....?.....k.@...
        ................
        ................
        ...ck......?.x..
        ..@.............
        ..........a.k...
        """)
    {
        Theme = new() { Draw = static map => new BaseplateModel(map), Softness = 0 },
    };

    protected override ArenaMap Map => Drawing;
    protected override GamePlayModeType Mode => GamePlayModeType.ChaosFight;

    protected override void Decorate(SceneObject scene) => scene.Add(Dinosaur.Build());
}

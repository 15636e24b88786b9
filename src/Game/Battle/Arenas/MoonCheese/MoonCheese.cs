using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.MoonCheese;

/// <summary>Somebody has forgotten a cheese, and the moon shines on it. Who falls into one of its large holes comes out on the other side.</summary>
[Resource("Game_OL_8")]
public sealed class MoonCheese : ArenaScene
{
    static readonly ArenaMap Drawing = new(
        """
        SSSSSSSSSSSSSSSSSSSSSS
        SSSSSSSSSSSSSSSSSSSSSS
        SSSSSS..........SSSSSS
        SSSSS............SSSSS
        SSSS....b.........SSSS
        SSS..b.............SSS
        SS...B......b...b...SS
        SS.......BB.....b...SS
        SS..b...............SS
        SS..bB.......b...B..SS
        SS......b...........SS
        """,
        """
        ......................
        ......................
        ......................
        ........a..a..........
        ......a.....+.........
        ........?.............
        ......@......c........
        ..............@.......
        ..........x...........
        ...@..................
        ..............?.......
        """)
    {
        Theme = new() { Draw = static map => new MoonCheeseModel(map), Softness = 0.3f, Table = Color.Hex(0x7A5A48) },
        Things = new Dictionary<char, string> { ['@'] = "Arenas/CheeseHole" },
    };

    protected override ArenaMap Map => Drawing;
    protected override GamePlayModeType Mode => GamePlayModeType.TeamFight;
    protected override BattleSceneType Place => BattleSceneType.Moon;

    protected override void Decorate(SceneObject scene)
    {
        scene.Find("map")!.Add(Rind.Build(middle: new(Ground.Size.X / 2, 0, Ground.Size.Y / 2)));
        foreach (var side in new[] { 1, -1 })
            scene.Add(new SceneObject("mouse", at: side * new Vector3(-8.5f, 0, -23.5f), turn: new(0, 90 + 90 * side, 0), scale: new(0.95f))
            {
                Lively.Stand<PyjamaMouseModel>(), new Obstacle { Size = new(4, 3, 4.4f) },
            });
        scene.Add(new Daylight
        {
            Sun = Color.Hex(0xFFF0D8),
            SunStrength = 2.8f,
            Sky = Color.Hex(0x9C90E8),
            SkyStrength = 0.62f,
            Bounce = Color.Hex(0xFFA860),
            BounceStrength = 0.4f,
            Haze = Color.Hex(0x26144E),
            Zenith = Color.Hex(0x141034),
            Clouds = Color.Hex(0x26144E),
            CloudShade = 0,
        });
    }
}

/*
 * Puts the arena together: a map drawn in signs, the model that paints it, and the things that
 * stand around. Drawing holds the plan and theme and is shared by all instances, as it is static.
 * Decorate adds what the plan does not hold: the rind, a cow and a dog for each side, and the
 * light.
 */
namespace Game.Battle.Arenas.MoonCheese;

/// <summary>Somebody has forgotten a cheese, and the moon shines on it. Who falls into one of its large holes comes out on the other side.</summary>
[Resource("Game_OL_8")]
public sealed class MoonCheese : ArenaScene
{
    /// <summary>
    /// Both grids have eleven rows of 22 signs. The second holds the things: each @ becomes the
    /// wormhole registered as "Arenas/CheeseHole", and its cell is free in the first grid.
    /// </summary>
    static readonly ArenaMap Drawing = new(
        """
        SSSSSSSSSSSSSSSSSSSSSS
        SSSSSSSSSSSSSSSSSSSSSS
        SSSSSS..........SSSSSS
        SSSSS............SSSSS
        SSSS..............SSSS
        SSS................SSS
        SS........BB..b.....SS
        SS..................SS
        SS.b................SS
        SS..bB.......b..bB..SS
        SS......b...........SS
        """,
        """
        ......................
        ......................
        ......................
        .........aaa..........
        ............+.........
        ......................
        ....?.................
        .......@..............
        ......................
        ...@......x.c.@.......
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
        // The map object must exist by now, or this throws. The rind only stops things;
        // MoonCheeseModel draws the wax, from the same constants in Rind.
        scene.Find("map")!.Add(Rind.Build(middle: new(Ground.Size.X / 2, 0, Ground.Size.Y / 2)));
        // Both groups use the same places, and the half turn of the second brings its cow from
        // (-7.9, -23.5) to (7.9, 23.5).
        foreach (var turn in new[] { 0, 180 })
        {
            var (cow, dog) = (Draft("Arenas/MoonCow"), Draft("Arenas/LaughingDog"));
            cow.LocalPosition = new(-7.9f, 0, -23.5f);
            dog.LocalPosition = new(8.6f, 0, -20);
            scene.Add(new SceneObject("rhyme", turn: new(0, turn, 0)) { cow, dog });
        }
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

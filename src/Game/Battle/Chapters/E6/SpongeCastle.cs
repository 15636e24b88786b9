/*
 * Turns two character maps and a table of roles into a level, then adds to the scene what no
 * letter brings. Play runs through the water: a shot at the tap calls Basin.Turn, and as the basin
 * fills, Adrift moves the cube towards the player while WetPowder holds the guns of the E tanks.
 * The outlet and its plug chain are tied to that same basin.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E6;

/// <summary>
/// Scorpions in a castle of sponges. Whoever turns on the tap sees its walls swim away, and their powder gets wet. The cube is inside, and swims to who waits for it.
/// </summary>
[Resource("Game_SA_E6_0")]
public sealed class SpongeCastle : BathLevel
{
    /// <summary>
    /// Each grid has 16 rows of 18 tiles. Letters are case-sensitive: d is a duck that comes from
    /// Things, D the place where Furnish begins the plug chain.
    /// </summary>
    static readonly BattleMap Map = new(
        """
        SSSSSSSSSSSSSSSSSS
        SSSSSSSSSSSSSSSSSS
        SS..............SS
        SS..BB..........SS
        SS..........BB..SS
        SS..............SS
        SS..............SS
        SS..............SS
        SS..............SS
        SS..............SS
        SS..............SS
        SS..............SS
        SS..............SS
        SS..............SS
        SSSSSSSSSSSSSSSSSS
        SSSSSSSSSSSSSSSSSS
        """,
        """
        ..................
        ..................
        ..............K...
        ..................
        .......pypy.......
        ......YE..EP......
        ......P..?.Y......
        ....K.YE..EP.d....
        .......ypyp.......
        .........D........
        ...........Q......
        .....t..@c..Q.....
        ..................
        ..................
        ..................
        ..................
        """)
    { Marks = "QDP", Theme = Bathroom.Theme with { Foreground = -1.5f, Width = 1.1f }, Things = new Dictionary<char, string> { ['d'] = "Props/Duck/Small" } };

    protected override BattleMap Ground => Map;
    protected override char? Goal => 'E';

    /// <summary>
    /// Each E tank gets its own WetPowder, which remembers that tank's gun, weakness and hold. Hits
    /// count four times while it is wet, so 3900 hp then last for 975 points of ordinary damage.
    /// </summary>
    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['K'] = Enemy(TankType.T61, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 100),
        ['E'] = With(Enemy(TankType.E3, BTAILevel.Simple, yaw: 180, hp: 3900, damage: 270, speed: 0.5f), static () => new WetPowder()),
        ['p'] = Wall("Pink", yaw: 0),
        ['P'] = Wall("Pink", yaw: 90),
        ['y'] = Wall("Yellow", yaw: 0),
        ['Y'] = Wall("Yellow", yaw: 90),
        ['t'] = Prop(Faucet.Build),
        ['c'] = Prop(Knob.Build),
        ['?'] = With(Cube(), static () => new Adrift()),
    };

    /// <summary>
    /// The order matters at the end: Water hands out the basin and PlugChain the chain, and Outlet
    /// needs both.
    /// </summary>
    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        scene.Add(new SceneObject("captain", at: Middle(BathroomModel.Duck)) { Model.Of<CaptainModel>().Stand() });
        scene.Add(Water(isFull: false, change: 5, stay: 22, out var basin));
        scene.Add(PlugChain.Build(Middle('D'), Middle('c'), reach: 4, out var chain));
        scene.Add(new SceneObject("outlet") { new Outlet { Basin = basin, Chain = chain } });
    }

    /// <summary>
    /// The colour becomes part of the resource path, so it must be a name that exists under
    /// Arenas/Sponge.
    /// </summary>
    static Role Wall(string color, float yaw) => new(Things, () => BattleMap.Draft($"Arenas/Sponge/{color}", yaw));
}

/*
 * Sets up a bath level in which draining the water changes the fight. Map gives the places, Cast
 * says who or what stands on them, and Furnish adds the water, the plug and the scenery. Outlet
 * passes the state of the basin on to the chain, while Keel and Sunken look the basin up in the
 * scene and watch its height themselves.
 */
using Game.Battle.Levels;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E6;

/// <summary>
/// A battleship in deep water. Its great guns reach all who are not beside it. One pulls the plug: it runs aground, and lies on its side. The cube is on the ground behind it.
/// </summary>
[Resource("Game_SA_E6_4")]
public sealed class TheBattleship : BathLevel
{
    /// <summary>
    /// The first grid is the ground, the second says who stands where; both have 16 rows of 18. D
    /// is a mere mark without a role in Cast: Furnish reads it to place the plug and the boat.
    /// </summary>
    static readonly BattleMap Map = new(
        """
        SSSSSSSSSSSSSSSSSS
        SSSSSSSSSSSSSSSSSS
        SS..............SS
        SS..............SS
        SS..bb......bb..SS
        SS..............SS
        SS..............SS
        SS..............SS
        SS..............SS
        SS..............SS
        SS..............SS
        SSb.............SS
        SS..............SS
        SS..............SS
        SSSSSSSSSSSSSSSSSS
        SSSSSSSSSSSSSSSSSS
        """,
        """
        ..................
        ..................
        ..J............J..
        ..................
        ........?.........
        ..................
        ........K.........
        ..E............E..
        ..................
        ..................
        ......D..p........
        ........@.........
        ..................
        ..................
        ..................
        ..................
        """)
    { Marks = "D", Theme = Bathroom.Theme with { Draw = DrawFloor, Foreground = -2.5f, Width = 1.15f } };

    protected override BattleMap Ground => Map;
    protected override char? Goal => 'K';

    /// <summary>
    /// Keel writes its salvo of 740 over the damage of the great guns in each fixed step. As the
    /// water falls, the cube comes within reach below 0.15 m, just before the ship runs aground
    /// below 0.1 m.
    /// </summary>
    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['K'] = With(Enemy(TankType.T100, BTAILevel.Simple, yaw: 180, hp: 6300, damage: 240, view: 20),
            static () => new Mends(), static () => new Gifted { First = 0.2f, Pause = 1000, Far = 30 }, static () => new Keel { Salvo = 740 }),
        ['E'] = Enemy(TankType.E6, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 200),
        ['J'] = Enemy(TankType.T61, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 180),
        ['p'] = Prop(Knob.Build),
        ['?'] = With(Cube(), static () => new Sunken()),
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        // This comes before the outlet, the captain and the foam, for they all need the basin that
        // it hands out.
        scene.Add(Water(isFull: true, change: 2.5f, stay: 8, out var basin));
        scene.Add(PlugChain.Build(Middle('D'), Middle('p'), reach: 10, out var chain));
        scene.Add(new SceneObject("outlet") { new Outlet { Basin = basin, Chain = chain } });
        // It needs no place here: Keel passes one to Fall, and skips the lamp if the scene has
        // none.
        scene.Add(CeilingLamp.Build());
        var whale = Middle('@') + new Vector3(7.5f, 0, 1);
        scene.Add(Whale.Build(whale));
        // The boat is added to the basin's object, but its obstacle and blind spot to the scene.
        scene.Add(Captain.Build(Middle('D') + new Vector3(-2.2f, 0, 2.4f), water: basin.Object));
        basin.Object.Add(new SceneObject("foam", at: whale + new Vector3(0.6f, 0, 0), scale: new(1.08f)) { Model.Of<ScallopsModel>().Stand() });
        scene.Add(new SceneObject("mat", at: Middle('@'), scale: new(0.66f)) { Model.Of<ScallopsModel>().Stand() });
    }

    /// <summary>As bright as a swimming pool in summer.</summary>
    static BathroomModel DrawFloor(BattleMap map) => new(map) { Windows = [], Shade = Color.Hex(0x0098F8), Grout = Color.Hex(0xB4ECFF) };
}

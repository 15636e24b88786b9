/*
 * Sets up the level: its map, the role of each letter, and the scenery round the drain. Cast gives
 * roles to letters of the second grid, while Marks names those that are only places, which Furnish
 * looks up with Middle. One chain ties the scenery together: the pool reads from it whether the
 * plug is out, and the plug gets it along with the places of '?' and '+'.
 */
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;
using Game.Devices.Wormholes;

namespace Game.Battle.Chapters.E6;

/// <summary>
/// A shot at the ball of the chain, and all who are near the drain go down, until one sticks in it who is too fat. The cube lies below: whoever dares goes down himself.
/// </summary>
[Resource("Game_SA_E6_1")]
public sealed class ThePlug : BathLevel
{
    /// <summary>
    /// Both grids have 18 columns and 16 rows, so a letter in the second must suit the same cell in
    /// the first. The '?' in the third row has S or B on all four sides.
    /// </summary>
    static readonly BattleMap Map = new(
        """
        SSSSSSSSSSSSSSSSSS
        SSSSSSSSSSSSSSSSSS
        SS.B............SS
        SSBBb.......b...SS
        SSb............bSS
        SS..............SS
        SS..............SS
        SS..............SS
        SS..............SS
        SSb............bSS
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
        ..?..+.J...J......
        ..................
        .....K.....K......
        ..................
        .....E.....E......
        ........D.........
        ......E....E......
        ..........p.......
        ..................
        ........@.........
        ..................
        ..................
        ..................
        ..................
        """)
    { Marks = "Dp+", Theme = Bathroom.Theme with { Draw = DrawFloor, Foreground = -2.5f, Width = 1.12f } };

    protected override BattleMap Ground => Map;
    protected override char? Goal => 'D';

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['K'] = Enemy(TankType.E10, BTAILevel.DodgeFire, yaw: 180, hp: 3900, damage: 75),
        ['E'] = Enemy(TankType.E6, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 50),
        ['J'] = Hidden(Enemy(TankType.E8, BTAILevel.Chasing, yaw: 180, hp: 2350, damage: 50), "bank", after: 30),
        ['?'] = Cube(),
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        // Pool shapes its outline round the same Bay, so the hippo stays in the middle of the bay
        // if that is moved.
        scene.Add(SweptHippo.Build(Middle('D') + Pool.Bay));
        scene.Add(PullingCrocodile.Build(Middle('@') + new Vector3(9.6f, 0, 2)));
        // This comes before the wake, the pool and the knob, for all three need the chain it hands
        // out.
        scene.Add(PlugChain.Build(Middle('D'), Middle('p'), Plug.Reach, out var chain));
        // It hangs on the whirl, not on the scene: WakeModel scales its metres by
        // DrainModel.Radius / Plug.Reach to fit there.
        chain.Whirl.Add(new SceneObject("wake", at: new(0, 0.1f, 0)) { Model.Of<WakeModel>().Stand() });
        scene.Add(new SceneObject("mat", at: Middle('@')) { Model.Of<RingMatModel>().Stand() });
        scene.Add(Pool.Build(Middle('D'), chain));
        scene.Add(new SceneObject("knob", at: Middle('p'))
        {
            new Obstacle { Size = new(1.5f, 1.6f, 1.5f) },
            new Plug { Chain = chain, Drain = chain.Object, Below = Middle('?'), Back = Middle('+') },
        });
        scene.Add(new SceneObject("pipe", at: Middle('?'), turn: new(0, 90, 0)) { Model.Of<PipeEndModel>().Stand() });
    }

    /// <summary>As yellow as a bath duck: the pool stands out from it, and so does every tank.</summary>
    static BathroomModel DrawFloor(BattleMap map) => new(map)
    {
        Windows = [],
        Shade = Color.Hex(0xFFA200),
        Inlay = Color.Hex(0xFFB010),
        Grout = Color.Hex(0xFFE9A0),
    };
}

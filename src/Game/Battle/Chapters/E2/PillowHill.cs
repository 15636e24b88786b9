/*
 * Sets up one battle on a stepped hill: Map holds the ground and the marks on it, and Cast says
 * who or what stands at a mark. A new mark needs both its character in Marks and its entry in
 * Cast.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E2;

/// <summary>Three cushions on top of each other, with ramps on alternate sides. Who is on top first has all others below his gun.</summary>
[Resource("Game_SA_E2_1")]
public sealed class PillowHill : LevelScene
{
    /// <summary>
    /// Both drawings have 20 columns and 18 rows and are read one over the other, so a shift in one
    /// moves things to other heights: both U are on the 3s. The ramps lie in columns 10, 6 and 10
    /// from the bottom up, so the way to the top zigzags.
    /// </summary>
    static readonly BattleMap Map = new(
        """
        22222222222222222222
        22222222222222222222
        22................22
        22..111111111111..22
        22..122222222221..22
        22..122333333221..22
        22..122333333221..22
        22..122222^^2221..22
        22..122222222221..22
        22..11^^11111111..22
        22..111111111111..22
        22........^^......22
        22................22
        22................22
        22................22
        222..............222
        22222222222222222222
        22222222222222222222
        """,
        """
        ....................
        ....................
        ....*...........*...
        ...?.E..............
        ..............K.....
        ........U..U........
        ....................
        ....................
        .......K............
        ....................
        .............E......
        ....................
        ...o.............*..
        .....E..............
        ....................
        .........@..........
        ....................
        ....................
        """)
    {
        Marks = "@?UKE",
        Theme = Nursery.Theme,
    };

    /// <summary>
    /// The same static map serves each instance of the level.
    /// </summary>
    protected override BattleMap Ground => Map;
    protected override float Strength => 1.08f;

    /// <summary>
    /// U has no speed and so holds the top.
    /// </summary>
    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['U'] = Enemy(TankType.E6, BTAILevel.Simple, yaw: 180, hp: 2350, damage: 200, speed: 0),
        ['K'] = Enemy(TankType.E2, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 170),
        ['E'] = Enemy(TankType.E2, BTAILevel.Simple, yaw: 180, hp: 2350, damage: 160),
        ['?'] = Cube(),
    };
}

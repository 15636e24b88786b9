/*
 * Describes a level as data alone: a map drawn in characters and a cast that gives letters their
 * roles, both handed to the base class through overrides.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E2;

/// <summary>An armoured train goes round and round, and one waits for it at the crossing.</summary>
[Resource("Game_SA_E2_2")]
public sealed class Railway : LevelScene
{
    /// <summary>
    /// Heights and things share this one grid, so a letter takes the place of a digit. The four 'x'
    /// put barrels two by two, the upper pair upon the lower rails.
    /// </summary>
    static readonly BattleMap Map = new(
        """
        2222222222222222222222
        2222222222222222222222
        22.p:::::::::::::q..22
        22.:.........?...:.*22
        22.:..b...o...b..:..22
        22.:.............:..22
        22.:....E.....E..:..22
        22.:.............:..22
        22.:..b.j...j.b..:..22
        22.:.............:..22
        22.s::ABC:xx:::::r..22
        22........xx........22
        22..*.....j.....*...22
        22..................22
        22........@.........22
        22..................22
        22..................22
        2211111111111111111122
        2222222222222222222222
        """)
    {
        Marks = "@?ABCEjpqrs",
        Theme = Nursery.Theme,
        Things = new Dictionary<char, string> { ['x'] = "Props/Barrel" },
    };

    protected override BattleMap Ground => Map;
    protected override float Strength => 1.08f;

    /// <summary>
    /// The letters A, B and C stand in neighbouring cells on the rails, with one yaw and one speed:
    /// different speeds would change the gaps between them.
    /// </summary>
    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['E'] = Enemy(TankType.E2, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 140),
        ['A'] = Enemy(TankType.E10, BTAILevel.Training2, yaw: 270, hp: 3900, damage: 200, speed: 2),
        ['B'] = Enemy(TankType.E5, BTAILevel.Training2, yaw: 270, hp: 2350, damage: 140, speed: 2),
        ['C'] = Enemy(TankType.E8, BTAILevel.Training2, yaw: 270, hp: 2350, damage: 140, speed: 2),
        ['?'] = Cube(),
    };
}

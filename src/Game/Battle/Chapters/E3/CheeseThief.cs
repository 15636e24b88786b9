/*
 * Describes a kitchen level as a drawn map and a table that gives its letters their roles: the
 * player, three enemies and the cube.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E3;

/// <summary>A mouse steals the cube before the player's eyes, and races from hole to hole.</summary>
[Resource("Game_SA_E3_2")]
public sealed class CheeseThief : KitchenLevel
{
    /// <summary>
    /// Created once and shared by all instances of the level.
    /// </summary>
    static readonly BattleMap Map = new(
        """
        2222222222222222222222
        2222222222222222222222
        22p................q22
        22....BB..E..?BB....22
        22..................22
        22...*.....m....*...22
        22.BB....BBBB....BB.22
        22.BB....BBBB....BB.22
        22..................22
        22...*.....m....*...22
        22.......K..........22
        22....BB......BB....22
        22s................r22
        22........@.........22
        22..................22
        22..................22
        2211111111111111111122
        2222222222222222222222
        """)
    {
        Marks = "@?TKEmpqrs",
        Theme = Kitchen.Theme,
    };

    protected override BattleMap Ground => Map;

    /// <summary>
    /// Built anew at each read, so a change to a returned table does not last. K, E and p stand
    /// once each on the map, which makes three enemies; p is the weakest hitter with 100 damage,
    /// and has a speed of 3 where K has 2.
    /// </summary>
    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['K'] = Enemy(TankType.E6, BTAILevel.Simple, yaw: 180, hp: 2350, damage: 190, speed: 2),
        ['E'] = Enemy(TankType.E2, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 180),
        ['p'] = Enemy(TankType.E8, BTAILevel.Training1, yaw: 0, hp: 2400, damage: 100, speed: 3),
        ['?'] = Cube(),
    };
}

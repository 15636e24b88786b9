/*
 * Describes a level as a drawn map and a table from its letters to the player, the enemies and the
 * cube.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E2;

/// <summary>A king sits on a stack of wooden discs.</summary>
[Resource("Game_SA_E2_4")]
public sealed class Stack : LevelScene
{
    /// <summary>
    /// The king's K stands in the very middle, closed in by eight # cells.
    /// </summary>
    static readonly BattleMap Map = new(
        """
        2222222222222222222
        2222222222222222222
        22.J....?......J.22
        22...............22
        22...SS.....SS...22
        22...S...j...S...22
        22......###......22
        22.....j#K#j.....22
        22......###......22
        22...S...j...S...22
        22...SS.....SS...22
        22...............22
        22.J...........J.22
        22.......@.......22
        22...............22
        22...............22
        2211111111111111122
        2222222222222222222
        """)
    {
        Marks = "@?KJj",
        Theme = Nursery.Theme,
    };

    protected override BattleMap Ground => Map;
    protected override float Strength => 1.08f;

    /// <summary>
    /// Built anew at each read, so changes to a returned table are lost. The four J on the map
    /// share one entry, and with it the same type, hit points and damage.
    /// </summary>
    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['K'] = Enemy(TankType.E100, BTAILevel.Chasing, yaw: 180, hp: 6200, damage: 230),
        ['J'] = Enemy(TankType.E8, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 180),
        ['?'] = Cube(),
    };
}

/*
 * Describes a kitchen level as data and hands it to KitchenLevel through overrides. The letters
 * tie it together: @, ?, A, B, C and D are drawn in the map, listed in Marks and used as keys of
 * Cast, so a letter that is added or renamed has to change in all three.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E3;

/// <summary>One reaches the egg timer, and holds out there while they come from all corners.</summary>
[Resource("Game_SA_E3_3")]
public sealed class EggTimer : KitchenLevel
{
    static readonly BattleMap Map = new(
        """
        22222222222222222222
        22222222222222222222
        22.A......B......A22
        22...........?....22
        22................22
        22....SS....SS....22
        22................22
        22................22
        22.B.....@......C.22
        22................22
        22................22
        22....SS....SS....22
        22................22
        22................22
        22.C......D.....C.22
        22222222222222222222
        22222222222222222222
        """)
    {
        Marks = "@?ABCD",
        Theme = Kitchen.Theme,
    };

    protected override BattleMap Ground => Map;
    protected override float Strength => 1.1f;

    /// <summary>
    /// A letter that is drawn more than once shares one entry, and with it the gang and the delay:
    /// the map has two A, two B, three C and one D, so eight enemies in four groups, with delays of
    /// 4, 22, 44 and 66.
    /// </summary>
    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['A'] = Hidden(Enemy(TankType.E8, BTAILevel.Chasing, yaw: 180, hp: 2400, damage: 130, speed: 3), gang: "A", after: 4),
        ['B'] = Hidden(Enemy(TankType.E2, BTAILevel.Chasing, yaw: 180, hp: 2400, damage: 140), gang: "B", after: 22),
        ['C'] = Hidden(Enemy(TankType.E8, BTAILevel.Chasing, yaw: 0, hp: 2400, damage: 130, speed: 3), gang: "C", after: 44),
        ['D'] = Hidden(Enemy(TankType.E10, BTAILevel.Chasing, yaw: 0, hp: 4700, damage: 220), gang: "D", after: 66),
        ['?'] = Cube(),
    };
}

/*
 * Sets up a kitchen level from a single text map, in which walls and figures share one grid.
 * Ground hands over that map, and Cast says who stands where a letter is, so a figure's letter has
 * to agree in both.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E3;

/// <summary>Three rows of tins, with scorpions behind them, which strike over every wall.</summary>
[Resource("Game_SA_E3_1")]
public sealed class TinAlley : KitchenLevel
{
    /// <summary>
    /// Each row of S leaves two neighbouring cells free. Counted from 0, they begin at column 5 in
    /// the row nearest to the player, then at 15, then at 9, so the way up winds.
    /// </summary>
    static readonly BattleMap Map = new(
        """
        2222222222222222222222
        2222222222222222222222
        22...K........K?....22
        22..................22
        22SSSSSSS..SSSSSSuSS22
        22.........m........22
        22.....E.......J....22
        22..................22
        22SSuSSSSSSSSSS..SSS22
        22.............m....22
        22..K.......J.......22
        22..................22
        22SSS..SSSSSSSSSSSSS22
        22....m.............22
        22..*.....@......*..22
        22..................22
        22..................22
        2211111111111111111122
        2222222222222222222222
        """)
    {
        Marks = "@?KEJmu",
        Theme = Kitchen.Theme,
    };

    protected override BattleMap Ground => Map;

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['K'] = Enemy(TankType.E3, BTAILevel.DodgeFire, yaw: 180, hp: 2600, damage: 240, speed: 2),
        ['E'] = Enemy(TankType.E2, BTAILevel.Simple, yaw: 180, hp: 2350, damage: 160),
        ['J'] = Enemy(TankType.E2, BTAILevel.Chasing, yaw: 180, hp: 2350, damage: 160),
        ['?'] = Cube(),
    };
}

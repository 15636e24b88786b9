/*
 * Describes a level as data: a map of characters, its look, and the role that belongs to each
 * letter. The player begins near the bottom, and two K and three E face the opposite way. The base
 * class reads it all through the overridden properties.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E4;

/// <summary>Heavy tanks in their corners, and a torch that is stronger than the player.</summary>
[Resource("Game_SA_E4_1")]
public sealed class HandMirrors : LevelScene
{
    static readonly BattleMap Map = new(
        """
        2222222222222222222222
        2222222222222222222222
        22....K......K......22
        22..................22
        22..SS....SS....SS..22
        22..SS....SS....SS..22
        22.......*..........22
        22...E..........E...22
        22..................22
        22..SS....SS....SS..22
        22..SS....SS....SS..22
        22..........*.......22
        22.?..E.............22
        22..................22
        22..*.....@.....*...22
        222................222
        2222222222222222222222
        2222222222222222222222
        """)
    {
        Marks = "@?KE",
        Theme = Attic.Theme,
    };

    protected override BattleMap Ground => Map;
    protected override Daylight Sky => Weather.Dusk();
    protected override float Strength => 1.13f;

    /// <summary>
    /// The keys must match the letters in Map. Each read builds a new dictionary, while Map is
    /// shared. K has more than twice the hp of E.
    /// </summary>
    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['K'] = Enemy(TankType.E10, BTAILevel.DodgeFire, yaw: 180, hp: 5400, damage: 220),
        ['E'] = Enemy(TankType.E4, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 120),
        ['?'] = Cube(),
    };
}

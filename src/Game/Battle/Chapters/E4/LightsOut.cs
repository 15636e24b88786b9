/*
 * Describes a level by night as data: a map of characters, its look, and the roles of its letters.
 * The player begins near the bottom, the cube is close by, and four G are spread over the map. The
 * base class reads it all through the overridden properties.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E4;

/// <summary>One steals past guards with lamps to the switch. Then it is light.</summary>
[Resource("Game_SA_E4_0")]
public sealed class LightsOut : LevelScene
{
    static readonly BattleMap Map = new(
        """
        22222222222222222222
        22222222222222222222
        22....G......#..+.22
        22..##........#...22
        22..##..SSSS......22
        22......SSSS..##..22
        22.G..........##..22
        22..........G.....22
        22..SSS.......SS..22
        22..SSS..##...SS..22
        22.......##.......22
        22...#......G...#.22
        22..##..SS.....##.22
        22..?...SS........22
        22.....@......*...22
        22................22
        22................22
        22111111111111111122
        22222222222222222222
        """)
    {
        Marks = "@?G+",
        Theme = Attic.Theme,
    };

    protected override BattleMap Ground => Map;
    protected override Daylight Sky => Weather.Night();
    protected override float Strength => 1.13f;

    /// <summary>
    /// All four G share one role. The + is among the Marks but has no role here, so it only marks a
    /// cell.
    /// </summary>
    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['G'] = Enemy(TankType.E6, BTAILevel.Simple, yaw: 180, hp: 2350, damage: 200, speed: 2),
        ['?'] = Cube(),
    };
}

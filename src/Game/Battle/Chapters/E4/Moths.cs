/*
 * Declares a night level almost wholly as data. The letters in the grid tie it together: L and x
 * get their prop from Things, while @, m and ? get their role from Cast. The overrides hand the
 * grid, the sky, the strength and the roles to the base class.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E4;

/// <summary>Eight small ones fly at whatever lamp is lit.</summary>
[Resource("Game_SA_E4_3")]
public sealed class Moths : LevelScene
{
    static readonly BattleMap Map = new(
        """
        2222222222222222222222
        2222222222222222222222
        22....m......m....2222
        22.L.....o......L...22
        22...m........m.....22
        22.......*..........22
        22..........o.......22
        22.m...........m....22
        22......xLx.........22
        22......*...........22
        22..............o...22
        22.m..o.........m...22
        22..................22
        22.L?.....@.....L...22
        222................222
        2222222222222222222222
        2222222222222222222222
        """)
    {
        Marks = "@?m",
        Theme = Attic.Theme,
        Things = new Dictionary<char, string> { ['L'] = "Props/Lantern", ['x'] = "Props/Barrel" },
    };

    protected override BattleMap Ground => Map;
    protected override Daylight Sky => Weather.Night();
    protected override float Strength => 1.13f;

    /// <summary>
    /// One entry serves each cell with its letter: the grid has eight m, so a change to this one
    /// line changes eight tanks.
    /// </summary>
    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['m'] = Enemy(TankType.E8, BTAILevel.Chasing, yaw: 180, hp: 1500, damage: 100, speed: 3),
        ['?'] = Cube(),
    };
}

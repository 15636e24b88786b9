/*
 * Declares a night level as data: a grid of cells and a table of roles for the player, two kinds
 * of enemies and the cube. The overrides hand these to the base class, together with the sky and
 * the strength. It has no logic of its own.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E4;

/// <summary>A wind-up lamp on wheels goes to bed, and the player brings it there.</summary>
[Resource("Game_SA_E4_2")]
public sealed class NightLight : LevelScene
{
    static readonly BattleMap Map = new(
        """
        222222222222222222222222
        222222222222222222222222
        22...J....o.....J.....22
        22....................22
        22..SSSSSSSSS...SSSS.+22
        22..S........J........22
        22....E...........o...22
        22..................E.22
        22..SSSSS...SSSSSSSS..22
        22..................J.22
        22......o.......*.....22
        22..*........J........22
        22..................?.22
        22....@...............22
        22....................22
        22....................22
        221111111111111111111122
        222222222222222222222222
        """)
    {
        Marks = "@?JE+",
        Theme = Attic.Theme,
    };

    protected override BattleMap Ground => Map;
    protected override Daylight Sky => Weather.Night();
    protected override float Strength => 1.13f;

    /// <summary>
    /// A role holds for each cell with its letter: the grid has five J and two E, so hp or damage
    /// changed here counts that many times. J has a speed set; E leaves it at the default.
    /// </summary>
    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['J'] = Enemy(TankType.E8, BTAILevel.Chasing, yaw: 180, hp: 2400, damage: 130, speed: 3),
        ['E'] = Enemy(TankType.E4, BTAILevel.Chasing, yaw: 180, hp: 2350, damage: 110),
        ['?'] = Cube(),
    };
}

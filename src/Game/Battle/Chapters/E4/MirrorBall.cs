/*
 * Sets up a night battle on a walled map with a block in its middle: the player starts near the
 * bottom, against four E4 tanks that dodge fire and one far tougher E101 that chases. The map
 * gives the places, and Cast says who stands on them.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E4;

/// <summary>A ball of mirrors, a waltz, and beams that sweep the floor in time.</summary>
[Resource("Game_SA_E4_4")]
public sealed class MirrorBall : LevelScene
{
    static readonly BattleMap Map = new(
        """
        2222222222222222222
        2222222222222222222
        22L.............L22
        22..J....K....J..22
        22...............22
        22....o.....o....22
        22...............22
        22......SSS......22
        22......SSS......22
        22......SSS......22
        22...............22
        22....o.....o....22
        22.?.............22
        22..J.........J..22
        22L......@......L22
        22...............22
        22...............22
        2211111111111111122
        2222222222222222222
        """)
    {
        Marks = "@?JK",
        Theme = Attic.Theme,
        Things = new Dictionary<char, string> { ['L'] = "Props/Lantern" },
    };

    protected override BattleMap Ground => Map;
    protected override Daylight Sky => Weather.Night();
    protected override float Strength => 1.13f;

    /// <summary>
    /// Has one entry for each letter in Marks. A role serves every place with its letter, so 'J'
    /// alone makes four tanks; lanterns come from Things instead.
    /// </summary>
    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['J'] = Enemy(TankType.E4, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 150),
        ['K'] = Enemy(TankType.E101, BTAILevel.Chasing, yaw: 180, hp: 6200, damage: 320),
        ['?'] = Cube(),
    };
}

using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E2;

/// <summary>
/// A yard behind a high wall, with a cork in its gate. Before the wall stand jacks-in-the-box, and barrels behind them: who pushes one onto a box sees Jack light it, and it
/// bursts where it comes down, among those in the yard and their powder.
/// </summary>
[Resource("Game_SA_E2_3")]
public sealed class Catapult : LevelScene
{
    static readonly BattleMap Map = new(
        """
        222222222222222222
        222222222222222222
        22..............22
        22..............22
        22..............22
        22..............22
        22SSSSSSSS.SSSSS22
        22........:.....22
        22........:.....22
        22........:.....22
        22..:::::::.....22
        22..............22
        111111111111111111
        111111111111111111
        """,
        """
        ..................
        ..................
        ..*E........*..TT.
        ....x.K.....x.E.T.
        ......x....K......
        ..................
        ..SSSSSSSS.SSSSS..
        ....j........j....
        ..o.x..j.....x.*..
        ...............x..
        ....@.....E.......
        ..T..........o....
        ..................
        ..................
        """,
        """
        ..................
        ..................
        ..................
        ..................
        ..................
        ..................
        .......?..D.......
        ..................
        ..................
        ..................
        ..................
        ..................
        ..................
        ..................
        """)
    {
        Marks = "@?DEK",
        Theme = Nursery.Theme,
        Things = new Dictionary<char, string> { ['j'] = "Devices/Spring/Way", ['x'] = "Props/Barrel" },
    };

    protected override BattleMap Ground => Map;
    protected override float Strength => 1.08f;
    protected override char? Goal => 'K';

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['D'] = Enemy(TankType.E9, BTAILevel.Doorstop, yaw: 180, hp: 3900, damage: 240, speed: 0),
        ['E'] = Enemy(TankType.E2, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 160),
        ['K'] = Enemy(TankType.E7, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 160),
        ['?'] = Cube(),
    };
}

using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E2;

/// <summary>
/// Three walls of bricks, each with a gap that somebody fills. Before it stands a jack-in-the-box: one flies the way one drives, and comes down behind him. From the
/// second one flies onto the wall, if one drives aslant.
/// </summary>
[Resource("Game_SA_E2_0")]
public sealed class JackInTheBox : LevelScene
{
    static readonly BattleMap Map = new(
        """
        SSSSSSSSSSSSSSS
        S.............S
        S.......:.....S
        S.......::....S
        SBBBBBBBB.BBBBS
        S........:....S
        S....:::::....S
        S....:BB......S
        SBBBB.BBBBBBBBS
        S....:........S
        S....:::......S
        S......:......S
        SBBBBBB.BBBBBBS
        S......:......S
        S......:......S
        S......:......S
        S......:......S
        SSSSSSSSSSSSSSS
        """,
        """
        ...............
        .TT.........o..
        ..TK.......K...
        ............*..
        .........D.....
        ...E.....j..#..
        .*......+...#..
        .o.....?....T..
        .....D.l.......
        .#...j....l..T.
        .#.......E..TT.
        ..*....+.....T.
        .......D.......
        .o.....j.....*.
        ..*.........o..
        .......@.......
        .T...........#.
        ...............
        """)
    {
        Marks = "@?+DEK",
        Theme = Nursery.Theme,
        Things = new Dictionary<char, string> { ['j'] = "Devices/Spring/On", ['l'] = "Props/LostBlock" },
    };

    protected override BattleMap Ground => Map;
    protected override float Strength => 1.08f;
    protected override char? Goal => 'K';

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['D'] = Enemy(TankType.E9, BTAILevel.Doorstop, yaw: 180, hp: 3000, damage: 220, speed: 0),
        ['E'] = Enemy(TankType.E2, BTAILevel.Simple, yaw: 180, hp: 2350, damage: 160),
        ['K'] = Enemy(TankType.E8, BTAILevel.Simple, yaw: 180, hp: 2350, damage: 160),
        ['+'] = Checkpoint(yaw: 0, width: 39),
        ['?'] = Cube(),
    };
}

using Game.Battle.Levels;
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
        S.....B.::....S
        SBBBBBBBB.BBBBS
        S........:....S
        S....:::::....S
        S....:BB......S
        SBBBB.BBBBBBBBS
        S....:........S
        S....:::......S
        S......:......S
        SBBBBBB.BBBBBBS
        S.............S
        S.............S
        S.............S
        S.............S
        S.............S
        SSSSSSSSSSSSSSS
        """,
        """
        SSSSSSSSSSSSSSS
        STT.........o.S
        S..k........K.S
        S.T.........*.S
        S........D....S
        S......o.j.o#.S
        S*......+...#.S
        So.....?...E..S
        S....D.l......S
        S#..ojo...l..TS
        S#.........ETTS
        S.*....+.....TS
        S......D......S
        S......j......S
        S.........F...S
        S.............S
        S...J..@......S
        ST...........#S
        ...............
        """)
    {
        Theme = Nursery.Theme("", isFestive: true, ('@', RugPrints.Throw)) with { Foreground = -1 },
        Things = new Dictionary<char, string> { ['j'] = "Devices/Spring/On", ['l'] = "Props/LostBlock" },
    };

    protected override BattleMap Ground => Map;
    protected override float Strength => 1.08f;
    protected override char? Goal => 'K';

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['D'] = With(Enemy(TankType.E9, BTAILevel.Doorstop, yaw: 180, hp: 3000, damage: 165, speed: 0), static () => new Cork()),
        ['E'] = Hidden(Enemy(TankType.E2, BTAILevel.Simple, yaw: 180, hp: 2350, damage: 110), "rooms", range: 7),
        ['K'] = Guest("right"),
        ['k'] = Guest("left"),
        ['+'] = Checkpoint(yaw: 0, width: 39),
        ['J'] = Prop("Props/TankThrower", yaw: 0, static jack => (jack.LocalPosition, jack.LocalScale) = (new(2.3f, 0, 0.9f), new(1.03f))),
        ['F'] = Prop("Props/ThrownTank", yaw: 0, static tank => tank.LocalPosition = new(-0.4f, 0, 1.7f)),
        ['?'] = Cube(),
    };

    /// <summary>One of two in the last room. They come one after the other: who has just flown in has no cover from both.</summary>
    static Role Guest(string corner) => Hidden(Enemy(TankType.E8, BTAILevel.Simple, yaw: 180, hp: 2350, damage: 95), corner, range: 7);
}

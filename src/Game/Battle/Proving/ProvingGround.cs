using Game.Ai;
using Game.Battlefield.Scenery;
using Game.Combat;
using Game.Combat.Equipment;

namespace Game.Battle.Proving;

/// <summary>
/// Where new tanks, shells and props are tried out: a range, a fort, a pool with a ramp to jump over it, and a yard full of barrels. One plays here alone
/// against a few tanks, or with friends.
/// </summary>
[Resource("ProvingGround")]
public sealed class ProvingGround : DrawnScene
{
    /// <summary>As one sees it from the battle camera.</summary>
    public static readonly BattleMap Map = new(
        """
        2222222222222222222222
        2222111111112222222222
        221.t..t..t.1122111122
        21*.........1..SS*.o12
        2T...ss.ss..P...S.cc12
        2.BBB...n.......S....2
        2.B.x:..n..T~~~~~..T.2
        2.Bc.::.n.*.~~~~~.*..2
        2*....:.......>~..x..2
        2..T..:..cc.~~~~~~.BB2
        21....::....~~~~.*..B2
        21xc...:.BB...O.>11..2
        21xx.*.:..B..*..>11112
        211....:...........T12
        bbbbbbbbbbbbbbbbbbbbbb
        """)
    {
        Things = new Dictionary<char, string>
        {
            ['c'] = "Props/Crate",
            ['x'] = "Props/Barrel",
            ['t'] = "Props/Board",
            ['O'] = "Props/Ball",
        },
    };

    /// <summary>Of the computer's shells: whoever has just got a tank shall enjoy it, also against three at once.</summary>
    const int Damage = 150;

    static readonly (TankType Type, BTAILevel Mind, int X, int Z, float Yaw)[] Enemies =
        [(TankType.E2, BTAILevel.DodgeFire, 18, 9, 180), (TankType.E5, BTAILevel.CasualPVPAI, 9, 2, 20), (TankType.E10, BTAILevel.Chasing, 4, 7, 90)];

    /// <summary>The cells in which players begin; the first is before the ramp. Then those of the enemies.</summary>
    static readonly (int X, int Z)[] Starts = [(10, 6), (10, 10), (5, 5), (19, 6), (15, 2), (6, 2), .. Enemies.Select(static enemy => (enemy.X, enemy.Z))];

    protected override BattleMap Ground => Map;
    protected override UiObject Menu => ProvingGroundMenu.Build();

    protected override void Furnish(SceneObject scene)
    {
        scene.Add(new SceneObject("starts") { Starts.Select(cell => new SceneObject("start", at: Ground.FloorOf(cell.X, cell.Z))) });
        scene.Add(new SceneObject("rules")
        {
            new ProvingGroundMode { Starts = scene.Find("starts")!.Children.ToArray() },
            new ReadingBreak(),
        });
        scene.Add(new SceneObject("enemies")
        {
            new EnemyTanksSetter { Team = 2 },
            Enemies.Select((enemy, i) =>
            {
                var made = Ground.Place(new(ResourcePath.TankRoot + enemy.Type, enemy.X, enemy.Z, enemy.Yaw));
                made.Get<NetTankBody>().seatID = Config.maxPlayerCount + i;
                var numbers = made.Get<TankPropertySetter>();
                (numbers.setHp, numbers.setShellDamage, numbers.setSpeed) = (3000, Damage, 2.5f);
                made.Add(new BTTankController { Character = enemy.Mind });
                return made;
            }),
        });
    }
}

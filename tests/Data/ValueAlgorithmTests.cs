/*
 * Checks the formulas for player levels, upgrade prices and free tanks against fixed numbers.
 * Prices are looked up in tables that the test loads first, while the level and unlock checks need
 * only a player's experience. Values on both sides of each limit are used, so a shift by one is
 * noticed.
 */
namespace Tests.Data;

public class ValueAlgorithmTests
{
    [TestCase(0, 0), TestCase(9, 0), TestCase(10, 1), TestCase(959, 19), TestCase(960, 20), TestCase(5399, 49), TestCase(5400, 50)]
    public void Experience_makes_levels(int exp, int level) => Assert.That(ValueAlgorithmCommon.Algorithm_PlayerLevelBy_Exp(exp), Is.EqualTo(level));

    [GameTest]
    public void Upgrades_cost_what_the_tables_say_and_nobody_can_pay_for_a_level_that_does_not_exist()
    {
        TableReader.ReloadTable("TankProperties", """{"4": {"id": 4, "upgrade_cost": [10, 20, 30, 40]}}""");
        TableReader.ReloadTable("ShellProperties", """{"1100": {"id": 1100, "rarity_int": 2}}""");
        TableReader.ReloadTable("ShellRarityCost", """
            {"2": {
              "id": 2, "cost_coin1": 1, "cost_coin2": 2, "cost_coin3": 3, "cost_coin4": 4,
              "cost_count1": 5, "cost_count2": 6, "cost_count3": 7, "cost_count4": 8
            }}
            """);
        // Levels count from 0, so level 3 reads the fourth entry, 40.
        Assert.That(ValueAlgorithmCommon.GetUpgradeTankCostParts(4, 3), Is.EqualTo(40));
        // The levels run from -1 to 4. The shell leads to rarity 2, whose row prices levels 0 to
        // 3; both levels outside get 99999, a price instead of an exception.
        var coins = Enumerable.Range(-1, 6).Select(level => ValueAlgorithmCommon.UpgradeShellCostCoinCount(1100, level));
        Assert.That(coins, Is.EqualTo(new[] { 99999, 1, 2, 3, 4, 99999 }));
        var fragments = Enumerable.Range(-1, 6).Select(level => ValueAlgorithmCommon.UpgradeShellCostFragCount(1100, level));
        Assert.That(fragments, Is.EqualTo(new[] { 99999, 5, 6, 7, 8, 99999 }));
        var diamonds = new[] { 0, 24 }.Select(steps => ValueAlgorithmCommon.GetDiamondCostByTankProperty(4, 0, 1, steps));
        Assert.That(diamonds, Is.EqualTo(new[] { 1, 25 }));
    }

    [GameTest]
    public void Two_tanks_reward_the_player_s_level()
    {
        // The messages are compared word for word, so the language has to be fixed first.
        Localization.language = "中文";
        (int Exp, TankType Tank, int Condition, bool Ok, string Message)[] cases =
        [
            (959, TankType.T1, 2, false, "等级到达20级后免费解锁"), (960, TankType.T1, 2, true, "你已达到20级，可以免费解锁这辆“T1跑车坦克”"),
            (5399, TankType.E101, 1, false, "等级到达50级后免费解锁"), (5400, TankType.T1, 1, false, "条件错误"), (5400, TankType.E5, 2, false, "条件错误"),
        ];
        // Condition 2 belongs to T1 and level 20, condition 1 to E101 and level 50. A tank with
        // the wrong condition is refused even at 5400 experience, which is level 50.
        foreach (var (exp, tank, condition, ok, message) in cases)
            Assert.That(ValueAlgorithmCommon.UnlockTankByCondition(Player(exp), tank, condition), Is.EqualTo((ok, message)));

        var (isFree, letter) = ValueAlgorithmCommon.UnlockTankByCondition(Player(5400), TankType.E101, 1);
        Assert.That(isFree);
        // Splitting at the blank lines must leave four paragraphs without a line break inside any
        // of them.
        Assert.That(letter.Split("\r\n\r\n"), Has.Length.EqualTo(4).And.Some.StartsWith("<color=red>").And.None.Contains('\n'));
    }

    /// <summary>
    /// A separate player is built for each case, so the singleton is left alone.
    /// </summary>
    static PlayerData Player(int exp) => new() { playerData = new() { exp = exp } };
}

/*
 * Checks how buff properties work out their end value from a base value and the buffs added to
 * them. Each test makes a property that reports to a `BuffBoard`, adds buffs and reads `EndV`.
 * Time passes only through `UpdateTime`, so no frames are needed. The board records what would be
 * shown to players and hands out the ids.
 */
using Game.Combat.Buffs;

namespace Tests.Combat;

public class BuffTests
{
    const float Seconds = 8;

    /// <summary>
    /// The ids are expected to start at 0 and `Shown` to hold one case's buffs, so each case needs
    /// a fresh board.
    /// </summary>
    readonly BuffBoard board = new();

    /// <summary>
    /// Expected speeds for a base of 3.5. Percentages are summed, so slower and faster give 3.5 *
    /// 0.8 = 2.8 and not 3.5 * 0.5 * 1.3. The sum does not fall below a standstill: two stops give
    /// 0, not -3.5. Reversals change the sign one after the other, and a negative fixed number
    /// takes nothing off.
    /// </summary>
    static IEnumerable<TestCaseData> Speeds()
    {
        var (slower, faster, stop, back) = (Speed(-0.5f), Speed(0.3f), Speed(-1), Reversal());
        yield return Case("none", 3.5f);
        yield return Case("slower", 1.75f, slower);
        yield return Case("slower and faster", 2.8f, slower, faster);
        yield return Case("stopped", 0, stop);
        yield return Case("stopped and faster", 1.05f, stop, faster);
        yield return Case("stopped twice", 0, stop, stop);
        yield return Case("backwards", -3.5f, back);
        yield return Case("backwards twice", 3.5f, back, back);
        yield return Case("more by a number", 5.5f, Speed(0, 2));
        yield return Case("less by a number", 3.5f, Speed(0, -2));

        static TestCaseData Case(string name, float speed, params Func<BaseBuff<float>>[] buffs) => new TestCaseData(speed, buffs).SetArgDisplayNames(name);
        // Returns a maker instead of a buff, so that "stopped twice" adds two separate buffs, each
        // with its own time.
        static Func<BaseBuff<float>> Speed(float percent, float more = 0) => () => new SpeedBuff(percent, more, Seconds, percent > 0);
        static Func<BaseBuff<float>> Reversal() => () => new MoveReverseBuff(0, 0, Seconds, positive: false, positiveSign: false);
    }

    [GameTest]
    [TestCaseSource(nameof(Speeds))]
    public void Buffs_change_a_speed_until_they_run_out(float speed, Func<BaseBuff<float>>[] buffs)
    {
        var set = new List<float>();
        var property = new BuffPropertyFloat(3.5f, set.Add, board);
        foreach (var make in buffs)
            property.AddBuff(make());
        Assert.That((property.EndV, set[^1]), Is.EqualTo((speed, speed)).Within(1e-5f));
        property.UpdateTime(Seconds);
        Assert.That(property.EndV, Is.EqualTo(speed).Within(1e-5f), "nothing is left of its time, and still it is there");
        // A buff ends when its time falls below zero, not when it reaches it, so this small step
        // removes it.
        property.UpdateTime(0.01f);
        Assert.That((property.EndV, set[^1]), Is.EqualTo((3.5f, 3.5f)));
    }

    [GameTest]
    public void A_new_value_of_its_own_counts_at_once()
    {
        var property = new BuffPropertyFloat(90, null, board);
        property.AddBuff(new RotateLimitBuff(-0.95f, 0, Seconds, positive: false));
        Assert.That(property.EndV, Is.EqualTo(4.5f).Within(1e-4f));
        property.BaseV = 40;
        // The limit is worked out again from the new base: 5 percent of 40.
        Assert.That(property.EndV, Is.EqualTo(2).Within(1e-4f));
    }

    [GameTest]
    public void Only_a_buff_makes_something_true()
    {
        var property = new BuffPropertyBool(true, null, board);
        // The base value is true and still does not count without a buff.
        Assert.That(property.EndV, Is.False);
        property.AddBuff(new FireLimitBuff(true, true, 1, positive: false));
        // One true buff is enough while it lasts. After 2 seconds only the false one is left, and
        // the value falls back.
        property.AddBuff(new FireLimitBuff(false, false, 5, positive: false));
        Assert.That(property.EndV, Is.True);
        property.UpdateTime(2);
        Assert.That(property.EndV, Is.False);
    }

    [GameTest]
    public void Shots_go_back_and_with_two_reversals_forwards_again()
    {
        var property = new BuffPropertyVector2(Vector2.UnitX, null, board);
        foreach (var end in new[] { -Vector2.UnitX, Vector2.UnitX })
        {
            property.AddBuff(new ReverseFireBuff(-Vector2.UnitX, default, Seconds));
            Assert.That(property.EndV, Is.EqualTo(end));
        }
    }

    [GameTest]
    [TestCase(BuffLimitType.NoLimit, "slow fast")]
    [TestCase(BuffLimitType.OnlyPositive, "fast")]
    [TestCase(BuffLimitType.OnlyNegative, "slow")]
    [TestCase(BuffLimitType.CantAdd, "")]
    public void What_a_property_does_not_take_is_not_shown_either(BuffLimitType limit, string taken)
    {
        var property = new BuffPropertyFloat(1, null, board) { BuffAddLimit = limit };
        property.AddBuff(new SpeedBuff(-0.5f, 0, 3, positive: false));
        property.AddBuff(new SpeedBuff(0.3f, 0, 4, positive: true));
        Assert.That(string.Join(" ", board.Shown.Select(info => info.positive ? "fast" : "slow")), Is.EqualTo(taken));
        // A refused buff must not use up an id: with `OnlyPositive` the second buff gets 0.
        Assert.That(board.Shown.Select(info => info.buffID), Is.EqualTo(Enumerable.Range(0, board.Shown.Count)));
        Assert.That(board.Shown.Select(info => (info.buffName, info.duration)), Is.SubsetOf(new[] { (BuffName.BuffSpeed, 3f), (BuffName.BuffSpeed, 4f) }));
    }

    sealed class BuffBoard : IBuffHolder
    {
        int next;

        public List<BuffInfo> Shown { get; } = [];
        public bool IsDestroyed => false;

        public int RequestBuffID() => next++;
        public void SendAddBuff(BuffInfo info) => Shown.Add(info);
        /// <summary>
        /// Removes by id, because two buffs can share the same name.
        /// </summary>
        public void SendRemoveBuff(int id) => Shown.RemoveAll(info => info.buffID == id);
    }
}

/*
 * Pins down the damage formula by comparing the whole result of GetFinalDamage with expected
 * numbers. Chance.Source is replaced by a fixed roll, so blasts, weak spots and bounces become
 * predictable. Unless a case says otherwise, a hit starts with 1000 damage and a TestLife has 3000
 * health.
 */
using Game.Combat.Damages;

namespace Tests.Combat;

public class DamageTests
{
    /// <summary>
    /// An effect happens when the roll lies below its chance, so 0 brings on whatever is possible
    /// at all and 1 prevents what is not certain.
    /// </summary>
    const double Never = 1, Always = 0;

    static IEnumerable<TestCaseData> Hits()
    {
        yield return Case("halved by 100 armour", new(), Never, damage: 500, armorLeft: 100);
        // Armour counts as it was before the hit: 100 still halves the damage to 500, and the 60
        // taken off helps only the next shell.
        yield return Case("penetration takes armour off, and the next hit profits", new() { ap = 60 }, Never, damage: 500, armorLeft: 40);
        yield return Case("penetration left over", new() { ap = 150 }, Never, damage: 500, armorLeft: 0);
        yield return Case("shaped charge", new() { ap = 150, isHEAT = true }, Never, damage: 875, armorLeft: 0);
        yield return Case("squash head", new() { ap = 150, isHESH = true }, Never, damage: 1000, armorLeft: 0);
        // A squash head is measured against the armour that is left: 1000 * 100 / (100 + 50) gives
        // 666, rounded down.
        yield return Case("squash head on armour that holds", new() { ap = 50, isHESH = true }, Never, damage: 666, armorLeft: 50);
        yield return Case("blown up", new() { ap = 150 }, Always, damage: 3000, armorLeft: 0, ExtraEffectType.Blast);
        // A rate of 100 is certain, even with the roll of Never. The weak spot doubles the 500
        // that armour lets through.
        yield return Case("weak spot", new() { critRate = 100 }, Never, damage: 1000, armorLeft: 100, ExtraEffectType.Crit);
        yield return Case("better by skills", new() { extraDamage = 200, extraDamageMulti = 2, extraPerDamage = 50, extraPerMultiply = 0.5f }, Never, damage: 1500, armorLeft: 100);
        // Real damage passes armour, weak spots and percentages by: only the flat 1 is added to
        // 1000. Penetration still wears the armour down by 30.
        yield return Case("real damage", new() { isRealDamage = true, ap = 30, critRate = 100, extraDamage = 1, extraPerDamage = 50 }, Never, damage: 1001, armorLeft: 70);
        yield return Case("more than there is", new() { damage = 10000 }, Never, damage: 5000, armorLeft: 100);

        static TestCaseData Case(string name, Damage hit, double luck, int damage, int armorLeft, ExtraEffectType effect = ExtraEffectType.None) =>
            new TestCaseData(hit, luck, damage, armorLeft, effect).SetArgDisplayNames(name);
    }

    [GameTest]
    [TestCaseSource(nameof(Hits))]
    public void A_hit_is_as_hard_as_shell_and_armour_say(Damage hit, double luck, int damage, int armorLeft, ExtraEffectType effect)
    {
        Chance.Source = () => luck;
        var target = new TestLife { armor = 100 };
        // No more can be lost than the 3000 health there is, while the result also keeps the full
        // damage.
        var lost = Math.Min(damage, 3000);
        Assert.That(ValueAlgorithm.GetFinalDamage(hit, target),
            Is.EqualTo(new HPModifyInfo(damage, lost, 100 - armorLeft, effect, lost == 3000, 3000 - lost, armorLeft, 0)));
    }

    [GameTest]
    public void Ammunition_blows_up_the_more_easily_the_less_protects_it()
    {
        var target = new TestLife { armor = 100, innerDefence = 40 };
        // Of 150 penetration, 100 armour and 40 inner defence leave 10, which makes a chance of
        // 10/1010, just under one percent. The two rolls lie barely below and barely above it.
        foreach (var (luck, effect) in new[] { (10 / 1010.0 - 1e-4, ExtraEffectType.Blast), (10 / 1010.0 + 1e-4, ExtraEffectType.None) })
        {
            Chance.Source = () => luck;
            Assert.That(ValueAlgorithm.GetFinalDamage(new() { ap = 150, extraCritRateMultiply = -1, extraCritRate = 1 }, target).extraEffect, Is.EqualTo(effect));
        }
        Chance.Source = () => Always;
        // Least is a floor for the health: of 3000 damage 2999 is taken, and the target lives on
        // with 1.
        var survivor = new TestLife { Least = 1 };
        Assert.That(ValueAlgorithm.GetFinalDamage(new() { ap = 50 }, survivor), Is.EqualTo(new HPModifyInfo(3000, 2999, 0, ExtraEffectType.Blast, false, 1, 0, 0)));
    }

    [GameTest]
    [TestCase(false, false, ExtraEffectType.Bounce, 0)]
    [TestCase(true, false, ExtraEffectType.None, 500)]
    [TestCase(false, true, ExtraEffectType.None, 500)]
    public void Only_a_plain_shell_bounces_off(bool isCapped, bool isArea, ExtraEffectType effect, int damage)
    {
        Chance.Source = () => 0.5;
        var info = ValueAlgorithm.GetFinalDamage(new() { isCapped = isCapped, isAreaDamage = isArea, ap = 20 }, new TestLife { armor = 100, bouncingRate = 1 });
        // Even a shell that bounces off and does no damage takes its 20 off the armour.
        Assert.That((info.extraEffect, info.reduceHp, info.endArmor), Is.EqualTo((effect, damage, 80)));
    }

    [GameTest]
    [TestCase(0.5f, 500)]
    [TestCase(0, 0)]
    [TestCase(-0.1f, -100)]
    public void Some_take_damage_differently(float factor, int lost)
    {
        Chance.Source = () => Never;
        var target = new TestLife { hp = 2000 };
        target.SetInjuryFactor(factor, 1);
        Assert.That(ValueAlgorithm.GetFinalDamage(new(), target).reduceHp, Is.EqualTo(lost));
        // Fatal damage ignores the factor, so even a target that takes nothing or is healed by
        // hits loses all its 2000.
        Assert.That(ValueAlgorithm.GetFinalDamage(DamageFactory.FatalDamage, target), Is.EqualTo(new HPModifyInfo(1000000, 2000, 0, ExtraEffectType.None, true, 0, 0, 0)));
    }

    [Test]
    public void Skills_cool_down_faster_from_level_to_level() =>
        Assert.That(new[] { 0, 5, 25 }.Select(level => ValueAlgorithm.Algorithm_CDBy_Max_Min_Level(20, 10, level)), Is.EqualTo(new[] { 20f, 18, 10 }));
}

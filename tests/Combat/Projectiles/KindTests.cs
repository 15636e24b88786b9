/*
 * Checks the table that sorts shell kinds into weapon families, from kind to family and back. Ids,
 * names and counts of a family must agree and keep the same order.
 */
using Game.Combat.Projectiles;

namespace Tests.Combat.Projectiles;

public sealed class KindTests
{
    /// <summary>
    /// A number that no family claims, such as 9000, falls back to CommonType.
    /// </summary>
    [GameTest]
    [TestCase(7300, WeaponType.KongFuType)]
    [TestCase(2100, WeaponType.ArtilleryShellType)]
    [TestCase(15, WeaponType.CommonType)]
    [TestCase(9000, WeaponType.CommonType, Description = "nobody's")]
    public void Each_kind_belongs_to_a_family(int kind, WeaponType family) =>
        Assert.That(NetTankShellManager.GetWeaponTypeByShellType((ExplosionObjectType)kind), Is.EqualTo(family));

    [GameTest]
    public void A_family_knows_its_kinds_by_number_and_name()
    {
        foreach (var family in NetTankShellManager.WeaponTypes)
        {
            var ids = NetTankShellManager.GetWeaponTypeIDs(family);
            Assert.That(ids, Is.Ordered.And.Length.EqualTo(NetTankShellManager.GetAWeaponTypeCount(family)).And.All.GreaterThan(0));
            Assert.That(NetTankShellManager.GetWeaponTypeNames(family), Is.EqualTo(ids.Select(id => $"{(ExplosionObjectType)id}")));
        }
        // The sum guards the whole table: a kind added or dropped changes 83. An unknown family,
        // unlike an unknown kind, throws and names its number.
        Assert.That(NetTankShellManager.WeaponTypes.Sum(NetTankShellManager.GetAWeaponTypeCount), Is.EqualTo(83));
        Assert.That(() => NetTankShellManager.GetAWeaponTypeCount((WeaponType)9), Throws.ArgumentException.With.Message.EndsWith("9"));
    }
}

/*
 * Holds the enums of shells, tanks, weapon families and player columns against each other. These
 * are tied together by names and number ranges that the compiler does not check, so a new member
 * in one place can break another without any build error. The tests walk through the enum values
 * themselves and thereby take in new members.
 */
namespace Tests.Data;

public class IdentifierTests
{
    [Test]
    public void Every_shell_belongs_to_the_family_that_lists_it()
    {
        foreach (var family in Enum.GetValues<WeaponType>())
        {
            // The family's enum is found by its name alone; if none has that name, GetNames throws
            // on the null. The comparison heeds order as well as content.
            var own = typeof(WeaponType).Assembly.GetType($"Game.Data.Identifiers.{family}")!;
            var all = TankEnumTool.AllExploObjectTypes.Where(shell => shell != ExplosionObjectType.None && shell.ToWeaponType() == family);
            Assert.That(Enum.GetNames(own), Is.EqualTo(all.Select(shell => shell.ToString())));
        }
    }

    [Test]
    public void Ids_versions_and_marks_are_known()
    {
        // The known ids have gaps: 1308 is one and 1309 is not, 7300 is one and 7000 is not.
        Assert.That(new[] { 0, 7000, 1308, 1309, 7300 }.Select(TankEnumTool.ContainExploObjectTypeID), Is.EqualTo(new[] { true, false, true, false, true }));
        TankType[] tanks = [TankType.T34, TankType.T1, TankType.ItalianCannon, (TankType)12];
        // A tank without a limit and a number that is no tank both give 0.
        Assert.That(tanks.Select(TankEnumTool.GetTankLimitVersion), Is.EqualTo(new[] { 20000, 0, 20500, 0 }));
        Assert.That(new[] { 1000, 1001, 2000, 2001 }.Select(Config.TankPropertyCount), Is.EqualTo(new[] { 4, 5, 5, 6 }));
        Assert.That(ExplosionObjectType.METEOR_HE_S.Mark<VersionLimitAttribute>()!.limitVersion, Is.EqualTo("1.9.10"));
        Assert.That(TankEnumTool.AllExploObjectTypes.Count(shell => shell.Mark<GiftBoxGetNeedUnlockAttribute>() != null), Is.EqualTo(8));
    }

    [Test]
    public void What_is_named_as_a_column_of_the_player_is_one()
    {
        foreach (var name in (string[])[.. Enum.GetNames<CurrencyType>(), .. Enum.GetNames<GiftBoxType>(), .. Enum.GetNames<DailyLimitItemID>()])
        {
            // A fresh player for each name, so that a value set under an earlier name cannot make
            // a later one pass.
            var player = new PlayerDataClass();
            player.Set(name, 5);
            Assert.That(player.GetInt(name), Is.EqualTo(5), name);
        }
    }

    [Test]
    public void Every_family_but_the_common_one_has_a_standard_shell()
    {
        Assert.That(ExplosionObjectType.HE.ToWeaponType(), Is.EqualTo(WeaponType.TankShellType));
        // Going from family to shell and back must end where it began, and the shell must be a
        // defined member, since a cast would accept any number.
        foreach (var family in Enum.GetValues<WeaponType>())
            Assert.That((Enum.IsDefined(family.ToExplosionObjectType()), family.ToExplosionObjectType().ToWeaponType()), Is.EqualTo((true, family)));
        Assert.That(WeaponType.BallisticMissileType.ToExplosionObjectType(), Is.EqualTo((ExplosionObjectType)3000));
    }
}

/*
 * Checks the rules that tie shells to tanks, components and weapons, and the score of a shell
 * collection. PlayerWith builds a separate PlayerData holding only the given tanks, which is
 * handed to the CommonTool methods. The test of the second shell works on PlayerData.Singleton and
 * the local selection instead, because BaseTankBody takes no player as argument.
 */
using Game.Combat;

namespace Tests.Data;

/// <summary>Which shells are whose, and what they are worth.</summary>
public sealed class ShellRuleTests
{
    static PlayerData PlayerWith(params TankType[] tanks)
    {
        // FindOrAdd needs a player record to belong to, so an empty one is set first.
        var player = new PlayerData { playerData = new() };
        foreach (var tank in tanks)
            player.FindOrAdd<TankDataClass>((int)tank);
        return player;
    }

    [GameTest]
    [TestCase("E1", WeaponType.TankShellType)]
    [TestCase("E1 E3", WeaponType.TankShellType, WeaponType.BallisticMissileType)]
    [TestCase("T61", WeaponType.TankShellType, WeaponType.GuidedMissileType, Description = "its boat has missiles")]
    [TestCase("E11", WeaponType.TankShellType, Description = "its heavy drum is not his yet")]
    public void A_player_can_use_the_shells_that_his_tanks_fire(string tanks, params WeaponType[] weapons)
    {
        // The case names tanks in one string, split at blanks and parsed as enum names. A misspelt
        // name throws here rather than giving fewer tanks.
        var shells = CommonTool.ShellsFor(PlayerWith([.. tanks.Split(' ').Select(Enum.Parse<TankType>)]));
        Assert.That(shells, Is.Unique.And.Ordered);
        // Distinct keeps the order of first appearance, so the weapons in each case are listed in
        // the order of their shells.
        Assert.That(shells.Select(shell => shell.ToWeaponType()).Distinct(), Is.EqualTo(weapons));
        Assert.That(shells, Does.Contain(ExplosionObjectType.SS).And.Contain(ExplosionObjectType.COMBO4_HE_S));
    }

    /// <summary>
    /// E11 alone has only tank shells, as the case above shows; owning component 11001 is what adds
    /// HE_HS.
    /// </summary>
    [GameTest]
    public void A_component_can_bring_a_second_weapon()
    {
        var player = PlayerWith(TankType.E11);
        player.FindOrAdd<ComponentDataClass>(11001);
        Assert.That(CommonTool.ShellsFor(player), Does.Contain(ExplosionObjectType.HE_HS));
    }

    [GameTest]
    public void The_second_shell_fits_the_second_weapon()
    {
        PlayerData.Singleton.playerData = new() { id = 5 };
        PlayerData.Singleton.FindOrAdd<ShellDataClass>((int)ExplosionObjectType.HE_GM);
        Assert.That(BaseTankBody.TryGetLocalSelectedSecondShell(TankType.E1, out _), Is.False);
        // Nothing is selected yet, so T61 falls back to SGM even though the player owns HE_GM.
        Assert.That((BaseTankBody.TryGetLocalSelectedSecondShell(TankType.T61, out var shell), shell), Is.EqualTo((true, ExplosionObjectType.SGM)));
        LocalDBCtrl.SetTankSelectedShell_Second(TankType.T61, (int)ExplosionObjectType.HE_GM);
        BaseTankBody.TryGetLocalSelectedSecondShell(TankType.T61, out shell);
        Assert.That(shell, Is.EqualTo(ExplosionObjectType.HE_GM));
        // E11 has no second weapon until the component is both owned and selected, and then its
        // default is HSS.
        Assert.That(BaseTankBody.TryGetLocalSelectedSecondShell(TankType.E11, out _), Is.False);
        PlayerData.Singleton.FindOrAdd<ComponentDataClass>(11001);
        LocalDBCtrl.SetTankSelectedCpnt(TankType.E11, 11001);
        Assert.That((BaseTankBody.TryGetLocalSelectedSecondShell(TankType.E11, out shell), shell), Is.EqualTo((true, ExplosionObjectType.HSS)));
    }

    /// <summary>
    /// Fragments are 7 throughout, while the level rises as the score falls: shell 1305 at level 2
    /// gives 607, 1203 at level 3 gives 100, and 1100 and 1000 give 0 even at level 4. The kind of
    /// shell thus outweighs its level.
    /// </summary>
    [GameTest]
    [TestCase(1305, 2, 7, 607), TestCase(1203, 3, 7, 100), TestCase(1100, 4, 7, 0), TestCase(1000, 4, 7, 0)]
    public void Only_rare_shells_make_a_collection_strong(int shell, int level, int fragments, int score)
    {
        var player = PlayerWith();
        var record = player.FindOrAdd<ShellDataClass>(shell);
        (record.shell_level, record.shell_frag_count) = (level, fragments);
        Assert.That(CommonTool.GetPlayerShellScore(player), Is.EqualTo(score));
    }

    [GameTest]
    public void Shells_have_names_and_some_are_bought_first()
    {
        Assert.That(CommonTool.GetShellTypeByName("HEAT"), Is.EqualTo(ExplosionObjectType.HEAT));
        // Names are case-sensitive. An unknown one gives SS together with an error, so callers
        // always get a shell.
        Assert.That(CommonTool.GetShellTypeByName("heat"), Is.EqualTo(ExplosionObjectType.SS));
        AssertError("未能解析出炮弹类型：heat");
        Assert.That(CommonTool.GetShellWhichGiftBoxNeedUnlock().Select(static shell => (int)shell), Is.EqualTo(new[] { 1303, 1305, 2300, 3300, 3301, 3302, 4301, 5301 }));
    }
}

/*
 * Checks which numbers a tank has once it stands in a battle, depending on whose it is and on the
 * kind of battle. Each test first sets up the player's data, the designer's numbers or the mode,
 * and then puts the tank down, since its values are set at that time. `Values` gathers health,
 * armour, damage and inner defence for a single comparison.
 */
using Game.Combat;
using Game.Combat.Equipment;
using Game.Data.Battles;
using Game.Data.Workshop;
using Game.Tanks.Kit;
using Tests.Net;

namespace Tests.Tanks;

public sealed class TankPropertySetterTests
{
    [GameTest]
    public void A_players_tank_is_as_he_has_made_it()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        PlayerData.Singleton.playerData = new() { id = 7 };
        PlayerData.Singleton.Add(new TankDataClass { tank_id = 2, tank_level = 1, health = 10, armor = 10, damage = 10, inner_defence = 10 });
        PlayerData.Singleton.Add(new ShellDataClass { shell_id = (int)ExplosionObjectType.HE });
        // Owning the shell is one thing and choosing it another; the choice too must be made
        // before the tank is put down.
        LocalDBCtrl.SetTankSelectedShell(TankType.E2, (int)ExplosionObjectType.HE);
        var tank = TankField.Put("E2");
        Assert.That(Values(tank), Is.EqualTo((3350, 30, 595, 40)));
        Assert.That((tank.turret!.ShellType, tank.speed, tank.turret.fireCD.totalCDTime), Is.EqualTo((ExplosionObjectType.HE, 4.1f, 2)));
        Assert.That((tank.tankBattleData.tankOrigionLevel, tank.tankBattleData.fullUpgraded, tank.tankBattleData.rankIndex), Is.EqualTo((1, true, -1)));
        // He has no data for E9, yet it gets full values and not zeros.
        Assert.That(Values(TankField.Put("E9")), Is.EqualTo((3100, 45, 745, 25)), "he tries out a tank that is not his");
    }

    [GameTest]
    public void Online_the_server_goes_by_the_players_levels_and_all_see_what_his_gun_is()
    {
        using var battle = new TestBattle("Tests/Game_OL_Field");
        var client = battle.Join();
        var player = new PVPPlayerData { tankOrigionLevel = 3, tankData = new() { health = 2, damage = 5 }, shellData = new() { shell_id = (int)ExplosionObjectType.HE } };
        var tank = TankField.Put("E9", before: tree =>
        {
            // The data must be in place before `InitPVPBattleData` is called, and both before the
            // tank is spawned.
            tree.Get<NetTankBody>().serPVPPlayerData = player;
            tree.Get<NetTankBody>().InitPVPBattleData();
        });
        // Two levels of health and five of damage lie 90 and 75 above the 3100 and 745 of the E9
        // in the test before. Armour and inner defence, for which no levels are given, are the
        // same 45 and 25.
        Assert.That(Values(tank), Is.EqualTo((3190, 45, 820, 25)));
        battle.Frames(5);
        Assert.That(tank.Object.Get<KeyStars>().Count, Is.EqualTo(3));
        client.Do(() =>
        {
            var there = Scene.Find<NetTankBody>()!;
            Assert.That(there.Object.Get<KeyStars>().Count, Is.EqualTo(3), "all see what he has made of it");
            // These are compared without a tolerance, so the fractions are written as products of
            // floats.
            Assert.That((there.hp, there.speed, there.bouncingRate), Is.EqualTo((3190, 36 * 0.1f, 15 * 0.01f)));
            Assert.That((there.turret!.ShellType, there.turret.fireCD.totalCDTime), Is.EqualTo((ExplosionObjectType.HE, 2.5f)));
        });
    }

    [GameTest]
    public void The_computers_tank_is_as_the_designer_wants_it()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var tank = TankField.Put("E1", isPlayer: false);
        // Without numbers from the designer, the computer's tank has no armour and 200 damage, far
        // less than the 785 of a player's E1.
        Assert.That(Values(tank), Is.EqualTo((3000, 0, 200, 0)));
        Assert.That((tank.speed, tank.turret!.ViewFieldDistance), Is.EqualTo((1, 20)));
        tank = TankField.Put("E1", isPlayer: false, before: tree =>
        {
            var setter = tree.Get<TankPropertySetter>();
            (setter.setNickName, setter.setHp, setter.setArmor, setter.setShellDamage, setter.setShellAp) = ("Otto", 500, 30, 70, 9);
            (setter.setSpeed, setter.setTurretViewDistance) = (2.5f, 12);
        });
        // What the setter names replaces the usual value; inner defence, which is not set here,
        // stays 0.
        Assert.That(Values(tank), Is.EqualTo((500, 30, 70, 0)));
        Assert.That((tank.nickName, tank.speed, tank.turret!.ViewFieldDistance, tank.turret.shellDamage.ap), Is.EqualTo(("Otto", 2.5f, 12, 9)));
    }

    [GameTest]
    public void Numbers_written_for_a_tank_count_online_too()
    {
        using var battle = TankField.Begin("E1", out var guest, out var tank, before: static tree =>
        {
            // `TankField.Begin` puts down a player's tank, but `before` runs after that is set and
            // so can make it the computer's.
            tree.Get<NetTankBody>().controledByPlayer = false;
            (tree.Get<TankPropertySetter>().setHp, tree.Get<TankPropertySetter>().setShellDamage) = (500, 70);
        });
        Assert.That(Values(tank), Is.EqualTo((500, 0, 70, 0)));
        Assert.That(guest.Do(static () => Scene.Find<NetTankBody>()!.hp), Is.EqualTo(500));
        Assert.That(Values(TankField.Put("E1", isPlayer: false)), Is.EqualTo((3000, 25, 785, 20)), "a tank for which nobody has written any is a player's");
    }

    [GameTest]
    public void Who_proves_that_his_map_can_be_won_has_what_everybody_has()
    {
        using var battle = new TestBattle("Tests/ConstructGameScene");
        // The mode is read when a tank is put down, so it is set before each `Put`.
        CMapCenter.CurrentGameSceneMode = CMapGameSceneMode.SelfReviewMode;
        var tank = TankField.Put("E1");
        // In this mode the E1 has equal terms for everybody: no armour, 1000 damage and HE. In
        // `TryMode` it has the values of a player's tank again.
        Assert.That(Values(tank), Is.EqualTo((3000, 0, 1000, 0)));
        Assert.That(tank.turret!.ShellType, Is.EqualTo(ExplosionObjectType.HE));
        CMapCenter.CurrentGameSceneMode = CMapGameSceneMode.TryMode;
        Assert.That(Values(TankField.Put("E1")), Is.EqualTo((3000, 25, 785, 20)));
    }

    /// <summary>
    /// The tank must have a turret, for the damage is read from its shell.
    /// </summary>
    static (int Hp, int Armor, int Damage, int InnerDefence) Values(NetTankBody tank) =>
        (tank.hp, tank.armor, tank.turret!.shellDamage.damage, tank.innerDefence);
}

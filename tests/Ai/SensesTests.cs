/*
 * Checks what a computer tank hears, sees and remembers, how it acts on that, and which mind it
 * gets online. Most tests set a player and an enemy from Arena.Drive on a drawn map, run some
 * frames and read the enemy's turret or its BTTankController. Where the enemy must know the player
 * first, battle.Until waits for target before the player is moved away. The two online tests set
 * up a server or a network of their own and look at the drivers that appear.
 */
using Game.Account;
using Game.Ai;
using Game.Ai.Trees;
using Game.Battle;
using Game.Combat;
using Game.Combat.Driving;
using Game.Combat.Projectiles;
using Tests.Net;
using Tests.Tanks;

namespace Tests.Ai;

/// <summary>What the computer notices, what it makes of that, and who it is.</summary>
public sealed class SensesTests
{
    const string Field = "............/............/............/............/............/............/............/............";

    [GameTest]
    public void It_hears_enemies_fire_up_to_fourteen_metres_away([Values("E1", "E4")] string type, [Values(0, 1, 2)] int team, [Values(12.5f, 13.5f, 14.5f, 16)] float distance)
    {
        using var battle = new TestBattle("Tests/Game_SA_Arena");
        Arena.Build(Field);
        // The listener is at x = -8, so a shooter at distance - 8 is exactly that far away: 13.5
        // puts him at 5.5. The listener belongs to team 2, and a shot from his own team must not
        // count.
        var (tank, shooter) = (Arena.Drive(BTAILevel.Training0, new(-8, 0, 0)), TankField.Put(type, new(distance - 8, 0, 0), team));
        battle.Frames(5);
        var mind = tank.Object.Get<BTTankController>();
        var isNear = false;
        // Measures from the place of the bang itself, and the assertion also checks that this
        // agrees with the distance given.
        Bang.Heard += bang => isNear = Vector3.Distance(bang.Place, tank.Object.Position) < 14;
        // Fires to the side, not towards the listener, so that he has only the sound to go by.
        shooter.turret!.RequestFireAt(shooter.Center + new Vector3(0, 0, 10));
        battle.Frames(10);
        Assert.That((mind.hearFire, isNear), Is.EqualTo((isNear && team != 2, distance < 14)));
    }

    /// <summary>What stands between them, or below the player: only leaves hide him.</summary>
    [GameTest]
    [TestCase("Devices/Spring/On", 0, true), TestCase("Devices/Belt", 0, true), TestCase("Devices/Wormhole", -3, true), TestCase("Pickups/RandomCube", -3, true),
        TestCase("Props/BonusCube", -3, true), TestCase("Props/Crate", -3, false)]
    public void A_player_on_or_behind_a_device_is_seen(string thing, float z, bool isSeen)
    {
        using var battle = new TestBattle("Tests/Game_SA_Arena");
        Arena.Build(Field);
        var (player, enemy) = (TankField.Put("E1", new(0, 0, 3)), Arena.Drive(BTAILevel.Training0, new(0, 0, -6)));
        // A z of 0 puts the thing where the player stands, -3 puts it between the two. The crate
        // is the one case here that hides him.
        Template.Make(thing, at: new(0, 0, 3 + z));
        battle.Frames(2);
        Assert.That(enemy.turret!.CanSee(player), Is.EqualTo(isSeen));
    }

    [GameTest]
    public void A_player_behind_a_bush_is_not_seen()
    {
        using var battle = new TestBattle("Tests/Game_SA_Arena");
        // The bush is in the middle cell, on the straight line between z = 4 and z = -4.
        Arena.Build("...../...../..*../...../.....");
        var (player, enemy) = (TankField.Put("E1", new(0, 0, 4)), Arena.Drive(BTAILevel.Training0, new(0, 0, -4)));
        battle.Frames(2);
        Assert.That(enemy.turret!.CanSee(player), Is.False);
    }

    /// <summary>Their guns stand in the hull: whoever drove aside was forgotten, and hardly ever shot at.</summary>
    [GameTest]
    public void Who_aims_with_his_hull_turns_after_a_player_who_drives_aside([Values(TankType.E9, TankType.T61)] TankType type)
    {
        Chance.Source = new Random(5).NextDouble;
        using var battle = new TestBattle("Tests/Game_SA_Arena");
        Arena.Build(Field);
        var (player, enemy) = (TankField.Put("E1", new(0, 0, 6)), Arena.Drive(BTAILevel.Chasing, default, type));
        var mind = enemy.Object.Get<BTTankController>();
        battle.Until(() => mind.target == player);
        // Seven metres straight to the right of the hull, measured from where the enemy is by now,
        // as he may have moved while finding his target.
        player.ChangePosition(enemy.Object.Position + enemy.Object.Right * 7);
        battle.Frames(2);
        Assert.That(mind.target, Is.SameAs(player));
        battle.Until(() => mind.HasAimed);
    }

    /// <summary>At the limit of his sight he once found and lost the player in turn, and never fired.</summary>
    [GameTest]
    public void An_enemy_keeps_in_mind_for_a_moment_whom_he_fights()
    {
        using var battle = new TestBattle("Tests/Game_SA_Arena");
        Arena.Build(Field);
        var (player, enemy) = (TankField.Put("E1", new(0, 0, 6)), Arena.Drive(BTAILevel.Simple, default));
        var mind = enemy.Object.Get<BTTankController>();
        battle.Until(() => mind.target == player);
        player.ChangePosition(new(0, 0, 200));
        // After 0.2 s out of reach the target is still kept; after 1.2 s in all it must be gone.
        battle.Frames(Second / 5);
        Assert.That(mind.target, Is.SameAs(player));
        battle.Frames(Second);
        Assert.That(mind.target, Is.Null);
    }

    /// <summary>The player stands right below the edge. Neither sees the other, and his shells burst in the bank.</summary>
    [GameTest]
    public void Who_stands_on_a_bank_comes_to_where_he_can_hit_the_player_below_it(
        [Values(BTAILevel.Simple, BTAILevel.DodgeFire, BTAILevel.Chasing, BTAILevel.CasualPVPAI, BTAILevel.DodgePVPAI)] BTAILevel mind)
    {
        // Five of the thirteen rows lie below the raised ones, so the edge is one and a half rows
        // before the middle. At 3 m a cell that is -4.5.
        const float Edge = -4.5f;
        Chance.Source = new Random(1).NextDouble;
        using var battle = new TestBattle("Tests/Game_SA_Arena");
        Arena.Build("1111111111/1111111111/1111111111/1111111111/1111111111/1111111111/1111111111/1111111111/.......^^./........../........../........../..........");
        var (player, enemy) = (TankField.Put("E1", new(-6, 0, Edge - 2)), Arena.Drive(mind, new(-6, 2, Edge + 4), yaw: 180));
        battle.Frames(5);
        // Makes sure of the starting point: neither can hit any part of the other, so the enemy
        // has to move before it can hurt the player.
        Assert.That((player.turret!.PartInReach(enemy), enemy.turret!.PartInReach(player)), Is.EqualTo((null as Vector3?, null as Vector3?)));
        for (var i = 0; i < 40 * Second && player.hp == player.maxHp; i++)
        {
            // The player shoots back whenever his gun is ready, and the enemy's health is filled
            // up in each frame so that it lives to find a better place.
            if (player.AIFinishCD())
                player.AIRequestFireAt(enemy.Center);
            enemy.hp = enemy.maxHp;
            battle.Frames();
        }
        Assert.That(player.hp, Is.LessThan(player.maxHp));
    }

    [GameTest]
    [TestCase(BTAILevel.Chasing, true), TestCase(BTAILevel.DodgeFire, false)]
    public void Some_come_after_whom_they_have_lost(BTAILevel mind, bool follows)
    {
        Chance.Source = new Random(4).NextDouble;
        using var battle = new TestBattle("Tests/Game_SA_Arena");
        // The wall is open only at its right end, where the player is first seen.
        Arena.Build("............/............/............/SSSSSSSSSS../............/............/............/............");
        var (player, enemy) = (TankField.Put("E1", new(14, 0, 0)), Arena.Drive(mind, new(2, 0, -3), yaw: 90));
        battle.Until(() => enemy.Object.Get<BTTankController>().target == player);
        player.ChangePosition(new(-10, 0, 9)); // behind the wall, and too far away to be heard
        var nearest = float.MaxValue;
        for (var i = 0; i < 8 * Second; i++)
        {
            battle.Frames();
            // Measured to where the player was last seen, not to where he is now. The enemy starts
            // about 12.4 m from there, and coming within 2 m counts as following.
            nearest = Math.Min(nearest, Vector3.Distance(enemy.Object.Position, new(14, 0, 0)));
        }
        Assert.That(nearest < 2, Is.EqualTo(follows));
    }

    [GameTest]
    public void The_room_decides_who_drives_online([Values] FightServerRoomType room)
    {
        // The kind of application and the room are set before the battle and the game controller
        // exist, so that both are known when the tank gets its driver.
        AppController.Type = ApplicationType.FightServer;
        NetGameControllerBase.Order = new("") { RoomType = room };
        using var battle = new TestBattle("Tests/Game_OL_Field");
        Place(new("game") { new NetObject(), new NetGameController() });
        var tank = TankField.Put("E1", isPlayer: false);
        battle.Frames(3);
        // Only the casual room gives the casual mind; each other room type gives DodgePVPAI.
        Assert.That(tank.Object.FindBelow<BTNode>()!.Object.Name, Does.EndWith(room == FightServerRoomType.CasualMode ? "CasualPVPAI" : "DodgePVPAI"));
        Assert.That(tank.Object.Components.ToArray().OfType<NPCTankController>().Count(), Is.EqualTo(1));
    }

    [GameTest]
    public void Who_dies_online_comes_back_with_the_same_character()
    {
        new MemoryNet().Join();
        Scene.Load("ProvingGround");
        Frames(5 * Second);
        // Describes each living driver by tank type and character. The dead are left out, as they
        // may still be in the pool.
        string[] Drivers() => [.. NetGameController.aiObjectPool.Where(static life => life.hp > 0)
            .Select(static life => $"{((NetTankBody)life).tankType} {life.Object.Get<BTTankController>().Character}")];
        var before = Drivers();
        Assert.That(before, Has.Length.EqualTo(3));
        // Goes through a copy, so that a death which changes the pool can't disturb the loop.
        foreach (var life in NetGameController.aiObjectPool.ToArray())
            life.SerApplyDead(Game.Combat.Damages.DeadType.DamageDead);
        Frames(Second);
        Assert.That(Drivers(), Is.Empty);
        // Nobody is back one second after dying, but all must be after eight. The order in the
        // pool may differ, so only the contents are compared.
        Frames(7 * Second);
        Assert.That(Drivers(), Is.EquivalentTo(before));
    }
}

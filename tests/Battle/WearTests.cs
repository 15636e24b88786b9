/*
 * Tests that used-up hit points, cooldowns and one-time skills are carried over to a player's next
 * tank. The tests on the arena let a matched player send his credentials a second time and compare
 * his new tank with the old one. The tests with a host ask for other tank types in turn and look
 * at what comes back. Leave wears a tank down in both kinds, and the waits between steps give the
 * server and clients time to exchange tanks.
 */
using Game.Battle.Peers;
using Game.Combat;
using Game.Tanks.E101;
using Game.Tanks.T101;
using Game.Tanks.T34;
using static Tests.Battle.ArenaBattle;

namespace Tests.Battle;

/// <summary>What a player has used up stays so: whether he loses the line, changes tanks, or somebody joins later.</summary>
public sealed class WearTests
{
    const string Arena = "Game_OL_2";

    static NetTankBody Anns => (NetTankBody)Player("Ann");

    /// <summary>Hit points, and the seconds of the pauses of gun and first skill.</summary>
    static (int, float, float) StateOf(NetTankBody tank) => (tank.hp, tank.turret!.fireCD.Remaining, tank.Skills[0].Cooldown.cdTime);

    /// <summary>
    /// Brings a tank to exactly the given hit points by dealing the difference: from 45 down to 5
    /// is a damage of 40. Invincibility is ended first, and the damage is marked as real, because
    /// the sum comes out only if the hit arrives in full. With hp 0 the tank dies.
    /// </summary>
    static void Leave(NetTankBody tank, int hp)
    {
        tank.SerAPI_InvincibleDuration(0);
        tank.SerAPI_ApplyDamage(new() { damage = tank.hp - hp, isRealDamage = true }, null);
    }

    [GameTest]
    public void Who_connects_again_goes_on_with_what_is_left()
    {
        using var battle = new ArenaBattle(Arena, new(Arena) { IsMatched = true });
        // The seat has to be expected before the player knocks, with the same id and password that
        // he sends below.
        Match.Seats.Expect(0, new() { id = 7, ppw = "secret", nickname = "Ann", tankData = new() { tank_id = (int)TankType.T34 } });
        battle.Send(7, "secret");
        battle.Until(static () => Match.state == GameState.InGame);
        var tank = Anns;
        tank.Skills[1].Show(default);
        battle.Frames(20);
        Leave(tank, hp: 5);
        // Pauses of 100 seconds are far longer than the test, so what remains of them after the
        // break can be told from a gun or skill that starts afresh.
        foreach (var pause in new[] { tank.turret!.fireCD, tank.Skills[0].Cooldown })
        {
            pause.SetTotalCDTime(100);
            pause.StartCoolDown();
        }
        var again = battle.Send(7, "secret");
        // The old tank may still be there, or there may be none for a while. Waiting for a
        // different object keeps the checks from reading the worn tank itself.
        battle.Until(() => HasNewTank(tank));
        battle.Frames(30);
        // Looks at both the server's tank and the one that the returning client sees as its own,
        // since either could have lost the state.
        foreach (var (hp, gun, skill) in new[] { StateOf(Anns), again.Do(static () => StateOf(FriendsBattle.Own)) })
        {
            Assert.That(hp, Is.EqualTo(5));
            Assert.That((gun, skill), Is.EqualTo((98f, 98f)).Within(2));
        }
        Assert.That((FuelIsGone(Anns), again.Do(static () => FuelIsGone(FriendsBattle.Own))), Is.EqualTo((true, true)));

        static bool HasNewTank(NetTankBody old) => Player("Ann") is { } now && now != old;
        static bool FuelIsGone(NetTankBody tank) => ((FuelTanks)tank.Skills[1]).fuelTankUsed;
    }

    [GameTest]
    public void A_rail_gun_that_has_fired_is_not_charged_again_by_a_break_in_the_line()
    {
        using var battle = new ArenaBattle(Arena, new(Arena) { IsMatched = true });
        Match.Seats.Expect(0, new() { id = 7, ppw = "secret", nickname = "Ann", tankData = new() { tank_id = (int)TankType.E101 } });
        battle.Send(7, "secret");
        battle.Until(static () => Match.state == GameState.InGame);
        var (tank, charge) = (Anns, ((E101Turret)Anns.turret!).railgunChargingCD);
        Assert.That(charge.CDPercent, Is.EqualTo(1));
        // Made long only after the gun is seen to be fully charged, so that charging anew shows as
        // a large number of seconds left.
        charge.totalCDTime = 100;
        tank.turret!.fireCD.StartCoolDown();
        // The gun's own pause must be over before the line breaks, so that what is tested is the
        // separate charging of the rail gun.
        battle.Until(() => tank.turret.fireCD.FinishedCD);
        battle.Send(7, "secret");
        battle.Until(() => Player("Ann") is { } now && now != tank);
        battle.Frames(5);
        // Between 90 and 100 seconds are still to go. A charge given back by the new connection
        // would leave nothing to wait for.
        Assert.That(((E101Turret)Anns.turret!).railgunChargingCD.cdTime, Is.InRange(90, 100));
    }

    [GameTest]
    public void A_mouse_remains_one_whatever_its_player_drives_in_between_until_he_has_died()
    {
        using var battle = new FriendsBattle(isHost: true, friends: 0, hasEnemies: false);
        TankNetWorkManager.StartPlayerOnClient();
        battle.Frames(60);
        Drive(TankType.T101);
        var giant = (T101Tank)FriendsBattle.Own;
        // Plants the bomb, which is then followed through the changes of tank together with the
        // hit points.
        giant.Skills[1].Show(default);
        battle.Frames(20);
        Leave(giant, hp: 1);
        battle.Frames(60);
        // Read only after a second or so of frames, when the heavy hit has had its effect, because
        // this is the value that has to come back later.
        var share = FriendsBattle.Own.hp;
        Drive(TankType.E1);
        // Hit points travel between types as a share of the full amount, so the E1 starts just as
        // worn as the mouse was.
        Assert.That(FriendsBattle.Own.HPPercent, Is.InRange(0.2f, 0.3f), "a mouse has less than a third of both lives");
        Drive(TankType.T101);
        var mouse = (T101Tank)FriendsBattle.Own;
        Assert.That((mouse.IsMouse, ((BombDrop)mouse.Skills[1]).bombPlanted), Is.EqualTo((true, true)));
        // The number has been turned into a share for another tank and back again, so a few points
        // are allowed for rounding.
        Assert.That(mouse.hp, Is.EqualTo(share).Within(3));
        // Death is what wipes the slate: the next tank is a full T101 with its bomb unused.
        Leave(mouse, hp: 0);
        battle.Until(() => FriendsBattle.Own != mouse);
        battle.Frames(5);
        mouse = (T101Tank)FriendsBattle.Own;
        Assert.That((mouse.IsMouse, ((BombDrop)mouse.Skills[1]).bombPlanted, mouse.hp), Is.EqualTo((false, false, mouse.maxHp)));

        // Checks the type after the change, so that a refused request fails here and not in a
        // later check of the worn state.
        void Drive(TankType type)
        {
            TankNetWorkManager.AskForTank(type, null);
            battle.Frames(60);
            Assert.That(FriendsBattle.Own.tankType, Is.EqualTo(type));
        }
    }

    [GameTest]
    public void Whatever_is_driven_in_between_the_gun_is_not_loaded_earlier()
    {
        using var battle = new FriendsBattle(isHost: true, friends: 0, hasEnemies: false);
        TankNetWorkManager.StartPlayerOnClient();
        battle.Frames(60);
        var gun = FriendsBattle.Own.turret!.fireCD;
        // Twenty seconds against the five frames that follow: an E100 with a finished cooldown
        // could only have got a fresh one.
        gun.SetTotalCDTime(20);
        gun.StartCoolDown();
        TankNetWorkManager.AskForTank(TankType.E100, null);
        battle.Frames(5);
        Assert.That((FriendsBattle.Own.tankType, FriendsBattle.Own.turret!.fireCD.FinishedCD), Is.EqualTo((TankType.E100, false)));
    }
}

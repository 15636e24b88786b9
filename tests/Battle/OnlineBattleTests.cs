/*
 * Checks that the server and its friends agree on a battle while tanks drive, fire, fall, leave
 * and return. FriendsBattle runs the peers, and OfServer gives the server's tank for a friend.
 * Tests act on the server directly or on a friend through Do, let frames pass, and then compare
 * texts: Picture for the living tanks, Chronicle for what happened on the way. Whatever still
 * moves or fires has to come to rest before such a comparison, or a message under way would look
 * like a difference.
 */
using Game.Battle;
using Game.Battle.Hud;
using Game.Battle.Peers;
using Game.Combat;
using Game.Combat.Driving;
using Game.Combat.Projectiles;
using Game.Combat.Turrets;
using Game.Data.Scenes;

namespace Tests.Battle;

/// <summary>A real battle on a real map, the same on every peer.</summary>
public sealed class OnlineBattleTests
{
    /// <summary>Two friends drive about and fire at the computer's tanks and at each other, and everybody at everybody.</summary>
    [GameTest]
    public void All_see_the_same_battle([Values] bool isHost)
    {
        // A fixed seed, so that chance falls the same way in each run.
        Chance.Source = new Random(1).NextDouble;
        using var battle = new FriendsBattle(isHost);
        foreach (var tank in FriendsBattle.Tanks)
        {
            // Puts all tanks in team 0, so that the computer's tanks and the friends can all be
            // enemies of one another.
            tank.teamID = 0;
            tank.SerAPI_InvincibleDuration(0);
            tank.SerAPI_ApplyDamage(new() { damage = tank.hp * 2 / 3, isRealDamage = true }, null); // or nobody might fall in time
        }
        battle.Frames(10);
        var here = new Chronicle();
        // The chronicles are created inside the friends and, thanks to ToArray, before the first
        // step; a lazy query would start them only after the battle.
        var there = battle.Friends.Select(static friend => friend.Do(static () => new Chronicle())).ToArray();
        for (var i = 0; i < 40 * Second; i++)
        {
            foreach (var (index, friend) in battle.Friends.Index())
                friend.Do(() => Play(index, i));
            battle.Frames();
        }
        BaseTankController.tankControllerTrigger = BaseTurretController.turretControllerTrigger = false; // so that all can be told
        // Shells in flight could still hit after one side has been read, so the pool must be idle.
        // The second that follows lets the last messages arrive.
        battle.Until(static () => CommandAbleExplosionObject.commandAbleExplosionObjectsPool.TrueForAll(static shell => shell.IsIdle));
        battle.Frames(Second);
        foreach (var chronicle in there)
            foreach (var what in new[] { "hit", "dead", "launched", "exploded" })
                Assert.That(chronicle.Read(what), Is.EqualTo(here.Read(what)), what);
        // Equal chronicles prove little if nothing happened, so at least one tank must have
        // fallen.
        Assert.That(here.Read("dead"), Is.Not.Empty);
        foreach (var friend in battle.Friends)
            Assert.That(friend.Do(Picture), Is.EqualTo(Picture()));

        static void Play(int index, int step)
        {
            if (NetTankBody.Player is not { } own)
                return;
            // Each friend drives in a circle at his own speed: at step 100 the angle is 1 radian
            // for the first and 2 for the second.
            var (sine, cosine) = MathF.SinCos(step * 0.01f * (index + 1));
            own.ApplyMoveTowards(new(cosine, sine), 1);
            // MinBy gives null when no other tank lives, and then no shot is asked for.
            if (FriendsBattle.Tanks.Where(tank => tank != own && tank.hp > 0).MinBy(tank => Vector3.Distance(tank.Object.Position, own.Object.Position)) is { } nearest)
                own.Object.FindBelow<BaseTurret>()?.RequestFireAt(nearest.Object.Position + new Vector3(0, 0.5f, 0));
        }
    }

    [GameTest]
    public void Who_joins_later_finds_the_battle_as_it_is()
    {
        using var battle = new FriendsBattle(friends: 1);
        battle.Frames(5 * Second); // until nobody is protected any more
        BaseTankController.tankControllerTrigger = false; // the computer would go on shooting
        battle.Until(static () => CommandAbleExplosionObject.commandAbleExplosionObjectsPool.TrueForAll(static shell => shell.IsIdle));
        // One tank is only hurt and another destroyed, with the hurt one as the culprit. The
        // newcomer must therefore learn reduced health, a score of 1 and a death that happened
        // before he came.
        var (hurt, dead) = (FriendsBattle.OfServer(battle.Friends[0]), FriendsBattle.Tanks.First(static tank => !tank.controledByPlayer));
        hurt.SerAPI_ApplyDamage(new() { damage = 700, isRealDamage = true }, null);
        dead.SerAPI_ApplyDamage(new() { damage = 100_000 }, hurt.Object);
        battle.Frames(20);
        // The wreck's id is kept because ids are shared by all peers, while the object itself
        // belongs to the server.
        var (wreck, late) = (dead.Net.Id, battle.Join());
        Assert.That(late.Do(Picture), Is.EqualTo(Picture()));
        Assert.That(battle.Friends[0].Do(Picture), Is.EqualTo(Picture()));
        Assert.That((hurt.score, late.Do(static () => NetGameController.instance!.state)), Is.EqualTo((1, GameState.InGame)));
        Assert.That(late.Do(() => Network.Find(wreck)!.Object.IsActive), Is.False, "he sees no wreck");
    }

    /// <summary>The computer's tanks wait for nobody to close a window.</summary>
    [GameTest]
    public void Nothing_stands_before_the_battle_of_who_joins_or_comes_back()
    {
        using var battle = new FriendsBattle(friends: 1);
        battle.Frames(5 * Second);
        FriendsBattle.OfServer(battle.Friends[0]).SerAPI_ApplyDamage(new() { damage = 100_000 }, null);
        // Eight seconds are enough for the return, which another test here places between 5 and 7
        // seconds after the loss.
        battle.Frames(8 * Second);
        Assert.That(battle.Friends[0].Do(static () => (FriendsBattle.Own.hp > 0, AlertView.instance.Alive() is { Object.IsActive: true })), Is.EqualTo((true, false)));
    }

    [GameTest]
    public void Who_leaves_is_gone_from_all_screens_and_his_seat_waits_for_him()
    {
        using var battle = new FriendsBattle();
        var (quitter, stays) = (FriendsBattle.OfServer(battle.Friends[0]), battle.Friends[1]);
        // Taken before he leaves, as his tank is looked up by this id afterwards and must be gone.
        var (id, seat) = (quitter.Net.Id, quitter.seatID);
        Assert.That(stays.Do(() => Network.Find(id)), Is.Not.Null);
        battle.Friends[0].Do(static () => TankBaseSceneController.LeaveBattle());
        battle.Frames(Second);
        Assert.That(stays.Do(Tips), Is.EqualTo(new[] { Localization.Get("PG_HasGone", quitter.nickName) }));
        Assert.That((stays.Do(() => Network.Find(id)), NetGameController.playersObjectPool.Count), Is.EqualTo(((NetObject?)null, 1)));
        Assert.That(battle.Friends[0].Do(static () => (Network.Role, Scene.Active.Name)), Is.EqualTo((Role.Offline, "0Start")));
        // Gives the tip about the departure time to vanish, so that the last check finds only the
        // one about the newcomer.
        battle.Frames(2 * Second);
        var fresh = battle.Join();
        // The newcomer must get another seat, and reads no tip about his own arrival.
        Assert.That((FriendsBattle.OfServer(fresh).seatID == seat, fresh.Do(Tips).Length), Is.EqualTo((false, 0)));
        Assert.That(stays.Do(Tips), Is.EqualTo(new[] { Localization.Get("PG_HasCome", FriendsBattle.OfServer(fresh).nickName) }));
    }

    [GameTest]
    public void Who_has_lost_his_tank_comes_back_in_the_one_that_he_chooses_meanwhile()
    {
        using var battle = new FriendsBattle(hasEnemies: false); // who fires changes what is compared
        battle.Frames(5 * Second);
        var (friend, before) = (battle.Friends[0], FriendsBattle.OfServer(battle.Friends[0]));
        before.Score = 3;
        before.SerAPI_ApplyDamage(new() { damage = 100_000 }, null);
        battle.Frames(Second);
        friend.Do(static () => TankNetWorkManager.AskForTank(TankType.E10, null));
        // Five seconds after the loss he must still be waiting, and after seven he must be back.
        battle.Frames(4 * Second);
        Assert.That(friend.Do(static () => BaseCampObject.localCampObject is BaseLifeObject { hp: > 0 }), Is.False, "not yet");
        battle.Frames(2 * Second);
        // The return makes a new tank, so it is looked up again; before still gives the seat and
        // name to compare with.
        var after = FriendsBattle.OfServer(friend);
        Assert.That((after.tankType, after.score, after.seatID, after.nickName, after.hp), Is.EqualTo((TankType.E10, 3, before.seatID, before.nickName, after.maxHp)));
        foreach (var peer in battle.Friends)
            Assert.That(peer.Do(Picture), Is.EqualTo(Picture()));
    }

    [GameTest]
    public void Another_tank_is_no_way_to_get_repaired()
    {
        using var battle = new FriendsBattle(hasEnemies: false);
        battle.Frames(5 * Second);
        var friend = battle.Friends[0];
        // Takes about half of the first tank's health. What must survive the changes is this share
        // and not the number of points, as the tanks differ in maxHp.
        FriendsBattle.OfServer(friend).SerAPI_ApplyDamage(new() { damage = 1500, isRealDamage = true }, null);
        for (var i = 0; i < 5; i++)
        {
            // Even steps ask for E10 and odd ones for E1, so the fifth and last request ends with
            // E10. Nor may a change bring new protection, which invincible shows.
            friend.Do(() => TankNetWorkManager.AskForTank(i % 2 == 0 ? TankType.E10 : TankType.E1, null));
            battle.Frames(2 * Second);
        }
        var tank = FriendsBattle.OfServer(friend);
        Assert.That((tank.tankType, tank.invincible), Is.EqualTo((TankType.E10, false)));
        Assert.That(tank.HPPercent, Is.EqualTo(0.5f).Within(0.01f));
        Assert.That(battle.Friends[1].Do(Picture), Is.EqualTo(Picture()));
    }

    /// <summary>
    /// Reads the tips of whoever runs it, so it is handed to Do to see a friend's screen.
    /// </summary>
    static string[] Tips() => [.. Scene.FindAll<GameTipsCell>().Select(static tip => tip.text.Text)];

    /// <summary>What one sees of all tanks that live.</summary>
    static string Picture() => string.Join("\n", FriendsBattle.Tanks.Where(static tank => tank.hp > 0).Select(static tank =>
        $"{tank.Net.Id} {tank.tankType} {tank.nickName} team {tank.teamID} seat {tank.seatID}: {tank.hp}/{tank.maxHp} {tank.armor}, {tank.score} points"));
}

/*
 * Checks the battle on the proving ground: when it pauses, whom the computer fights, how a tank is
 * exchanged, and whether the scene and its menu leave enough room. The battle tests build a
 * FriendsBattle as a host without friends, move it on with Frames or Until, and then read static
 * state such as TimeSpeedController.pause and FriendsBattle.Own. After a death or a change of
 * tank, Own is another tank, so it has to be read again. The last two tests load the scene
 * directly and measure it.
 */
using Game.Battle.Hud;
using Game.Battle.Peers;
using Game.Combat;

namespace Tests.Battle;

public sealed class ProvingGroundTests
{
    [GameTest]
    public void The_battle_waits_while_somebody_reads_who_is_alone()
    {
        Template.Make("System/Dialogs");
        using var battle = new FriendsBattle(isHost: true, friends: 0);
        Action toggle = GameMenu.instance!.Toggle;
        // Both ways of reading, the menu and a dialog, go through the same steps. The menu has one
        // action for both directions, so toggle stands twice in its pair.
        foreach (var (open, close) in new[] { (toggle, toggle), (static () => AlertView.ShowAlertView("192.0.2.7", null), AlertView.HideView) })
        {
            open();
            battle.Frames(2);
            Assert.That(TimeSpeedController.pause);
            close();
            battle.Frames(50);
            Assert.That(TimeSpeedController.pause, Is.False);
        }
        // The menu is open before the friend joins, so the join itself has to end the pause while
        // the menu stays.
        toggle();
        battle.Join();
        Assert.That((GameMenu.instance.IsActive, TimeSpeedController.pause), Is.EqualTo((true, false)), "a friend waits for nobody");
    }

    /// <summary>They stand around him, and see him.</summary>
    [GameTest]
    public void The_computer_fights_only_whoever_has_hit_it_and_has_won_when_he_falls()
    {
        // A fixed seed gives the same row of random numbers in each run.
        Chance.Source = new Random(7).NextDouble;
        using var battle = new FriendsBattle(isHost: true, friends: 0);
        TankNetWorkManager.StartPlayerOnClient();
        battle.Until(static () => BaseCampObject.localCampObject != null);
        var own = FriendsBattle.Own;
        // The array keeps these tanks for the whole test, also after the player's own tank has
        // been replaced.
        var enemies = FriendsBattle.Tanks.Where(tank => tank != own).ToArray();
        // The remainder spreads them by 0, 3 or 6 along Z: ids 6, 7 and 8 come to 0, 3 and 6.
        foreach (var enemy in enemies)
            enemy.ChangePosition(own.Object.Position + new Vector3(-5, 0, 3 * (enemy.Net.Id % 3)));
        // Without this, full health after ten seconds could come from his protection and would
        // prove no peace.
        own.SerAPI_InvincibleDuration(0);
        own.ApplyMoveTowards(Vector2.UnitX, 1);
        battle.Frames(10 * Second);
        Assert.That(own.hp, Is.EqualTo(own.maxHp));

        // The hit names his tank as its source, which is what turns the computer against him.
        enemies[0].SerAPI_ApplyDamage(new() { damage = 10, isRealDamage = true }, own.Object);
        battle.Until(() => own.hp < own.maxHp);
        Assert.That(own.maxHp - own.hp, Is.LessThan(own.maxHp / 10), "a new tank stands some hits");
        own.SerApplyDead(Game.Combat.Damages.DeadType.DamageDead);
        // Own may be null between two tanks, which the pattern lets pass as "not yet". The
        // comparison keeps the fallen tank from counting as the new one.
        battle.Until(() => FriendsBattle.Own is { hp: > 0 } next && next != own);
        own = FriendsBattle.Own;
        Assert.That(enemies.Min(enemy => Vector3.Distance(enemy.Object.Position, own.Object.Position)), Is.GreaterThan(10), "nobody waits for him there");
        own.SerAPI_InvincibleDuration(0);
        // They are brought near again, so that distance cannot be the reason for the peace.
        foreach (var enemy in enemies)
            enemy.ChangePosition(own.Object.Position + new Vector3(-5, 0, 3 * (enemy.Net.Id % 3)));
        battle.Frames(10 * Second);
        Assert.That(own.hp, Is.EqualTo(own.maxHp), "there is peace again");
    }

    [GameTest]
    public void One_chooses_another_tank_while_the_battle_waits()
    {
        using var battle = new FriendsBattle(isHost: true, friends: 0, hasEnemies: false);
        TankNetWorkManager.StartPlayerOnClient();
        battle.Frames(300);
        // The damage comes before the exchange, to show that a new tank does not heal: E100 must
        // begin with a quarter of its own full health.
        FriendsBattle.Own.SerAPI_ApplyDamage(new() { damage = 2250, isRealDamage = true }, null);
        battle.Frames(10);
        Time.Scale = 0;
        battle.Frames(10);
        TankNetWorkManager.AskForTank(TankType.E100, null);
        battle.Frames(10);
        Time.Scale = 1;
        battle.Frames(10);
        var own = FriendsBattle.Own;
        Assert.That((own.tankType, own.hp, FriendsBattle.Tanks.Length), Is.EqualTo((TankType.E100, own.maxHp / 4, 1)));
    }

    [GameTest]
    public void All_tanks_have_room_on_the_screen()
    {
        Scene.Load("ProvingGround");
        Frames(10);
        BattleMenu.Toggle();
        Frames(60);
        var window = GameMenu.instance!.Object;
        var (emblem, ways) = ((UiObject)window.FindNamed("emblem")!, (UiObject)window.FindNamed("ways")!);
        // The upper edge of the emblem and the lower edge of the ways must both lie within the
        // height of the screen.
        Assert.That(emblem.PointToWorld(new(emblem.Area.Max, 0)).Y, Is.LessThanOrEqualTo(Screen.Size.Y));
        Assert.That(ways.PointToWorld(new(ways.Area.Min, 0)).Y, Is.Positive);
    }

    [GameTest]
    public void Nobody_begins_inside_a_wall()
    {
        Scene.Load("ProvingGround");
        Frames(2);
        var walls = new List<Collider>();
        var starts = Scene.Active.FindNamed("starts")!.Children;
        foreach (var start in starts)
        {
            World.FindInBox(start.Position + new Vector3(0, 0.7f, 0), new(1.9f, 0.8f, 1.9f), Quaternion.Identity, walls, Layer.Default, triggers: false);
            Assert.That(walls, Is.Empty, $"{start.Position}");
        }
        // Without any starts the loop above would pass with nothing checked.
        Assert.That(starts.Count, Is.GreaterThan(6));
    }
}

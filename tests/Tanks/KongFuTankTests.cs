/*
 * Checks the KongFuTank fighter: how a chain of moves is opened and followed, which letters name a
 * move, what moves do, and how energy buys the golden one. Other moves need an open chain first;
 * the golden one does not. Tests with a distant driver start with Begin, send their orders through
 * the skills and then wait for the server's Fighter, while tests on one machine call Fighter.Open
 * and Follow directly or strike keys. Own finds the tank of whichever peer is running, so inside
 * driver.Do it means the driver's.
 */
using Game.Ai;
using Game.Ai.Navigation;
using Game.Battle.Peers;
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Game.Tanks.KongFuTank;
using Tests.Battle;
using Tests.Net;
using Body = Game.Tanks.KongFuTank.KongFuTank;

namespace Tests.Tanks;

/// <summary>The Wooden Fighter, with a driver who is not on the server: 60 ms on the way, and every twentieth packet lost.</summary>
public sealed class KongFuTankTests
{
    [GameTest]
    public void A_chain_has_three_different_moves_on_all_peers()
    {
        using var battle = Begin(out var driver, out var tank);
        Put(new(0, 0, 3));
        NoteMoves();
        driver.Do(NoteMoves);
        driver.Do(() => Own().Skills[0].Ask(Payload.Of(new Blow(0, new(0, 0, 3), 0)), NetFrame.TurretDelayedFrame));
        battle.Until(() => tank.Fighter.IsBusy && driver.Do(() => Own().Fighter.IsBusy));
        foreach (var keys in new[] { "ad", "ad", "wsd", "sasd", "sdsd" }) // the same twice, and a fourth, are refused
        {
            battle.Until(() => tank.Fighter.Next == null);
            driver.Do(() => Order(keys));
            battle.Frames(50);
        }
        battle.Until(() => !tank.Fighter.IsBusy);
        battle.Frames(20);
        var seen = Probe.Read();
        // Of the five orders three are played: the second ad repeats the first, and sdsd would be
        // the fourth. The opening move stands before them, and "-" comes last.
        Assert.That(seen, Is.EqualTo(string.Join(' ', "spread_wing_block_damage_reduction", NameOf("ad"), NameOf("wsd"), NameOf("sasd"), "-")));
        Assert.That(driver.Do(Probe.Read), Is.EqualTo(seen));

        static void NoteMoves()
        {
            Probe.Read();
            Own().onKongFuTankStartCombo += static name => Probe.Write(name == "" ? "-" : name);
        }
    }

    /// <summary>Who knows the letters need not wait for slow pictures: 25 a second here.</summary>
    [GameTest]
    public void Four_letters_in_a_moment_are_sixteen_blows()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        Place(new("camera", at: new(0, 12, -3), turn: new(65, 0, 0)) { new Camera() });
        var (tank, enemy) = ((Body)TankField.Put("KongFuTank"), Put(new(0, 0, 2.4f)));
        Drive(tank);
        Until(static () => Time.Now > 0.1);
        tank.Skills[0].Show(Seen(enemy));
        Until(() => tank.Fighter.IsBusy);
        // No frame runs between the letters, so all four presses and releases have to be found in
        // one picture, and in their order.
        foreach (var key in new[] { Key.S, Key.D, Key.S, Key.D })
        {
            InputDevices.Press(key);
            InputDevices.Release(key);
        }
        var typing = tank.Object.Get<ComboTyping>();
        var struck = Time.Now;
        Until(() => typing.Typed == "sdsd");
        Assert.That(Time.Now - struck, Is.LessThan(0.3));
        tank.turret!.PullTrigger(enemy.Center);
        Until(() => tank.Fighter.Playing?.Keys == "sdsd");
        var (start, hits) = (Time.Now, new List<double>());
        enemy.onGotDamageInfo += _ => hits.Add(Time.Now);
        Until(() => !tank.Fighter.IsBusy);
        Assert.That(hits, Has.Count.EqualTo(16));
        Assert.That(hits[^1] - start, Is.EqualTo(2.1).Within(0.1));

        // Steps the game itself by 0.04 seconds, at most 200 times, which is eight seconds. The
        // condition is asked once more at the end, so it must not change anything.
        static void Until(Func<bool> condition)
        {
            for (var i = 0; i < 200 && !condition(); i++)
                Application.Current.Frame(0.04f);
            Assert.That(condition());
        }
    }

    /// <summary>
    /// Each letter is down for one frame and up for one, and a and d are struck with the arrow
    /// keys. In the last case wa still begins a card, was, but wad begins none, so typing starts
    /// anew with d alone, although ad would be a card. The glow is then the same as when nothing is
    /// typed.
    /// </summary>
    [GameTest]
    [TestCase("", "", "sdsd")]
    [TestCase("s", "s", "sa")]
    [TestCase("sd", "sd", "sdsd")]
    [TestCase("ad", "ad", "ad")]
    [TestCase("aad", "ad", "ad", Description = "a key that is held, or bounces, is one letter")]
    [TestCase("wad", "d", "sdsd", Description = "no card begins with WAD")]
    public void One_card_always_glows(string struck, string typed, string glowing)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var tank = (Body)TankField.Put("KongFuTank");
        Drive(tank);
        battle.Frames(5);
        tank.Fighter.Open(new(0, 0, 9), null);
        foreach (var letter in struck)
        {
            InputDevices.Press(letter switch { 'w' => Key.W, 'a' => Key.Left, 's' => Key.S, _ => Key.Right });
            battle.Frames();
            InputDevices.Release(letter switch { 'w' => Key.W, 'a' => Key.Left, 's' => Key.S, _ => Key.Right });
            battle.Frames();
        }
        var typing = tank.Object.Get<ComboTyping>();
        Assert.That((typing.Typed, typing.Glowing?.Keys), Is.EqualTo((typed, glowing)));
    }

    /// <summary>What one points at is up to 1.5 seconds old when the fist lands: the fighter goes where his enemy is now.</summary>
    [GameTest]
    public void A_click_means_an_enemy_and_not_the_place()
    {
        using var battle = Begin(out var driver, out var tank);
        var enemy = Put(new(0, 0, 6));
        driver.Do(() => Own().Skills[0].Ask(Payload.Of(new Blow(0, new(2, 0, 6), 0)), NetFrame.TurretDelayedFrame)); // beside him
        // For 2.2 seconds he walks along X, and the check below makes sure that he is beyond x =
        // 2, where the click was.
        for (var i = 0; i < 110; i++, battle.Frames())
            enemy.ApplyMoveTowards(Vector2.UnitX, 0.5f);
        Assert.That(enemy.Object.Position.X, Is.GreaterThan(2));
        Assert.That(Vector3.Distance(tank.Object.Position, enemy.Object.Position), Is.LessThan(3));
        Assert.That(enemy.hp, Is.LessThan(enemy.maxHp));
    }

    /// <summary>He hovers six metres beyond the end of the ground.</summary>
    [GameTest]
    public void It_goes_for_nobody_over_an_edge([Values("sdsd", "ad", "awd")] string keys)
    {
        const float End = 100;
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var (tank, enemy) = ((Body)TankField.Put("KongFuTank", new(End - 3, 0, 0)), Put(new(End + 6, 0, 0)));
        enemy.RigidBody!.IsKinematic = true;
        battle.Frames(5);
        tank.Fighter.Open(enemy.Object.Position, enemy);
        battle.Frames();
        tank.Fighter.Follow(Move(tank, keys), enemy.Object.Position, enemy);
        battle.Until(() => !tank.Fighter.IsBusy);
        // One more second, in which a fighter who had gone over the edge would be seen to fall.
        battle.Frames(Second);
        Assert.That(tank.Object.Position.Y, Is.EqualTo(0).Within(0.1f));
        Assert.That(tank.Object.Position.X, Is.InRange(End - 2, End), "it goes up to the edge");
    }

    /// <summary>Its key shines, and so it does something.</summary>
    [GameTest]
    public void Who_dashes_breaks_off_his_punches_but_not_his_golden_move()
    {
        using var battle = Begin(out var driver, out var tank);
        var enemy = Put(new(0, 0, 2.4f), hp: 100_000);
        driver.Do(static () => Own().turret!.RequestFireAt(new(0, 0.5f, 3)));
        battle.Until(() => tank.Fighter.State == KongFuState.Punch);
        driver.Do(() => Own().Skills[0].Ask(Payload.Of(new Blow(0, enemy.Object.Position, 0)), NetFrame.TurretDelayedFrame));
        battle.Until(() => tank.Fighter.State == KongFuState.ComboMode);
        // The energy is filled and opened on the server; the order is given only when the driver's
        // own copy shows it too.
        tank.Restore(100, isOpen: true);
        battle.Until(() => driver.Do(() => Own().EnergyMode));
        driver.Do(() => Order("asdasd"));
        battle.Until(() => tank.Fighter.State == KongFuState.SuperComboMode);
        battle.Frames(20);
        // The dash, which broke off the punches above, is locked for the driver while the golden
        // move plays. It has to be free again when the move is over and the news has crossed.
        Assert.That(driver.Do(static () => Own().Skills[0].Cooldown.Enable), Is.False);
        battle.Until(() => !tank.Fighter.IsBusy);
        battle.Frames(20);
        Assert.That(driver.Do(static () => Own().Skills[0].Cooldown.Enable));
    }

    /// <summary>
    /// The share is the part of 400 damage that gets through: 0, 200 or 400. The fighter faces +Z,
    /// so a positive from is ahead of him.
    /// </summary>
    [GameTest]
    [TestCase(8, 0f, TestName = "A_shell_from_ahead_bursts_on_the_fists")]
    [TestCase(2, 0.5f, TestName = "One_that_was_fired_within_their_reach_does_half_its_damage")]
    [TestCase(-8, 1f, TestName = "One_from_behind_does_all_of_it")]
    public void Fists_stop_shells(float from, float share)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var tank = (Body)TankField.Put("KongFuTank");
        battle.Frames(5);
        var shell = new DamageInfo { damage = 400, isRealDamage = true };
        tank.Fighter.Open(new(0, 0, 0.1f), null);
        tank.RecoverInjuryFactor(); // it would spread its wings, too
        // At 12 metres a second a shell from 8 metres needs about 0.67 seconds, or 34 frames, well
        // within the 60 that follow. The sign of its speed turns it towards the tank from either
        // side.
        NetTankShellManager.instance!.CreateExplosionObject(ExplosionObjectType.SS,
            Payload.Of(new ShellCommand(NetFrame.CurrentFrame, new(0, 0.5f, from), new(0, 0, from > 0 ? -12 : 12))), null, shell);
        battle.Frames(60);
        Assert.That(tank.maxHp - tank.hp, Is.EqualTo(400 * share).Within(1));
    }

    /// <summary>The moves that do more than hurt.</summary>
    [GameTest]
    public void Each_colour_does_what_it_says()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var (tank, enemy) = ((Body)TankField.Put("KongFuTank"), Put(new(0, 0, 2.4f)));
        battle.Frames(5);
        // Half its hp is taken first, because two of the moves below repair it, and that shows
        // only on a damaged tank.
        tank.SerAPI_ApplyDamage(new() { damage = tank.maxHp / 2, isRealDamage = true }, null);

        enemy.armor = 0;
        // Each of three blows leaves 70 %: 0.7 * 0.7 * 0.7 = 0.343. The armour is set to zero
        // before, so that it does not disturb this sum.
        Assert.That(Play("ad"), Is.EqualTo(0.343f).Within(0.01f), "three times 30 % of what he has left");
        Play("sad");
        Assert.That(enemy.BuffFireLimit.EndV);
        var speed = enemy.speed;
        Play("wsd");
        Assert.That(enemy.BuffSpeed.EndV, Is.LessThan(speed));
        Assert.That(Hit("was"), Is.Zero, "immune");
        Assert.That(Hit("wds"), Is.LessThan(0), "hits repair who has been hurt badly");
        var hp = tank.hp;
        Play("sasa");
        Assert.That(tank.hp, Is.GreaterThan(hp));
        Play("awd");
        Assert.That(tank.Object.Position.Z, Is.GreaterThan(8), "it has leapt over him");

        // Returns the share of hp the enemy has left. The start value is read only once the move
        // is playing, so what the opening did does not count.
        float Play(string keys)
        {
            Begin(keys);
            var before = (float)enemy.hp;
            battle.Until(() => !tank.Fighter.IsBusy);
            return enemy.hp / before;
        }

        // Returns how much hp the tank has lost when damage of 300 comes ten frames into the move;
        // less than zero means that it has gained.
        int Hit(string keys)
        {
            Begin(keys);
            battle.Frames(10);
            var before = tank.hp;
            tank.SerAPI_ApplyDamage(new() { damage = 300, isRealDamage = true }, null);
            battle.Until(() => !tank.Fighter.IsBusy);
            battle.Frames(60);
            return before - tank.hp;
        }

        // Lets the move follow one frame after the chain is opened, then waits until it is really
        // playing, so that callers measure this move and not the opening.
        void Begin(string keys)
        {
            tank.Fighter.Open(enemy.Object.Position, enemy);
            battle.Frames();
            tank.Fighter.Follow(Move(tank, keys), enemy.Object.Position, enemy);
            battle.Until(() => tank.Fighter.Playing?.Keys == keys);
        }
    }

    /// <summary>Two red moves fill it. Then the golden card can be played for five seconds, also without a chain, and once.</summary>
    [GameTest]
    public void Energy_buys_one_golden_move()
    {
        using var battle = Begin(out var driver, out var tank);
        var enemy = Put(new(0, 0, 2.4f), hp: 100_000);
        Assert.That(tank.Skills[1].Cooldown.Enable, Is.False);
        // This is just short of full, so that the driver's punches have to bring the rest.
        tank.Restore(96, isOpen: false);
        driver.Do(() => Own().turret!.RequestFireAt(new(0, 0.5f, 3)));
        battle.Frames(60);
        Assert.That((tank.IsFull, driver.Do(() => Own().IsFull)), Is.EqualTo((true, true)), "each hit counts");
        driver.Do(() => Own().Skills[1].Show(default));
        battle.Until(() => driver.Do(() => Own().EnergyMode));
        driver.Do(() => Order("asdasd"));
        battle.Until(() => tank.Fighter.State == KongFuState.SuperComboMode);
        var hits = 0;
        enemy.onGotDamageInfo += _ => hits++;
        battle.Until(() => !tank.Fighter.IsBusy);
        // After twenty blows the energy is spent and its mode closed, which is why the same order
        // is refused below.
        Assert.That((hits, tank.kongFuEnergyValue, tank.EnergyMode), Is.EqualTo((20, 0, false)));
        driver.Do(() => Order("asdasd"));
        battle.Frames(30);
        Assert.That(tank.Fighter.IsBusy, Is.False);
    }

    /// <summary>Whom the computer drives, too, has to come near.</summary>
    [GameTest]
    public void The_computer_comes_near_and_boxes()
    {
        using var battle = new FriendsBattle(isHost: true, friends: 0, hasEnemies: false);
        TankNetWorkManager.StartPlayerOnClient();
        battle.Frames(300);
        // Both places are moved to the nearest point of the navigation ground, so that the
        // computer can find a way between them.
        var place = NavGround.instance!.Nearest(FriendsBattle.Own.Object.Position + new Vector3(8, 0, 0));
        var (tank, enemy) = (TankField.Put("KongFuTank", place, isPlayer: false), TankField.Put("E1", NavGround.instance.Nearest(place + new Vector3(0, 0, 8)), team: 2, isPlayer: false));
        battle.Frames(2); // who has a driver from the beginning keeps the peace there
        tank.Object.Add(new BTTankController { Character = BTAILevel.DodgePVPAI });
        for (var i = 0; i < 30 * Second && enemy.hp == enemy.maxHp; i++)
            battle.Frames();
        Assert.That(enemy.hp, Is.LessThan(enemy.maxHp));
    }

    [GameTest]
    public void Its_energy_waits_for_who_changes_tanks()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var tank = (Body)TankField.Put("KongFuTank");
        battle.Frames(5);
        tank.Restore(70, isOpen: false);
        // Wear carries the energy across: it is taken from the first tank and set on the next one
        // through before, ahead of its first frame.
        var wear = Wear.Of(tank);
        var next = (Body)TankField.Put("KongFuTank", new(6, 0, 0), before: tree => tree.Get<NetTankBody>().Wear = wear);
        battle.Frames(2);
        Assert.That(next.kongFuEnergyValue, Is.EqualTo(70));
    }

    static TestBattle Begin(out Peer driver, out Body tank)
    {
        var battle = TankField.Begin("KongFuTank", out driver, out var body, isDriven: true);
        tank = (Body)body;
        return battle;
    }

    static NetTankBody Put(Vector3 at, int hp = 3000) =>
        TankField.Put("E1", at, team: 2, isPlayer: false, before: tree => tree.Get<NetTankBody>().SerAPI_InitHP(hp));

    static Body Own() => Scene.Find<Body>()!;

    /// <summary>
    /// Finds a move by its letters. They have to belong to a move of this tank, since Find gives
    /// null for others and the ! hides that.
    /// </summary>
    static Move Move(Body tank, string keys) => Array.Find(tank.Fighter.Moves, move => move.Keys == keys)!;

    static string NameOf(string keys) => Move(Own(), keys).Name;

    /// <summary>
    /// Sends the place of the move in Moves, as one byte, and not its letters, so both peers must
    /// keep their moves in the same order.
    /// </summary>
    static void Order(string keys) => Own().Skills[2].Ask(
        Payload.Of(new Blow((byte)Array.IndexOf(Own().Fighter.Moves, Move(Own(), keys)), new(0, 0, 3), 0)), NetFrame.TurretDelayedFrame);

    static void Drive(NetTankBody tank) => BaseCampObject.localCampObject = tank;

    /// <summary>
    /// The pattern always matches; it only gives the screen point a name, so that X and Y can be
    /// taken from one call.
    /// </summary>
    static Vector2 Seen(NetTankBody tank) => Camera.Main!.ToScreen(tank.Center) is var seen ? new(seen.X, seen.Y) : default;
}

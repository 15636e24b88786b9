/*
 * Tests a tank that fires fixed guns from its left and right side in turn and puts turrets shot
 * off other tanks on its own roof. Behead kills a victim with a falling blade so that its turret
 * flies off; about 80 frames later it lies in flyOffedTurretList, and the tank steals it by being
 * moved close to it. From then on the turret's trigger fires the loot, while before that it fires
 * the sides. Loot and Roof describe what has been stolen as text, which makes server, driver and
 * late guest easy to compare. Shots are counted through the static event onFlyerObjectInit.
 */
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Game.Combat.Skills;
using Game.Combat.Turrets;
using Game.Tanks.T50;
using Tests.Net;

namespace Tests.Tanks;

/// <summary>Its sides, and how it steals turrets.</summary>
public sealed class T50Tests
{
    /// <summary>60 ms on the way, and every twentieth packet lost. A press that comes too early is refused.</summary>
    [GameTest]
    public void Its_sides_take_turns_and_a_refused_press_changes_nothing()
    {
        using var battle = Begin(out var driver, out var tank);
        // Shared by the handler below and FireSide: the first notes each shell with its time since
        // start, the second resets both for every press.
        var (start, shots) = (0d, new List<(ExplosionObjectType, Vector3, double)>());
        // The velocity is turned into the tank's own directions, so negative x means its left
        // side, however the tank stands.
        FlyerExplosionObject.onFlyerObjectInit += shell =>
            shots.Add((shell.MyExplosionObjectType, Round(tank.Object.DirectionToLocal(shell.MyRigidBody!.Velocity)), Math.Round(Time.Now - start, 2)));
        // A speed of 0.8 × 14 = 11.2 at 45 degrees, whose sine and cosine are both 0.707, gives
        // about 7.9 to the side and 7.9 upwards.
        var lob = 0.707f * 0.8f * 14;
        Assert.That(FireSide(), Is.EqualTo(new[]
        {
            (ExplosionObjectType.ArmadaAPShell, new Vector3(-12, 0, 0), 1.33),
            (ExplosionObjectType.ArmadaMortar, Round(new(-lob, lob, 0)), 1.67),
            (ExplosionObjectType.SS, new Vector3(-12, 0, 0), 2),
        }).Using<(ExplosionObjectType Type, Vector3 Way, double Time)>(IsNear));
        // The second press must fire the right side, with one blade towards positive x. Had the
        // refused press in between counted, the left side would be on again.
        Assert.That(FireSide(), Is.EqualTo(new[] { (ExplosionObjectType.ArmadaGuillotineShell, new Vector3(20, 0, 0), 1.33) })
            .Using<(ExplosionObjectType Type, Vector3 Way, double Time)>(IsNear));
        // Joins after both presses, so it can know whose turn it is only from the state it is
        // sent, not from having watched.
        var guest = battle.Join();
        battle.Frames(10);
        foreach (var peer in new[] { driver, guest })
            Assert.That(peer.Do(() => (Own().Object.Part("left lamp").IsSwitchedOn, Own().Object.Part("right lamp").IsSwitchedOn)), Is.EqualTo((true, false)));

        List<(ExplosionObjectType, Vector3, double)> FireSide()
        {
            shots.Clear();
            // Server and driver each keep a cooldown of their own. Both must be finished, or one
            // of them would refuse the press.
            tank.SkillAt(0)!.Cooldown.FinishCDImmediately();
            driver.Do(() => Own().SkillAt(0)!.Cooldown.FinishCDImmediately());
            // Read before the press. If the skill were still cooling down, the wait below would
            // end at once and start would be wrong; the check after it catches that.
            var isBegun = tank.SkillAt(0)!.Cooldown.FinishedCD;
            driver.Do(() => Own().SkillAt(0)!.Use(default));
            battle.Until(() => !tank.SkillAt(0)!.Cooldown.FinishedCD);
            start = Time.Now + Time.Step * 2;
            Assert.That(isBegun);
            battle.Frames(20);
            // The press that comes too early, 20 frames after the skill began and long before its
            // first shell at 1.33 s.
            driver.Do(() => Own().SkillAt(0)!.Show(default));
            battle.Frames(150);
            // A copy, because the next call clears the list.
            return [.. shots];
        }

        static bool IsNear((ExplosionObjectType Type, Vector3 Way, double Time) one, (ExplosionObjectType Type, Vector3 Way, double Time) other) =>
            one.Type == other.Type && Vector3.Distance(one.Way, other.Way) < 0.2f && Math.Abs(one.Time - other.Time) < 0.05;
    }

    /// <summary>60 ms on the way, and every twentieth packet lost.</summary>
    [GameTest]
    public void A_turret_that_is_shot_off_jumps_on_its_roof_and_fires_for_it_on_all_screens()
    {
        using var battle = Begin(out var driver, out var tank);
        var victim = TankField.Put("E2", new(0, 0, 12), team: 2, isPlayer: false);
        battle.Frames(10);
        // Changed while the turret is still on its victim, so that the loot can be seen to keep
        // the shell it was loaded with.
        victim.turret!.shellType = ExplosionObjectType.HE;
        Behead(battle, victim, distance: 1.5f);
        battle.Frames(20);
        Assert.That(FlyOffedTurret.flyOffedTurretList, Has.Count.EqualTo(1));
        Assert.That(FlyOffedTurret.flyOffedTurretList[0].Object.Position.Y, Is.GreaterThan(3), "it flies high");
        battle.Frames(60);
        var place = FlyOffedTurret.flyOffedTurretList[0].Object.Position;
        // The first number is the height on the server, the second how far the driver's turret
        // lies from the server's. Both must be zero, so it has landed in the same place for both.
        Assert.That((place.Y, driver.Do(() => Vector3.Distance(FlyOffedTurret.flyOffedTurretList[0].Object.Position, place))), Is.EqualTo((0, 0)).Within(0.05f));
        // With nothing on its roof the turret itself has nothing to fire.
        Assert.That(tank.turret!.CanFireAndFinishedCD(), Is.False);
        tank.ChangePosition(place + new Vector3(1.8f, 0, 0));
        battle.Frames(60);
        Assert.That(Loot(), Is.EqualTo($"{victim.Net.Id} E2 HE"));
        // The victim goes before the guest joins, so the guest has to learn of the loot without
        // finding the tank it came from.
        victim.Object.Destroy();
        var guest = battle.Join();
        battle.Frames(500);
        Assert.That((driver.Do(Loot), guest.Do(Loot)), Is.EqualTo((Loot(), Loot())));
        Assert.That((driver.Do(Roof), guest.Do(Roof)), Is.EqualTo((Roof(), Roof())));
        // Every part must have the thief's team colour, no soot, nothing dissolved, an enabled
        // turret and a place 0.4 m above the middle of the roof. The length check comes first,
        // since All would also pass on an empty list.
        Assert.That(Roof().Split('\n'), Has.Length.GreaterThan(2).And.All.EndsWith("True 0 0 True <0, 0.4, 0>"));
        var shots = new List<ExplosionObjectType>();
        FlyerExplosionObject.onFlyerObjectInit += shell => shots.Add(shell.MyExplosionObjectType);
        driver.Do(() => Own().turret!.RequestFireAt(new(0, 0.5f, 30)));
        battle.Frames(50);
        Assert.That(shots, Is.EqualTo(new[] { ExplosionObjectType.HE, ExplosionObjectType.HE }), "it had two barrels");
    }

    /// <summary>Its victim's player has improved his gun.</summary>
    [GameTest]
    public void After_a_lost_line_what_it_has_stolen_hits_as_hard_as_before()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var (victim, tank) = (TankField.Put("E2", new(0, 0, 12), team: 2, isPlayer: false), TankField.Put("T50"));
        battle.Frames(10);
        // A damage unlike the usual one, set before the turret comes off, so that it can be
        // recognised after the tank has been built anew.
        victim.turret!.shellDamage.damage = 777;
        Behead(battle, victim, distance: 1.5f);
        battle.Frames(80);
        tank.ChangePosition(FlyOffedTurret.flyOffedTurretList[0].Object.Position);
        battle.Frames(5);
        // Must be taken while the tank still exists. The new tank gets it through the before
        // callback, which is how the stolen turret returns.
        var wear = Wear.Of(tank);
        tank.Object.Destroy();
        tank = TankField.Put("T50", new(6, 0, 0), before: tree => tree.Get<NetTankBody>().Wear = wear);
        battle.Frames(5);
        Assert.That(((T50Turret)tank.turret!).turrets.Select(static gun => gun.shellDamage.damage), Is.EqualTo(new[] { 777 }));
    }

    [GameTest, TestCaseSource(typeof(TankField), nameof(TankField.Types))]
    public void Whatever_comes_off_fires_for_it_and_hits(string type)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var (victim, tank) = (TankField.Put(type, new(0, 0, 12), team: 2, isPlayer: false), TankField.Put("T50"));
        battle.Frames(10);
        // Asked while the turret is still on its tank, since the blow may take it away.
        var comesOff = victim.turret!.Separable;
        Behead(battle, victim, distance: 1.5f);
        battle.Frames(80);
        Assert.That(FlyOffedTurret.flyOffedTurretList, Has.Count.EqualTo(comesOff ? 1 : 0));
        // For a tank whose turret stays on, the test ends here: that nothing flew off is all there
        // is to prove.
        if (!comesOff)
            return;
        // The target may stand no further away than the stolen gun can reach, and at most 9 m. The
        // range is read before the theft, while the turret still lies in the list.
        var reach = Math.Min(9, FlyOffedTurret.flyOffedTurretList[0].Turret.Range);
        tank.ChangePosition(FlyOffedTurret.flyOffedTurretList[0].Object.Position);
        battle.Frames(40);
        // The wreck is removed so that it cannot stand in the line of fire.
        victim.Object.Destroy();
        var target = TankField.Put("E1", tank.Object.Position + new Vector3(0, 0, reach), team: 2, isPlayer: false);
        battle.Frames(20);
        tank.turret!.RequestFireAt(target.Center);
        battle.Frames(250);
        Assert.That((target.hp < target.maxHp, tank.hp), Is.EqualTo((true, tank.maxHp)));
    }

    /// <summary>Its shells are the faster and the stronger, the longer it has charged.</summary>
    [GameTest]
    public void A_stolen_rail_gun_is_charged_for_each_shot()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var (victim, tank) = (TankField.Put("E101", new(0, 0, 12), team: 2, isPlayer: false), TankField.Put("T50"));
        battle.Frames(10);
        victim.turret!.shellDamage.damage = 640;
        Behead(battle, victim, distance: 1.5f);
        battle.Frames(80);
        tank.ChangePosition(FlyOffedTurret.flyOffedTurretList[0].Object.Position);
        battle.Frames(60);
        var shots = new List<(int, int, float)>();
        FlyerExplosionObject.onFlyerObjectInit += shell => shots.Add((shell.damage.damage, shell.damage.ap, MathF.Round(shell.MyRigidBody!.Velocity.Length())));
        // Two shots with six seconds for each. The second must be as fast and as strong as the
        // first, so the charge has to start from nothing and be filled again every time.
        for (var shot = 0; shot < 2; shot++)
        {
            tank.turret!.RequestFireAt(new(0, 0.5f, 40));
            battle.Frames(6 * Second);
        }
        Assert.That(shots, Is.EqualTo(Enumerable.Repeat((640, 20, 22f), 2)));
    }

    /// <summary>The Surveyor creeps while it burns by way of its mirror. That is gone with it.</summary>
    [GameTest]
    public void Beams_whose_mirror_is_gone_do_not_slow_it()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var (victim, tank, mirror) = (TankField.Put("T3", new(0, 0, 12), team: 2), TankField.Put("T50"), new Vector3(0, 0, 20));
        battle.Frames(10);
        // The mirror is ordered 70 frames before the blow, so it already stands when its tank
        // dies.
        victim.SkillAt(0)!.Ask(Payload.Of(new Place(mirror)), NetFrame.TurretDelayedFrame);
        battle.Frames(70);
        Behead(battle, victim, distance: 1.5f);
        battle.Frames(80);
        tank.ChangePosition(FlyOffedTurret.flyOffedTurretList[0].Object.Position);
        battle.Frames(60);
        tank.turret!.RequestFireAt(mirror);
        battle.Frames(10);
        // That the gun can't fire again proves the beams did start; full speed would mean nothing
        // without it. With the mirror still there, aiming at it would slow the tank.
        Assert.That((tank.turret.CanFireAndFinishedCD(), tank.EndSpeed), Is.EqualTo((false, tank.speed)));
    }

    /// <summary>How far from a blow somebody dies, in metres, and how many hit points he has left before that.</summary>
    [GameTest]
    [TestCase("E1", 3.9f, 1, true)]
    [TestCase("E1", 4.1f, 1, false)]
    [TestCase("E1", 2, 3000, false)]
    [TestCase("T80", 2, 1, false)]
    public void Only_who_dies_near_a_blow_loses_his_turret_if_it_comes_off(string type, float distance, int hp, bool isOff)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var victim = TankField.Put(type, new(0, 0, 12), team: 2, isPlayer: false);
        battle.Frames(10);
        Behead(battle, victim, distance, hp);
        battle.Frames(10);
        // At 4.1 m the blade does not reach the victim, so it is killed by other means. It dies,
        // but not near a blow, and must keep its turret.
        if (distance > 4)
            victim.SerApplyDead(DeadType.DamageDead);
        battle.Frames(60);
        // Looks at both ends: the turret is in the list of those that flew off, and none is left
        // below the victim.
        Assert.That((FlyOffedTurret.flyOffedTurretList.Count == 1, victim.Object.FindBelow<BaseTurret>() == null), Is.EqualTo((isOff, isOff)));
    }

    /// <summary>What flew there as on Earth would be gone before it came down.</summary>
    [GameTest]
    public void On_the_moon_turrets_come_down_too()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        Scene.Active.Add(new SceneObject("moon") { new Gravity { Pull = World.MoonGravity } });
        var victim = TankField.Put("E1", new(0, 0, 12), team: 2, isPlayer: false);
        battle.Frames(10);
        Behead(battle, victim, distance: 1.5f);
        // Nearly twice the 80 frames that are enough on Earth, because the turret rises and falls
        // more slowly here.
        battle.Frames(150);
        Assert.That(FlyOffedTurret.flyOffedTurretList.Select(static one => (one.HasLanded, MathF.Round(one.Object.Position.Y, 1))), Is.EqualTo(new[] { (true, 0f) }));
    }

    [GameTest]
    public void It_steals_two_and_not_from_afar()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var victims = Enumerable.Range(0, 3).Select(static i => TankField.Put("E1", new(i * 3 - 3, 0, 12), team: 2, isPlayer: false)).ToArray();
        var tank = TankField.Put("T50");
        battle.Frames(10);
        foreach (var victim in victims)
            Behead(battle, victim, distance: 1.5f);
        battle.Frames(100);
        // The nearest turret came off some 12 m away, which is too far to steal.
        Assert.That(Loot(), Is.Empty);
        // Loops over a copy, because each theft takes an entry out of the list.
        foreach (var lying in FlyOffedTurret.flyOffedTurretList.ToArray())
        {
            tank.ChangePosition(lying.Object.Position + new Vector3(0, 0, -1.9f));
            battle.Frames(3);
        }
        Assert.That((((T50Turret)tank.turret!).turrets.Count, FlyOffedTurret.flyOffedTurretList.Count), Is.EqualTo((2, 1)));
        tank.SerApplyDead(DeadType.DamageDead);
        battle.Frames(5);
        // The tank died 1.9 m from the third turret, close enough to have stolen it alive.
        Assert.That(FlyOffedTurret.flyOffedTurretList, Has.Count.EqualTo(1), "a wreck steals nothing");
    }

    /// <summary>A shell flies over its roof, as high as a turret there.</summary>
    [GameTest]
    public void Shells_meet_what_it_has_stolen()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var (victim, tank) = (TankField.Put("E1", new(0, 0, 12), team: 2, isPlayer: false), TankField.Put("T50"));
        battle.Frames(10);
        // The same shell is fired before and after the theft. That it misses at first proves that
        // only the stolen turret can be what stops it later.
        Assert.That(IsHit(), Is.False);
        Behead(battle, victim, distance: 1.5f);
        battle.Frames(80);
        victim.Object.Destroy();
        tank.ChangePosition(FlyOffedTurret.flyOffedTurretList[0].Object.Position);
        battle.Frames(40);
        Assert.That(IsHit());

        bool IsHit()
        {
            var before = tank.hp;
            // The shell starts 5 m ahead and 0.7 m above the turret's own position and flies back
            // at 12 m/s. It is over the tank after about 21 frames, so 40 are enough.
            NetTankShellManager.instance!.CreateExplosionObject(ExplosionObjectType.SS,
                Payload.Of(new ShellCommand(NetFrame.TurretDelayedFrame, tank.turret!.Object.Position + new Vector3(0, 0.7f, 5), new(0, 0, -12))), null, new() { damage = 500, isRealDamage = true });
            battle.Frames(40);
            return tank.hp < before;
        }
    }

    /// <summary>A shell is used again, by somebody else too.</summary>
    [GameTest]
    public void Its_shells_are_as_good_as_the_level_of_who_fires_them()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var (tank, other) = (TankField.Put("T50"), TankField.Put("E1", new(9, 0, 0)));
        battle.Frames(5);
        tank.turret!.shellDamage.damage = 700;
        tank.SkillAt(0)!.SetLevel(4);
        Assert.That(Launch(tank, ExplosionObjectType.ArmadaAPShell), Is.EqualTo((66, 0, 0)));
        Assert.That(Launch(tank, ExplosionObjectType.ArmadaMortar), Is.EqualTo((0, 0, 37)));
        // Lowered between shots on purpose: the next armour shell must carry 58 instead of 66,
        // although one with the higher value has been fired before.
        tank.SkillAt(0)!.SetLevel(2);
        Assert.That(Launch(tank, ExplosionObjectType.ArmadaGuillotineShell), Is.EqualTo((0, 700, 31)));
        Assert.That(Launch(tank, ExplosionObjectType.ArmadaAPShell), Is.EqualTo((58, 0, 0)));
        Assert.That(Launch(other, ExplosionObjectType.ArmadaAPShell), Is.EqualTo((25, 0, 0)), "which the table says");

        (int, int, int) Launch(NetTankBody shooter, ExplosionObjectType type)
        {
            // Takes the T50's shell damage whoever fires, so a difference between the shooters
            // comes from the shooters and not from this argument.
            shooter.S2C_SendExploObjectCommand(type, Payload.Of(new ShellCommand(NetFrame.CurrentFrame, new(0, 3, 30), new(0, -9, 0))), tank.turret!.shellDamage);
            battle.Frames(5);
            // After 5 frames the shell has fallen 0.9 of its 3 m and is still in flight. Single
            // demands that no other shell of this type is about.
            var shell = Scene.FindAll<ArmadaTankShell>().Single(one => one.MyExplosionObjectType == type);
            var found = (shell.damage.extraAP, shell.damage.extraDamage, shell.damage.extraPerDamage);
            // Lets the shell come down before the next launch, which would otherwise find two. The
            // values have been read by then.
            battle.Frames(60);
            return found;
        }
    }

    /// <summary>On its way, something makes it three times as strong, as some levels do. Then it is fired again.</summary>
    [GameTest]
    public void What_makes_a_blade_stronger_ends_with_its_blow()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var victim = TankField.Put("E1", new(0, 0, 12), team: 2, isPlayer: false);
        battle.Frames(10);
        FlyerExplosionObject.onFlyerObjectInit += Sharpen;
        var first = Lost();
        FlyerExplosionObject.onFlyerObjectInit -= Sharpen;
        // The first blow takes 3 × 500, the second 500 again. The handler is removed in between,
        // so a factor left on a used blade would show as a second 1500.
        Assert.That((first, Lost()), Is.EqualTo((1500, 500)));

        static void Sharpen(FlyerExplosionObject blade) => blade.damage.oneTimeExtra_multi = 3;

        int Lost()
        {
            // Hit points are set to 3000 anew for each blow, so the victim survives both and each
            // loss is counted alone.
            Behead(battle, victim, distance: 1.5f, hp: 3000);
            return 3000 - victim.hp;
        }
    }

    /// <summary>How many degrees to its left its enemy stands, and whether a computer fires its sides at him.</summary>
    [GameTest, TestCase(65, true), TestCase(115, true), TestCase(50, false), TestCase(270, false)]
    public void A_computer_fires_a_side_that_looks_at_its_enemy(float left, bool fires)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var tank = TankField.Put("T50", isPlayer: false);
        battle.Frames(10);
        Assert.That(tank.AIFinishCD());
        // Left is a negative turn. The left side fires first and looks 90 degrees to the left, so
        // 65 and 115 are 25 degrees off and fire, while 50 is 40 degrees off. At 270 the enemy
        // stands before the right side, whose turn it is not.
        tank.AIRequestFireAt(Vector3.Transform(new(0, 0.5f, 8), Space.Turn(0, -left)));
        battle.Frames(3);
        Assert.That(tank.AIFinishCD(), Is.EqualTo(!fires));
    }

    /// <summary>Its driver clicks on somebody, as with any tank, and need not know which side is next.</summary>
    [GameTest]
    public void Until_it_has_stolen_something_its_trigger_fires_its_sides_where_its_driver_points([Values(0, 60, 180, 250)] float yaw, [Values] bool isDriving)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var (tank, enemy) = (TankField.Put("T50"), TankField.Put("E1", Vector3.Transform(new(0, 0, 7), Space.Turn(0, yaw)), team: 2, isPlayer: false));
        battle.Frames(10);
        // Runs twice so that both sides have to hit, wherever the enemy stands.
        for (var side = 0; side < 2; side++)
        {
            tank.SkillAt(0)!.Cooldown.FinishCDImmediately();
            Assert.That((tank.turret!.CanPullTrigger, tank.turret.LoadedFor(default)), Is.EqualTo((true, 1)));
            var hp = enemy.hp;
            tank.turret.PullTrigger(enemy.Center);
            // One frame passes at the end of each round, after the driver's push forward if he is
            // driving. The 130 frames leave time for the tank to turn a side to its enemy and for
            // the shells to arrive.
            for (var frame = 0; frame < 130; frame++, battle.Frames(1))
                if (isDriving)
                    tank.ApplyMoveTowards(Vector2.UnitY, 1);
            Assert.That((enemy.hp < hp, tank.turret.CanPullTrigger), Is.EqualTo((true, false)));
            // Healed so that the second side has to do damage of its own and the enemy does not
            // die of both.
            enemy.hp = enemy.maxHp;
        }
    }

    /// <summary>Its driver holds the button all the time, also while the turret jumps onto its roof.</summary>
    [GameTest]
    public void What_it_has_stolen_fires_as_soon_as_it_is_there()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var (victim, tank) = (TankField.Put("E6", new(0, 0, 12), team: 2, isPlayer: false), TankField.Put("T50"));
        battle.Frames(10);
        Behead(battle, victim, distance: 1.5f);
        battle.Frames(80);
        tank.ChangePosition(FlyOffedTurret.flyOffedTurretList[0].Object.Position);
        // Stops in the very frame in which the turret counts as stolen, before it has settled on
        // the roof.
        battle.Until(() => ((T50Turret)tank.turret!).turrets.Count > 0);
        var shots = 0;
        FlyerExplosionObject.onFlyerObjectInit += _ => shots++;
        for (var frame = 0; frame < 125; frame++, battle.Frames(1))
            if (tank.turret!.CanPullTrigger)
                tank.turret.PullTrigger(new(0, 0.5f, 30));
        // Exactly one: the trigger must wait for the stolen gun and may not set off a side
        // meanwhile, whose shells would be counted too.
        Assert.That(shots, Is.EqualTo(1));
    }

    /// <summary>Its rail gun has a wide blast, and its enemies come near.</summary>
    [GameTest]
    public void It_does_not_cut_itself()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var (tank, enemy) = (TankField.Put("T50"), TankField.Put("E1", new(2, 0, 0), team: 2, isPlayer: false));
        battle.Frames(10);
        // The first use fires the left side, away from the enemy. It serves only to bring on the
        // right side with its blade, which looks at the enemy 2 m away.
        tank.SkillAt(0)!.Show(default);
        battle.Frames(150);
        tank.SkillAt(0)!.Cooldown.FinishCDImmediately();
        tank.SkillAt(0)!.Show(default);
        battle.Frames(100);
        Assert.That((tank.hp, enemy.hp < enemy.maxHp), Is.EqualTo((tank.maxHp, true)));
    }

    [GameTest]
    public void A_computer_does_not_leave_a_turret_lying_about()
    {
        // A fixed seed makes the computer's choices the same in each run; it is set before
        // anything can draw from it.
        Chance.Source = new Random(1).NextDouble;
        using var battle = new TestBattle("Tests/Game_SA_Field");
        Ai.Arena.Build(string.Join('/', Enumerable.Repeat(new string('.', 12), 12)));
        // The victim stands 11 m from the computer's tank, so its turret falls out of reach and
        // has to be fetched.
        var (victim, tank) = (TankField.Put("E1", new(0, 0, 8), isPlayer: false), Ai.Arena.Drive(BTAILevel.DodgePVPAI, new(0, 0, -3), TankType.T50));
        battle.Frames(10);
        Behead(battle, victim, distance: 1.5f);
        battle.Frames(6 * Second);
        Assert.That(((T50Turret)tank.turret!).turrets, Has.Count.EqualTo(1));
    }

    /// <summary>After so many frames of its skill.</summary>
    [GameTest, TestCase(20), TestCase(75)]
    public void Its_sides_fire_no_more_when_it_is_dead(int frames)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var tank = TankField.Put("T50");
        battle.Frames(10);
        tank.SkillAt(0)!.Use(default);
        battle.Frames(frames);
        // Counting starts only now, so a shell fired before the death does no harm. At 20 frames
        // none has left yet; at 75 the first of the three has, and the other two are still to
        // come.
        var shots = 0;
        FlyerExplosionObject.onFlyerObjectInit += _ => shots++;
        tank.SerApplyDead(DeadType.DamageDead);
        battle.Frames(100);
        Assert.That(shots, Is.Zero);
    }

    /// <summary>Lets a rail guillotine come down beside a tank that has hardly any hit points left.</summary>
    static void Behead(TestBattle battle, NetTankBody victim, float distance, int hp = 1)
    {
        // With the usual single hit point the victim dies of the blow, which does 500; with 3000
        // it lives on.
        victim.hp = hp;
        // The blade starts 2 m up and falls at 20 m/s, so it lands after 0.1 s or 5 frames, within
        // the 8 that are waited for below.
        var place = victim.Object.Position + new Vector3(0, 2, -distance);
        NetTankShellManager.instance!.CreateExplosionObject(ExplosionObjectType.ArmadaGuillotineShell,
            Payload.Of(new ShellCommand(NetFrame.TurretDelayedFrame, place, new(0, -20, 0))), null, new() { damage = 500, isRealDamage = true });
        battle.Frames(8);
    }

    static TestBattle Begin(out Peer driver, out NetTankBody tank) => TankField.Begin("T50", out driver, out tank, isDriven: true);

    /// <summary>
    /// Finds the tank in the scene of the peer that runs it, so the same helper serves server,
    /// driver and guest.
    /// </summary>
    static T50Tank Own() => Scene.Find<T50Tank>()!;

    /// <summary>
    /// One entry for each stolen turret: the network id of its victim, the victim's type and its
    /// shell. With nothing stolen the text is empty.
    /// </summary>
    static string Loot() => string.Join(", ", Own().Object.Get<TurretThief>().Loot.Select(static one => $"{one.from} {one.tank} {one.shell}"));

    /// <summary>What stands on it: of its own colour, and without any soot.</summary>
    static string Roof() => string.Join('\n', from turret in ((T50Turret)Own().turret!).turrets
                                              from view in turret.Object.FindAllBelow<ModelView>()
                                              select $"{view.Object.Name} {view.TeamColor == Own().Object.Part("hull").Get<ModelView>().TeamColor} {view.Material.Soot} "
                                                  + $"{view.Material.Dissolved} {turret.IsEnabled} {Round(turret.Object.LocalPosition)}");

    /// <summary>
    /// Adding zero turns a negative zero into a positive one. Rounding -0.04 gives -0, which would
    /// be written as "-0" and spoil the comparison of texts in Roof.
    /// </summary>
    static Vector3 Round(Vector3 value) => new Vector3(MathF.Round(value.X, 1), MathF.Round(value.Y, 1), MathF.Round(value.Z, 1)) + Vector3.Zero;
}

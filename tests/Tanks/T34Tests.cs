/*
 * Checks the T34: its suitcase shell, which comes fourth, the fuel in its second skill, and the
 * module in its first, which is one of four. Begin chooses the module and returns the tank with
 * one guest connected. Tests ask for a skill on the server, let frames pass at 50 a second, and
 * read the outcome there and, with Own inside Do, on a client's copy. Clients that join late show
 * whether a state is handed on to those who missed the order. Flood makes the pond for the
 * snorkel, and the health strips are tried with a host that plays itself.
 */
using Game.Combat;
using Game.Combat.Driving;
using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Game.Combat.Skills;
using Game.Combat.Strips;
using Game.Combat.Surroundings;
using Game.Presentation.Effects;
using Game.Tanks.T34;
using Tests.Net;

namespace Tests.Tanks;

public sealed class T34Tests
{
    /// <summary>The vacuum cleaner, the toolbox, the missiles and the snorkel.</summary>
    const int Vacuum = 1034000, Toolbox = 1034001, Missiles = 1034002, Snorkel = 1034003;

    [GameTest]
    public void Every_fourth_shell_is_a_suitcase_that_likes_company()
    {
        using var battle = Begin(Vacuum, out var guest, out var tank);
        foreach (var place in new Vector3[] { new(0, 0, 9), new(1.9f, 0, 9), new(-1.9f, 0, 9) })
            TankField.Put("E1", place, team: 2, isPlayer: false);
        var shots = new List<string>();
        FlyerExplosionObject.onFlyerObjectInit += shell => shots.Add(shell.Object.Name);
        for (var i = 0; i < 5; i++)
        {
            // The flag has to be up on both peers before the fourth shot, at i = 3, and down again
            // before the fifth.
            Assert.That((tank.apheShell, guest.Do(() => Own().apheShell)), Is.EqualTo((i == 3, i == 3)));
            tank.turret!.fireCD.FinishCDImmediately();
            tank.turret.RequestFireAt(new(0, 0.5f, 9));
            battle.Frames(60);
        }
        Assert.That(shots, Is.EqualTo(new[] { "SS", "SS", "SS", "T34_Shell", "SS" }));
        Assert.That(CommandAbleExplosionObject.commandAbleExplosionObjectsPool.OfType<T34_Shell>().Single().damage.extraDamageMulti, Is.EqualTo(3));
    }

    /// <summary>60 ms on the way, and every twentieth packet lost.</summary>
    [GameTest]
    public void Its_fuel_lasts_9_seconds_once_and_who_joins_later_sees_no_drums()
    {
        using var battle = Begin(Vacuum, out var guest, out var tank);
        // Asked twice, 20 frames apart: the second time must not add to the speed, which stays at
        // 1.5.
        for (var i = 0; i < 2; i++, battle.Frames(20))
            tank.Skills[1].Ask(default, NetFrame.CurrentFrame);
        battle.Frames(100);
        Assert.That((tank.InternalSpeedMulti, guest.Do(() => Own().InternalSpeedMulti)), Is.EqualTo((1.5f, 1.5f)));
        Assert.That(guest.Do(Drums), Is.EqualTo(2));
        // After this wait 490 frames have passed since the first order, and 9 seconds are 450, so
        // the fuel is used up and the speed normal again.
        battle.Frames(350);
        Assert.That((tank.InternalSpeedMulti, guest.Do(() => Own().InternalSpeedMulti)), Is.EqualTo((1f, 1f)));
        // Who joins now has seen none of it, so the empty drums and the spent skill have to reach
        // him as state.
        var late = battle.Join();
        battle.Frames(10);
        Assert.That((late.Do(Drums), late.Do(() => Own().Skills[1].Cooldown.Enable)), Is.EqualTo((0, false)));

        static int Drums() => Enumerable.Range(0, 3).Count(static i => Own().Object.Part($"fuel {i}").IsSwitchedOn);
    }

    /// <summary>Three enemies, and a friend.</summary>
    [GameTest]
    public void The_vacuum_cleaner_drags_enemies_into_a_heap_and_hurts_nobody()
    {
        using var battle = Begin(Vacuum, out var driver, out var tank);
        // ToArray puts the tanks once. Without it the query would run again at each use and put
        // new ones.
        var enemies = new Vector3[] { new(-5, 0, 14), new(5, 0, 14), new(0, 0, 19) }.Select(static place => TankField.Put("E1", place, team: 2)).ToArray();
        var friend = TankField.Put("E1", new(0, 0, 10));
        // The first enemy is driven by a client, whose own idea of his place has to follow the
        // drag as well; a check near the end compares the two.
        Network.SetPlayer(Network.Clients[0], enemies[0].Object);
        battle.Frames(20);
        tank.Skills[0].Ask(Payload.Of(new Place(new(0, 0, 30))), NetFrame.CurrentFrame);
        battle.Frames(50);
        Assert.That(tank.turret!.fireCD.Enable, Is.False);
        battle.Frames(20);
        Assert.That(tank.turret.fireCD.Enable);
        battle.Frames(300);
        var nozzle = CommandAbleExplosionObject.commandAbleExplosionObjectsPool.OfType<T34_X1_Shell>().Single();
        Assert.That(nozzle.IsIdle);
        foreach (var enemy in enemies)
            Assert.That(Vector3.Distance(enemy.Object.Position, nozzle.Object.Position), Is.LessThan(2.5f));
        Assert.That(driver.Do(static () => BaseCampObject.localCampObject!.Object.Position).X, Is.EqualTo(enemies[0].Object.Position.X).Within(0.1f), "nobody puts him back");
        // The friend stands about 4 m from the nozzle, well within its pull of 7 m, and still may
        // not move.
        Assert.That((friend.Object.Position.Z, friend.hp, enemies.Sum(static one => one.maxHp - one.hp)), Is.EqualTo((10f, friend.maxHp, 0)).Within(0.1f));
    }

    [GameTest]
    public void The_vacuum_cleaner_drags_only_enemies_also_when_its_owner_has_left()
    {
        using var battle = Begin(Vacuum, out _, out var tank);
        var (enemy, friend) = (TankField.Put("E1", new(-5, 0, 14), team: 2, isPlayer: false), TankField.Put("E1", new(5, 0, 14), isPlayer: false));
        battle.Frames(20);
        tank.Skills[0].Ask(Payload.Of(new Place(new(0, 0, 30))), NetFrame.CurrentFrame);
        // The tank may go only after the nozzle has set out, for it is the nozzle that must still
        // tell friend from enemy without an owner.
        battle.Until(static () => Scene.Find<T34_X1_Shell>() is { waitToActivate: false });
        tank.Object.Destroy();
        battle.Frames(200);
        Assert.That((enemy.Object.Position.X, friend.Object.Position.X), Is.EqualTo((0, 5)).Within(0.5f));
    }

    /// <summary>How far away its driver points, and where the nozzle comes down.</summary>
    [GameTest, TestCase(30, 14), TestCase(9, 9), TestCase(4, 4)]
    public void The_vacuum_cleaner_lands_where_its_driver_points(float pointed, float lands)
    {
        using var battle = Begin(Vacuum, out _, out var tank);
        tank.Skills[0].Ask(Payload.Of(new Place(new(0, 0, pointed))), NetFrame.CurrentFrame);
        battle.Until(static () => Scene.Find<T34_X1_Shell>() is { onGround: true });
        // 14 m is as far as it goes: pointing at 30 gives 14, while 9 and 4 are met as they are.
        Assert.That(Scene.Find<T34_X1_Shell>()!.Object.Position.Z, Is.EqualTo(lands).Within(0.4f));
    }

    /// <summary>The nozzle stands at z = 14. How many metres beside it an enemy stands, whether he drives himself, and how far he is dragged in a second.</summary>
    [GameTest, TestCase(6.5f, true, 2.4f), TestCase(6.5f, false, 2.4f), TestCase(7.4f, true, 0), TestCase(7.4f, false, 0)]
    public void The_vacuum_cleaner_drags_at_2_4_metres_a_second_for_4_seconds_whoever_is_within_7_metres(float aside, bool isDriven, float way)
    {
        using var battle = Begin(Vacuum, out var driver, out var tank);
        tank.Skills[0].Ask(Payload.Of(new Place(new(0, 0, 30))), NetFrame.CurrentFrame);
        battle.Until(static () => Nozzle() is { onGround: true });
        var nozzle = Nozzle()!.Object.Position;
        // Put down after the landing and at the nozzle's own z, so his distance from it is just
        // the number in x: 6.5 is within the 7 metres and 7.4 is not.
        var enemy = TankField.Put("E1", nozzle with { X = aside, Y = 0 }, team: 2, isPlayer: isDriven);
        if (isDriven)
            Network.SetPlayer(Network.Clients[0], enemy.Object);
        // The pull starts when converyorCenter is switched on, so time and place are taken at that
        // moment.
        battle.Until(static () => Nozzle() is { converyorCenter.IsEnabled: true });
        var (start, place) = (Time.Now, enemy.Object.Position);
        battle.Frames(50);
        Assert.That(Vector3.Distance(enemy.Object.Position, place), Is.EqualTo(way).Within(0.35f));
        if (isDriven)
            Assert.That(Vector3.Distance(driver.Do(static () => BaseCampObject.localCampObject!.Object.Position), enemy.Object.Position), Is.LessThan(0.4f), "nobody puts him back");
        battle.Until(static () => Nozzle() is { converyorCenter.IsEnabled: false });
        Assert.That(Time.Now - start, Is.EqualTo(4).Within(0.05));

        static T34_X1_Shell? Nozzle() => Scene.Find<T34_X1_Shell>();
    }

    [GameTest, TestCase(0, 500), TestCase(10, 700)]
    public void The_toolbox_repairs_it_three_times(int level, int points)
    {
        using var battle = Begin(Toolbox, out var guest, out var tank);
        tank.Skills[0].SetLevel(level);
        tank.hp = 500;
        tank.Skills[0].Ask(Payload.Of(new Place()), NetFrame.CurrentFrame);
        // The frames add up: no repair by 45, one by 55, still one at 120, two by 130, still two
        // at 195, three by 210, and no fourth by 310. So they come about 75 frames, or 1.5
        // seconds, apart.
        foreach (var (frames, times) in new[] { (45, 0), (10, 1), (65, 1), (10, 2), (65, 2), (15, 3), (100, 3) })
        {
            battle.Frames(frames);
            Assert.That(tank.hp, Is.EqualTo(500 + times * points));
        }
        Assert.That(guest.Do(() => Own().hp), Is.EqualTo(tank.hp));
    }

    /// <summary>What its player has chosen for it, if that is a guided missile.</summary>
    [GameTest, TestCase(ExplosionObjectType.HE_GM, "HE_GM"), TestCase(ExplosionObjectType.SS, "SGM")]
    public void Two_missiles_find_the_place_at_which_its_driver_points(ExplosionObjectType chosen, string missile)
    {
        using var battle = Begin(Missiles, out _, out var tank, chosen);
        var enemy = TankField.Put("E1", new(0, 0, -16), team: 2, isPlayer: false);
        var shots = new List<string>();
        FlyerExplosionObject.onFlyerObjectInit += shell => shots.Add(shell.Object.Name);
        tank.Skills[0].Ask(Payload.Of(new Place(enemy.Center)), NetFrame.CurrentFrame);
        battle.Frames(200);
        // A guided missile the player has chosen is used as it is; for SS, which is not guided,
        // SGM takes its place.
        Assert.That(shots, Is.EqualTo(new[] { missile, missile }));
        Assert.That(enemy.hp, Is.LessThan(enemy.maxHp));
        Assert.That(tank.turret!.fireCD.Enable);
    }

    /// <summary>60 ms on the way. Its turret is knocked off in the end.</summary>
    [GameTest]
    public void With_its_snorkel_up_it_is_slower_and_lives_under_water()
    {
        using var battle = Begin(Snorkel, out var guest, out var tank);
        Assert.That(tank.CanAliveInWater, Is.False);
        Toggle();
        // This client joins with the snorkel already up and has to learn of it without having seen
        // the order.
        var late = battle.Join();
        battle.Frames(20);
        foreach (var peer in new[] { guest, late })
            Assert.That(peer.Do(() => (Own().InternalSpeedMulti, Own().CanAliveInWater)), Is.EqualTo((0.8f, true)));
        Toggle();
        Assert.That((tank.InternalSpeedMulti, guest.Do(() => Own().InternalSpeedMulti), tank.CanAliveInWater), Is.EqualTo((1f, 1f, false)));
        Toggle();
        // The snorkel is up again when the turret goes, and both of its effects have to end with
        // it.
        tank.turret!.OnRemoveFromTankBody();
        Assert.That((tank.InternalSpeedMulti, tank.CanAliveInWater), Is.EqualTo((1f, false)));

        // Each call turns the snorkel the other way. The pause is ended first, so the next order
        // need not wait for it, and 60 frames let the change reach the clients.
        void Toggle()
        {
            tank.Skills[0].Cooldown.FinishCDImmediately();
            tank.Skills[0].Ask(Payload.Of(new Place()), NetFrame.CurrentFrame);
            battle.Frames(60);
        }
    }

    [GameTest, TestCase(Vacuum, 24), TestCase(Toolbox, 30), TestCase(Missiles, 18), TestCase(Snorkel, 6)]
    public void Each_module_has_its_own_pause(int module, float seconds)
    {
        using var battle = Begin(module, out var guest, out var tank);
        Assert.That((tank.Skills[0].Cooldown.totalCDTime, guest.Do(() => Own().Skills[0].Cooldown.totalCDTime)), Is.EqualTo((seconds, seconds)));
    }

    /// <summary>One enemy stands there, or three: apart, or shoulder to shoulder, as a vacuum cleaner leaves them.</summary>
    [GameTest, TestCase(-1.9f, 7.5f, 1.9f, 7.5f), TestCase(-1.8f, 9.3f, 1.8f, 9.3f)]
    public void The_suitcase_hits_each_of_three_three_times_as_hard(float secondX, float secondZ, float thirdX, float thirdZ)
    {
        using var battle = Begin(Vacuum, out _, out var tank);
        var enemies = new List<NetTankBody> { Add(0, 9) };
        // One enemy alone gives the measure, so this comes before the others are added.
        var alone = Blow();
        enemies.AddRange([Add(secondX, secondZ), Add(thirdX, thirdZ)]);
        foreach (var (one, lost) in enemies.Zip(Blow()))
            Assert.That(lost, Is.EqualTo(3 * alone[0]).Within(5).Percent, $"{one.Object.Position}");

        // Fires four shells, of which the last is the suitcase, and returns what each enemy lost,
        // in the order of the list. Four at a time keep the count in step, so the second call ends
        // with a suitcase as well.
        int[] Blow()
        {
            for (var i = 0; i < 4; i++)
            {
                // Health is filled up before each shot, so just the fourth one is measured; 20000
                // points keep everybody alive for it.
                enemies.ForEach(static one => (one.maxHp, one.hp, one.armor) = (20000, 20000, 25));
                tank.turret!.fireCD.FinishCDImmediately();
                tank.turret.RequestFireAt(new(0, 0.5f, 9));
                battle.Frames(60);
            }
            return [.. enemies.Select(static one => one.maxHp - one.hp)];
        }

        static NetTankBody Add(float x, float z) => TankField.Put("E1", new(x, 0, z), team: 2, isPlayer: false);
    }

    [GameTest]
    public void Its_driver_sees_what_is_left_of_his_fuel_and_which_shell_comes_next()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field", isHost: true);
        Place(Template.Draft("System/HealthStrips"));
        var tank = TankField.Put("T34", before: static tree => tree.Add(new JoyStickController()));
        TankField.Put("T34", new(4, 0, 0), team: 2, isPlayer: false);
        battle.Frames(10);
        var strips = Scene.FindAll<HealthStrip>().Cast<HealthStrip_T34>().ToArray();
        Assert.That(strips.Select(static strip => strip.t34FuelImage.Object.IsActive), Is.EqualTo(new[] { true, false }), "nobody else sees it");
        var (fuel, shell) = (strips[0].t34FuelImage, strips[0].t34APHEImage);
        Assert.That((fuel.Color, shell.Color), Is.EqualTo((Color.White, Color.White)));
        tank.Skills[1].Use(default);
        var colors = new List<bool>();
        // The picture changes after the third shot, when the suitcase is next, and turns white
        // again once that is fired.
        for (var i = 0; i < 4; i++)
        {
            tank.turret!.fireCD.FinishCDImmediately();
            tank.turret.RequestFireAt(new(0, 0.5f, 9));
            battle.Frames(5);
            colors.Add(shell.Color != Color.White);
        }
        Assert.That(colors, Is.EqualTo(new[] { false, false, true, false }));
        Assert.That(fuel.Color, Is.EqualTo(Color.Black));
    }

    /// <summary>How deep the water is, whether its snorkel is up, and whether it lives.</summary>
    [GameTest, TestCase(1.6f, true, true), TestCase(1.6f, false, false), TestCase(3.5f, true, false)]
    public void Under_water_it_lives_as_long_as_the_end_of_its_snorkel_is_out(float depth, bool isUp, bool lives)
    {
        using var battle = Begin(Snorkel, out _, out var tank);
        if (isUp)
            tank.Skills[0].Ask(Payload.Of(new Place()), NetFrame.CurrentFrame);
        battle.Frames(50);
        // 1.6 m cover the tank but not the end of the snorkel; 3.5 m cover both.
        Flood(depth);
        battle.Frames(25);
        Assert.That(tank.totallyInWater);
        battle.Frames(120);
        Assert.That(tank.hp > 0, Is.EqualTo(lives));
    }

    [GameTest]
    public void Who_raises_his_snorkel_in_time_breathes_again()
    {
        using var battle = Begin(Snorkel, out _, out var tank);
        Flood(1.6f);
        battle.Frames(20);
        var bubbles = tank.Object.FindBelow<WaterBubble>()!.Bubbles;
        // Snorkel down, up and down again: bubbles rise while it is down, and the tank lives
        // through it because neither spell under water lasts long enough to drown it.
        foreach (var drowns in new[] { true, false, true })
        {
            Assert.That((tank.totallyInWater, bubbles.IsEmitting, tank.hp > 0), Is.EqualTo((true, drowns, true)));
            tank.Skills[0].Cooldown.FinishCDImmediately();
            tank.Skills[0].Ask(Payload.Of(new Place()), NetFrame.CurrentFrame);
            battle.Frames(60);
        }
    }

    /// <summary>
    /// The box reaches from the ground to the given depth, as its middle lies at half of it, and
    /// the surface is set to the same height. As a trigger it lets tanks stand in it.
    /// </summary>
    static void Flood(float depth) => Place(new("pond", layer: Layer.Water)
    {
        new BoxCollider { Center = new(0, depth / 2, 0), Size = new(8, depth, 8), IsTrigger = true },
        new BaseWaterSurface { YOffset = depth },
    });

    /// <summary>
    /// The module and the missile are written into the battle data before the tank enters the
    /// battle, because they decide what its first skill is.
    /// </summary>
    static TestBattle Begin(int module, out Peer guest, out T34Tank tank, ExplosionObjectType missile = default)
    {
        var battle = TankField.Begin("T34", out guest, out var body, before: made => made.Get<T34Tank>().tankBattleData = new() { cpntID = module, shellType_second = missile });
        tank = (T34Tank)body;
        return battle;
    }

    static T34Tank Own() => Scene.Find<T34Tank>()!;
}

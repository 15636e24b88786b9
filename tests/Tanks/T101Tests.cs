/*
 * Tries out the T101, a giant that carries a second tank, the mouse, which leaps out and fights on
 * when the giant burns. Tests reach the mouse either through damage or at once through
 * SerSetInToMausMode, and then let the leap end before they go on. The first skill is the deck
 * that throws riders off while the giant lives, and the magnet for climbing walls once the mouse
 * is out; the second is a bomb. Own, Where and Pace read the scene of the peer that runs them:
 * inside Do that peer's, outside it the server's.
 */
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Driving;
using Game.Combat.Projectiles;
using Game.Combat.Skills;
using Game.Combat.Strips;
using Game.Tanks.Kit;
using Game.Tanks.T101;
using Tests.Net;

namespace Tests.Tanks;

public sealed class T101Tests
{
    /// <summary>
    /// These are the values of EndSpeed for the two states. The magnet halves that of the mouse
    /// while it holds.
    /// </summary>
    const float Giant = 2.7f, Mouse = 3.6f; // metres per second

    [GameTest]
    public void No_hit_takes_both_lives_at_once_and_no_repair_gives_one_back()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var tank = (T101Tank)TankField.Put("T101");
        tank.SerAPI_InitHP(1000);
        // Of the 1400, 1000 belong to the giant and 400, or 40 percent of that, to the mouse
        // inside. MausTankCurrentHP counts the life of whichever is fighting.
        Assert.That((tank.maxHp, tank.hp, tank.HPPercent, tank.MausTankCurrentHP), Is.EqualTo((1400, 1400, 1f, 1000)));
        Hit(900);
        tank.SerAPI_AddHP(300);
        // 1400 less 900 are 500, and 300 more are 800. The mouse's 400 are untouched, so the giant
        // has 400 as well.
        Assert.That((tank.hp, tank.MausTankCurrentHP, tank.State), Is.EqualTo((800, 400, MausTankState.Normal)));
        tank.SerAPI_AddHP(3000);
        Assert.That(tank.hp, Is.EqualTo(1400));
        Hit(5000);
        // The hit is far greater than both lives, but it stops at the end of the giant's. What is
        // left is the full life of the mouse, so the percentage is 1 again.
        Assert.That((tank.hp, tank.HPPercent, tank.MausTankCurrentHP, tank.State), Is.EqualTo((400, 1f, 400, MausTankState.MauseMode)));
        Hit(5000);
        Assert.That(tank.hp, Is.EqualTo(400), "it leaps out of the fire");
        // After 0.6 s the leap no longer protects it.
        battle.Frames(30);
        Hit(100);
        tank.SerAPI_AddHP(50);
        // 400 less 100 and plus 50 are 350, and 350 of 400 are 0.875: the percentage now refers to
        // the mouse alone.
        Assert.That((tank.hp, tank.HPPercent), Is.EqualTo((350, 0.875f)));
        tank.SerAPI_AddHP(300);
        // Repair stops at the 400 of the mouse and does not bring back the giant.
        Assert.That(tank.hp, Is.EqualTo(400));
        Hit(5000);
        Assert.That(tank.hp, Is.Zero);

        void Hit(int damage) => tank.SerAPI_ApplyDamage(new() { damage = damage, isRealDamage = true }, null);
    }

    /// <summary>100 ms on the way.</summary>
    [GameTest]
    public void The_mouse_leaps_out_of_the_wreck_and_is_quick_and_who_joins_later_finds_only_the_mouse()
    {
        using var battle = Begin(out var driver, out var tank);
        battle.Net.Delay = 5;
        battle.Frames(50);
        Assert.That((Pace(), driver.Do(Pace)), Is.EqualTo((Giant, Giant)).Within(0.01f));
        tank.SerSetInToMausMode();
        var highest = new float[2];
        // Notes the peak of the leap on the server and at the driver over 2 s, as one look at a
        // fixed frame could miss it.
        for (var i = 0; i < 100; i++, battle.Frames())
            highest = [Math.Max(highest[0], tank.Object.Position.Y), Math.Max(highest[1], driver.Do(() => Own().Object.Position.Y))];
        Assert.That(highest, Is.All.InRange(7, 10));
        battle.Frames(60);
        // The guest joins when the leap is over, so what it sees comes from the state it is sent
        // and not from having watched the change.
        var guest = battle.Join();
        battle.Frames(60);
        foreach (var peer in new[] { driver, guest })
        {
            Assert.That(peer.Do(Pace), Is.EqualTo(Mouse).Within(0.01f));
            Assert.That(Vector3.Distance(peer.Do(() => Own().Object.Position), tank.Object.Position), Is.LessThan(0.05f));
            Assert.That(peer.Do(Looks), Is.EqualTo(Looks()));
        }
        // The wreck is left behind on a peer that saw the giant burn; who joins later gets none.
        Assert.That((driver.Do(HasWreck), guest.Do(HasWreck)), Is.EqualTo((true, false)));

        // Gathers what the change alters in the looks: whether the hull is shown, where the turret
        // sits and how large the gun is.
        static (bool, Vector3, Vector3) Looks() => (Own().Object.Part("hull").Get<ModelView>().IsEnabled, Own().turret!.Object.LocalPosition, Own().turret!.gunRoot!.LocalScale);
        static bool HasWreck() => Scene.Active.FindNamed("MausTankBody_Destroyed") != null;
    }

    [GameTest]
    public void Its_own_tracks_roll_only_when_the_mouse_drives_by_itself()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var tank = (T101Tank)TankField.Put("T101");
        var links = tank.Object.Part("mouse left track").Get<ModelView>();
        battle.Frames(50);
        // One shape in 20 frames of driving means that the tracks of the carried mouse stand
        // still.
        Assert.That(Drive(), Is.EqualTo(1));
        tank.SerSetInToMausMode();
        battle.Frames(200);
        Assert.That(Drive(), Is.EqualTo(RunningGear.Phases));

        // Drives ahead for 20 frames and counts the different shapes that the track takes. Repeats
        // fall out in the set, so the count is that of the phases and not of the frames.
        int Drive()
        {
            var looks = new HashSet<object>();
            for (var i = 0; i < 20; i++, battle.Frames())
            {
                tank.ApplyMoveTowards(Vector2.UnitY, 1);
                looks.Add(links.Shape);
            }
            return looks.Count;
        }
    }

    /// <summary>Nearer than 6 m only the small gun fires.</summary>
    [GameTest]
    public void Its_guns_take_turns()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var tank = (T101Tank)TankField.Put("T101");
        battle.Frames(20);
        var shots = new List<(ExplosionObjectType, float)>();
        FlyerExplosionObject.onFlyerObjectInit += flyer => shots.Add((flyer.MyExplosionObjectType, MathF.Round(flyer.MyRigidBody!.Velocity.Length(), 1)));
        // At 5.9 m the small gun fires. The first order at 6.1 m brings the HE shell; the next two
        // come 0.6 and 1.2 s later, while the main gun loads, and are lost. The last one, after 5
        // s more, brings the AP shell, as the two kinds alternate.
        Fire(5.9f);
        Fire(6.1f);
        Fire(6.1f);
        Fire(6.1f);
        battle.Frames(250);
        Fire(6.1f);
        Assert.That(shots, Is.EqualTo(new[]
        {
            (ExplosionObjectType.HSS, 12f), (ExplosionObjectType.MausTank_HE_SHELL, 20f), (ExplosionObjectType.MausTank_AP_SHELL, 20f),
        }), "what is not loaded does not fire");
        tank.SerSetInToMausMode();
        battle.Frames(200);
        shots.Clear();
        Fire(8);
        Assert.That(tank.turret!.GunRootHeight(), Is.EqualTo(0.32f).Within(0.05f));
        Assert.That(shots, Is.EqualTo(new[] { (ExplosionObjectType.MausTank_RICE_SHELL, 12f) }));

        // The distance is counted from the turret and not from the middle of the hull, so that 5.9
        // and 6.1 lie on the two sides of the limit.
        void Fire(float distance)
        {
            tank.turret!.RequestFireAt(tank.turret.Object.Position + new Vector3(0, 0, distance));
            battle.Frames(30);
        }
    }

    /// <summary>100 ms on the way, and every twentieth packet lost. It drives up, over the top, and down again on the other side.</summary>
    [GameTest]
    public void The_mouse_runs_up_a_wall_and_nobody_takes_that_for_a_fraud()
    {
        using var battle = Begin(out var driver, out var tank);
        var guest = battle.Join();
        // The wall is not sent over the net, so it has to be built on each peer. At a peer without
        // it the mouse would drive on along the ground.
        PutWall();
        driver.Do(PutWall);
        guest.Do(PutWall);
        tank.SerSetInToMausMode();
        battle.Frames(150);
        // The mouse goes back to the middle of the field after its leap, so that it starts 4 m
        // before the wall.
        tank.ChangePosition(default);
        (battle.Net.Delay, battle.Net.Loss) = (5, 0.05);
        battle.Frames(50);
        driver.Do(() => Own().ActivateFirstSkill(default));
        var (before, highest) = (driver.Do(Where), 0f);
        // 460 frames are 9.2 s, a little less than the 10 s for which the magnet holds.
        for (var i = 0; i < 460; i++, battle.Frames())
        {
            var now = driver.Do(() =>
            {
                Own().ApplyMoveTowards(Vector2.UnitY, 1);
                return Where();
            });
            // With the magnet on it drives 1.8 m/s, or less than 0.04 m a frame. A step of 0.25 m
            // can therefore only be a correction by the server.
            Assert.That(Vector3.Distance(now, before), Is.LessThan(0.25f), $"it is put back in step {i}, at {before}");
            // The guest sees the mouse later than its driver does, hence the wider margin.
            Assert.That(Vector3.Distance(now, guest.Do(Where)), Is.LessThan(1.5f), $"step {i}, at {now}");
            (before, highest) = (now, Math.Max(highest, tank.Object.Position.Y));
        }
        // The top of the wall is at 5 m and its far side at Z = 8, so the mouse has been on top
        // and has got across.
        Assert.That(highest, Is.GreaterThan(5));
        Assert.That(before.Z, Is.GreaterThan(7));
        battle.Frames(200);
        Assert.That((tank.Clings, driver.Do(() => Own().Clings), driver.Do(() => Own().RigidBody!.HasGravity)), Is.EqualTo((false, false, true)), "it holds for 10 s");
        Assert.That(driver.Do(Where).Y, Is.LessThan(0.3f), "it has come down");
        Assert.That(Vector3.Distance(driver.Do(Where), tank.Object.Position), Is.LessThan(0.05f));
    }

    /// <summary>Whoever stands beside the mouse is left in peace.</summary>
    [GameTest]
    public void The_deck_throws_off_backwards_whoever_stands_on_it()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var tank = (T101Tank)TankField.Put("T101");
        var (rider, neighbour) = (TankField.Put("E1", new(0, 1.7f, 0), team: 2), TankField.Put("E1", new(2.2f, 0, 0), team: 2));
        battle.Frames(30);
        // This makes sure that the rider has come to rest on the deck and has not slid to the
        // ground.
        Assert.That(rider.Object.Position.Y, Is.GreaterThan(1));
        var shots = 0;
        FlyerExplosionObject.onFlyerObjectInit += _ => shots++;
        tank.ActivateFirstSkill(default);
        battle.Frames(14);
        // The order to fire falls into the time in which the deck is up.
        tank.turret!.RequestFireAt(new(0, 0, 10));
        battle.Frames(16);
        Assert.That(rider.Object.Position.Y, Is.GreaterThan(4));
        battle.Frames(70);
        // Backwards is along negative Z, where the rider lands about 15 m off. The neighbour, 2.2
        // m to the side, stays where it was.
        Assert.That((rider.Object.Position.Z, neighbour.Object.Position.Z), Is.EqualTo((-15f, 0f)).Within(3));
        Assert.That((tank.hp, neighbour.hp), Is.EqualTo((tank.maxHp, neighbour.maxHp)));
        // The gun has begun its pause although no shell came out, so the lost shot is not made up
        // for later.
        Assert.That(((T101Turret)tank.turret).mainGunFireCD.FinishedCD, Is.False);
        Assert.That(shots, Is.Zero, "a shot that came due meanwhile is lost");
    }

    [GameTest]
    public void The_garage_shows_how_the_deck_leaps_up_and_then_it_lies_still()
    {
        // There is no battle here: the bare model is enough, and the frames are run directly.
        var folding = VTool_Tank.InstantiateTankModel(TankType.T101).FindBelow<Folding>()!;
        var deck = folding.Object.Part("deck");
        var (rest, highest) = (deck.LocalPosition.Y, 0f);
        folding.Demonstrate();
        for (var i = 0; i < 170; i++, Frames(1))
            highest = Math.Max(highest, deck.LocalPosition.Y);
        // The deck rises by 0.95 m and is back at its height of rest within the 170 frames, or 3.4
        // s.
        Assert.That((folding.IsShown, deck.LocalPosition.Y, highest), Is.EqualTo((false, rest, rest + 0.95f)).Within(0.06f));
    }

    /// <summary>Until it is used, it is carried about. It hurts whoever is near, and whoever has laid it.</summary>
    /// <param name="burns">The frames after which its giant burns, if at all.</param>
    [GameTest, TestCase(null, 252), TestCase(60, 62)]
    public void The_bomb_goes_off_after_5_seconds_or_when_the_giant_burns(int? burns, int frames)
    {
        using var battle = Begin(out var driver, out var tank);
        var enemy = TankField.Put("E1", new(0, 0, -6), team: 2, isPlayer: false);
        battle.Frames(20);
        // The first skill is put on its pause so that the next check can show that laying the bomb
        // makes it ready again.
        tank.Skills[0].Cooldown.StartCoolDown();
        driver.Do(() => Own().ActivateSecondSkill(default));
        battle.Frames(4);
        Assert.That((tank.Skills[0].Cooldown.FinishedCD, tank.secondSkillCD.Enable, driver.Do(() => Own().secondSkillCD.Enable)), Is.EqualTo((true, false, false)));
        // The bomb carried on the hull is hidden once it has been laid.
        Assert.That(driver.Do(static () => Own().Object.Part("bomb").IsSwitchedOn), Is.False);
        // The count starts at 4 because that many frames have gone by since the order.
        var gone = 4;
        for (; enemy.hp == enemy.maxHp && gone < 400; gone++, battle.Frames())
            if (gone == burns)
                tank.SerSetInToMausMode();
        // 5 s are 250 frames, and two more go by on the way there. In the other case the giant
        // burns at 60, and the bomb goes off with it instead of waiting.
        Assert.That(gone, Is.EqualTo(frames).Within(4));
        Assert.That(tank.hp == tank.maxHp, Is.EqualTo(burns != null), "it spares nobody but the mouse that leaps out of the fire");
    }

    /// <summary>60 ms on the way. Who joins while the magnet holds sees it let go with the others.</summary>
    /// <param name="dies">Whether it dies in between.</param>
    [GameTest]
    public void A_double_press_turns_the_magnet_on_and_it_lets_go_of_all([Values] bool dies)
    {
        using var battle = Begin(out var driver, out var tank);
        battle.Net.Delay = 3;
        tank.SerSetInToMausMode();
        battle.Frames(150);
        // The second press comes two frames after the first and must not switch the magnet off.
        for (var i = 0; i < 2; i++, battle.Frames(2))
            driver.Do(() => Own().ActivateFirstSkill(default));
        battle.Frames(100);
        var guest = battle.Join();
        battle.Frames(20);
        Assert.That(new[] { tank.Clings, driver.Do(() => Own().Clings), guest.Do(() => Own().Clings) }, Is.All.True);
        Assert.That(new[] { Pace(), driver.Do(Pace), guest.Do(Pace) }, Is.All.EqualTo(Mouse / 2).Within(0.01f));
        if (dies)
            tank.SerApplyDead(DeadType.DamageDead);
        // Death is known to the peers within 20 frames. Otherwise 400 are needed: with the 124
        // before them they make more than the 10 s for which the magnet holds.
        battle.Frames(dies ? 20 : 400);
        // When the magnet lets go, gravity must come back with it, or the mouse would hang in the
        // air. The pause of the skill is then running.
        foreach (var peer in new[] { driver, guest })
            Assert.That(peer.Do(() => (Own().Clings, Own().RigidBody!.HasGravity, Own().firstSkillCD.FinishedCD)), Is.EqualTo((false, true, false)));
        Assert.That((tank.Clings, Pace()), Is.EqualTo((false, Mouse)).Within(0.01f));
    }

    [GameTest]
    public void Its_strip_shows_one_life_at_a_time_and_what_the_player_has_left()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        Place(Template.Draft("System/HealthStrips"));
        // The tank at X = 0 is the player's own, the one at 6 somebody else's.
        var (own, other) = (Put(0), Put(6));
        battle.Frames(5);
        var (strip, foreign) = (StripOf(own), StripOf(other));
        Assert.That(Cells(foreign), Is.EqualTo((false, false, false)));
        // The text shows the 2700 of the giant and leaves out what the mouse has in reserve.
        Assert.That((Cells(strip), strip.Parts.Bar.hpText.Text), Is.EqualTo(((true, true, false), "2700")));
        own.ActivateSecondSkill(default);
        own.turret!.RequestFireAt(new(0, 0, 20));
        battle.Frames(115);
        // 115 frames are 2.3 s, about half of what the main gun takes to load. The mark lies on
        // the second skill since the bomb is out.
        Assert.That((strip.MainGun.Image.FillAmount, strip.Parts.SecondSkill.ForbidMark.IsSwitchedOn), Is.EqualTo((0.5f, true)).Within(0.05f));
        other.SerAPI_ApplyDamage(new() { damage = 5000, isCapped = true }, null);
        // 1080 is 40 percent of 2700. The bar has its full width again, since it now measures the
        // mouse alone.
        Assert.That((foreign.Parts.Bar.hpText.Text, foreign.Parts.Bar.healthSprite.Rect.Width), Is.EqualTo(("1080", HealthBar.stripWidth)));
        own.SerSetInToMausMode();
        Assert.That(Cells(strip), Is.EqualTo((false, false, false)));
        battle.Frames(100);
        own.ActivateFirstSkill(default);
        battle.Frames(252);
        // 252 frames are about 5 s, half of the 10 for which the magnet holds. Its cell has taken
        // the place of those for gun and bomb.
        Assert.That((Cells(strip), strip.Magnet.Image.FillAmount), Is.EqualTo(((false, false, true), 0.5f)).Within(0.01f));

        static T101Tank Put(float x) => (T101Tank)TankField.Put("T101", new(x, 0, 0), before: tree =>
        {
            if (x == 0)
                tree.Add(new JoyStickController());
        });
        // Single throws unless exactly one strip belongs to the tank.
        static HealthStrip_T101 StripOf(BaseLifeObject tank) => (HealthStrip_T101)Scene.FindAll<HealthStrip>().Single(strip => strip.lifeObject == tank);
        static (bool Gun, bool Bomb, bool Magnet) Cells(HealthStrip_T101 strip) => (strip.MainGun.IsActive, strip.Parts.SecondSkill.IsActive, strip.Magnet.IsActive);
    }

    /// <summary>
    /// The box is 5 m high with its middle at 2.5, so it stands on the ground, and it reaches from
    /// Z = 4 to Z = 8.
    /// </summary>
    static void PutWall() => Scene.Active.Add(new SceneObject("wall", at: new(0, 2.5f, 6)) { new BoxCollider { Size = new(10, 5, 4) } });

    /// <summary>
    /// The driver joins first and is thus client 0, which is given the tank. The ten frames let the
    /// tank arrive at his peer before Own is called there.
    /// </summary>
    static TestBattle Begin(out Peer driver, out T101Tank tank)
    {
        var battle = new TestBattle("Tests/Game_OL_Field");
        driver = battle.Join();
        tank = (T101Tank)TankField.Put("T101");
        Network.SetPlayer(Network.Clients[0], tank.Object);
        battle.Frames(10);
        return battle;
    }

    static T101Tank Own() => Scene.Find<T101Tank>()!;
    static Vector3 Where() => Own().Object.Position;
    static float Pace() => Own().EndSpeed;
}

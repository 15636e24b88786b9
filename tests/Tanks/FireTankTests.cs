/*
 * Tests the two skills of the FireTank: the first is a leap to the place under a point of the
 * screen, the second a breath of fire. The leap is tried with a driver on another peer, whose copy
 * of the tank is compared with the server's, and also from a slope and under the moon's gravity.
 * The fire tests count frames from the order, against Opening and Breath, and look at the damage
 * dealt or at whether the flames burn.
 */
using Game.Combat;
using Game.Combat.Damages;
using Game.Tanks.FireTank;
using Tests.Net;

namespace Tests.Tanks;

public sealed class FireTankTests
{
    /// <summary>
    /// At 50 frames a second this is 0.6 s and 3.8 s. The flames are out 30 + 190 = 220 frames
    /// after the order.
    /// </summary>
    const int Opening = 30, Breath = 190; // frames until the flames come, and for which they do

    /// <summary>Over a wall, with 60 ms on the way and some packets lost. It lands nose first, even if its player likes to back out.</summary>
    /// <param name="rise">How high the place is to which it leaps, in metres.</param>
    /// <param name="end">How far it comes: with 10.6 m/s over the ground, and no farther.</param>
    [GameTest]
    [TestCase(8, 0, 8)]
    [TestCase(-8, 0, -8)]
    [TestCase(8, 3, 8)]
    [TestCase(30, 0, 11.9f)]
    public void It_leaps_over_walls(float distance, float rise, float end)
    {
        using var battle = TankField.Begin("FireTank", out var driver, out var tank, isDriven: true);
        // Wall and tower are built on the server and on the driver's peer, since the tank's place
        // is checked on both and each needs the same obstacles.
        foreach (var peer in new Action<Action>[] { static build => build(), driver.Do })
            peer(() =>
            {
                // Half way to where it lands, not to where it is sent: for the order of 30 m the
                // wall stands at 5.95 m, so that it still lies under the leap.
                Play.Place(new SceneObject("wall", at: new(0, 1.5f, end / 2)) { new BoxCollider { Size = new(8, 3, 0.4f) } });
                if (rise > 0)
                    Play.Place(new SceneObject("tower", at: new(0, rise / 2, distance + 1)) { new BoxCollider { Size = new(6, rise, 6) } });
            });
        driver.Do(() =>
        {
            BaseTankBody.SetTankIfOpenReverseMode(TankType.FireTank, true);
            var goal = new Vector3(0, rise, distance);
            // It looks straight down on the goal, so the middle of the screen, which the skill is
            // given, means just that place.
            Play.Place(new SceneObject("camera", at: goal + new Vector3(0, 20, 0), turn: new(90, 0, 0)) { new Camera() });
            Scene.Find<FireTank>()!.ActivateFirstSkill(Screen.Size / 2);
        });
        var (highest, leaps) = (0f, 0);
        for (var i = 0; i < 120; i++)
        {
            var before = driver.Do(Place);
            battle.Frames();
            // A leap here is a jolt of over 1 m in one frame. At 10.6 m/s the tank covers only
            // about 0.2 m over the ground in that time, so a jolt means that the driver's copy was
            // set elsewhere.
            leaps += Vector3.Distance(driver.Do(Place), before) > 1 ? 1 : 0;
            highest = Math.Max(highest, driver.Do(Place).Y);
        }
        Assert.That(highest, Is.EqualTo(6).Within(0.3f));
        Assert.That(driver.Do(Place), Is.EqualTo(new Vector3(0, rise, end)).Using<Vector3>(static (one, other) => Vector3.Distance(one, other) < 0.7f));
        // Forward.Z is 1 or -1 as the goal lies ahead or behind. For -8 it must have turned round,
        // although reverse mode is on.
        Assert.That(driver.Do(static () => Scene.Find<FireTank>()!.Object.Forward.Z), Is.EqualTo(MathF.Sign(end)).Within(0.02f));
        Assert.That(leaps, Is.Zero, "the server believes him");
        Assert.That(Vector3.Distance(tank.Object.Position, driver.Do(Place)), Is.LessThan(0.1f));

        // Looks in the scene of whichever peer calls it: bare it gives the server's tank, through
        // driver.Do the driver's.
        static Vector3 Place() => Scene.Find<FireTank>()!.Object.Position;
    }

    [GameTest]
    public void From_a_slope_it_gets_upright_in_the_air()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        Play.Place(new SceneObject("slope", turn: new(0, 0, 25)) { new BoxCollider { Size = new(8, 0.2f, 8) } });
        var tank = TankField.Put("FireTank", new(0, 0.6f, 0));
        Play.Place(new SceneObject("camera", at: new(0, 20, 9), turn: new(90, 0, 0)) { new Camera() });
        battle.Frames(50);
        // Makes sure that it really leans before the leap: on 25 degrees Up.Y is about 0.91.
        // Otherwise the check in the air would prove nothing.
        Assert.That(tank.Object.Up.Y, Is.LessThan(0.95f));
        tank.Skills[0].Use(Screen.Size / 2);
        battle.Frames(54);
        // Still above the ground, so it was not the landing that set it upright. The 0.985 below
        // allows for a lean of some 10 degrees.
        Assert.That(tank.Object.Position.Y, Is.GreaterThan(1));
        Assert.That(tank.Object.Up.Y, Is.GreaterThan(0.985f));
        Assert.That(tank.RigidBody!.AngularVelocity.Length(), Is.LessThan(0.4f));
    }

    [GameTest]
    public void On_the_moon_its_wings_rest([Values] bool isMoon)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        if (isMoon)
            World.Gravity = World.MoonGravity;
        var tank = TankField.Put("FireTank");
        Play.Place(new SceneObject("camera", at: new(0, 20, 0), turn: new(90, 0, 0)) { new Camera() });
        battle.Frames(5);
        tank.Skills[0].Use(default);
        battle.Frames(5);
        // On the moon the cooldown must be finished and not enabled, as the skill did not start;
        // elsewhere it must be enabled and running.
        Assert.That((tank.Skills[0].Cooldown.Enable, tank.Skills[0].Cooldown.FinishedCD), Is.EqualTo((!isMoon, isMoon)), "what does nothing costs no pause");
    }

    /// <summary>Each time with half of what the table says. They end beside and behind him, and beyond 3.4 m before his mouth.</summary>
    [GameTest]
    public void Its_flames_burn_enemies_twice_a_second()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var tank = TankField.Put("FireTank");
        var hits = new Dictionary<string, List<int>>();
        Put("near", new(0, 0, 3.2f));
        Put("friend", new(0, 0, 5), team: 1);
        Put("beside", new(2.6f, 0, 3));
        Put("behind", new(0, 0, -3));
        Put("far", new(0, 0, 6.6f));
        battle.Frames(20);
        tank.Skills[1].SetLevel(0);
        tank.Skills[1].Use(default);
        battle.Frames(Opening - 2);
        Assert.That(hits["near"], Is.Empty, "the jaw is still opening");
        // Ends 60 frames into the flames. They burn every 25 frames, at 0, 25 and 50, which makes
        // three hits.
        battle.Frames(2 + 60);
        Assert.That(hits["near"], Is.EqualTo(new[] { 150, 150, 150 }), "1.2 s in the flames");
        battle.Frames(Breath);
        // The flames have ended by now. In 190 frames the hits fall at 0, 25 and so on up to 175,
        // which makes eight.
        Assert.That(hits["near"], Has.Count.EqualTo(8));
        Assert.That(hits.Where(static one => one.Value.Count > 0).Select(static one => one.Key), Is.EqualTo(new[] { "near" }));

        NetTankBody Put(string name, Vector3 at, int team = 2)
        {
            var target = TankField.Put("E1", at, team, isPlayer: false);
            // The list is there from the start, so a target that is never hit still has an empty
            // one to check.
            hits[name] = [];
            target.onGotDamageInfo += info => hits[name].Add(info.reduceHp);
            return target;
        }
    }

    /// <param name="after">Frames from the order: the jaw is still opening, or the flames are out.</param>
    [GameTest]
    public void Its_death_and_water_put_the_fire_out([Values] bool dies, [Values(10, Opening + 20)] int after)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var (tank, target) = (TankField.Put("FireTank"), TankField.Put("E1", new(0, 0, 3.2f), team: 2, isPlayer: false));
        var fire = Scene.Find<FireTankTurret>()!.fireSystemController;
        tank.Skills[1].Use(default);
        battle.Frames(after);
        // Proves that the case is what it claims: after 10 frames there is neither fire nor
        // damage, after 50 there are both.
        Assert.That((fire.IsBurning, target.hp < target.maxHp), Is.EqualTo((after > Opening, after > Opening)));
        if (dies)
            tank.SerApplyDead(DeadType.DamageDead);
        else
            tank.OnGetInWater();
        // Read after the fire was stopped, so that what burned before does not count.
        var hp = target.hp;
        battle.Frames(Breath);
        Assert.That((fire.IsBurning, target.hp), Is.EqualTo((false, hp)));
        // Without this the second order could fail just because the skill is still cooling down.
        // If the order were taken, the cooldown would run again and the last check would fail.
        tank.Skills[1].Cooldown.FinishCDImmediately();
        tank.Skills[1].Use(default);
        battle.Frames(5);
        Assert.That(tank.Skills[1].Cooldown.FinishedCD, Is.True, "nor does it begin now");
    }

    [GameTest]
    public void Who_joins_while_it_breathes_fire_sees_the_flames_and_their_end()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        TankField.Put("FireTank").Skills[1].Use(default);
        battle.Frames(Opening + 50);
        var guest = battle.Join();
        battle.Frames(20);
        Assert.That((IsBurning(), guest.Do(IsBurning)), Is.EqualTo((true, true)));
        // The waits add up to 30 + 50 + 20 + 130 = 230 frames, 10 more than the flames last.
        battle.Frames(Breath - 60);
        Assert.That((IsBurning(), guest.Do(IsBurning)), Is.EqualTo((false, false)));

        static bool IsBurning() => Scene.Find<FireTankTurret>()!.fireSystemController.IsBurning;
    }
}

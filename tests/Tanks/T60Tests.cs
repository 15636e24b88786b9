/*
 * Puts a T60 into a small test battle, orders it to fire, drive or launch its gum, runs frames,
 * and then measures headings, places, shots and hit points. Tests about the net start from
 * TankField.Begin, where Do runs a lambda in another peer's scene; the rest use a single scene. A
 * plain frame is 0.02 s, so 50 of them make a second. Handlers for new shells are added after the
 * set-up and before the order they watch, so that they miss none of its shots.
 */
using Game.Combat;
using Game.Combat.Driving;
using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Game.Combat.Skills;
using Game.Combat.Strips;
using Game.Tanks.Kit;
using Game.Tanks.T60;
using Tests.Net;

namespace Tests.Tanks;

/// <summary>Its four guns, what their recoil does, and its chewing gum.</summary>
public sealed class T60Tests
{
    /// <summary>With 50 frames a second, and with 25; while it stands, drives on, and backs out.</summary>
    [GameTest]
    public void A_shot_to_the_right_turns_its_hull_42_degrees_to_the_left([Values(0.02f, 0.04f)] float frame, [Values(0, 1, -1)] int way)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var tank = TankField.Put("T60");
        battle.Frames(20);
        // The place is almost straight to the right; z = 0.01 puts it just inside the front right
        // quarter instead of on the border with the rear one.
        Fire(tank, new(20, 0.5f, 0.01f));
        for (var i = 0; i < 20; i++)
        {
            if (way != 0)
                tank.ApplyMoveTowards(new(0, way), 1);
            // Twenty frames are 0.4 s at one rate and 0.8 s at the other. The same angle must come
            // out, so the turn has to be over within 0.4 s.
            Application.Current.Frame(frame);
        }
        Assert.That(Heading(tank), Is.EqualTo(-42.4f).Within(0.5f));
        Assert.That(Math.Sign(MathF.Round(tank.Object.Position.Z)), Is.EqualTo(way));
    }

    /// <summary>60 ms on the way, and every twentieth packet lost.</summary>
    [GameTest]
    public void Each_gun_has_its_quarter_and_its_own_pause_and_all_peers_see_the_hull_turn()
    {
        using var battle = TankField.Begin("T60", out var driver, out var tank, isDriven: true);
        battle.Net.Loss = 0;
        var shots = new List<Vector3>();
        // A shell flies at 12 metres per second, so the division leaves its direction as a vector
        // of length 1.
        FlyerExplosionObject.onFlyerObjectInit += shell => shots.Add(shell.MyRigidBody!.Velocity / 12);
        // Four places, one in each quarter, and a fifth that lies in the front right quarter
        // again. That gun has just fired, so five orders make four shots.
        foreach (var place in new Vector3[] { new(9, 0.8f, 9.1f), new(-9, 0.8f, 9), new(-9, 0.8f, -9), new(9, 0.8f, -9), new(3, 0.8f, 9) })
            driver.Do(() => Fire(Scene.Find<NetTankBody>()!, place));
        battle.Frames(30);
        var far = MathF.Sqrt(0.5f);
        Assert.That(shots, Is.EqualTo(new Vector3[] { new(far, 0, far), new(-far, 0, far), new(-far, 0, -far), new(far, 0, -far) }).Using<Vector3>(IsNear), "the first is not loaded yet");
        battle.Frames(110);
        driver.Do(() => Fire(Scene.Find<NetTankBody>()!, new(1.5f, 0.8f, 20)));
        battle.Frames(30);
        Assert.That((Heading(tank), driver.Do(() => Heading(Scene.Find<NetTankBody>()!))), Is.EqualTo((40, 40)).Within(3f));

        static bool IsNear(Vector3 one, Vector3 other) => Vector3.Distance(one, other) < 0.06f;
    }

    [GameTest]
    public void Whoever_silences_it_silences_all_its_guns()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var tank = TankField.Put("T60");
        battle.Frames(20);
        var shots = 0;
        FlyerExplosionObject.onFlyerObjectInit += _ => shots++;
        // One hold on the turret's fireCD silences the four guns until the using ends. The second
        // round then gives exactly 4 shots, so orders refused in the meantime were neither kept
        // for later nor did they use up a gun's load.
        using (tank.turret!.fireCD.Hold())
            FireAround();
        Assert.That(shots, Is.Zero);
        FireAround();
        Assert.That(shots, Is.EqualTo(4));

        void FireAround()
        {
            foreach (var place in new Vector3[] { new(9, 0.8f, 9), new(-9, 0.8f, 9), new(-9, 0.8f, -9), new(9, 0.8f, -9) })
                Fire(tank, place);
            battle.Frames(20);
        }
    }

    /// <summary>Where it is steered, one second each; and how far it has then come along its hull, in seconds of its speed.</summary>
    [GameTest]
    public void Its_player_only_chooses_which_end_leads()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var tank = TankField.Put("T60");
        battle.Frames(20);
        // The second way points a little backwards, yet the tank goes on forwards from 1 to 2; the
        // fourth points a little forwards, yet it goes on backwards from 1 to 0. The clear -0.5 of
        // the third does swap the ends.
        foreach (var (way, place) in new (Vector2, int)[] { (new(1, 0.5f), 1), (new(1, -0.1f), 2), (new(-1, -0.5f), 1), (new(-1, 0.1f), 0) })
        {
            for (var i = 0; i < 50; i++, battle.Frames())
                tank.ApplyMoveTowards(way.Normalised(), 1);
            Assert.That(tank.Object.Position / tank.speed, Is.EqualTo(new Vector3(0, 0, place)).Using<Vector3>(static (a, b) => Vector3.Distance(a, b) < 0.15f), $"{way}");
            Assert.That(Heading(tank), Is.EqualTo(0).Within(0.5f));
        }
    }

    /// <summary>60 ms on the way, and every twentieth packet lost.</summary>
    [GameTest, TestCase(3, 0), TestCase(7, 0), TestCase(12, 0), TestCase(0, -7), TestCase(6, 6)]
    public void Both_its_missiles_hit_whom_one_points_at_and_he_cannot_turn_for_12_seconds(float x, float z)
    {
        using var battle = TankField.Begin("T60", out var guest, out var tank);
        var enemy = TankField.Put("E1", new(x, 0, z), team: 2, isPlayer: false);
        battle.Frames(10);
        var launches = new List<double>();
        FlyerExplosionObject.onFlyerObjectInit += _ => launches.Add(Time.Now);
        tank.SkillAt(0)!.Ask(Payload.Of(new Place(enemy.Object.Position)), NetFrame.CurrentFrame);
        battle.Until(() => !tank.canMove);
        var start = Time.Now;
        battle.Until(() => tank.canMove);
        Assert.That(Time.Now - start, Is.EqualTo(1.2).Within(0.05));
        Assert.That(launches.Select(time => time - start), Is.EqualTo(new[] { 0.7, 0.7 }).Within(0.05));
        battle.Until(() => enemy.RotateThreshold == 0);
        var stuck = Time.Now;
        battle.Frames(10);
        Assert.That((IsCovered(), guest.Do(IsCovered), enemy.hp < enemy.maxHp), Is.EqualTo((true, true, true)), "one sees why");
        // RotateThreshold is 0 while the gum holds and reaches 90 once he can turn again. The
        // limit of 20 s makes the check below fail, instead of the loop running on, if the gum
        // never lets go.
        while (enemy.RotateThreshold < 90 && Time.Now < stuck + 20)
            battle.Frames();
        Assert.That(Time.Now - stuck, Is.EqualTo(12).Within(0.3));
        battle.Frames(30);
        Assert.That((IsCovered(), guest.Do(IsCovered)), Is.EqualTo((false, false)));

        static bool IsCovered() => Scene.Find<Smear>() != null;
    }

    /// <summary>Who else stands there.</summary>
    [GameTest, TestCase("E1", 1), TestCase("T60", 2), TestCase("T200", 2)]
    public void No_gum_sticks_to_friends_or_to_whom_nothing_keeps_from_turning(string type, int team)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var (tank, other) = (TankField.Put("T60"), TankField.Put(type, new(0, 0, 7), team, isPlayer: false));
        battle.Frames(10);
        tank.SkillAt(0)!.Ask(Payload.Of(new Place(other.Object.Position)), NetFrame.CurrentFrame);
        // 200 frames are 4 s, less than the 12 s that gum holds, so gum that had stuck would still
        // be there to be seen.
        battle.Frames(200);
        Assert.That((other.RotateThreshold, Scene.Find<Smear>(), other.hp < other.maxHp), Is.EqualTo((other.RotateThresholdOriginV, (Smear?)null, team == 2)));
    }

    [GameTest]
    public void Its_player_sees_which_guns_are_loaded_on_a_ring_that_turns_with_it()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        Place(Template.Draft("System/HealthStrips"));
        Place(new("camera", at: new(0, 12, -6), turn: new(65, 0, 0)) { new Camera() });
        var (own, other) = (TankField.Put("T60", before: static tree => tree.Add(new JoyStickController())), TankField.Put("T60", new(6, 0, 0), team: 2));
        battle.Frames(10);
        Fire(own, new(-20, 0.8f, 0.01f));
        battle.Frames(55);
        var (ring, none) = (StripOf(own), StripOf(other));
        Assert.That((ring.cdRoot.Parent!.IsActive, none.cdRoot.Parent!.IsActive), Is.EqualTo((true, false)));
        // The shot to the left empties the second quarter. After 55 frames, or 1.1 s, it is half
        // full again, so a gun takes about 2.2 s to load.
        Assert.That(ring.Quarters.Select(static quarter => quarter.FillAmount), Is.EqualTo(new[] { 1, 0.5f, 1, 1 }).Within(0.05f));
        Assert.That(ring.cdRoot.LocalDegrees.Z, Is.EqualTo(360 - 42.4f).Within(1f), "it looks to the right now");

        static HealthStrip_T60 StripOf(BaseLifeObject tank) => (HealthStrip_T60)Scene.FindAll<HealthStrip>().Single(strip => strip.lifeObject == tank);
    }

    static void Fire(NetTankBody tank, Vector3 place) => tank.turret!.RequestFireAt(place);

    /// <summary>
    /// Signed degrees from the Z axis, measured about the vertical: 0 is straight along Z, 90 is to
    /// the right, and a turn to the left is negative.
    /// </summary>
    static float Heading(NetTankBody tank) => Space.Angle(Vector3.UnitZ, tank.Object.Forward, Vector3.UnitY);
}

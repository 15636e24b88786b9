/*
 * Plays the two skills of the SpaceTank in whole battles: the first changes places with a target,
 * the second lays a bomb. A test puts tanks into a field, lets frames pass until the skill is
 * ready, gives the order, runs on and compares places and health. The exchange is asked for in two
 * ways: Use starts from a spot on the screen and so needs a camera, while Order names the target
 * by its net id and skips the aiming. What runs inside Do sees the scene of that peer, what runs
 * outside it that of the server.
 */
using Game.Combat;
using Game.Combat.Driving;
using Game.Combat.Frames;
using Game.Combat.Skills;
using Game.Combat.Surroundings;
using Game.Tanks.E10;
using Game.Tanks.SpaceTank;
using Tests.Net;

namespace Tests.Tanks;

/// <summary>With whom the Saucer changes places, and what its bomb does.</summary>
public sealed class SpaceTankTests
{
    /// <summary>Frames after which it may.</summary>
    const int Settled = 260;

    /// <summary>Both are driven by players, on the way; 60 ms on the line, and every twentieth packet lost.</summary>
    [GameTest]
    public void Each_stands_in_the_others_place_on_all_peers_and_nobody_is_put_back()
    {
        using var battle = new TestBattle("Tests/Game_OL_Field");
        var (driver, victim, guest) = (battle.Join(), battle.Join(), battle.Join());
        // The enemy starts some 15 m away, far outside the 3 m that the wait after the order takes
        // for an arrival, so that wait cannot end before the change.
        var (saucer, enemy) = (TankField.Put("SpaceTank"), TankField.Put("E10", new(3, 0, 15), team: 2));
        Network.SetPlayer(Network.Clients[0], saucer.Object);
        Network.SetPlayer(Network.Clients[1], enemy.Object);
        (battle.Net.Delay, battle.Net.Loss) = (3, 0.05);
        // 260 frames of 20 ms are 5.2 s, just past the five seconds in which the skill refuses.
        battle.Frames(Settled);
        Drive(30);
        // Both places are noted on the server before the order goes out, since a tank's goal is
        // where the other was then, not where it has driven to since.
        var (own, other) = (saucer.Object.Position, enemy.Object.Position);
        driver.Do(() => Tank<SpaceTank>().SkillAt(0)!.Ask(Payload.Of(new ExchangeCommand { targetNetId = enemy.Net.Id }), NetFrame.TurretDelayedFrame));
        battle.Until(() => Vector3.Distance(saucer.Object.Position, other) < 3);
        // Both drive on straight after the change, so a peer that still reckoned from the old
        // place would give itself away. The 100 idle frames let the peers come to rest before they
        // are compared.
        Drive(10);
        battle.Frames(100);
        var places = (saucer.Object.Position, enemy.Object.Position);
        Assert.That((Vector3.Distance(places.Item1, other), Vector3.Distance(places.Item2, own)), Is.LessThan((4f, 4f)));
        // The peers are held against the server. The errors of both tanks are added, and the sum
        // must stay under 0.2 m.
        foreach (var peer in new[] { driver, victim, guest })
            Assert.That(peer.Do(static () => (Tank<SpaceTank>().Object.Position, Tank<E10Tank>().Object.Position)), Is.EqualTo(places)
                .Using<(Vector3, Vector3)>(static (a, b) => Vector3.Distance(a.Item1, b.Item1) + Vector3.Distance(a.Item2, b.Item2) < 0.2f));

        // Moves both tanks from the peers of their own players, in opposite directions, with one
        // order to each before each frame.
        void Drive(int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                driver.Do(static () => Tank<SpaceTank>().ApplyMoveTowards(Vector2.UnitX, 1));
                victim.Do(static () => Tank<E10Tank>().ApplyMoveTowards(-Vector2.UnitX, 1));
                battle.Frames();
            }
        }
    }

    /// <summary>Metres ahead, and how high he stands.</summary>
    [GameTest]
    [TestCase("E1", 2, 24, 0, true)]
    [TestCase("E1", 2, 24, 12, true, TestName = "Heights do not count")]
    [TestCase("E1", 2, 28, 0, false, TestName = "Too far away")]
    [TestCase("E1", 1, 10, 0, false, TestName = "A friend")]
    [TestCase("T100", 2, 10, 0, false, TestName = "A battleship")]
    public void The_server_believes_nobody(string type, int team, float ahead, float height, bool isAllowed)
    {
        using var battle = new TestBattle("Tests/Game_OL_Field");
        // A tank in the air would fall during the wait, so one with a height gets a hill: for 12 m
        // the box has its middle at 11.5 and its top at 12. It is then 26.8 m away as the crow
        // flies, beyond the 26 m that another test finds too far, and yet allowed, because the 24
        // m on the flat decide.
        var (saucer, other) = (TankField.Put("SpaceTank"), TankField.Put(type, new(0, height, ahead), team, isPlayer: false));
        if (height > 0)
            Scene.Active.Add(new SceneObject("hill", at: new(0, height - 0.5f, ahead)) { new BoxCollider { Size = new(6, 1, 6) } });
        battle.Frames(Settled);
        Order(saucer, other.Net.Id);
        battle.Frames(20);
        // A refused order must leave the skill ready as well as the saucer in its place; an
        // allowed one starts the pause.
        Assert.That((saucer.Object.Position.Z > 1, saucer.SkillAt(0)!.Cooldown.FinishedCD), Is.EqualTo((isAllowed, !isAllowed)));
    }

    /// <summary>Metres beside somebody at which its driver points.</summary>
    [GameTest, TestCase(4.9f, true), TestCase(5.1f, false)]
    public void It_means_whoever_is_near_to_where_its_driver_points(float aside, bool isMeant)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var (saucer, near, _) = (TankField.Put("SpaceTank"), TankField.Put("E1", new(0, 0, 9), team: 2, isPlayer: false), TankField.Put("E1", new(0, 0, 20), team: 2, isPlayer: false));
        // The camera looks straight down, so the middle of the screen means the ground right below
        // it, 4.9 or 5.1 m from the nearer enemy. The limit lies between the two. The other enemy
        // is more than 11 m off and must not be taken instead.
        Place(new("camera", at: new(aside, 12, 9), turn: new(90, 0, 0)) { new Camera() });
        battle.Frames(100);
        saucer.SkillAt(0)!.Use(Screen.Size / 2);
        battle.Frames(20);
        Assert.That(saucer.Object.Position.Z, Is.EqualTo(0).Within(0.1f), "not in the first five seconds");
        // With the 120 frames already gone this makes 280, or 5.6 s. The early try has cost
        // nothing, as the second one works.
        battle.Frames(Settled - 100);
        saucer.SkillAt(0)!.Use(Screen.Size / 2);
        battle.Frames(20);
        Assert.That((saucer.Object.Position.Z, near.Object.Position.Z), Is.EqualTo(isMeant ? (9f, 0f) : (0f, 9f)).Within(0.1f));
    }

    /// <summary>Metres to him. He can still come nearer, so one sees whom one means; but not that there is nothing to be had yet.</summary>
    [GameTest, TestCase(24, true), TestCase(26, false)]
    public void A_mark_lies_under_whom_it_means_and_is_grey_if_he_is_too_far_away(float ahead, bool isInReach)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var (saucer, enemy) = (TankField.Put("SpaceTank"), TankField.Put("E1", new(0, 0, ahead), team: 2, isPlayer: false));
        BaseCampObject.localCampObject = saucer;
        saucer.turret!.Object.Add(new TapTurretController());
        // The camera points 3 m beside the enemy, within the 5 m that count as meaning him. A mark
        // within 0.1 m of him has therefore gone to the target and not to the spot pointed at.
        Place(new("camera", at: enemy.Object.Position + new Vector3(3, 20, 0), turn: new(90, 0, 0)) { new Camera() });
        var mark = Scene.Find<MarkController>()!;
        InputDevices.PointAt(Screen.Size / 2);
        battle.Frames(100);
        Assert.That(mark.render.IsActive, Is.False, "not in the first five seconds");
        battle.Frames(Settled - 100);
        Assert.That((mark.render.IsActive, Vector3.Distance(mark.Object.Position, enemy.Object.Position) < 0.1f), Is.EqualTo((true, true)));
        var color = mark.render.Get<ModelView>().Color;
        // Equal parts of red, green and blue make a grey, whatever its brightness.
        Assert.That(color.R == color.G && color.G == color.B, Is.EqualTo(!isInReach));
        saucer.SkillAt(0)!.Use(Screen.Size / 2);
        battle.Frames(20);
        // Once the exchange is done the skill pauses and the mark goes; if he was out of reach
        // nothing is used up and the mark stays.
        Assert.That((saucer.Object.Position.Z > 1, mark.render.IsActive), Is.EqualTo((isInReach, !isInReach)));
    }

    /// <summary>Each looks where it has looked, but stands on its tracks.</summary>
    [GameTest]
    public void Who_comes_to_a_slope_stands_as_the_slope_does()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var (saucer, enemy) = (TankField.Put("SpaceTank"), TankField.Put("E1", new(0, 3, 12), team: 2, isPlayer: false));
        Scene.Active.Add(new SceneObject("slope", at: new(0, 1, 12), turn: new(-20, 0, 0)) { new BoxCollider { Size = new(8, 1, 8), Friction = 1 } });
        battle.Frames(Settled);
        // The enemy was dropped from 3 m and has come to rest by now, so its upward direction is
        // that of a tank standing on the slope.
        var lean = enemy.Object.Up;
        Order(saucer, enemy.Net.Id);
        battle.Until(() => saucer.Object.Position.Z > 6);
        Assert.That(Space.Angle(saucer.Object.Up, lean), Is.LessThan(3));
        // The enemy now has the flat ground where the saucer stood: it is upright again and still
        // looks along Z.
        Assert.That((enemy.Object.Up.Y, enemy.Object.Forward.Z), Is.EqualTo((1f, 1f)).Within(0.01f));
    }

    /// <summary>Online, nobody else would know of the crate.</summary>
    [GameTest, TestCase("Tests/Game_SA_Field", true), TestCase("Tests/Game_OL_Field", false)]
    public void Who_plays_alone_can_take_the_place_of_a_crate(string scene, bool isPossible)
    {
        using var battle = new TestBattle(scene);
        var saucer = TankField.Put("SpaceTank");
        var crate = Scene.Active.Add(new SceneObject("crate", at: new(2, 0.5f, 8)) { new Body(), new BoxCollider(), new SceneRigidObject() });
        Place(new("camera", at: new(2, 12, 8), turn: new(90, 0, 0)) { new Camera() });
        battle.Frames(Settled);
        saucer.SkillAt(0)!.Use(Screen.Size / 2);
        battle.Frames(30);
        Assert.That((saucer.Object.Position.Z, crate.Position.Z), Is.EqualTo(isPossible ? (8f, 0f) : (0f, 8f)).Within(0.1f));
        // Heights are not exchanged, whether it works or not: the crate's position is half a metre
        // above the ground and the saucer's is on it, so swapping them would sink the crate.
        Assert.That((saucer.Object.Position.Y, crate.Position.Y), Is.EqualTo((0f, 0.5f)).Within(0.05f));
    }

    [GameTest]
    public void Its_bomb_spins_for_three_seconds_and_hurts_who_is_near()
    {
        using var battle = TankField.Begin("SpaceTank", out var guest, out var saucer);
        var enemy = TankField.Put("E1", new(3.5f, 0, -2), team: 2, isPlayer: false);
        battle.Frames(20);
        saucer.SkillAt(1)!.Ask(Payload.Of(new Nothing()), NetFrame.CurrentFrame);
        // The pattern does not match while there is no bomb, so this waits until one lies there.
        // Bomb may be used from here on.
        battle.Until(static () => Scene.Find<SpaceBomb>() is { Exploded: false });
        var start = Time.Now;
        for (var i = 0; i < 50; i++)
        {
            saucer.ApplyMoveTowards(-Vector2.UnitY, 1); // it backs into it
            battle.Frames();
        }
        // One second has gone by, and touching the bomb has set it off neither on the server nor
        // at the guest.
        Assert.That((Bomb().Exploded, guest.Do(static () => Bomb().Exploded)), Is.EqualTo((false, false)));
        battle.Until(static () => Bomb().Exploded);
        // The tolerance is three frames of 20 ms.
        Assert.That(Time.Now - start, Is.EqualTo(3).Within(0.06));
        // Whoever laid the bomb and stays near is hurt like the enemy.
        Assert.That((enemy.hp < enemy.maxHp, saucer.hp < saucer.maxHp), Is.EqualTo((true, true)));
    }

    [GameTest]
    public void Whoever_is_put_into_its_place_finds_the_bomb()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var (saucer, enemy) = (TankField.Put("SpaceTank"), TankField.Put("E1", new(0, 0, 14), team: 2, isPlayer: false));
        battle.Frames(Settled);
        saucer.SkillAt(1)!.Ask(Payload.Of(new Nothing()), NetFrame.CurrentFrame);
        battle.Frames(10);
        Order(saucer, enemy.Net.Id);
        // The 4 s outlast the bomb's three. By then the enemy stands where it was laid, and the
        // saucer is 14 m away and unhurt.
        battle.Frames(200);
        Assert.That((enemy.hp < enemy.maxHp, saucer.hp), Is.EqualTo((true, saucer.maxHp)));
    }

    static void Order(NetTankBody saucer, uint target) => saucer.SkillAt(0)!.Ask(Payload.Of(new ExchangeCommand { targetNetId = target }), NetFrame.TurretDelayedFrame);

    /// <summary>
    /// Gives the first tank of that type, which is enough as the test that uses it has one of each.
    /// </summary>
    static T Tank<T>() where T : NetTankBody => Scene.Find<T>()!;

    static SpaceBomb Bomb() => Scene.Find<SpaceBomb>()!;
}

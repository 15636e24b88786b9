/*
 * Tests what a laser beam does to what it meets: it burns lives, turns back at mirrors, bends in
 * water, breaks props and missiles, and sets off light triggers. Beam makes a laser that looks
 * along z, Target and Wall make what it hits, and OpenLaser starts it; the effects come while
 * frames run. Tests that count harm run in a TestBattle, while those on the shape of the beam read
 * the drawn lines through Parts. The laser turret is tested through the beam it makes itself.
 */
using Game.Battle.Arenas.Sandpit;
using Game.Combat;
using Game.Combat.Lasers;
using Game.Combat.Missiles;
using Game.Combat.Projectiles;
using Tests.Combat.Turrets;
using Tests.Net;

namespace Tests.Combat.Lasers;

public class LaserTests
{
    const int Damage = 100;

    [GameTest]
    public void A_beam_burns_its_target_at_once_and_then_twice_a_second_until_it_ends()
    {
        using var battle = new TestBattle();
        var target = Target(at: new(0, 0, 5));
        var (beam, states) = (Beam(source: null), "");
        beam.onLaserStartOrFinished += isOpen => states += isOpen ? "open " : "over ";
        beam.OpenLaser();
        battle.Frames(2);
        Assert.That(Lost(target), Is.EqualTo(1));
        battle.Frames(22);
        Assert.That(Lost(target), Is.EqualTo(1));
        // Burns come 25 frames apart. Over these 224 frames an open beam would burn about nine
        // times, so six means that it closed by itself.
        battle.Frames(200);
        Assert.That((Lost(target), beam.IsOpen, states), Is.EqualTo((6, false, "open over ")));
        // Shorter than the half second between burns, so it burns once; other tests use this to
        // count single hits.
        beam.OpenLaser(0.1f);
        battle.Frames(20);
        Assert.That(Lost(target), Is.EqualTo(7), "who opens it again burns at once again");
    }

    /// <summary>He stands so near that the barrel reaches into them.</summary>
    [GameTest]
    public void Nobody_burns_through_what_he_stands_before()
    {
        using var battle = new TestBattle();
        // With a depth of 1, the near one spans z from 0.7 to 1.7, so the beam starting at z = 1
        // begins inside him and must still hit him, not the far one.
        var (own, near, far) = (Target(at: default, team: 1), Target(at: new(0, 0, 1.2f)), Target(at: new(0, 0, 9)));
        var beam = Beam(own.Object);
        beam.Object.SetParent(own.Object);
        beam.Object.LocalPosition = new(0, 0, 1);
        beam.OpenLaser(0.1f);
        battle.Frames(20);
        Assert.That((Lost(own), Lost(near), Lost(far)), Is.EqualTo((0, 1, 0)));
    }

    [GameTest]
    [TestCase("stone", "", 0, 0)]
    [TestCase("mirror", "Reflector", 1, 0)]
    [TestCase("AegisShieldCollider", "Reflector", 1, 1, TestName = "What_a_shield_sends_back_spares_no_friends")]
    public void A_mirror_sends_a_beam_back_at_whose_it_is(string name, string tag, int ownHits, int allyHits)
    {
        using var battle = new TestBattle();
        var own = Target(at: default, team: 1);
        var ally = Target(at: new(6, 0, 0), team: 1);
        var beam = Beam(own.Object);
        Place(Wall(name, new(0, 0, 10), tag));
        beam.OpenLaser(0.1f);
        battle.Frames(20);
        Assert.That(Lost(own), Is.EqualTo(ownHits));

        // The wall's face is at z = 9.5, so a beam meeting it at x = 3 comes back to x = 6, where
        // the friend stands.
        beam.Object.LocalRotation = Space.Look(new(3, 0, 9.5f)); // to the friend, by way of the wall
        beam.OpenLaser(0.1f);
        battle.Frames(20);
        Assert.That(Lost(ally), Is.EqualTo(allyHits));
    }

    [GameTest]
    [TestCase(1, false)]
    [TestCase(2, true)]
    public void Missiles_of_the_enemy_can_be_shot_down(int team, bool isDown)
    {
        using var battle = new TestBattle("Tests/Range");
        var (own, other) = (Target(at: new(0, 0, -2), team: 1), Target(at: new(9, 0, 0), team));
        var missile = Template.Make("1ExplosionObjects/4GuidedMissileType/SGM").Get<HomingMissile>();
        missile.InitMissile(new(-2, 0, 8), Vector3.UnitX * 3, new(20, 0, 8));
        missile.damageSource = other.Object;
        Beam(own.Object).OpenLaser();
        battle.Frames(60);
        // A missile that is shot down ends where it crosses the beam, at x = 0; a friendly one
        // flies on.
        Assert.That((missile.Exploded, missile.Object.Position.X), isDown ? Is.EqualTo((true, 0)).Within(0.3f) : Is.EqualTo((false, 4)).Within(1));
    }

    [GameTest]
    [TestCase("Props/Crate"), TestCase("Props/Snowman"), TestCase("Arenas/SandWall")]
    public void A_beam_breaks_what_shells_break(string prop)
    {
        using var battle = new TestBattle("Tests/Range");
        Place(new("ground", at: new(0, -0.5f, 0)) { new BoxCollider { Size = new(50, 1, 50) } });
        var thing = Template.Make(prop, at: new(0, 0, 5)).Get<ExplosionObject>();
        var beam = Beam(source: null);
        beam.Object.Position = new(0, 0.5f, 0);
        beam.OpenLaser();
        // Less than the 25 frames between burns, so a single burn must do, even for the sand wall
        // that counts its hits.
        battle.Frames(20);
        Assert.That(thing is SandWall wall ? wall.Suffered == SandWall.Hits : thing.Exploded);
    }

    [GameTest]
    public void Between_two_mirrors_a_beam_ends_after_eight_parts()
    {
        Screen.Size = Screen.UsualSize;
        Place(Wall("mirror", new(0, 0, 3), "Reflector"));
        Place(Wall("mirror", new(0, 0, -3), "Reflector"));
        var beam = Beam(source: null);
        // Tilted by 10 degrees, the beam drifts about 0.9 along the mirrors with each crossing.
        // After eight parts it is 6.6 out, well within their 15, so the limit ends it and not the
        // edge.
        beam.Object.LocalRotation = Space.Turn(0, 10);
        Open(beam);
        Assert.That(Parts().Count(), Is.EqualTo(8));
    }

    [GameTest]
    public void A_beam_breaks_where_it_enters_water()
    {
        Screen.Size = Screen.UsualSize;
        Place(new("water", at: new(0, -2, 0), layer: Layer.Water, tag: "Water") { new BoxCollider { Size = new(40, 2, 40), IsTrigger = true } });
        Place(new("ground", at: new(0, -3, 0)) { new BoxCollider { Size = new(40, 2, 40) } });
        var beam = Beam(source: null);
        beam.Object.LocalRotation = Space.Turn(45, 0);
        Open(beam);
        // Parts sorts by falling end height, so the last is the piece that reaches deepest.
        var end = Parts().Last().Points[1];
        // The beam enters at (0, -1, 1) under 45 degrees. By the law of refraction the sine
        // becomes 0.707 / 1.3333 = 0.53, an angle of 32 degrees, so one unit deeper, on the
        // ground, it is 0.63 further: z = 1.63 instead of 2.
        Assert.That(Vector3.Distance(end, new(0, -2, 1 + MathF.Tan(MathF.Asin(MathF.Sqrt(0.5f) / 1.3333f)))), Is.LessThan(0.03f), $"it ends at {end}");
    }

    [GameTest]
    public void On_a_client_a_beam_sets_off_what_waits_for_light_but_hurts_nobody()
    {
        using var battle = new TestBattle();
        var client = battle.Join();
        Network.Spawn(Template.Make("Tests/LaserTarget", at: new(0, 0, 5)));
        battle.Frames(5);
        client.Do(() =>
        {
            var lit = 0;
            var trigger = new LaserTrigger();
            trigger.events += () => lit++;
            var lamp = Wall("lamp", new(0, 0, 10), "LaserTrigger");
            lamp.Add(trigger);
            Place(lamp);
            Open(Beam(source: null));
            var target = Scene.Find<TestLife>()!;
            Assert.That((target.hp, lit), Is.EqualTo((target.maxHp, 0)), "the target stands in front of it");
            // Out of the way of the beam, which then reaches the lamp and sets it off once a
            // frame.
            target.Object.Position += new Vector3(5, 0, 0);
            Frames(3);
            Assert.That(lit, Is.EqualTo(3));
        });
    }

    [GameTest]
    public void A_laser_turret_launches_nothing_but_burns_where_it_looks()
    {
        using var battle = new TestBattle();
        var turret = TurretStand.Put(new Lantern { netTurret = new TurretStand(), shellDamage = { damage = 50, damageMulti = 3 } });
        var target = Target(at: new(8, 0, 0));
        Frames();
        turret.FireAt(target.Center);
        AssertJournal("show");
        // The beam opens here, and its one burn takes 50 times 3.
        turret.TurretFX(target.Center);
        Frames(3);
        Assert.That(target.maxHp - target.hp, Is.EqualTo(150));
        turret.shellType = ExplosionObjectType.HUNTER_L;
        turret.TurretFX(target.Center);
        Frames(2);
        // Single also proves that the laser of the former type is gone.
        Assert.That(turret.Object.FindAllBelow<LaserShell>().Single().MyExplosionObjectType, Is.EqualTo(ExplosionObjectType.HUNTER_L));
        turret.OnDead();
        Frames(2);
        Assert.That(turret.laser!.IsOpen, Is.False);
    }

    static TestLife Target(Vector3 at, int team = 0)
    {
        var life = TestLife.Spawn(team, at);
        life.Object.Add(new Body { HasGravity = false });
        life.Object.Add(new BoxCollider { Size = new(1, 2, 1) });
        return life;
    }

    /// <summary>
    /// Counts whole burns of 100 each; a smaller loss comes out as 0.
    /// </summary>
    static int Lost(BaseLifeObject life) => (life.maxHp - life.hp) / Damage;

    static SceneObject Wall(string name, Vector3 at, string tag) => new(name, at, tag: tag) { new BoxCollider { Size = new(30, 3, 1) } };

    /// <summary>One that looks forwards.</summary>
    static LaserShell Beam(SceneObject? source)
    {
        var beam = Template.Make("1ExplosionObjects/5LaserType/SL").Get<LaserShell>();
        beam.InitDamageSource(Damage, source);
        return beam;
    }

    static void Open(LaserShell beam)
    {
        beam.OpenLaser();
        Frames(2);
    }

    /// <summary>The straight lines that are seen, each once.</summary>
    static IEnumerable<Line> Parts() => Line.All.ToArray().DistinctBy(line => (line.Points[0], line.Points[1])).OrderBy(line => -line.Points[1].Y);

    sealed class Lantern : LaserTurret;
}

/// <summary>
/// Spawned by its template's name, so that the client gets a target of its own to find.
/// </summary>
[Resource("Tests/LaserTarget")]
sealed class LaserTargetTemplate : Template
{
    protected override SceneObject Build(string name) => new(name) { new NetObject(), new TestLife { invincible = false }, new Body { HasGravity = false }, new BoxCollider { Size = new(1, 2, 1) } };
}

/*
 * Checks how `Damage.Apply` spreads an explosion over lives, barrels and loose bodies. Each test
 * starts a battle with `Begin`, which also fixes the draws of chance, places targets along the X
 * axis with `Target`, and applies one `Damage`. Frames run between placing and applying where an
 * area is hit. The numbers rest on 3000 hit points, unless a test sets others, and on a default
 * damage of 1000.
 */
using Game.Battle;
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Projectiles;
using Game.Combat.Surroundings;
using Tests.Net;

namespace Tests.Combat;

public class AreaDamageTests
{
    /// <summary>
    /// Filled by `Apply` with the lives it has hurt. The tests that pass it expect the hits of
    /// their own explosion and nothing else.
    /// </summary>
    readonly List<BaseLifeObject> reached = [];

    [GameTest]
    public void An_explosion_hurts_all_in_range_that_nothing_protects()
    {
        using var battle = Begin();
        var direct = Target(0);
        var near = Target(2);
        var hidden = Target(-3);
        var far = Target(4.1f);
        Place(new("wall", at: new(-2, 0, 0)) { new BoxCollider { Size = new(0.2f, 4, 4) } });
        battle.Frames();
        new Damage { isAreaDamage = true, areaDamagePercent = 0.5f }.Apply(direct, null, reached);
        // The direct hit costs the full 1000 and the neighbour half of that. The third stands
        // behind the wall at -2, and the fourth is out of range at 4.1.
        Assert.That(new[] { direct, near, hidden, far }.Select(life => life.hp), Is.EqualTo(new[] { 2000, 2500, 3000, 3000 }));
        Assert.That(reached, Is.EqualTo(new[] { direct, near }));
    }

    [GameTest]
    public void It_bursts_where_its_shell_is_and_nowhere_without_a_place()
    {
        using var battle = Begin();
        var target = Target(0);
        battle.Frames();
        // There is no direct target here, so the place of the shell, 3 units away, is all the
        // explosion can start from.
        var damage = new Damage { isAreaDamage = true, holderTrans = Scene.Active.Add(new SceneObject("shell", at: new(3, 0.5f, 0))) };
        damage.Apply(null, null);
        Assert.That(target.hp, Is.EqualTo(2000));
        damage.holderTrans = null;
        damage.Apply(null, null);
        Assert.That(target.hp, Is.EqualTo(2000), "a shell that is nowhere does not burst at the origin");
    }

    [GameTest]
    public void A_repair_shell_helps_allies_and_hurts_enemies([Values] bool onlySelf)
    {
        using var battle = Begin();
        var (shooter, ally, enemy) = (Target(0, team: 1, hp: 1000), Target(2, team: 1, hp: 1000), Target(-2, team: 2, hp: 2000));
        battle.Frames();
        var damage = new Damage { isAreaDamage = true, addAllyHpPer = 0.1f, onlySelf_onAddAllyHp = onlySelf };
        damage.Apply(shooter, shooter.Object);
        // Allies gain 100 and the enemy loses the full 1000. With `onlySelf` the shooter still
        // gains, but the other ally does not.
        Assert.That((shooter.hp, ally.hp, enemy.hp), Is.EqualTo((1100, onlySelf ? 1000 : 1100, 1000)));
    }

    [GameTest]
    public void The_shooter_can_be_spared_and_live_on_what_others_lose()
    {
        using var battle = Begin();
        var (shooter, one, two) = (Target(0, hp: 1000), Target(2), Target(-2));
        battle.Frames();
        new Damage { damage = 400, isAreaDamage = true, dontHurtSelf = true, suckRate = 50 }.Apply(shooter, shooter.Object, reached);
        // Two victims lose 400 each, and half of those 800 goes to the shooter: 1000 + 400. The
        // spared shooter is not listed among the reached.
        Assert.That((shooter.hp, one.hp, two.hp, reached.Count), Is.EqualTo((1400, 2600, 2600, 2)));
    }

    [GameTest]
    public void What_is_added_for_one_hit_is_gone_after_it()
    {
        using var battle = Begin();
        var target = Target(0);
        var damage = new Damage { damage = 100, oneTimeExtra_damage = 100, oneTimeExtra_multi = 3 };
        damage.Apply(target, null);
        damage.Apply(target, null);
        // The extra is added before the multiplication: (100 + 100) * 3 = 600. The second call
        // does the plain 100.
        Assert.That(target.hp, Is.EqualTo(3000 - 600 - 100));
    }

    [GameTest]
    public void It_sets_off_barrels_and_throws_things_about()
    {
        using var battle = Begin();
        Place(new("game") { new NetObject(), new NetGameController() });
        var (target, tank) = (Target(0), new Body { HasGravity = false });
        target.Object.Add(tank);
        var barrels = new[] { 2f, -3, 4.5f }.Select(Barrel).ToArray();
        Place(new("wall", at: new(-1.5f, 0, 0)) { new BoxCollider { Size = new(0.2f, 4, 4) } });
        var crate = Scene.Active.Add(new SceneObject("crate", at: new(0, 0, 3)) { new Body(), new BoxCollider(), new SceneRigidObject() }).Get<Body>();
        battle.Frames();
        // The crate has been falling during the frames before, and that speed would mix with the
        // push of the blast.
        crate.Velocity = default;
        new Damage { isAreaDamage = true }.Apply(target, null);
        Assert.That(barrels.Select(barrel => barrel.Exploded), Is.EqualTo(new[] { true, false, false }), "near, behind a wall, and too far away");
        // The crate stands at +Z and is pushed further that way, while the tank in the centre is
        // thrown upwards.
        Assert.That((crate.Velocity.Z, tank.Velocity.Y), Is.EqualTo((3f, 7f)).Within(2f));
    }

    /// <summary>Nobody is lucky.</summary>
    static TestBattle Begin()
    {
        // Every draw gives the highest value, so the expected hit points can be exact.
        Chance.Source = () => 1;
        return new();
    }

    static TestLife Target(float x, int team = 0, int hp = 3000)
    {
        var life = TestLife.Spawn(team, at: new(x, 0, 0));
        life.hp = hp;
        return life;
    }

    static NetTriggerExplosionObject Barrel(float x)
    {
        // The same collider must be both a component of the object and the one the barrel refers
        // to.
        var box = new BoxCollider();
        return Scene.Active.Add(new SceneObject("barrel", at: new(x, 0.5f, 0)) { new NetObject(), box, new NetTriggerExplosionObject { colider = box } }).Get<NetTriggerExplosionObject>();
    }
}

/*
 * Checks what a blow hits at close quarters: enemies inside the detector's trigger box, blocks in
 * front of a fist, and tanks that push against a giant. MeleeHitDetector gathers whoever is in its
 * box while frames pass, so the tests let some pass after each move and only then strike. Block
 * stands in for a breakable wall and writes to the journal when it is punched.
 */
using Game.Combat.Damages;
using Game.Combat.Melee;
using Game.Combat.Projectiles;
using Game.Combat.Surroundings;
using Tests.Net;
using Tests.Tanks;
using static Tests.Combat.Missiles.MissileTests;

namespace Tests.Combat.Melee;

public class MeleeTests
{
    static readonly Damage Blow = new() { damage = 100, isRealDamage = true };

    [GameTest]
    public void A_blow_hits_each_enemy_in_reach_once_for_as_long_as_any_part_of_him_is_there()
    {
        using var battle = new TestBattle("Tests/Range");
        var (owner, friend, enemy, gone) = (Tank(default, team: 1), Tank(new(2.5f, 0, 3), team: 1), Tank(new(0, 0, 3), team: 2), Tank(new(-2.5f, 0, 3), team: 2));
        enemy.Object.Add(new SceneObject("mast", at: new(0, 0, 3)) { new BoxCollider() });
        // The box hangs on the owner and reaches from z = 1.5 to 4.5, wide enough for the three
        // tanks beside one another. The enemy's mast, at 6, is outside at first.
        var fist = new SceneObject("fist", at: new(0, 0, 3)) { new BoxCollider { Size = new(7, 1, 3), IsTrigger = true }, new MeleeHitDetector() };
        var detector = owner.Object.Add(fist).Get<MeleeHitDetector>();
        detector.InitMeleeDetector(owner);
        battle.Frames(3);
        Strike();
        Assert.That((owner.hp, friend.hp, enemy.hp, gone.hp), Is.EqualTo((3000, 3000, 2900, 2900)));

        // One who was in reach and is destroyed must not disturb the next blow.
        gone.Object.Destroy();
        enemy.Object.Position = new(0, 0, 0.2f); // his mast is still there
        // The reach now begins at 1.4, while the enemy's hull ends at 1.2 and his mast stands at
        // 3.2. His hull leaving must not strike him off the list.
        owner.Object.Position = new(0, 0, -0.1f);
        battle.Frames(3);
        Strike();
        Assert.That(enemy.hp, Is.EqualTo(2800));

        enemy.Object.Position = new(0, 0, 30);
        battle.Frames(3);
        Strike();
        Assert.That(enemy.hp, Is.EqualTo(2800));

        void Strike() => detector.ApplyDamage(Blow, owner.Object);
    }

    [GameTest]
    [TestCase(3, 1, false, "")]
    [TestCase(3, 2, false, "crack ")]
    [TestCase(1.5f, 1, false, "crack ")]
    [TestCase(1.5f, 1, true, "", TestName = "A_block_behind_something_that_can_move_is_safe")]
    public void A_blow_breaks_the_block_ahead(float distance, float scale, bool isCovered, string expected)
    {
        // The extra 0.5 puts the near face of the wall at distance. Block sits on the parent, so
        // it has to be found from the collider below it.
        Place(new("map") { new Block(), new("wall", at: new(0, 0, distance + 0.5f)) { new BoxCollider() } });
        if (isCovered)
            Place(new("crate", at: new(0, 0, 1)) { new Body(), new BoxCollider { Size = new(0.3f) } });
        // The box reaches 2 ahead, and 4 at scale 2: a wall at 3 is hit only by the larger fist.
        var fist = Place(new("fist", scale: new(scale)) { new BoxCollider { Center = new(0, 0, 1), Size = new(1, 1, 2), IsTrigger = true } });
        MeleeHitDetector.CheckHitBricks(fist.Get<BoxCollider>(), fist);
        AssertJournal(expected.Trim());
    }

    [GameTest]
    public void A_giant_hurts_whoever_pushes_against_it_but_its_wreck_does_not([Values("E100", "T101")] string type, [Values] bool isWreck)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var (giant, other) = (TankField.Put(type), TankField.Put("E1", new(0, 0, 4), team: 2));
        battle.Frames(10);
        if (isWreck)
            giant.SerApplyDead(DeadType.DamageDead);
        // The other starts 4 metres away and drives straight at the giant, so for most of this
        // time he is pressing against it.
        for (var frame = 0; frame < 100; frame++, battle.Frames())
            other.ApplyMoveTowards(-Vector2.UnitY, 1);
        Assert.That(other.hp == other.maxHp, Is.EqualTo(isWreck));
    }

    sealed class Block : Component, IConstruct_QuadObject
    {
        public void OnHitByShell(IShell shell, in Contact collision) { }
        public void OnHitByKongFuPunch(Hit hit) => Probe.Write("crack");
        public void OnHitByLaser(Hit hit, bool hasAP) { }
    }
}

/*
 * Checks in level E5_2 that a foe hit by a player who has been in the paint pool changes sides for
 * a while, and that the last foe does not. HitWithPaint fetches the paint and deals one point of
 * damage, so that the change comes from the paint and not from the harm. PaintThem is the same
 * trick as a tactic, which Tricks.Pays tries out in an explicit test.
 */
using Game.Battle.Chapters.E5;
using Game.Battle.Levels;
using Game.Combat;
using Game.Combat.Damages;
using static Tests.Battle.LevelPlay;

namespace Tests.Battle.Chapters;

public sealed class PaintShopTests
{
    const string Level = "Game_SA_E5_2";

    static NetTankBody Castle => Foes.Alive.First(static foe => foe.tankType == TankType.E100);
    static Vector3 Pool => Scene.Find<PaintPool>()!.Object.Position;

    static void HitWithPaint(NetTankBody foe)
    {
        // The frames after this let the pool act on the player before he hits; without them the
        // hit would come before the paint.
        Player.Object.Position = Pool;
        Frames(5);
        foe.SerAPI_ApplyDamage(new() { isRealDamage = true, damage = 1 }, Player.Object);
        Frames(5);
    }

    [GameTest]
    public void Whom_a_painted_shell_hits_fights_his_friends_until_it_has_run_off()
    {
        Enter(Level);
        var castle = Castle;
        // The same hit without paint comes first, to show that damage alone does not turn him.
        castle.SerAPI_ApplyDamage(new() { isRealDamage = true, damage = 1 }, Player.Object);
        Frames(5);
        Assert.That(Player.IsHostile(castle), "there was no paint yet");
        HitWithPaint(castle);
        Assert.That(Player.IsHostile(castle), Is.False);
        var friends = Foes.Alive.Where(foe => foe != castle).ToArray();
        Assert.That(friends.Select(castle.IsHostile), Is.All.True);
        Player.Injure(0);
        Frames(13 * Second);
        Assert.That(friends.Count(static friend => friend.hp <= 0), Is.GreaterThan(0), "he was worth the paint");
        Assert.That(Player.IsHostile(castle));
        Assert.That(friends.Where(static friend => friend.hp > 0).Select(castle.IsHostile), Is.All.False);
    }

    /// <summary>Nobody would be left whom the player could hurt.</summary>
    [GameTest]
    public void The_last_one_stays_red()
    {
        Enter(Level);
        foreach (var foe in Foes.Alive.Where(static foe => foe.tankType != TankType.E100).ToArray())
            foe.SerApplyDead(DeadType.DamageDead);
        HitWithPaint(Castle);
        Assert.That(Player.IsHostile(Castle));
    }

    [Explicit, GameTest]
    public void It_pays_to_paint_the_castle() => Tricks.Pays(Level, PaintThem, runs: 5);

    /// <summary>He fetches new paint as soon as he has none, and paints the castle before all others.</summary>
    static bool PaintThem(NetTankBody tank)
    {
        var foes = Foes.Alive.ToArray();
        var red = foes.Where(static foe => foe.Object.Find<Turncoat>() == null).ToArray();
        Scene.Find<TestPlayer>()!.Spares = foe => red.Length > 0 && foe.Object.Find<Turncoat>() != null;
        // One foe has to stay red, hence more than one. The pattern also matches a tank with no
        // WetPaint at all, not just one whose paint is used up.
        return red.Length > 1 && tank.Object.Find<WetPaint>() is not { Left: > 0 } && Tricks.Drive(tank, Pool);
    }
}

/*
 * Tests the torch whose light burns by the clock and is turned by mirrors, and the mirror's effect
 * on shells. Stand puts a torch and a mirror in place, and has to be run on each peer, since it
 * makes them locally. The times follow the shared frame count at 50 frames a second, so a late
 * client can agree with the others. Range supplies the firing for the shell test.
 */
using Game.Battlefield.Props;
using Game.Combat.Frames;
using Tests.Net;
using static Tests.Combat.Missiles.MissileTests;
using Range = Tests.Combat.Projectiles.Range;

namespace Tests.Battlefield.Props;

public sealed class TorchTests
{
    /// <summary>The victim stands where the beam only gets by way of a mirror.</summary>
    [GameTest]
    public void A_torch_burns_round_a_corner_for_three_of_five_seconds_as_all_see()
    {
        using var battle = new TestBattle("Tests/Range");
        var early = battle.Join();
        Stand();
        early.Do(Stand);
        var victim = Tank(new(0, 0, 8), team: 1);
        victim.armor = 0;
        // Frame 99 is the last before two seconds are up: the light is still out, but about to
        // come on.
        battle.Until(static () => NetFrame.CurrentFrame >= 2 * 50 - 1);
        Assert.That((victim.hp, IsOpen()), Is.EqualTo((victim.maxHp, false)));
        // The line at z 4 crosses the beam on its way from the mirror to the victim at z 8; the
        // one at z 12 lies behind him.
        Assert.That((IsBarred(z: 4), IsBarred(z: 12)), Is.EqualTo((true, false)), "the computer's drivers wait a moment before");
        // One hit of 150 each half second, counted from the moment the light comes on: one by 0.3
        // seconds, four more by 2.3, and one more by 3.8, as it goes out at 3. The next round
        // starts at 5 and has given two by 5.8.
        Assert.That((LossAfter(0.3f), IsOpen(), early.Do(IsOpen)), Is.EqualTo((150, true, true)));
        var late = battle.Join();
        late.Do(Stand);
        Assert.That((LossAfter(2), late.Do(IsOpen)), Is.EqualTo((4 * 150, true)));
        Assert.That((LossAfter(1.5f), IsOpen(), early.Do(IsOpen), late.Do(IsOpen)), Is.EqualTo((150, false, false, false)));
        Assert.That(IsBarred(z: 4), Is.False);
        Assert.That(LossAfter(2), Is.EqualTo(2 * 150));

        int LossAfter(float seconds)
        {
            var before = victim.hp;
            battle.Frames((int)(seconds * 50));
            return before - victim.hp;
        }
    }

    /// <summary>A torch burns through the whole battle.</summary>
    [GameTest]
    public void Who_stands_in_its_light_makes_no_garbage_on_the_server()
    {
        using var battle = new TestBattle("Tests/Range");
        Stand();
        // Keeps the victim in the beam for the whole measurement instead of letting him die in it.
        Tank(new(0, 0, 8), team: 1).invincible = true;
        // A full round goes by unmeasured, so that lists have grown and code has been compiled
        // before the count starts. The 250 frames counted then cover the light both on and off.
        battle.Frames(5 * 50);
        var dirty = Enumerable.Range(0, 5 * 50).Count(_ =>
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            battle.Frames(1);
            return GC.GetAllocatedBytesForCurrentThread() > before;
        });
        Assert.That(dirty, Is.LessThan(10), "now and then a list grows, or the runtime keeps something for itself");
    }

    [GameTest]
    public void A_mirror_turns_shells_too()
    {
        using var battle = Range.Begin();
        Template.Make("Props/Mirror/Slash", at: new(0, 0, 4));
        Range.Fire();
        battle.Frames(40);
        Assert.That(Vector3.Distance(Range.Shell.rigidBody!.Velocity, new(12, 0, 0)), Is.LessThan(0.01f));
    }

    static bool IsBarred(float z) => BunkerTurret.IsLightBetween(new(-3, 0, z), new(3, 0, z));

    /// <summary>
    /// Reads the scene of whoever runs it, so inside Do it tells what that client sees.
    /// </summary>
    static bool IsOpen() => Scene.Find<BunkerTurret>()!.turret!.laser!.IsOpen;

    static void Stand()
    {
        // The quarter turn points the torch along x at the mirror in the origin, which sends the
        // light up the z axis to the victim.
        Template.Make("Props/Torch", at: new(-8, 0, 0)).Rotation = Space.Turn(0, 90);
        Template.Make("Props/Mirror/Slash", at: default);
    }
}

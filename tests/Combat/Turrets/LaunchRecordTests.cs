/*
 * Pins down the size of the launch records, for ShellCommand byte by byte, and the frames in which
 * queued missile orders are announced.
 */
using Game.Combat.Frames;
using Game.Combat.Missiles;
using Game.Combat.Projectiles;
using Game.Combat.Turrets;
using Tests.Net;

namespace Tests.Combat.Turrets;

public class LaunchRecordTests
{
    [GameTest]
    public void A_launch_takes_no_more_bytes_than_it_needs()
    {
        var shell = Payload.Of(new ShellCommand(1, default, new(0, 0, 12)));
        // The number 1 in four bytes, lowest first, then 20 zero bytes for the empty vector and
        // the x and y of the next, then 12 as a float: 28 bytes in all.
        Assert.That(shell.Bytes.ToArray(), Is.EqualTo(Convert.FromHexString("01000000" + new string('0', 40) + "00004041")));
        Assert.That(Payload.Of(new BombCommand()).Bytes.Length, Is.EqualTo(28));
        Assert.That(Payload.Of(new MissileCommand()).Bytes.Length, Is.EqualTo(40));
        Assert.That(Payload.Of(new TurretCommand()).Bytes.Length, Is.EqualTo(16));
    }

    [GameTest]
    public void Missiles_hear_of_each_new_target_when_that_is_due_and_of_one_in_a_step()
    {
        using var battle = new TestBattle("Tests/Game_OL_Duel");
        var orders = Place(new("orders") { new RCMissileTriggerManager() }).Get<RCMissileTriggerManager>();
        var (start, tank) = (NetFrame.CurrentFrame, new PlainTank());
        RCMissileTriggerManager.OnMissileControlCommand += order => Probe.Write($"{order.frame - start}@{NetFrame.CurrentFrame - start}");
        // Given out of order and with a double. They are heard by due frame, and the second order
        // for frame 10 waits until 11.
        foreach (var frame in new[] { 10, 5, 10 })
            orders.SetRCTriggerCommand(default, start + frame, tank);
        battle.Frames(15);
        AssertJournal("5@5 10@10 10@11");
    }
}

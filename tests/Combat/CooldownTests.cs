/*
 * Covers the pause timers, from the plain TimeCD to the gun timer with a magazine or a drum. Some
 * tests let a TimeCDController in the scene drive the timers frame by frame, the others call
 * UpdateTime with round numbers and need no scene. Handlers write what they are told into the
 * shared list heard, so a test can check the order and number of notices as well as the final
 * state. The helpers Timer, Gun and Fire prepare the timers and take the shots.
 */
using Game.Combat.Cooldowns;

namespace Tests.Combat;

public class CooldownTests
{
    readonly List<object> heard = [];

    [GameTest]
    public void A_pause_runs_with_the_frames_of_its_scene()
    {
        var timer = new TimeCD { totalCDTime = 0.1f };
        timer.StartCoolDown();
        Frames(5);
        Assert.That(timer.cdTime, Is.EqualTo(0.1f), "nothing in the scene lets it run");
        Place(new("scene") { new TimeCDController() });
        Frames(4);
        // cdTime counts down while CDPercent counts up: four frames of 0.02 s use 0.08 of the 0.1
        // s, which is 0.8.
        Assert.That((timer.FinishedCD, timer.CDPercent), Is.EqualTo((false, 0.8f)).Within(0.01f));
        Frames(2);
        Assert.That((timer.FinishedCD, timer.cdTime, timer.CDPercent), Is.EqualTo((true, 0, 1)));
    }

    [GameTest]
    public void Timers_run_in_their_order_and_end_with_their_owner()
    {
        Place(new("scene") { new TimeCDController() });
        var (first, second) = (Timer("first"), Timer("second"));
        Forget();
        // The forgotten timer is collected here, which shows that the controller does not keep
        // timers alive. Whoever needs one must hold a reference to it.
        GC.Collect();
        Frames();
        Assert.That(heard, Is.EqualTo(new[] { "first", "second" }));
        // Without this the runtime could collect the two timers before the frame runs, as nothing
        // reads them later.
        GC.KeepAlive((first, second));

        // If this were inlined, the forgotten timer could stay reachable from the test's own stack
        // and survive the collection.
        [System.Runtime.CompilerServices.MethodImpl(System.Runtime.CompilerServices.MethodImplOptions.NoInlining)]
        void Forget() => Timer("forgotten");
    }

    [GameTest]
    public void One_that_fails_is_logged_and_the_others_run()
    {
        Place(new("scene") { new TimeCDController() });
        // The bad timer is made first and so has its turn first. The good one can only be heard if
        // the exception does not end the round.
        var (bad, good) = (new TimeCD(), Timer("good"));
        bad.AddBuffer(new Bomb());
        Frames();
        Assert.That(heard, Is.EqualTo(new[] { "good" }));
        AssertError("TimeCD", "boom");
        GC.KeepAlive((bad, good));
    }

    [GameTest]
    public void A_stopped_timer_is_neither_ready_nor_running()
    {
        var timer = new TimeCD { totalCDTime = 2 };
        timer.onCDFinished += finished => heard.Add(finished);
        timer.ResetAndStop();
        timer.UpdateTime(5);
        // Stopped means a full cdTime that does not move: five seconds pass and all 2 remain, yet
        // the timer is not ready.
        Assert.That((timer.FinishedCD, timer.cdTime), Is.EqualTo((false, 2)));
        timer.StartCoolDown();
        // A new length does not touch the pause that is running: it began with 2 seconds, so 5 are
        // enough to end it, although the total is now 7.
        timer.SetTotalCDTime(7);
        timer.UpdateTime(5);
        Assert.That((timer.FinishedCD, timer.cdTime, timer.CDPercent), Is.EqualTo((true, 0, 1)));
        timer.FinishCDImmediately();
        // The last true comes from FinishCDImmediately, which reports even though the pause is
        // already over.
        Assert.That(heard, Is.EqualTo(new[] { false, true, true }));
    }

    [GameTest]
    public void Whoever_forbids_a_timer_is_heard_once()
    {
        var (timer, ban) = (new TimeCD(), new NegativeCDBuffer());
        timer.onEnableStateChange += enabled => heard.Add(enabled);
        timer.AddBuffer(ban);
        // Adding the same buffer twice counts once, since a single RemoveBuffer takes it off
        // again.
        timer.AddBuffer(ban);
        var hold = timer.Hold();
        timer.RemoveBuffer(ban);
        Assert.That((timer.Enable, ban.owner), Is.EqualTo((false, timer)), "somebody still holds it");
        hold.Dispose();
        // Only the change itself is reported: false at the first ban, true when the last one is
        // gone, and nothing in between.
        Assert.That(heard, Is.EqualTo(new[] { false, true }));
    }

    [GameTest]
    public void A_magazine_is_loaded_when_it_is_empty()
    {
        var gun = Gun(shots: 3, loading: 4, isDrum: false);
        Fire(gun, 2);
        gun.UpdateTime(10);
        // One shot is left, so ten seconds load nothing. A magazine starts loading only when it is
        // empty.
        Assert.That((gun.shotNumber, gun.FinishedCD), Is.EqualTo((1, true)));
        // One shot more than there is: the count stops at 0 and the surplus call is not reported.
        Fire(gun, 2);
        Assert.That((gun.shotNumber, gun.chargeTime), Is.EqualTo((0, 4)));
        gun.UpdateTime(3);
        Assert.That((gun.FinishedCD, gun.CDPercent), Is.EqualTo((false, 0.75f)));
        gun.UpdateTime(1);
        Assert.That((gun.FinishedCD, gun.CDPercent), Is.EqualTo((true, 1)));
        Assert.That(heard, Is.EqualTo(new[] { 2, 1, 0, 3 }));
    }

    [GameTest]
    public void A_drum_gets_its_shots_back_one_by_one()
    {
        var gun = Gun(shots: 3, loading: 4, isDrum: true);
        Fire(gun, 1);
        gun.UpdateTime(1);
        Fire(gun, 1);
        Assert.That(gun.chargeTime, Is.EqualTo(3), "the second shot does not set the loading back");
        gun.UpdateTime(3);
        // The shot is back after the 3 seconds that were left, and loading starts again at the
        // full 4 for the next one.
        Assert.That((gun.shotNumber, gun.chargeTime), Is.EqualTo((2, 4)));
        gun.UpdateTime(4);
        // The drum is full after the call before, so this one must neither add a fourth shot nor
        // start another loading.
        gun.UpdateTime(4);
        Assert.That((gun.shotNumber, gun.chargeTime), Is.EqualTo((3, 0)));
        Assert.That(heard, Is.EqualTo(new[] { 2, 1, 2, 3 }));
    }

    [GameTest]
    public void A_gun_without_a_magazine_loads_in_its_pause()
    {
        // SetMagCDTimeAndCount is not called, so only the ordinary pause of 3 seconds applies.
        var gun = new MagTimeCD();
        gun.SetTotalCDTime(3);
        gun.StartCoolDown();
        gun.UpdateTime(2.9f);
        Assert.That(gun.FinishedCD, Is.False);
        gun.UpdateTime(0.2f);
        Assert.That(gun.FinishedCD, Is.True);
    }

    [GameTest]
    public void A_gun_that_is_made_ready_can_fire_at_once([Values] bool isDrum)
    {
        var gun = Gun(shots: 2, loading: 4, isDrum);
        Fire(gun, 2);
        gun.FinishCDImmediately();
        Assert.That((gun.FinishedCD, gun.shotNumber, gun.chargeTime), Is.EqualTo((true, 2, 0)));
        // The magazine is already full, so this call adds no second 2 to the list.
        gun.FinishCDImmediately();
        Assert.That(heard, Is.EqualTo(new[] { 1, 0, 2 }));
    }

    TimeCD Timer(string name)
    {
        var timer = new TimeCD { totalCDTime = 0.001f };
        timer.onCDFinished += finished => heard.Add(name);
        timer.StartCoolDown();
        // Starting the timer already calls the handler, so the list is emptied here to leave only
        // what happens later.
        heard.Clear();
        return timer;
    }

    MagTimeCD Gun(int shots, float loading, bool isDrum)
    {
        var gun = new MagTimeCD { totalCDTime = 0.5f, isDumMag = isDrum };
        gun.SetMagCDTimeAndCount(shots, loading);
        // Attached after the magazine is filled, so the filling is not among the numbers heard.
        gun.onShotsNumberChanged += count => heard.Add(count);
        return gun;
    }

    static void Fire(MagTimeCD gun, int times)
    {
        // No time passes between these shots. StartCoolDown takes a shot even while the pause is
        // running, so a caller has to ask FinishedCD for itself.
        for (var i = 0; i < times; i++)
            gun.StartCoolDown();
    }

    sealed class Bomb : BaseCDBuffer
    {
        public override void UpdateBuff(float dt) => throw new InvalidOperationException("boom");
    }
}

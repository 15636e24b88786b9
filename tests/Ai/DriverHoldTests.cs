/*
 * Checks that holds and rousings on a computer driver are counted by their holders. Hold and Rouse
 * each return something to dispose, and the state lasts until the last of them is given back.
 * Begin sets up the battle for each test and hands out a driver that is already hunting, so that
 * standing still can only come from a hold.
 */
using Game.Ai;
using Game.Combat.Damages;
using Tests.Net;
using Tests.Tanks;

namespace Tests.Ai;

/// <summary>Many things keep the computer from driving for a while, and know nothing of each other.</summary>
public sealed class DriverHoldTests
{
    [GameTest]
    public void Who_is_held_by_two_wakes_when_the_last_lets_go()
    {
        using var battle = Begin(out var driver);
        driver.ShotIn = 0.3f;
        var (bubble, daze) = (driver.Hold(), driver.Hold());
        // A hold also drops the shot that was announced: ShotIn goes from 0.3 to null.
        Assert.That((driver.IsAwake, driver.IsContested, driver.ShotIn), Is.EqualTo((false, true, (float?)null)));
        var place = driver.Object.Position;
        bubble.Dispose();
        bubble.Dispose(); // what has been given back counts no more
        battle.Frames(2 * Second);
        // One of two holds is left. Had the second Dispose of the bubble counted, the driver would
        // be awake here and would have moved.
        Assert.That((driver.IsAwake, driver.IsContested, Vector3.Distance(driver.Object.Position, place)), Is.EqualTo((false, false, 0f)).Within(0.05f));
        daze.Dispose();
        battle.Frames(2 * Second);
        Assert.That((driver.IsAwake, Vector3.Distance(driver.Object.Position, place) > 1), Is.EqualTo((true, true)));
    }

    [GameTest]
    public void Nobody_who_lets_go_wakes_the_dead()
    {
        using var battle = Begin(out var driver);
        var daze = driver.Hold();
        // He dies while held, so giving back the last hold must not wake him.
        driver.TankBody!.SerApplyDead(DeadType.DamageDead);
        daze.Dispose();
        battle.Frames(5);
        Assert.That(driver.IsAwake, Is.False);
    }

    [GameTest]
    public void Who_is_roused_by_two_calms_down_when_both_have_done()
    {
        using var battle = Begin(out var driver);
        var (scout, lamp) = (driver.Rouse(), driver.Rouse());
        scout.Dispose();
        Assert.That(driver.IsRestless);
        lamp.Dispose();
        Assert.That(driver.IsRestless, Is.False);
    }

    /// <summary>He hunts a player who can't be hurt.</summary>
    static TestBattle Begin(out BTTankController driver)
    {
        var battle = new TestBattle("Tests/Game_SA_Arena");
        Arena.Build("............/............/............/............/............/............/............/............");
        // The 16 m between them give the driver room to move more than a metre once he wakes.
        TankField.Put("E1", new(8, 0, 0)).Injure(0);
        driver = Arena.Drive(BTAILevel.Chasing, new(-8, 0, 0)).Object.Get<BTTankController>();
        battle.Frames(5);
        return battle;
    }
}

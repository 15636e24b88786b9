/*
 * Has a driver hold his mouse on an enemy abreast of his E2, and checks on the server that one
 * salvo lands two hits.
 */
using Game.Combat;
using Game.Combat.Damages;

namespace Tests.Tanks;

public sealed class E2Tests
{
    /// <summary>The guns stand higher than hulls, and a turret that is seen from the side is slimmer than the room between them.</summary>
    [GameTest]
    public void Both_guns_hit_who_shows_his_side([Values(3, 4.5f, 7)] float distance)
    {
        using var battle = TankField.Begin("E2", out var driver, out var tank, isDriven: true);
        driver.Do(static () => Place(new("camera", at: new(0, 13, -6), turn: new(62, 0, 0)) { new Camera() }));
        // With so much health the enemy outlives the first hit and can take the second.
        TankField.Put("E2", new(distance, 0, 0), team: 2, isPlayer: false).hp = 100_000;
        battle.Frames(4 * Second);
        var hits = 0;
        BaseLifeObject.onGotDamageInfoGlobal += Count;
        // Runs until the server's gun is no longer loaded, which shows that it has fired. The
        // release after it keeps a second salvo from being counted.
        for (var frame = 0; tank.turret!.fireCD.FinishedCD; frame++, battle.Frames())
            driver.Do(() => HullGunTests.Hold(frame));
        driver.Do(static () => InputDevices.TouchUp(0, InputDevices.Pointer));
        battle.Frames(2 * Second);
        BaseLifeObject.onGotDamageInfoGlobal -= Count;
        Assert.That(hits, Is.EqualTo(2));

        void Count(HPModifyInfo info, BaseLifeObject victim, BaseLifeObject? attacker) => hits += victim != tank && attacker == tank ? 1 : 0;
    }
}

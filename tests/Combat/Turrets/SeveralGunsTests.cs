/*
 * Checks a turret with two guns, from the driver's request to what the peers see. GunFor picks a
 * gun by distance, PauseOf gives it a cooldown of its own, and the big gun turns first and
 * launches afterwards. TwoGuns writes the launch and the name of the gun that fires to Probe, and
 * Begin sets up the server, two clients and the tank for the tests.
 */
using Game.Combat.Cooldowns;
using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Game.Combat.Turrets;
using Tests.Net;

namespace Tests.Combat.Turrets;

public sealed class SeveralGunsTests
{
    /// <summary>
    /// With a reach of 10, Near belongs to the small gun, Far and Aside to the big one. Aside lies
    /// a quarter turn away.
    /// </summary>
    static readonly Vector3 Near = new(0, 0.5f, 5), Far = new(0, 0.5f, 20), Aside = new(20, 0.5f, 0);

    /// <summary>60 ms on the way.</summary>
    [GameTest]
    public void Each_gun_has_its_pause_and_all_peers_see_which_one_fires()
    {
        using var battle = Begin(out var driver, out var watcher);
        battle.Net.Delay = 3;
        battle.Frames(20);
        // The third order wants the big gun again 80 frames, or 1.6 seconds, after its first shot.
        // It loads for 9 seconds, so nothing comes of it.
        foreach (var target in new[] { Far, Near, Far })
        {
            driver.Do(() => Turret.RequestFireAt(target));
            battle.Frames(40);
        }
        AssertJournal("launch big small");
        foreach (var peer in new[] { driver, watcher })
            peer.Do(() => AssertJournal("big small"));
        Assert.That(driver.Do(() => (Turret.PauseOf(0).FinishedCD, Turret.PauseOf(1).FinishedCD)), Is.EqualTo((true, false)));
        battle.Until(() => driver.Do(() => Turret.PauseOf(1).FinishedCD));
        driver.Do(() => Turret.RequestFireAt(Far));
        battle.Frames(40);
        AssertJournal("launch big");
    }

    [GameTest]
    public void A_shot_that_waits_for_the_turret_is_fired_before_it_turns_elsewhere()
    {
        using var battle = Begin(out var driver, out _);
        // The turn takes 0.3 seconds, or 15 frames, so after 10 frames the shot is still waiting.
        Turret.FireAt(Aside, 1);
        battle.Frames(10);
        AssertJournal("");
        Assert.That(Turret.Object.Degrees.Y, Is.InRange(5, 85), "it is on its way");
        // The new order must not swallow the waiting one: the old shot leaves at once, the new one
        // after a turn of its own. Called on the turret directly, FireAt does not wait for the 9
        // seconds of loading.
        Turret.FireAt(Far, 1);
        battle.Frames(3);
        AssertJournal("launch big");
        battle.Frames(30);
        AssertJournal("launch big");
        driver.Do(() => AssertJournal("big big"));
    }

    [GameTest]
    public void Nobody_fires_a_gun_that_there_is_not()
    {
        using var battle = Begin(out var driver, out _);
        // Guns are numbered 0 and 1, so 2 is the first number too many; the last order is just
        // three raw bytes.
        foreach (var order in new[] { Payload.Of(new GunNumber(2)), Payload.Of(new GunNumber(255)), Payload.Of([1, 2, 3]) })
            driver.Do(() => Scene.Find<PlainTank>()!.CmdFireAt(Near, order));
        battle.Frames(10);
        AssertJournal("");
    }

    static TwoGuns Turret => Scene.Find<TwoGuns>()!;

    /// <summary>
    /// The driver owns the tank, and the caller has to dispose of the battle.
    /// </summary>
    static TestBattle Begin(out Peer driver, out Peer watcher)
    {
        var battle = new TestBattle("Tests/Game_OL_Duel");
        (driver, watcher) = (battle.Join(), battle.Join());
        Network.SetPlayer(Network.Clients[^2], Template.Make("Tests/TwoGunTank"));
        battle.Frames(10);
        return battle;
    }
}

/// <summary>A small gun for what is near, and a big one that is slow to turn.</summary>
sealed class TwoGuns : BaseTurret
{
    const float Turn = 0.3f, Reach = 10; // seconds, metres

    readonly MagTimeCD big = new() { totalCDTime = 9, chargerCDTime = 9 };

    public override int GunCount => 2;
    public override MagTimeCD PauseOf(int gun) => gun == 0 ? fireCD : big;
    /// <summary>
    /// Measures from the world's origin, which serves as the distance because the tank stands
    /// there.
    /// </summary>
    protected override int GunFor(Vector3 targetPos) => targetPos.Length() > Reach ? 1 : 0;

    public override void FireAt(Vector3 targetPos, int gun)
    {
        if (gun == 0)
            base.FireAt(targetPos, gun);
        else
            FireAfterTurn(targetPos, gun, Turn);
    }

    /// <summary>
    /// The shell leaves along the turret's forward direction and not towards targetPos, so it only
    /// goes the right way once the turn is over.
    /// </summary>
    protected override void Launch(Vector3 targetPos, int gun)
    {
        Probe.Write("launch");
        SetExplosionObjectCommand(ShellType, Payload.Of(new ShellCommand(NetFrame.CurrentFrame, Object.Position, Object.Forward * 12)), shellDamage);
    }

    protected override void TurretFX(Vector3 targetPos, int gun) => Probe.Write(gun == 0 ? "small" : "big");
}

[Resource("Tests/TwoGunTank")]
sealed class TwoGunTankTemplate : Template
{
    /// <summary>
    /// There is no gun or muzzle below the turret; Launch makes do with the turret's own position.
    /// </summary>
    protected override SceneObject Build(string name) => new(name, layer: Layer.Tank)
    {
        new NetObject(),
        new Body { Mass = 10 },
        new BoxCollider { Center = new(0, 0.3f, 0), Size = new(1.2f, 0.6f, 1.6f) },
        new PlainTank { invincible = false },
        new("turret", at: new(0, 0.6f, 0)) { new TwoGuns() },
    };
}

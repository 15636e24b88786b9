/*
 * Fires real shells and checks where they burst. Fire sets up the battle, the target and a tank
 * with the given turret, shoots once and returns the place of the burst, which the tests compare
 * with the tapped point or a wall.
 */
using Game.Combat.Projectiles;
using Game.Combat.Turrets;
using Tests.Net;

namespace Tests.Combat.Turrets;

/// <summary>Real shells fly to where they were aimed.</summary>
public class HitTests
{
    [GameTest]
    public void A_shell_hits_the_point_that_was_tapped([Values] bool isHeavy, [Values(3, 10, 20)] float distance, [Values(0.4f, 2)] float height)
    {
        var at = new Vector3(distance, height, 0);
        // It is only built here; Fire places it once the battle's scene exists.
        var target = new SceneObject("target", at) { new BoxCollider { Size = new(0.2f, 0.4f, 0.4f) } };
        Assert.That(Vector3.Distance(Fire(isHeavy ? new HeavyGun() : new BaseTurret(), at, target), at), Is.LessThan(0.4f));
    }

    [GameTest]
    public void Artillery_lobs_its_shells_onto_the_ground_that_was_tapped([Values(2, 5, 10, 15, 20)] float distance)
    {
        var at = new Vector3(distance, 0, 0);
        Assert.That(Vector3.Distance(Fire(new ArtilleryTurret(), at), at), Is.LessThan(0.4f));
    }

    [GameTest]
    public void Artillery_does_not_drop_its_shells_on_itself_if_the_target_is_too_high()
    {
        // Six metres up at a distance of three is steep, so the shell must come down well beyond,
        // past x = 5.
        var onTop = new Vector3(3, 6, 0);
        Assert.That(Fire(new ArtilleryTurret(), onTop).X, Is.GreaterThan(5));
    }

    [GameTest]
    public void A_barrel_that_reaches_through_a_wall_fires_at_the_wall()
    {
        // The wall reaches from 0.5 to 0.7, so a shell that bursts at its near side ends at x =
        // 0.5 or before.
        var wall = new SceneObject("wall", at: new(0.6f, 0, 0)) { new BoxCollider { Size = new(0.2f, 4, 4) } };
        Assert.That(Fire(new BaseTurret(), new(10, 0.5f, 0), wall).X, Is.LessThanOrEqualTo(0.5f));
    }

    /// <returns>Where its shell bursts.</returns>
    static Vector3 Fire(BaseTurret turret, Vector3 at, SceneObject? target = null)
    {
        using var battle = new TestBattle("Tests/Game_OL_Duel");
        if (target != null)
            Place(target);
        // Kinematic, so neither gravity nor a push moves the gun before or during the shot.
        var tank = new SceneObject("tank") { new NetObject(), new PlainTank(), new Body { IsKinematic = true } };
        TurretStand.Put(turret).Object.Position = new(0, 0.05f, 0);
        Place(tank);
        turret.Object.SetParent(tank);
        Network.Spawn(tank);
        battle.Frames(3);
        // Stays NaN until a shell bursts, so a missing burst is not mistaken for one at the
        // origin.
        var burst = new Vector3(float.NaN);
        CommandAbleExplosionObject.onCommandableObjectExplod += shell => burst = shell.Object.Position;
        // The turret was put under the tank by hand, so its link to the tank is set by hand too,
        // before it fires.
        turret.netTurret = turret.TankBody;
        turret.FireAt(at);
        battle.Frames(150);
        return burst;
    }

    sealed class HeavyGun : HeavyTurret;
}

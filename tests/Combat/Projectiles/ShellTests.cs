using Game.Battle.Frames;
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Projectiles;
using Tests.Net;

namespace Tests.Combat.Projectiles;

public class ShellTests
{
    [GameTest]
    public void A_shell_flies_to_its_target_and_hurts_it_once()
    {
        using var battle = new TestBattle("Tests/Range");
        var (shooter, target) = (Tank(0), Tank(6));
        battle.Frames(3);
        Fire(shooter);
        battle.Frames(20);
        var shell = FlyerExplosionObject.IShellPool.Single();
        Assert.That((target.hp, shell.Exploded), Is.EqualTo((3000, false)));
        Assert.That(shell.MyTransform.Position.Z, Is.EqualTo(12 * 0.02f * 20).Within(0.3f));
        battle.Frames(20);
        Assert.That((shooter.hp, target.hp, shell.IsIdle), Is.EqualTo((3000, 2500, true)));
    }

    static PlainTank Tank(float z)
    {
        var tank = new PlainTank { invincible = false, controledByPlayer = false };
        Scene.Active.Add(new SceneObject("tank", at: new(0, 0, z), layer: Layer.Tank) { new NetObject(), new Body { HasGravity = false }, new BoxCollider { Size = new(2, 1, 2) }, tank });
        Network.Spawn(tank.Object);
        return tank;
    }

    static void Fire(BaseLifeObject shooter) => NetTankShellManager.instance!.CreateExplosionObject(ExplosionObjectType.SS,
        Payload.Of(new ShellCommand(NetFrame.TurretDelayedFrame, shooter.Object.Position, shooter.Object.Forward * 12)), shooter.Object, new DamageInfo { damage = 500 });
}

[Resource("Tests/Range")]
sealed class RangeScene : Template
{
    protected override SceneObject Build(string name) => new(name) { new("battle") { new NetObject(), new NetFrame(), new NetTankShellManager() } };
}

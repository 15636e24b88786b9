using Game.Combat.Damages;
using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Tests.Net;

namespace Tests.Combat.Projectiles;

/// <summary>A place to fire at things. Nobody there is lucky.</summary>
static class Range
{
    public static TestBattle Begin(bool isHost = false)
    {
        Chance.Source = () => 1;
        return new("Tests/Range", isHost);
    }

    /// <summary>Something that can be hit, two metres wide.</summary>
    public static TestLife Target(float z, float x = 0)
    {
        var target = Template.Make("Tests/Target", at: new(x, 0, z));
        Network.Spawn(target);
        return target.Get<TestLife>();
    }

    /// <summary>Fires along z, half a metre above the ground.</summary>
    /// <param name="delay">Frames until it leaves.</param>
    public static void Fire(TestLife? shooter = null, ExplosionObjectType shell = ExplosionObjectType.SS, Vector3? from = null, Vector3? velocity = null, int delay = 0, DamageInfo? damage = null) =>
        NetTankShellManager.instance!.CreateExplosionObject(shell,
            Payload.Of(new ShellCommand(NetFrame.CurrentFrame + delay, from ?? (shooter?.Object.Position ?? default) + new Vector3(0, 0.5f, 0), velocity ?? new(0, 0, 12))),
            shooter?.Object, damage ?? new() { damage = 500 });

    /// <summary>The shell that this peer has known longest.</summary>
    public static BaseTankShell Shell => (BaseTankShell)FlyerExplosionObject.IShellPool[0];
}

[Resource("Tests/Range")]
sealed class RangeScene : Template
{
    protected override SceneObject Build(string name) => new(name) { new("battle") { new NetObject(), new NetFrame(), new NetTankShellManager() } };
}

[Resource("Tests/Target")]
sealed class RangeTarget : Template
{
    protected override SceneObject Build(string name) => new(name, layer: Layer.Tank)
    {
        new NetObject(), new Body { HasGravity = false }, new BoxCollider { Center = new(0, 0.5f, 0), Size = new(2, 1, 2) }, new TestLife { invincible = false, controledByPlayer = false },
    };
}

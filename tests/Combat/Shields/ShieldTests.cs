/*
 * Checks that a shield turns a shell back on server and client alike, and that a shell leaving
 * through it is told so once. Guarded spawns a tank from the template below, facing the sender,
 * with its shield 2 m in front. The server's result is the measure: whatever the client saw, its
 * shell has to join the server's.
 */
using Game.Combat.Projectiles.Special;
using Game.Tanks.AegisTank;
using Range = Tests.Combat.Projectiles.Range;

namespace Tests.Combat.Shields;

/// <summary>What all shields have in common: every peer turns its own shells, and the server is right.</summary>
public sealed class ShieldTests
{
    /// <summary>60 ms on the way, and every twentieth packet lost. A client may see the shield, or not, or see the shell burst before it.</summary>
    [GameTest]
    public void A_turned_shell_flies_back_to_its_sender_on_all_screens([Values] bool sees, [Values] bool bursts)
    {
        using var battle = Range.Begin();
        var client = battle.Join();
        (battle.Net.Delay, battle.Net.Loss) = (3, 0.05);
        var (sender, owner) = (Range.Target(0), Guarded(z: 12));
        battle.Frames(120); // until the clocks agree
        // This opens the server's shield only; the client opens its own below, or leaves it shut.
        owner.Object.FindBelow<AegisShieldCollider>()!.Open();
        client.Do(() =>
        {
            if (sees)
                Scene.Find<AegisShieldCollider>()!.Open();
            // The box exists only in the client's scene, at 8 and so in front of the shield at 10.
            // The client's shell bursts on it while the server's flies on.
            if (bursts)
                Place(new("ghost", at: new(0, 0, 8)) { new BoxCollider { Size = new(9, 9, 0.2f) } });
        });
        Range.Fire(sender);
        battle.Frames(42);
        client.Do(() =>
        {
            Assert.That(Range.Shell.Exploded, Is.EqualTo(bursts));
            Scene.Active.FindNamed("ghost")?.Destroy();
        });
        battle.Frames(8);
        Assert.That(Range.Shell.rigidBody!.Velocity.Z, Is.EqualTo(-12).Within(1e-3f));
        // The turned shell now counts as the owner's.
        Assert.That(Range.Shell.MyDamageSource, Is.EqualTo(owner.Object));
        battle.Frames(6);
        var there = client.Do(() => (Range.Shell.Exploded, Range.Shell.Object.Position.Z, Range.Shell.MyDamageSource == Scene.Find<PlainTank>()!.Object));
        // The client's shell has to be alive again, even if it had burst there, and within 1.3 m
        // of the server's.
        Assert.That(there, Is.EqualTo((false, Range.Shell.Object.Position.Z, true)).Within(1.3f));
        battle.Frames(30);
        Assert.That((sender.hp, owner.hp), Is.EqualTo((2500, owner.maxHp)));
        Assert.That(client.Do(() => Range.Shell.Exploded && Range.Shell.Object.Position.Z < 3));
    }

    /// <summary>Whose shell flies out is no matter; it must fly through, and not past.</summary>
    [GameTest, TestCase(0, true), TestCase(4, false)]
    public void A_shell_that_flies_out_through_it_is_told_once(float aside, bool gains)
    {
        using var battle = Range.Begin();
        var shield = Guarded(z: 12).Object.FindBelow<AegisShieldCollider>()!;
        shield.Open();
        // It starts at 10.8, behind the shield at 10, and flies outwards. The shield is 4.28 wide,
        // so it ends 2.14 from its middle: a shell 4 aside misses it.
        Range.Fire(shell: ExplosionObjectType.SHIELD_BOOST_S, from: new(aside, 0.5f, 10.8f), velocity: new(0, 0, -12));
        battle.Frames(10);
        var shell = (ShieldBoostShell)Range.Shell;
        Assert.That((shell.OnThroughTriggered, shell.damage.suckRate), Is.EqualTo((gains, gains ? 50 : 0)));
        // The 1 is a marker: a second telling would overwrite it.
        shell.damage.suckRate = 1;
        battle.Frames(10);
        Assert.That((shell.rigidBody!.Velocity.Z, shell.damage.suckRate), Is.EqualTo((-12f, 1)).Within(1e-3f), "it flies on, and nobody tells it again");
    }

    /// <summary>A tank that looks at who fires, 1 m behind its shield.</summary>
    static PlainTank Guarded(float z)
    {
        // The template is turned by 180 degrees, so the shield's local 2 lies at z - 2 in the
        // world: 10 for a tank at 12.
        var tree = Template.Make("Tests/Guarded", at: new(0, 0, z));
        Network.Spawn(tree);
        return tree.Get<PlainTank>();
    }
}

[Resource("Tests/Guarded")]
sealed class GuardedTank : Template
{
    /// <summary>
    /// The initializer runs from top to bottom, so ring and field must be created before the
    /// AegisShieldCollider that takes them.
    /// </summary>
    protected override SceneObject Build(string name) => new(name, turn: new(0, 180, 0), layer: Layer.Tank)
    {
        new NetObject(),
        new Body { IsKinematic = true },
        new BoxCollider { Center = new(0, 0.5f, 0), Size = new(2, 1, 2) },
        new PlainTank { invincible = false, controledByPlayer = false, teamID = 2 },
        new("AegisShieldCollider", at: new(0, 0.9f, 2), layer: Layer.ShellBound)
        {
            new BoxCollider { Size = new(4.28f, 1.82f, 0.2f), IsTrigger = true },
            new SoundSource().As(out var ring),
            new("field", out var field),
            new AegisShieldCollider { shieldMesh = field, reflectSound = ring },
        },
    };
}

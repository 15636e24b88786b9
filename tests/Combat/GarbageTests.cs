/*
 * Measures what a running battle allocates and what a battle server loads. The first test repeats
 * the same four seconds of driving and firing and counts the bytes of this thread; the second
 * starts a server scene and looks for interface parts.
 */
using Game.Account;
using Game.Battle;
using Game.Combat.Projectiles;
using Game.Combat.Turrets;
using Tests.Net;
using Tests.Tanks;

namespace Tests.Combat;

/// <summary>What goes on all the time in a battle leaves nothing behind that the runtime must stop the game for.</summary>
public class GarbageTests
{
    const int Rounds = 12;

    [GameTest]
    public void A_tank_that_drives_and_fires_makes_none()
    {
        Network.StartServer();
        Scene.Load("Tests/Game_SA_Field");
        Frames(2);
        Scene.Active.Add(new SceneObject("wall", at: new(0, 1, 12)) { new BoxCollider { Size = new(40, 4, 1) } });
        var tank = TankField.Put("E1");
        Frames(2);
        var (turret, bursts) = (tank.Object.FindBelow<BaseTurret>()!, 0);
        CommandAbleExplosionObject.onCommandableObjectExplod += _ => bursts++;
        var garbage = new List<long>();
        for (var round = 0; round < Rounds; round++)
        {
            var (burstsBefore, before) = (bursts, GC.GetAllocatedBytesForCurrentThread());
            for (var i = 0; i < 4 * Second; i++)
            {
                tank.ApplyMoveTowards(new(MathF.Sin(i / 20f), MathF.Cos(i / 20f)), 1);
                turret.RequestFireAt(new(0, 0.5f, 12));
                Frames();
            }
            // Read before the assertion below, whose own objects would otherwise count.
            garbage.Add(GC.GetAllocatedBytesForCurrentThread() - before);
            Assert.That(bursts, Is.GreaterThan(burstsBefore));
        }
        // One round of the twelve without a byte is enough, so early growth of lists does not fail
        // the test.
        Assert.That(garbage.Min(), Is.Zero, $"lists still grow in the first rounds: {string.Join(", ", garbage)}");
    }

    [GameTest]
    public void A_battle_server_makes_nothing_that_is_only_looked_at()
    {
        AppController.Type = ApplicationType.FightServer;
        new MemoryNet().Join();
        Scene.Load("ProvingGround");
        Frames(2 * Second);
        // Shows that the scene has really set itself up, so that finding no interface means
        // something.
        Assert.That(NetGameController.aiObjectPool, Is.Not.Empty);
        Assert.That(Scene.FindAll<UiComponent>(), Is.Empty);
    }
}

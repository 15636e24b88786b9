/*
 * Shoots at a sand wall with a target behind it, and checks on the server and for guests that the
 * second hit opens it and that it builds itself up later.
 */
using Game.Battle.Arenas.Sandpit;
using Game.Battlefield.Props;
using Tests.Net;
using static Tests.Devices.PickupTests;
using Range = Tests.Combat.Projectiles.Range;

namespace Tests.Battle.Arenas;

public sealed class SandWallTests
{
    /// <summary>The second shell opens it for everybody, also for who comes later, and a third one flies through.</summary>
    [GameTest]
    public void Two_shells_open_a_way_until_it_is_built_up_again()
    {
        using var battle = Range.Begin();
        var client = battle.Join();
        var wall = Put<SandWall>("Arenas/SandWall", new(0, 0, 8));
        var target = Range.Target(z: 14);
        battle.Frames(5);
        Shoot(battle);
        Assert.That((IsSolid(), client.Do(IsSolid), wall.Suffered), Is.EqualTo((true, true, 1)));
        Shoot(battle);
        Assert.That((IsSolid(), client.Do(IsSolid), battle.Join().Do(IsSolid)), Is.EqualTo((false, false, false)));
        Shoot(battle);
        Assert.That(target.hp, Is.LessThan(target.maxHp));

        // The wall would be rebuilt within these frames, but a tank standing in it holds that
        // back; once the tank has moved 9 metres off, 100 frames are enough.
        target.Object.Position = wall.Object.Position;
        battle.Frames(1700);
        Assert.That(IsSolid(), Is.False, "nobody is built in");
        target.Object.Position += new Vector3(0, 0, 9);
        battle.Frames(100);
        Assert.That((IsSolid(), client.Do(IsSolid), wall.Suffered), Is.EqualTo((true, true, 0)));
    }

    static void Shoot(TestBattle battle)
    {
        Range.Fire();
        battle.Frames(70);
    }

    /// <summary>
    /// Captures nothing, so the same check runs on the server and inside a guest's Do.
    /// </summary>
    static bool IsSolid() => Scene.Find<Obstacle>()!.Object.Find<Collider>()!.IsActive;
}

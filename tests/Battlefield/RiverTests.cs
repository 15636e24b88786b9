/*
 * Drives tanks over small drawn maps to check where water kills them and what keeps them out of
 * it. Each test builds a `BattleMap` from a picture, puts a `DrivingTank` on it, runs 200 frames
 * and judges by the death event or the place on the map. The two tests that drive push the tank
 * towards +X again before every frame.
 */
using Game.Battlefield.Scenery;
using Game.Combat.Damages;
using Tests.Combat;

namespace Tests.Battlefield;

public sealed class RiverTests
{
    [GameTest]
    [TestCase(0.7f, true), TestCase(1.6f, false)]
    public void Tanks_wade_through_pools_and_drown_in_rivers(float depth, bool lives)
    {
        var tank = new DrivingTank(new BattleMap("~~~~~\n~~~~~\n~~~~~") { WaterDepth = depth }, cell: 2);
        var drowned = false;
        tank.Body.onDead += death => drowned = death == DeadType.DrownDead;
        Frames(4 * 50);
        Assert.That(drowned, Is.Not.EqualTo(lives));
    }

    /// <summary>Who fights with his back to a river does not fall into it, neither from a high bank nor from a low one.</summary>
    [GameTest]
    [TestCase("11~~~\n11~~~\n11~~~", BattleMap.BlockHeight), TestCase("..~~~\n..~~~\n..~~~", 0)]
    public void A_kerb_keeps_tanks_from_a_river(string picture, float height)
    {
        var tank = new DrivingTank(new BattleMap(picture) { WaterDepth = 1.6f }, cell: 0);
        tank.Object.Position = tank.Object.Position with { Y = height };
        // The tank has just been set to the height of its bank, so speed gathered before that must
        // not count.
        tank.Body.RigidBody!.Velocity = default;
        for (var i = 0; i < 4 * 50; i++)
        {
            tank.Body.ApplyMoveTowards(new(1, 0), 1);
            Frames();
        }
        // Water begins with the third cell, so the tank must leave its own cell and stop within
        // the second.
        Assert.That(tank.OnMap.X, Is.InRange(BattleMap.CellSize, 2 * BattleMap.CellSize));
        Assert.That(tank.OnMap.Y, Is.EqualTo(height).Within(0.15f));
    }

    [GameTest]
    public void Over_a_bridge_one_comes_dry_to_the_other_side()
    {
        var tank = new DrivingTank(new BattleMap("1~~~1\n1~~~1\n1~~~1", ".....\n.===.\n.....") { WaterDepth = 1.6f }, cell: 0);
        tank.Object.Position = tank.Object.Position with { Y = BattleMap.BlockHeight };
        tank.Body.RigidBody!.Velocity = default;
        for (var i = 0; i < 4 * 50; i++)
        {
            tank.Body.ApplyMoveTowards(new(1, 0), 1);
            Frames();
            // Checked in every frame, because a dip halfway would not show at the end.
            Assert.That(tank.OnMap.Y, Is.EqualTo(BattleMap.BlockHeight).Within(0.15f));
        }
        Assert.That(tank.OnMap.X, Is.GreaterThan(4 * BattleMap.CellSize));
    }
}

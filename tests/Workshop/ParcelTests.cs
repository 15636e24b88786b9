/*
 * Enters small drawn battles and lets frames pass, to check what a map's header sets up: a parcel
 * on a conveyor, worn bricks and a health pack.
 */
using Game.Ai;
using Game.Combat;
using Game.Workshop.Blocks;
using Game.Workshop.Guards;
using static Tests.Workshop.BuiltBattle;

namespace Tests.Workshop;

public sealed class ParcelTests
{
    const string Belt = "SinglePlay; 1 = E1; r = conveyor; O = volatile_barrel: parcel/rrrrrrrrrr  O..1....../##########  ........../##########  ........../E########X  ..........";

    static NetTankBody Guard => Map.Things.OfType<Construct_Tank>().Single().SubNetObject!.Get<NetTankBody>();

    /// <summary>The guard is nearer, and the belt carries the parcel on while the shell flies.</summary>
    [GameTest]
    public void Who_fires_with_a_key_means_the_parcel_beside_an_enemy_and_one_is_enough()
    {
        Enter(Belt);
        var (guard, parcel) = (Guard, Map.Find(20).Single().SubNetObject!);
        guard.Object.Get<BTTankController>().Hold();
        guard.Object.Position = Map.TopOf(new(7, 0, 2));
        Player.Object.Position = Map.TopOf(new(5, 0, 0));
        Player.Object.Rotation = Quaternion.Identity;
        // Up to eight seconds pass frame by frame until the belt has brought the parcel within 3.5
        // of the guard. If the time runs out the shot is fired all the same, and the last check
        // tells.
        for (var left = 8 * Second; left > 0 && Vector3.Distance(parcel.Position, guard.Object.Position) > 3.5f; left--)
            Frames();
        InputDevices.Press(Key.Space);
        Frames(5);
        InputDevices.Release(Key.Space);
        Frames(3 * Second);
        Assert.That((guard.hp, Player.HPPercent), Is.EqualTo((0, 1f)));
    }

    [GameTest]
    public void A_map_says_how_worn_its_bricks_are()
    {
        Enter("SinglePlay; c = brick: 2002; d = brick: 9/E###X  ..cd.");
        // 2002 puts 2 on l0 and l3 and leaves the other two at 0; 9 yields no wear.
        Assert.That((Map.Blocks![new(2, 1, 0)].Wear, Map.Blocks[new(3, 1, 0)].Wear), Is.EqualTo((new QuadLife { l0 = 2, l3 = 2 }, default(QuadLife))));
    }

    /// <summary>Even if its map says that it is for all.</summary>
    [GameTest]
    public void A_plaster_mends_who_plays_alone_and_no_guard([Values] bool isPlayer)
    {
        Enter("SinglePlay; 1 = E1; + = health_pack: 0/E####X  ..+..1");
        Guard.Object.Get<BTTankController>().Hold();
        var tank = isPlayer ? Player : Guard;
        // Half of maxHp goes as real damage, so who is not mended stays near 0.5, under the limit
        // of 0.6, and who is mended gets back to 1.
        tank.SerAPI_ApplyDamage(new() { isRealDamage = true, damage = tank.maxHp / 2 }, null);
        tank.Object.Position = Map.TopOf(new(2, 0, 0));
        Frames(Second);
        Assert.That(tank.HPPercent, isPlayer ? Is.EqualTo(1) : Is.LessThan(0.6f));
    }
}

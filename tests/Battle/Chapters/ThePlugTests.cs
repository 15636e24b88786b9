/*
 * Tests a drain that pulls down whoever is near once its plug is shot. Hands enters the level and
 * fires at the plug, then the tests wait and look at who is gone, who is stuck and where the
 * player ends up. The last test compares whole fights with and without the trick.
 */
using Game.Battle.Chapters.E6;
using Game.Battle.Levels;
using Game.Combat;

namespace Tests.Battle.Chapters;

public sealed class ThePlugTests
{
    const string Level = "Game_SA_E6_1";

    static Plug Plug => Scene.Find<Plug>()!;

    /// <summary>From where one reaches the ball, and the water does not reach oneself.</summary>
    static Vector3 Safe => Plug.Object.Position + new Vector3(-3, 0, -7);

    [GameTest]
    public void Who_is_near_the_drain_goes_down_until_somebody_sticks_in_it()
    {
        var hands = new Hands(Level, seed: 1);
        // He has to stand there before he fires, or the water would take him too.
        hands.DriveTo(Safe);
        var enemies = Foes.Alive.Count();
        hands.ShootAt(Plug.Object.Position + new Vector3(0, 0.5f, 0));
        Assert.That(Plug.IsReady, Is.False);
        var fat = Array.Empty<NetTankBody>();
        // Looks every 0.1 s, for 6 s at most, for those held fast and dazzled. If nobody sticks,
        // the array stays empty and the next check fails.
        for (var i = 0; i < 60 && fat is []; i++)
        {
            hands.Wait(0.1f);
            fat = [.. Foes.Alive.Where(static foe => foe.RigidBody!.IsKinematic && foe.Object.Find<Dazzled>() != null)];
        }
        Assert.That(fat.Select(static foe => foe.tankType), Is.EqualTo(new[] { TankType.E10 }));
        hands.Wait(1);
        TestContext.Out.WriteLine($"{enemies - Foes.Alive.Count()} of {enemies} have gone down");
        // At least two must be gone: of 6 enemies, 4 may be left.
        Assert.That(Foes.Alive.Count(), Is.LessThan(enemies - 1));
        hands.Wait(8);
        Assert.That(fat[0].hp <= 0 || !fat[0].RigidBody!.IsKinematic, "he pops out");
    }

    /// <summary>However fat he is.</summary>
    [GameTest]
    public void The_player_goes_down_to_the_cube_and_comes_back([Values(TankType.E1, TankType.E10)] TankType tank)
    {
        // The tank must be owned and selected before Hands enters the level with it.
        PlayerData.Singleton.Add(new TankDataClass { tank_id = (int)tank, tank_level = 1 });
        LocalDBCtrl.SetSelectedTankType(tank);
        var hands = new Hands(Level, seed: 1);
        var player = (NetTankBody)BaseCampObject.localCampObject!;
        foreach (var foe in Foes.Alive.ToArray())
            foe.Object.Position += new Vector3(0, 0, 5);
        player.SerSetInvincible = true;
        // On the other side from where the foes were moved, so that he is the one at the drain.
        player.Object.Position = Plug.Drain.Position + new Vector3(0, 0, -3);
        hands.ShootAt(Plug.Object.Position + new Vector3(0, 0.5f, 0));
        hands.Wait(2);
        Assert.That(CubeBonus.gotCubeBonus);
        hands.Wait(4);
        Assert.That(player.hp, Is.GreaterThan(0));
        // A way to a place 6 m before the drain shows that he came out on ground from which he can
        // drive on. The path itself is thrown away.
        Assert.That(Game.Ai.Navigation.NavGround.instance!.FindPath(player.Object.Position, Plug.Drain.Position + new Vector3(0, 0, -6), []), $"{player.Object.Position}");
    }

    [Explicit, GameTest]
    public void It_pays_to_pull_the_plug() => Tricks.Pays(Level, static tank =>
    {
        if (!Plug.IsReady)
            return false;
        // Stays within 1.5 m of the safe place, and only fires from there.
        if (Vector3.Distance(Safe, tank.Object.Position) > 1.5f)
            return Tricks.Drive(tank, to: Safe);
        if (tank.AIFinishCD())
            tank.AIRequestFireAt(Plug.Object.Position + new Vector3(0, 0.5f, 0));
        return true;
    });
}

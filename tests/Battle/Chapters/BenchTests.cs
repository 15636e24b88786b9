using Game.Battle;
using Game.Battle.Chapters.E5;
using Game.Battle.Levels;
using Game.Battle.Peers;
using Game.Combat;
using Game.Devices.Belts;
using Tests.Net;

namespace Tests.Battle.Chapters;

/// <summary>The levels on the workbench.</summary>
public sealed class BenchTests
{
    static NetTankBody Player => (NetTankBody)BaseCampObject.localCampObject!;
    static Vector3[] Belts => [.. Scene.FindAll<Conveyor>().Select(static belt => belt.Object.Position)];
    static int Gaping => Foes.Alive.Count(static foe => foe.Object.Find<Dazzled>() != null);

    static void Enter(string level)
    {
        new MemoryNet().Join();
        TankNetWorkManager.SharedManager.ApiStartClient_Standalone(level);
        Frames(5 * Second);
    }

    [GameTest]
    public void Who_sits_still_is_delivered_into_their_camp_without_a_scratch_and_all_gape_when_he_fires()
    {
        Enter("Game_SA_E5_0");
        var (start, health) = (Belts.MinBy(static belt => belt.Z), Player.hp);
        Player.Object.Position = start;
        var wall = Foes.Alive.First(static foe => foe.tankType == TankType.E9).Object.Position.Z;
        Frames(12 * Second);
        Assert.That((Player.hp, Player.Object.Position.Z > wall + 6, Player.Object.Position.X > start.X + 10), Is.EqualTo((health, true, true)));
        Assert.That(Gaping, Is.Zero);
        while (!Player.AIFinishCD())
            Frames(1);
        Player.AIRequestFireAt(Player.Object.Position + Vector3.UnitZ * 3);
        Frames(5);
        Assert.That(Gaping, Is.AtLeast(4));
    }

    [Explicit, GameTest]
    public void It_pays_to_be_a_parcel() => Tricks.Pays("Game_SA_E5_0", Ride);

    /// <summary>He sits still until he is there.</summary>
    static bool Ride(NetTankBody tank)
    {
        var (start, end) = (Belts.MinBy(static belt => belt.Z), Belts.MaxBy(static belt => belt.X));
        var here = tank.Object.Position;
        if (here.Z > end.Z - 1 && here.X > end.X || Gaping > 0 || Foes.Alive.Count() < 6)
            return false;
        return Belts.Any(belt => Vector3.Distance(belt, here) < 2) && (here.Z > start.Z + 1 || Scene.FindAll<Carton>().Any(static carton => carton.Rider == Player.Object))
            || Tricks.Drive(tank, start);
    }
}

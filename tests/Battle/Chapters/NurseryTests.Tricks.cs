using Game.Battle.Levels;
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;
using Game.Combat;

namespace Tests.Battle.Chapters;

// The tricks of the nursery are worth it.
public sealed partial class NurseryTests
{
    static IEnumerable<BaseLifeObject> Corks => GameOverDetector.Instance!.Enemies.Where(static enemy => enemy.Object.Find<Cork>() != null);

    [Explicit, GameTest]
    public void It_pays_to_leap_over_the_doorstops() => Tricks.Pays("Game_SA_E2_0", LeapOverDoorstops, runs: 3);

    [Explicit, GameTest]
    public void It_pays_to_leap_to_the_summit() => Tricks.Pays("Game_SA_E2_1", LeapToSummit, runs: 3);

    [Explicit, GameTest]
    public void It_pays_to_throw_barrels_over_the_wall() => Tricks.Pays("Game_SA_E2_3", ThrowBarrels, runs: 3);

    /// <summary>He deals with those on his side of the next wall, leaps over it, and shoots him who fills the gap in the back.</summary>
    static bool LeapOverDoorstops(NetTankBody tank)
    {
        if (HitFromBehind(tank))
            return true;
        var here = tank.Object.Position;
        Scene.Find<TestPlayer>()!.Spares = enemy => Corks.Contains(enemy) && enemy.Object.Position.Z > tank.Object.Position.Z;
        return Corks.Where(cork => cork.Object.Position.Z > here.Z).MinBy(static cork => cork.Object.Position.Z) is { Object.Position.Z: var wall }
            && GameOverDetector.Instance!.Enemies.All(enemy => enemy.Object.Position.Z > wall - 2) && Tricks.Leap(tank, Springs.Last(spring => spring.Z < wall), Vector3.UnitZ);
    }

    /// <summary>If there is somebody who shows him his back, and has not begun to turn. He turns his gun in the air already.</summary>
    static bool HitFromBehind(NetTankBody tank)
    {
        const float Aside = 1.2f, Behind = 4;
        var here = tank.Object.Position;
        if (Corks.Where(static cork => cork.Object.Forward.Z < -0.8f).MinBy(cork => Vector3.Distance(cork.Object.Position, here)) is not { } cork
            || tank.HasCollision && cork.Object.PointToLocal(here) is not { Z: > -12 and < -2 })
            return false;
        tank.turret!.SerAIRotateTowards(cork.Object.Position - here);
        if (!tank.HasCollision)
            return true;
        if (Math.Abs(cork.Object.PointToLocal(here).X) > Aside)
            return Tricks.Drive(tank, cork.Object.PointToWorld(new(0, 0, -Behind)));
        if (!tank.AIFinishCD())
            return false;
        tank.AIRequestFireAt(cork.Center);
        return true;
    }

    /// <summary>Up to the summit at once. There he stands behind those who keep watch, and then he has all others below his gun.</summary>
    static bool LeapToSummit(NetTankBody tank) =>
        Corks.Any() && Springs.FirstOrDefault(spring => spring.Z > tank.Object.Position.Z) is var next && next != default ? Tricks.Leap(tank, next, Vector3.UnitZ) : HitFromBehind(tank);

    /// <summary>Both barrels first; then he flies after them, and deals with the cork in the gate from behind.</summary>
    static bool ThrowBarrels(NetTankBody tank)
    {
        var barrels = Scene.FindAll<NetExplosionBarrel>().Where(static barrel => !barrel.Exploded && !barrel.IsBurning && barrel.Object.Position.Z < Springs[1].Z).ToArray();
        var next = Springs[1..].FirstOrDefault(spring => barrels.Any(barrel => Math.Abs(barrel.Object.Position.X - spring.X) < 1));
        var isBeforeWall = tank.Object.Position.Z < next.Z + BattleMap.CellSize / 2; // so also beside a spring
        return next != default && isBeforeWall ? Tricks.Leap(tank, next, Vector3.UnitZ, runUp: 6) : LeapOverDoorstops(tank);
    }
}

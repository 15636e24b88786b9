using Game.Battle.Levels;
using Game.Battle.Peers;
using Game.Combat;
using Game.Devices.Springs;
using Tests.Net;

namespace Tests.Battle.Chapters;

public sealed class MoonTests
{
    const string MoonHop = "Game_SA_E7_0";

    /// <summary>How far ahead of a spring the head is onto which it throws, in metres.</summary>
    const float Throw = 18;

    static NetTankBody Player => (NetTankBody)BaseCampObject.localCampObject!;

    static void Enter(string level)
    {
        new MemoryNet().Join();
        TankNetWorkManager.SharedManager.ApiStartClient_Standalone(level);
        Frames(5 * Second);
    }

    /// <summary>Somebody on whose head a spring throws, or who was there.</summary>
    static NetTankBody? HeadBefore(NetSpringBox spring) =>
        Foes.Alive.FirstOrDefault(foe => Vector3.Distance(foe.Object.Position, spring.Object.Position + new Vector3(0, 0, Throw)) < 2);

    /// <summary>From the first head he bounces onto the next, if he steers there.</summary>
    [GameTest]
    public void Each_spring_throws_onto_a_head_and_from_there_one_bounces_onto_the_next([Values] bool isSteering)
    {
        Enter(MoonHop);
        var springs = Scene.FindAll<NetSpringBox>();
        Assert.That(springs.Select(HeadBefore), Has.All.Not.Null);
        var (spring, count) = (springs.MinBy(static spring => Math.Abs(spring.Object.Position.X))!, GameOverDetector.Instance!.EnemiesLeft);
        Player.Injure(0);
        Player.Object.Position = spring.Object.Position - new Vector3(0, 0, 3);
        for (var frame = 0; frame < 7 * Second; frame++)
        {
            if (frame < Second / 2)
                Player.ApplyMoveTowards(Vector2.UnitY, 1);
            else if (isSteering)
                Player.ApplyMoveTowards(new(1, 0.25f), 1);
            Frames();
        }
        Assert.That(GameOverDetector.Instance.EnemiesLeft, Is.EqualTo(count - (isSteering ? 2 : 1)));
        Assert.That(CubeBonus.gotCubeBonus, Is.EqualTo(isSteering), "it hangs between the two");
    }

    /// <summary>Takes a while.</summary>
    [Explicit, GameTest]
    public void It_pays_to_leap_onto_heads() => Tricks.Pays(MoonHop, static tank =>
    {
        var here = tank.Object.Position;
        var spring = Scene.FindAll<NetSpringBox>().Where(static spring => HeadBefore(spring) != null).MinBy(spring => Vector3.Distance(spring.Object.Position, here));
        if (tank.HasCollision)
            return spring != null && Tricks.Leap(tank, spring.Object.Position, Vector3.UnitZ);
        if (Foes.Alive.Where(foe => foe.tankType == TankType.E7).OrderBy(foe => Vector3.Distance(foe.Object.Position, here)).ElementAtOrDefault(1) is { } next)
            tank.ApplyMoveTowards((next.Object.Position - here).XZ_To_Vector2(), 1);
        return true;
    });
}

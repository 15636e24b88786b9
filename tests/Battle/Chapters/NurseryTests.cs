using Game.Battle.Levels;
using Game.Battle.Peers;
using Game.Combat;
using Game.Devices.Springs;
using Tests.Net;

namespace Tests.Battle.Chapters;

public sealed class NurseryTests
{
    /// <summary>Before each wall stands a spring; whoever drives over it comes down behind him who fills the gap.</summary>
    [GameTest]
    public void A_jack_in_the_box_throws_one_behind_each_doorstop()
    {
        new MemoryNet().Join();
        TankNetWorkManager.SharedManager.ApiStartClient_Standalone("Game_SA_E2_0");
        Frames(5 * Second);
        var player = (NetTankBody)BaseCampObject.localCampObject!;
        foreach (var stop in GameOverDetector.Instance!.Enemies.Cast<NetTankBody>().Where(static enemy => enemy.tankType == TankType.E9).ToArray())
        {
            var spring = Scene.FindAll<NetSpringBox>().Select(static spring => spring.Object.Position)
                .Where(spring => spring.Z < stop.Object.Position.Z).MinBy(spring => Vector3.Distance(spring, stop.Object.Position));
            player.Object.Position = spring + new Vector3(0, 0, -2.5f);
            for (var i = 0; i < 2.5f * Second; i++)
            {
                if (i < Second)
                    player.ApplyMoveTowards(Vector2.UnitY, 1);
                Frames(1);
            }
            Assert.That(player.Object.Position.Z, Is.GreaterThan(stop.Object.Position.Z + 1.5f), $"from {spring}");
            Assert.That(player.Object.Position.Y, Is.LessThan(1), "not on the wall");
            player.SerAPI_InitHP(player.maxHp);
        }
    }
}

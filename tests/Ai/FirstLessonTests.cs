/*
 * Joins a standalone game, prints the player's children, the local camp and the camera after 3
 * frames, and hands the same values, 100 frames later, to Assert.Fail as its message.
 */
using Game.Battle.Peers;
using Game.Combat;
using Tests.Net;

namespace Tests.Ai;

public sealed class FirstLessonTests
{
    [GameTest]
    public void Dbg()
    {
        new MemoryNet().Join();
        TankNetWorkManager.SharedManager.ApiStartClient_Standalone("Game_SA_E1_0");
        Frames(3);
        Console.WriteLine($"{Scene.Active.Find("player")!.Children.Count} {BaseCampObject.localCampObject} {Camera.Main} {Camera.Main?.Object.Position}");
        Frames(100);
        Assert.Fail($"{Scene.Active.Find("player")!.Children.Count} {BaseCampObject.localCampObject} {Camera.Main} {Camera.Main?.Object.Position}");
    }
}

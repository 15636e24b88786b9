using Game.Ai;
using Game.Battle.Peers;
using Game.Combat;
using Tests.Net;

namespace Tests.Battle;

/// <summary>Shortcuts of tests that play alone: <c>using static Tests.Battle.LevelPlay;</c></summary>
static class LevelPlay
{
    /// <summary>His tank, or its wreck.</summary>
    public static NetTankBody Player => (NetTankBody)BaseCampObject.localCampObject!;

    /// <summary>Begins a level, and lets the time pass. After 3 s he may drive.</summary>
    public static void Enter(string scene, float seconds = 5)
    {
        new MemoryNet().Join();
        TankNetWorkManager.SharedManager.ApiStartClient_Standalone(scene);
        Frames(Math.Max(2, (int)(seconds * Second)));
    }

    /// <summary>From now on, nobody whom the computer drives moves or fires.</summary>
    public static void HoldDrivers()
    {
        foreach (var driver in Scene.Active.FindAllBelow<BTTankController>())
            driver.Hold();
    }
}

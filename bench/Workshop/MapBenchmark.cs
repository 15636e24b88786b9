using Engine.Desktop;
using Game.Battle.Peers;
using Game.Battle.Proving;
using Game.Combat;
using Game.Data.Workshop;
using Game.Framework;
using Game.Workshop;
using Raylib_cs;

namespace Bench.Workshop;

/// <summary>Measures built maps that are as large as may be, at low quality. Somebody has begun to play alone, and nothing hurts him.</summary>
abstract class MapBenchmark : Benchmark
{
    protected const int Size = CMapCommon.MAX_X_COUNT;

    public sealed override void Run()
    {
        using var application = new Application(typeof(ProvingGround).Assembly) { IsQuiet = true };
        using var window = new Window(application, "benchmark", 1280, 720);
        Raylib.SetTargetFPS(0);
        _ = ModuleRoot.Singleton; // it brings the quality that somebody has chosen on this machine
        Screen.Quality = Quality.Low;
        TankNetWorkManager.SharedManager.ApiStartClient_Standalone("ConstructGameScene");
        for (var i = 0; i < 400 || !Bakery.IsIdle; i++)
            window.Frame(Time.Step);
        var player = (BaseLifeObject)BaseCampObject.localCampObject!;
        player.SerSetInvincible = true;
        Run(application, window, CMapGameSceneModule.Instance!, player.Object);
    }

    protected abstract void Run(Application application, Window window, CMapGameSceneModule module, SceneObject player);
}

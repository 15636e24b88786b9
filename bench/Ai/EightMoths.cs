using Game.Ai;
using Game.Battle;
using Game.Battle.Chapters.E4;
using Game.Battle.Peers;
using Game.Combat;
using Game.Data.Identifiers;

namespace Bench.Ai;

/// <summary>What a step costs in the level in which eight moths fly round lamps and fire at the player, and what part of it is their minds.</summary>
sealed class EightMoths : Benchmark
{
    public override void Run()
    {
        using var application = new Application(typeof(Moths).Assembly) { IsQuiet = true };
        Chance.Source = new Random(1).NextDouble;
        _ = TankNetWorkManager.SharedManager;
        TankNetWorkManager.SharedManager.ApiStartClient_Standalone("Game_SA_E4_3");
        while (NetGameController.instance is not { state: GameState.InGame })
            application.Frame();
        var minds = Scene.FindAll<BTTankController>();
        MeasureSteps("a step with eight moths (budget 500)", () =>
        {
            application.Frame();
            ((NetTankBody)BaseCampObject.localCampObject!).hp = 3000;
        });
        Measure("their minds alone", () => minds.ForEach(static mind => mind.MFixedUpdate()));
    }
}

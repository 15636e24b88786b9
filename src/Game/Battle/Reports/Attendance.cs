using Game.Combat;
using Game.Data.Scenes;

namespace Game.Battle.Reports;

/// <summary>Server: counts for how long each player can fight, and how much of that he does anything. Who only sits there is not paid, and can be reported.</summary>
sealed class Attendance : Component
{
    protected override void OnStart()
    {
        if (SceneFacts.Here.IsOnline)
            Run(Watch());
    }

    static IEnumerator<Wait> Watch()
    {
        while (true)
        {
            yield return Wait.Seconds(1);
            if (Network.IsServer && NetGameController.instance is { state: GameState.InGame })
                NetGameController.playersObjectPool.ForEach(Count);
        }
    }

    static void Count(BaseLifeObject tank)
    {
        if (tank.hp <= 0 || tank.serReport?.battleStatics is not { } count)
            return;
        count.ready_seconds++;
        if (tank.SerHasActed)
            count.acted_seconds++;
        tank.SerHasActed = false;
    }
}

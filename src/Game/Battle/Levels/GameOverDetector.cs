using Game.Ai.Behaviours;
using Game.Combat;
using Game.Data.Scenes;

namespace Game.Battle.Levels;

/// <summary>
/// The referee of a level: the enemies stand below it. When all are gone the player has won, and when he dies he is asked whether he wants back.
/// </summary>
public sealed class GameOverDetector : VComponent
{
    /// <summary>Seconds in which the player enjoys it.</summary>
    const float delay = 4;

    /// <summary>Seconds for which nothing hurts him then: shells may still be on their way.</summary>
    const float Safety = 3 * delay;

    readonly List<BaseLifeObject> enemyTanksPool = [];
    Action<bool>? winFailedHandler;
    bool playerDead;

    [field: ThreadStatic] public static GameOverDetector? Instance { get => field.Alive(); private set; }

    /// <summary>How many there were at the beginning.</summary>
    [field: ThreadStatic] public static int enemyTanksCount { get; private set; }

    public int EnemiesLeft => enemyTanksPool.Count;

    /// <summary>Whether there were enemies, and none is left.</summary>
    public bool IsWon => enemyTanksCount > 0 && EnemiesLeft == 0;

    /// <summary>Whether the player has lost a tank here, though he may have come back since.</summary>
    public bool HasPlayerFallen { get; private set; }

    /// <summary>Seconds that pass before anybody celebrates: for levels that have something to show first.</summary>
    public float Suspense { get; set; }

    /// <summary>Whether the level tells a story at its end. Then there are no fireworks, nothing stops it, and only who knows it may leave before.</summary>
    public bool HasEpilogue { get; set; }

    /// <summary>Those who still live.</summary>
    public IReadOnlyList<BaseLifeObject> Enemies => enemyTanksPool;

    public void AddEnemyTank(BaseLifeObject enemyTank) => enemyTanksPool.Add(enemyTank);

    /// <summary>Somebody else hears of the end, in place of the battle's controller.</summary>
    /// <param name="winFailedCB">Is told whether the player has won.</param>
    public void SetWinFailedCallBack(Action<bool> winFailedCB) => winFailedHandler = winFailedCB;

    /// <summary>The player has a new tank. If that stands behind somebody who fills a gap, it finds his back there, and not his gun.</summary>
    public void Revive()
    {
        playerDead = false;
        foreach (var cork in Object.FindAllBelow<BTFillGap>())
            cork.BeginAnew();
    }

    protected override void OnCreate() => Instance = this;

    protected override void OnStart()
    {
        if (SceneFacts.Here.IsShow)
            return;
        Object.FindAllBelow(inactive: true, into: enemyTanksPool);
        enemyTanksCount = enemyTanksPool.Count;
        BaseLifeObject.onDeadGlobal += OnLifeObjectDead;
    }

    protected override void OnDestroy() => BaseLifeObject.onDeadGlobal -= OnLifeObjectDead;

    void OnLifeObjectDead(BaseLifeObject life)
    {
        if (life == BaseCampObject.localCampObject)
        {
            if (playerDead)
                return;
            playerDead = HasPlayerFallen = true;
            NetGameController.instance?.TryReviveStandAlone();
        }
        else if (enemyTanksPool.Remove(life) && enemyTanksPool.Count == 0)
        {
            (BaseCampObject.localCampObject as BaseLifeObject)?.SerAPI_InvincibleDuration(Safety);
            Run(DelayedEnd(CubeBonus.gotCubeBonus));
        }
    }

    /// <summary>Who is dead at that moment has some time more to come back, and has won anyway.</summary>
    IEnumerator<Wait> DelayedEnd(bool gotCube)
    {
        if (Suspense > 0)
            yield return Wait.Seconds(Suspense);
        if (!HasEpilogue)
            Template.Make("Props/Fireworks");
        yield return Wait.Seconds(delay);
        if (playerDead)
            yield return Wait.Seconds(delay);
        if (winFailedHandler != null)
            winFailedHandler(true);
        else
            NetGameController.instance?.GameOverStandAlone(win: true, gotCube);
    }
}

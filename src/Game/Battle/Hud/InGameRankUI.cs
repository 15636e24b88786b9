using Game.Combat;

namespace Game.Battle.Hud;

/// <summary>Who has how many points in an online battle, the best first.</summary>
public sealed class InGameRankUI : VComponent
{
    readonly List<BaseLifeObject> tempPool = [];

    public required IReadOnlyList<InGameRankCell> uiCells { get; init; }

    public static UiObject Build()
    {
        InGameRankCell[] cells = [.. Enumerable.Range(0, Config.maxPlayerCount).Select(static _ => new InGameRankCell())];
        return new("ranking", Anchor.TopLeft, at: new(16, -78), size: new(210, 0))
        {
            new Column { Hugs = true, Gap = 3 },
            new InGameRankUI { uiCells = cells },
            cells.Select(static cell => cell.Build()),
        };
    }

    public void OnPlayerScoreChange(BaseLifeObject? changed)
    {
        tempPool.Clear();
        foreach (var life in BaseLifeObject.LifeObjectsPool)
            if (!tempPool.Exists(other => other.seatID == life.seatID && other.controledByPlayer == life.controledByPlayer && (life.controledByPlayer || other == life)))
                tempPool.Add(life);
        tempPool.Sort(static (a, b) => b.score.CompareTo(a.score));
        for (var i = 0; i < uiCells.Count; i++)
            uiCells[i].Show(i + 1, i < tempPool.Count ? tempPool[i] : null);
    }

    protected override void OnStart()
    {
        if (TankBaseSceneController.GetTankSceneType() != TankSceneType.GameOnLine)
        {
            Object.SetActive(false);
            return;
        }
        BaseLifeObject.onAddToLifeObjectPool += OnPlayerScoreChange;
        BaseCampObject.onScoreChange += OnPlayerScoreChange;
        OnPlayerScoreChange(null);
    }

    protected override void OnDestroy()
    {
        BaseLifeObject.onAddToLifeObjectPool -= OnPlayerScoreChange;
        BaseCampObject.onScoreChange -= OnPlayerScoreChange;
    }
}

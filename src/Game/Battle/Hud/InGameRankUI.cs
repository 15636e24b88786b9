using Game.Combat;
using Game.Data.Scenes;

namespace Game.Battle.Hud;

/// <summary>Who has how many points in an online battle, the best first.</summary>
public sealed class InGameRankUI : VComponent
{
    readonly List<BaseLifeObject> tempPool = [];

    public required IReadOnlyList<InGameRankCell> uiCells { get; init; }

    public static UiObject Build()
    {
        var cells = new InGameRankCell[Config.maxPlayerCount];
        var lines = new UiObject[cells.Length];
        for (var i = 0; i < cells.Length; i++)
            lines[i] = InGameRankCell.Build(out cells[i]);
        return new("ranking", Anchor.TopLeft, at: new(16, -78), size: new(216, 0))
        {
            new Column { Hugs = true, Gap = 3 },
            new InGameRankUI { uiCells = cells },
            lines,
        };
    }

    /// <summary>Somebody has come, or has another score. Who only guards the map has no line. A wreck and the tank that follows it are one.</summary>
    public void OnPlayerScoreChange(BaseLifeObject? changed)
    {
        tempPool.Clear();
        foreach (var life in BaseLifeObject.LifeObjectsPool)
            if (life.seatID < Config.maxPlayerCount && !HasLineOf(life))
                tempPool.Add(life);
        tempPool.Sort(static (a, b) => b.score.CompareTo(a.score));
        for (var i = 0; i < uiCells.Count; i++)
            if (i >= tempPool.Count)
                uiCells[i].SetNameAndScore("", "", "");
            else
            {
                uiCells[i].SetNameAndScore(Numerals.Of(i + 1), GameTips_DestroyInfoCell.NameOf(tempPool[i]), Numerals.Of(tempPool[i].score));
                uiCells[i].MarkOwn(tempPool[i] == BaseCampObject.localCampObject);
            }
    }

    bool HasLineOf(BaseLifeObject life)
    {
        foreach (var other in tempPool)
            if (other.seatID == life.seatID && other.controledByPlayer == life.controledByPlayer)
                return true;
        return false;
    }

    protected override void OnStart()
    {
        if (!SceneFacts.Here.IsOnline)
        {
            Object.SetActive(false);
            return;
        }
        BaseLifeObject.onAddToLifeObjectPool += OnPlayerScoreChange;
        BaseLifeObject.onRemoveFromLifeObjectPool += OnPlayerScoreChange;
        BaseCampObject.onScoreChange += OnPlayerScoreChange;
        OnPlayerScoreChange(null);
    }

    protected override void OnDestroy()
    {
        BaseLifeObject.onAddToLifeObjectPool -= OnPlayerScoreChange;
        BaseLifeObject.onRemoveFromLifeObjectPool -= OnPlayerScoreChange;
        BaseCampObject.onScoreChange -= OnPlayerScoreChange;
    }
}

using Game.Combat;
using Game.Data.Scenes;

namespace Game.Battle.Hud;

/// <summary>Who has how many points in an online battle, the best first. Until somebody has one, there is only the player's own line. It stands in the corner, beside the key that pauses.</summary>
public sealed class InGameRankUI : VComponent
{
    readonly List<BaseLifeObject> tempPool = [];
    bool hasLost;

    public required IReadOnlyList<InGameRankCell> uiCells { get; init; }

    public static UiObject Build()
    {
        var cells = new InGameRankCell[Config.maxPlayerCount];
        var lines = new UiObject[cells.Length];
        for (var i = 0; i < cells.Length; i++)
            lines[i] = InGameRankCell.Build(out cells[i]);
        return new("ranking", Anchor.TopLeft, at: new(82, -14), size: new(InGameRankCell.Length, 0))
        {
            new Column { Hugs = true, Gap = 2 },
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
        tempPool.Sort(static (a, b) => (b.score, a.seatID).CompareTo((a.score, b.seatID)));
        var hasBegun = tempPool.Exists(static life => life.score != 0);
        for (var i = 0; i < uiCells.Count; i++)
        {
            var isOwn = i < tempPool.Count && BaseCampObject.localCampObject is { } player && IsSame(tempPool[i], player);
            uiCells[i].Object.SetActive(i < tempPool.Count && (hasBegun || isOwn));
            uiCells[i].MarkSide(isOwn, isFoe: i < tempPool.Count && tempPool[i].IsAgainstPlayer == true);
            if (i < tempPool.Count)
                uiCells[i].SetNameAndScore(Numerals.Of(i + 1), GameTips_DestroyInfoCell.NameOf(tempPool[i]), ScoreOf(tempPool[i]));
            else
                uiCells[i].SetNameAndScore("", "", "");
        }
    }

    static string ScoreOf(BaseLifeObject life) => NetGameController.instance?.TextOf(life.score) ?? Numerals.Of(life.score);

    bool HasLineOf(BaseLifeObject life)
    {
        foreach (var other in tempPool)
            if (IsSame(other, life))
                return true;
        return false;
    }

    static bool IsSame(BaseCampObject one, BaseCampObject other) => one.seatID == other.seatID && one.controledByPlayer == other.controledByPlayer;

    void FindOwn(int team) => OnPlayerScoreChange(null);

    /// <summary>He keeps his line until the frame has taken its course: who comes back to life has no tank for a part of it.</summary>
    void Lose(BaseLifeObject gone) => hasLost = true;

    protected override void OnLateUpdate()
    {
        if (hasLost)
            OnPlayerScoreChange(null);
        hasLost = false;
    }

    protected override void OnStart()
    {
        if (!SceneFacts.Here.IsOnline)
        {
            Object.SetActive(false);
            return;
        }
        BaseLifeObject.onAddToLifeObjectPool += OnPlayerScoreChange;
        BaseLifeObject.onRemoveFromLifeObjectPool += Lose;
        BaseCampObject.onScoreChange += OnPlayerScoreChange;
        BaseCampObject.onSetLocalTeamID += FindOwn;
        OnPlayerScoreChange(null);
    }

    protected override void OnDestroy()
    {
        BaseLifeObject.onAddToLifeObjectPool -= OnPlayerScoreChange;
        BaseLifeObject.onRemoveFromLifeObjectPool -= Lose;
        BaseCampObject.onScoreChange -= OnPlayerScoreChange;
        BaseCampObject.onSetLocalTeamID -= FindOwn;
    }
}

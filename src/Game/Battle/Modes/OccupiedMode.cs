using Game.Combat;
using Game.Combat.Bombs;
using Game.Devices.Hoops;

namespace Game.Battle.Modes;

/// <summary>Two teams fight for the zones of the map. Whoever has held them for a minute in all wins.</summary>
public sealed class OccupiedMode : BaseTeamPlayMode
{
    /// <summary>The points of a minute.</summary>
    const int Victory = 100;

    /// <summary>Seconds of holding that each point of a basket is worth.</summary>
    const float BasketTime = 3;

    /// <summary>Seconds in which these tanks lose the protection with which they come, if they touch a zone.</summary>
    const float ProtectedStart = 5;

    /// <summary>Who is in some zone, by teams.</summary>
    readonly List<BaseTankBody> occupiedA = [], occupiedB = [];

    readonly Dictionary<BaseLifeObject, float> itanks = [];
    float aTeamOccupiedTime, bTeamOccupiedTime;

    /// <summary>Another team holds the zones; 0 if none does.</summary>
    [field: ThreadStatic] public static event Action<int>? onOccupiedTeamChanged;

    public override ScoreType GetScoreType => ScoreType.OccupiedTime;
    public override GamePlayModeType ModeType => GamePlayModeType.Occupied;
    [TextKey] public override string InitModeKey => "GMIT_Init_Occupied";
    [TextKey] public override string InGameModeKey => "GMIT_In_Occupied";

    /// <summary>The team for which the time counts just now; 0 if for none.</summary>
    public int CurrentOccupiedTeam
    {
        get;
        private set
        {
            if (field == value)
                return;
            field = value;
            onOccupiedTeamChanged.Tell(value);
        }
    }

    /// <summary>The team for which something else than its tanks keeps the zones, until any tank comes to them; 0 if nothing does.</summary>
    public int Guest { get; set; }

    protected override int FairGap => 30;

    public override float GameDuration() => Config.occupiedGameTime;
    public override int PlayerScore(BaseLifeObject bco) => (int)bco.OccupiedTime;

    /// <summary>He has held a zone for so long. A team has points for that.</summary>
    public override string TextOf(int score) => Localization.Get("seconds_short", Numerals.Of(score));

    public override void InitMode()
    {
        occupiedA.Clear();
        occupiedB.Clear();
        (aTeamOccupiedTime, bTeamOccupiedTime, Guest) = (0, 0, 0);
        TeamModeInit();
    }

    public override void UpdateMode()
    {
        if (GameCtrl.state != GameState.InGame)
            return;
        CurrentOccupiedTeam = FindHolder();
        if (CurrentOccupiedTeam == 1)
            aTeamOccupiedTime += Time.Delta;
        else if (CurrentOccupiedTeam == 2)
            bTeamOccupiedTime += Time.Delta;
        foreach (var tank in occupiedA)
            tank.OccupiedTime += Time.Delta;
        foreach (var tank in occupiedB)
            tank.OccupiedTime += Time.Delta;
        (GameCtrl.teamAScore, GameCtrl.teamBScore) = (PointsOf(aTeamOccupiedTime), PointsOf(bTeamOccupiedTime));
        if (GameCtrl.teamAScore >= Victory || GameCtrl.teamBScore >= Victory)
            GameCtrl.GameOver(GetTeamModeGameOverResult(GameCtrl.teamAScore >= Victory ? 1 : 2));
        CountProtection();
    }

    public override void TimeOverAndProcessBattleReport() => GameCtrl.GameOver(GetTeamModeGameOverResult(LeadingTeam));

    protected override void OnBasketBallGetScore(BasketHoop hoop, BasketBallBomb ball, int score, bool isSwish)
    {
        if (ball.damage.By.Team == 1)
            aTeamOccupiedTime += score * BasketTime;
        else if (ball.damage.By.Team == 2)
            bTeamOccupiedTime += score * BasketTime;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        OccupiedPlace.onTankEnterOccupied += OnTankEnterOccupied;
        BaseLifeObject.onDeadGlobal += Forget;
        BaseLifeObject.onRemoveFromLifeObjectPool += Forget;
        BaseLifeObject.onAddToLifeObjectPool += Protect;
        NetGameController.onGameStateChanged += OnGameState;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        OccupiedPlace.onTankEnterOccupied -= OnTankEnterOccupied;
        BaseLifeObject.onDeadGlobal -= Forget;
        BaseLifeObject.onRemoveFromLifeObjectPool -= Forget;
        BaseLifeObject.onAddToLifeObjectPool -= Protect;
        NetGameController.onGameStateChanged -= OnGameState;
    }

    internal static int PointsOf(float seconds) => (int)(seconds * Victory / Config.occupiedTimeLength);

    /// <summary>If both are there, the larger group only catches up.</summary>
    int FindHolder()
    {
        var (a, b) = (occupiedA.Count, occupiedB.Count);
        if (a + b == 0)
            return Guest;
        Guest = 0;
        if (a > 0 && (b == 0 || a > b && aTeamOccupiedTime < bTeamOccupiedTime))
            return 1;
        return b > 0 && (a == 0 || b > a && bTeamOccupiedTime < aTeamOccupiedTime) ? 2 : 0;
    }

    /// <summary>Who stands in a zone when the battle begins counts from then on.</summary>
    void OnGameState(GameState state)
    {
        if (state != GameState.InGame || !Network.IsServer || GameCtrl.CurrentPlayMode != this)
            return;
        foreach (var zone in Scene.FindAll<OccupiedPlace>())
            foreach (var tank in zone.Inside)
                OnTankEnterOccupied(tank, true);
    }

    void OnTankEnterOccupied(BaseTankBody tank, bool enter)
    {
        if (GameCtrl.state != GameState.InGame)
            return;
        var own = tank.teamID == 1 ? occupiedA : occupiedB;
        if (!enter)
            own.Remove(tank);
        else if (!own.Contains(tank))
            own.Add(tank);
        if (itanks.Remove(tank))
            tank.SerAPI_InvincibleDuration(0);
    }

    void Forget(BaseLifeObject life)
    {
        if (life is BaseTankBody tank && !occupiedA.Remove(tank))
            occupiedB.Remove(tank);
        itanks.Remove(life);
    }

    void Protect(BaseLifeObject life)
    {
        if (life is BaseTankBody { tankType: TankType.FireTank or TankType.SpaceTank })
            itanks[life] = ProtectedStart;
    }

    void CountProtection()
    {
        foreach (var tank in itanks.Keys) // a value may change while one walks the keys
            if ((itanks[tank] -= Time.Delta) < 0)
                itanks.Remove(tank);
    }
}

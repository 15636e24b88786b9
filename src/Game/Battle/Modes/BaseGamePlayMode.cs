using Game.Combat;
using Game.Combat.Bombs;
using Game.Devices.Hoops;

namespace Game.Battle.Modes;

/// <summary>
/// The rules of one kind of battle: how long it lasts, who fights for whom and from where, what a death counts, and who wins.
/// Each battle scene has one, and the server's <see cref="NetGameController"/> asks it.
/// </summary>
public abstract class BaseGamePlayMode : BaseBehaviour
{
    /// <summary>Whether all come back in the same tank, and in which.</summary>
    public bool limitTank { get; init; }

    public TankType limitTankType { get; init; } = TankType.E1;

    /// <summary>Whoever had one of these comes back in an E1.</summary>
    public TankType[] forbiddenTankTypes { get; init; } = [];

    /// <summary>What a player's own map has to say in the battle.</summary>
    public string CMapInGameInfo { get; set; } = "";

    public virtual ScoreType GetScoreType => ScoreType.KillCount;
    public abstract GamePlayModeType ModeType { get; }

    /// <summary>Whether players choose another tank in the middle of the battle.</summary>
    public virtual bool MayChangeTank => false;

    public abstract bool IsTeamMode { get; }

    /// <summary>What the player reads before the battle, and during it; may be empty.</summary>
    [TextKey] public abstract string InitModeKey { get; }

    /// <inheritdoc cref="InitModeKey"/>
    [TextKey] public abstract string InGameModeKey { get; }

    /// <summary>So many people can take part: they have the first seats, and the computer the others.</summary>
    public virtual int PeopleSeats => Config.maxPlayerCount;

    protected static NetGameController GameCtrl => NetGameController.instance!;

    /// <summary>Seconds.</summary>
    public abstract float GameDuration();

    /// <summary>Server: a battle begins.</summary>
    public virtual void InitMode() { }

    /// <summary>Server, every frame.</summary>
    public virtual void UpdateMode() { }

    /// <summary>Server: the time is up.</summary>
    public virtual void TimeOverAndProcessBattleReport() { }

    /// <summary>Server: all who were against a team have left for good.</summary>
    public virtual void WinUnopposed(int team) => TimeOverAndProcessBattleReport();

    /// <summary>Server: a player has come.</summary>
    public abstract void OnAddPlayerStartPosAndTeamID(BaseLifeObject lifeObject, int seatID, out int teamID, out Vector3 startPos);

    public abstract int GetTeamIDBySeatID(int seatID);
    public abstract Vector3 GetStartPosBySeatID(int seatID);

    /// <summary>Server: whether the battle is half over, or as good as lost for a team: who comes now is not to blame.</summary>
    public virtual bool IsTooLateFor(int teamID) => GameCtrl.GameTime > GameDuration() / 2;

    /// <summary>Where a tank looks that starts there.</summary>
    public virtual Quaternion StartTurn(Vector3 start) => Quaternion.Identity;

    /// <summary>Server: somebody has died in an online battle.</summary>
    public virtual void OnTankDead(BaseLifeObject lifeObject) { }

    /// <summary>A ball has fallen through a hoop, while one plays by these rules.</summary>
    /// <param name="isSwish">Whether it has touched nothing on its way.</param>
    protected virtual void OnBasketBallGetScore(BasketHoop hoop, BasketBallBomb ball, int score, bool isSwish) { }

    public virtual bool NeedReviveTank(BaseLifeObject lifeObject) => true;

    /// <summary>The tank in which somebody comes back who had this one.</summary>
    public virtual TankType CheckTankType(TankType tType) => limitTank ? limitTankType : forbiddenTankTypes.Contains(tType) ? TankType.E1 : tType;

    /// <summary>A player's score, as one reads it.</summary>
    public virtual string TextOf(int score) => Numerals.Of(score);

    public string InitModeInfo() => InitModeKey == "" ? "" : Localization.Get(InitModeKey);

    public string InGameModeInfo() => CMapInGameInfo != "" ? CMapInGameInfo : InGameModeKey == "" ? "" : Localization.Get(InGameModeKey);

    protected override void OnCreate() => BasketHoop.onBallScored += CountBasket;

    protected override void OnDestroy() => BasketHoop.onBallScored -= CountBasket;

    void CountBasket(BasketHoop hoop, BasketBallBomb ball, int score, bool isSwish)
    {
        if (Network.IsServer && NetGameController.instance?.CurrentPlayMode == this)
            OnBasketBallGetScore(hoop, ball, score, isSwish);
    }
}

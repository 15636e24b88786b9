using Game.Ai.Navigation;
using Game.Combat;
using Game.Combat.Bombs;
using Game.Combat.Projectiles;
using Game.Data.Battles;
using Game.Devices.Hoops;
using Game.Devices.Wormholes;

namespace Game.Battle.Modes;

/// <summary>Everybody for himself; the best three win, but not the last of all.</summary>
public class ChaosFightMode : BaseGamePlayMode
{
    public const int Winners = 3;

    /// <summary>Of so many places one starts at that which is farthest from all others.</summary>
    const int Choices = 24;

    /// <summary>Metres to the next tank that one has at least where people start. Who would have less starts anywhere.</summary>
    const float Room = 9;

    /// <summary>So near to a drain, in metres, one would be gone at once.</summary>
    const float Pull = 3;

    /// <summary>Where people start, and all who come back: anywhere on the ground of these boxes, which are a metre long and wide before they are scaled. Without any
    /// it is anywhere on the largest ground of the map.</summary>
    public IReadOnlyList<SceneObject> chaosFightStartRegions { get; init; } = [];

    /// <summary>Where computers begin that come. Without any, it is anywhere.</summary>
    public IReadOnlyList<Vector3> ComputerStarts { get; init; } = [];

    public override GamePlayModeType ModeType => GamePlayModeType.ChaosFight;
    public override bool IsTeamMode => false;
    [TextKey] public override string InitModeKey => "GMIT_Init_ChaosFight";
    [TextKey] public override string InGameModeKey => "GMIT_In_ChaosFight";

    public override float GameDuration() => Config.chaosFightGameTime;

    /// <summary>Team 0 is nobody's friend.</summary>
    public override int GetTeamIDBySeatID(int seatID) => 0;

    public override void OnAddPlayerStartPosAndTeamID(BaseLifeObject lifeObject, int seatID, out int teamID, out Vector3 startPos) =>
        (teamID, startPos) = (0, lifeObject.controledByPlayer ? GetStartPosBySeatID(seatID) : ComputerStarts.Count > 0 ? RoomAt(ComputerStarts.MaxBy(Loneliness)) : Loneliest(AnyComputerStart));

    public override Vector3 GetStartPosBySeatID(int seatID) => RoomAt(Loneliest(AnyStart));

    /// <summary>To the middle.</summary>
    public override Quaternion StartTurn(Vector3 start) => new Vector2(start.X, start.Z).Length() < 1 ? Quaternion.Identity : Space.Look(-start with { Y = 0 });

    /// <summary>One of the places from which the loneliest is chosen.</summary>
    protected virtual Vector3 AnyStart() => chaosFightStartRegions.Count > 0
        ? Chance.Of(chaosFightStartRegions).PointToWorld(new(Chance.Between(-0.5f, 0.5f), 0, Chance.Between(-0.5f, 0.5f)))
        : Anywhere();

    /// <summary>The same for computers that have no <see cref="ComputerStarts"/>.</summary>
    protected virtual Vector3 AnyComputerStart() => Anywhere();

    /// <summary>This start, unless somebody is too near.</summary>
    static Vector3 RoomAt(Vector3 start) => Loneliness(start) > Room ? start : Loneliest(Anywhere);

    static Vector3 Anywhere() => NavGround.instance is { } ground ? ground.AnyPlace() : default;

    static Vector3 Loneliest(Func<Vector3> any) => Enumerable.Range(0, Choices).Select(_ => any()).MaxBy(Loneliness);

    /// <summary>Metres to the next tank; 0 on a drain.</summary>
    static float Loneliness(Vector3 place)
    {
        if (Scene.FindAll<NetWormhole>().Any(hole => Vector3.Distance(hole.Object.Position, place) < Pull))
            return 0;
        var nearest = float.MaxValue;
        foreach (var life in BaseLifeObject.LifeObjectsPool)
            if (life.hp > 0)
                nearest = Math.Min(nearest, Vector3.Distance(life.Object.Position, place));
        return nearest;
    }

    /// <summary>Whoever dies by his own fault loses a point. What fights for itself alone does not, if it has only been caught in a blast.</summary>
    public override void OnTankDead(BaseLifeObject lifeObject)
    {
        var source = lifeObject.cacheDamageSource;
        var isKilled = source != null && source != lifeObject.Object && source.Find<BaseLifeObject>() != null;
        var isExcused = lifeObject.forceIndieObject && (source == null || source.Find<ExplosionRegion>() != null);
        if (!isKilled && !isExcused)
            lifeObject.Score--;
    }

    protected override void OnBasketBallGetScore(BasketHoop hoop, BasketBallBomb ball, int score, bool isSwish)
    {
        if (ball.damageSource?.Find<BaseLifeObject>() is { } thrower)
            thrower.Score++;
    }

    public override void TimeOverAndProcessBattleReport()
    {
        var reports = PVPBattleReport.BestFirst(GameCtrl.Seats.Reports);
        Judge(reports);
        GameCtrl.GameOver(new() { mode = ModeType, playerReports = reports });
    }

    /// <summary>Among so few that all would win, there is a loser all the same, unless they are even: two friends want to know who has won.</summary>
    /// <param name="reports">The best first.</param>
    internal static void Judge(PVPPlayerBattleReport[] reports)
    {
        var winners = Math.Clamp(reports.Length - 1, 1, Winners);
        var areEven = reports.Length is > 1 and <= Winners && reports[0].score == reports[^1].score;
        for (var i = 0; i < reports.Length; i++)
            (reports[i].rank, reports[i].result, reports[i].mvp) = (i, areEven ? 0 : i < winners ? 1 : -1, i == 0 && !areEven);
    }
}

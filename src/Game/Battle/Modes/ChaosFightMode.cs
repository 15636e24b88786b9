using Game.Combat;
using Game.Combat.Bombs;
using Game.Devices.Hoops;

namespace Game.Battle.Modes;

/// <summary>Everybody for himself; the best three win.</summary>
public class ChaosFightMode : BaseGamePlayMode
{
    const int Winners = 3;

    /// <summary>Of so many places one starts at that which is farthest from all others.</summary>
    const int Choices = 8;

    /// <summary>The middle of a map without areas to start from, and how high one looks down on it, in metres.</summary>
    internal static readonly Vector3 Middle = new(150, 50, 150);

    /// <summary>Where tanks start: anywhere on the ground of these boxes, which are a metre long and wide before they are scaled.</summary>
    public IReadOnlyList<SceneObject> chaosFightStartRegions { get; init; } = [];

    public override GamePlayModeType ModeType => GamePlayModeType.ChaosFight;
    public override bool IsTeamMode => false;
    [TextKey] public override string InitModeKey => "GMIT_Init_ChaosFight";
    [TextKey] public override string InGameModeKey => "GMIT_In_ChaosFight";

    public override float GameDuration() => Config.chaosFightGameTime;

    /// <summary>Team 0 is nobody's friend.</summary>
    public override int GetTeamIDBySeatID(int seatID) => 0;

    public override void OnAddPlayerStartPosAndTeamID(BaseLifeObject lifeObject, int seatID, out int teamID, out Vector3 startPos) =>
        (teamID, startPos) = (0, GetStartPosBySeatID(seatID));

    public override Vector3 GetStartPosBySeatID(int seatID)
    {
        if (chaosFightStartRegions.Count > 0)
            return Enumerable.Range(0, Choices).Select(_ => Chance.Of(chaosFightStartRegions)
                .PointToWorld(new(Chance.Between(-0.5f, 0.5f), 0, Chance.Between(-0.5f, 0.5f)))).MaxBy(Loneliness);
        var (sine, cosine) = MathF.SinCos(Chance.Between(0, MathF.Tau));
        var way = new Vector3(cosine, 0, sine);
        if (!World.Ray(Middle, way, out var edge, Layer.Bound, length: 1000))
            return new(Middle.X + Chance.Between(-20f, 20), 10, Middle.Z + Chance.Between(-9f, 9));
        return World.Ray(edge.Point, -Vector3.UnitY, out var ground) ? ground.Point
            : (Middle + way * Chance.Between(0, Vector3.Distance(Middle, edge.Point))) with { Y = 10 };
    }

    /// <summary>To the middle.</summary>
    public override Quaternion StartTurn(Vector3 start) => new Vector2(start.X, start.Z).Length() < 1 ? Quaternion.Identity : Space.Look(-start with { Y = 0 });

    static float Loneliness(Vector3 place)
    {
        var nearest = float.MaxValue;
        foreach (var life in BaseLifeObject.LifeObjectsPool)
            if (life.hp > 0)
                nearest = Math.Min(nearest, Vector3.Distance(life.Object.Position, place));
        return nearest;
    }

    /// <summary>Whoever dies by his own fault loses a point.</summary>
    public override void OnTankDead(BaseLifeObject lifeObject)
    {
        var source = lifeObject.cacheDamageSource;
        var isKilled = source != null && source != lifeObject.Object && source.Find<BaseLifeObject>() != null;
        if (!isKilled && (!lifeObject.forceIndieObject || source != null))
            lifeObject.Score--;
    }

    protected override void OnBasketBallGetScore(BasketHoop hoop, BasketBallBomb ball, int score, bool isSwish)
    {
        if (ball.damageSource?.Find<BaseLifeObject>() is { } thrower)
            thrower.Score++;
    }

    public override void TimeOverAndProcessBattleReport()
    {
        var reports = GameCtrl.GetAllReports().OrderByDescending(static report => report.score).ToArray();
        for (var i = 0; i < reports.Length; i++)
            (reports[i].rank, reports[i].result, reports[i].mvp) = (i, i < Winners ? 1 : -1, i == 0);
        GameCtrl.GameOver(new() { mode = ModeType, playerReports = reports });
    }
}

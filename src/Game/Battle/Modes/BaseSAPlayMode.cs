using Game.Ai.Navigation;
using Game.Battle.Levels;
using Game.Battlefield.Props;
using Game.Combat;

namespace Game.Battle.Modes;

/// <summary>A battle against the computer alone: it lasts as long as it takes, and the player may come back.</summary>
public abstract class BaseSAPlayMode : BaseGamePlayMode
{
    /// <summary>How far above the place of his death somebody comes back, in metres.</summary>
    const float ReviveHeight = 5;

    /// <summary>From here one looks for the ground, in metres, and so far down.</summary>
    const float SkyHeight = 40, SkyDepth = 100;

    /// <summary>Seconds between two looks at where the player stands.</summary>
    const float FootingInterval = 1;

    float sinceLook;
    (Vector3 Place, Quaternion Turn)? footing, lastFooting;

    public override bool IsTeamMode => false;
    [TextKey] public override string InitModeKey => "GMIT_Init_MissionMode";
    [TextKey] public override string InGameModeKey => "GMIT_In_MissionMode";

    public override float GameDuration() => float.PositiveInfinity;

    /// <summary>The player's tank has died.</summary>
    public abstract ReviveCondition RequestReviveCondition();

    /// <summary>The player ends the battle early, or has lost his last tank and sees it.</summary>
    /// <param name="then">Called when he has read what he gets all the same.</param>
    public virtual void OnEndedEarly(Action then) => then();

    /// <summary>What the player would lose if he ended the battle now, in his language: the cube that he has found here, even in his first lesson. Null if that is not
    /// worth a question.</summary>
    public virtual string? LossOfEnding => CubeBonus.gotCubeBonus ? Localization.Get("cube_needs_victory") : null;

    /// <summary>What it costs the player to come back, in his language.</summary>
    /// <param name="hasComeBack">Whether he has done so before.</param>
    public virtual string PriceOfReturn(bool hasComeBack) => Localization.Get(hasComeBack ? "come_back_free" : "come_back_costs");

    /// <summary>Remembers where the player has stood firmly, and not only just now: that may be the brink.</summary>
    public override void UpdateMode()
    {
        if ((sinceLook += Time.Delta) < FootingInterval
            || NetTankBody.Player is not { HasCollision: true, inWater: false } tank)
            return;
        sinceLook = 0;
        (lastFooting, footing) = (footing, (tank.Object.Position, tank.Object.Rotation));
    }

    /// <summary>
    /// Where the player's tank comes back: at the last checkpoint, or where it died. After a fall or under water, that is where it stood before.
    /// </summary>
    public virtual void GetRevivePosAndRotation(NetTankBody tank, out Vector3 revivePos, out Quaternion rotation)
    {
        if (ReviveRegion.currentRegion is { } region)
        {
            (revivePos, rotation) = (region.Object.Position, region.Object.Rotation);
            return;
        }
        var place = tank.Object.Position;
        (revivePos, rotation) = (BesideLight(place) + Vector3.UnitY * ReviveHeight, tank.Object.Rotation);
        if (tank.HasCollision && !tank.totallyInWater)
            return;
        if (!tank.totallyInWater && World.Ray(place with { Y = SkyHeight }, -Vector3.UnitY, out var ground, Layer.Default, SkyDepth))
            (revivePos, rotation) = (ground.Point, Quaternion.Identity);
        else if ((lastFooting ?? footing) is { } firm)
            (revivePos, rotation) = firm;
        else
            rotation = Quaternion.Identity;
    }

    /// <summary>Who has died in the light of a torch does not come back in it.</summary>
    static Vector3 BesideLight(Vector3 place)
    {
        const float Step = 1.5f;
        if (!BunkerTurret.IsInLight(place) || NavGround.instance is not { } ground)
            return place;
        for (var away = Step; away <= 4 * Step; away += Step)
            for (var turn = 0; turn < 360; turn += 45)
                if (place + Vector3.Transform(new(0, 0, away), Space.Turn(0, turn)) is var next && !BunkerTurret.IsInLight(next)
                    && ground.IslandAt(next) is >= 0 and var island && island == ground.IslandNear(place))
                    return next;
        return place;
    }

    public override void OnAddPlayerStartPosAndTeamID(BaseLifeObject lifeObject, int seatID, out int teamID, out Vector3 startPos) =>
        (teamID, startPos) = (0, default);

    public override int GetTeamIDBySeatID(int seatID) => 0;
    public override Vector3 GetStartPosBySeatID(int seatID) => default;
}

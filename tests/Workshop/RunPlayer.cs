using Game.Ai.Navigation;
using Game.Battle;
using Game.Combat;
using Game.Data.Workshop;
using Game.Workshop;
using Game.Workshop.Bridge;
using Game.Workshop.Things;
using Tests.Battle.Chapters;

namespace Tests.Workshop;

/// <summary>Goes through a run of built maps as somebody does who is no master: he fights as a <see cref="TestPlayer"/>, then looks for the exit, and drives on over the bridge.</summary>
sealed class RunPlayer : Component
{
    /// <summary>Seconds after which he leaves alone whom he sees but can't hit, such as somebody on a roof, and for which he then looks for his way.</summary>
    const float Patience = 10, Stroll = 8;

    readonly Crossings crossings = new();
    double readAt, hitAt;
    int healthLeft;
    TestPlayer fighter = null!;

    public int Deaths => fighter.Deaths;
    public override string ToString() => $"{fighter} {crossings}";

    protected override void OnCreate() => fighter = Object.Add(new TestPlayer { IsLed = true });

    protected override void OnFixedUpdate()
    {
        if (BaseCampObject.localCampObject is not NetTankBody { hp: > 0 } tank || NetGameController.instance is not { state: GameState.InGame })
            return;
        var bridge = BuiltBattle.Map.Brige!;
        if (bridge.HasTank)
            Drive(tank, bridge, x: bridge.BridgeMode == CMapBridgeMode.End ? -8 : 1);
        else if (Construct_Exit.current != null)
            Drive(tank, bridge, x: -12);
        fighter.IsLed = bridge.HasTank || Construct_Exit.current != null;
        if (fighter.IsLed || CMapGameSceneModule.FindGoal(tank.Object.Position) is not { } goal)
            return;
        if (CMapGameSceneModule.Instance!.Guards.Sum(static guard => guard.SubNetObject?.Find<NetTankBody>()?.hp ?? 0) is var health && health != healthLeft || Time.Now > hitAt + Patience + Stroll)
            (healthLeft, hitAt) = (health, Time.Now);
        var isUnderWay = crossings.IsUnderWay(tank);
        fighter.IsPassenger = isUnderWay || Crossings.IsElsewhere(tank, goal);
        if (isUnderWay)
        {
            fighter.LookRoundAnew();
            crossings.DriveTo(tank, goal);
        }
        else
            fighter.IsLed = (!fighter.SeesAnybody || Time.Now > hitAt + Patience) && (crossings.DriveTo(tank, goal) || CMapGameSceneModule.Instance!.EnemiesLeft == 0 && Tricks.Drive(tank, goal) || DriveDown(tank) || FollowArrow(tank, goal));
    }

    /// <summary>A blast or a spring may have put him on a single block, from which no way leads: there he looks for ground beside it.</summary>
    static bool DriveDown(NetTankBody tank)
    {
        var (ground, here) = (NavGround.instance!, tank.Object.Position);
        Vector3[] sides = [Vector3.UnitX, -Vector3.UnitX, Vector3.UnitZ, -Vector3.UnitZ];
        if (sides.Any(side => IsGround(here + side * CMapCommon.RECT_WIDTH)))
            return false;
        var way = sides.FirstOrDefault(side => IsGround(here + side * CMapCommon.RECT_WIDTH - new Vector3(0, CMapCommon.RECT_HEIGHT, 0)));
        if (way != default)
            tank.ApplyMoveTowards(way.XZ_To_Vector2(), 1);
        return way != default;

        bool IsGround(Vector3 place) => Vector3.Distance(ground.Nearest(place), place) < 1;
    }

    /// <summary>Where nothing takes him across, he goes as near as he gets: somebody there may open a way for him.</summary>
    static bool FollowArrow(NetTankBody tank, Vector3 goal)
    {
        var ground = NavGround.instance!;
        var island = ground.IslandAt(ground.Nearest(tank.Object.Position), tank.IsSlim);
        return island != ground.IslandAt(ground.Nearest(goal), tank.IsSlim) && Tricks.Drive(tank, ground.NearestOn(island, goal, tank.IsSlim));
    }

    /// <summary>He has read that the way out is shut.</summary>
    protected override void OnUpdate()
    {
        if (!AlertView.IsShown || CMapGameSceneModule.Instance!.EnemiesLeft == 0)
            readAt = Time.RealNow;
        else if (Time.RealNow - readAt > 1)
        {
            readAt = Time.RealNow;
            AlertView.instance!.OnConfirmButtonClick();
        }
    }

    static void Drive(NetTankBody tank, Construct_Bridge bridge, float x) => Drive(tank, bridge.Object.PointToWorld(new(x, Construct_Bridge.Deck, 0)));

    static void Drive(NetTankBody tank, Vector3 to)
    {
        if (to != default && (to - tank.Object.Position).XZ_To_Vector2() is var ahead && ahead.Length() > 0.3f)
            tank.ApplyMoveTowards(ahead, 1);
    }
}

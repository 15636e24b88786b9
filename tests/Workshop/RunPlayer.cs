using Game.Ai.Navigation;
using Game.Battle;
using Game.Combat;
using Game.Workshop;
using Game.Workshop.Bridge;
using Game.Workshop.Things;
using Tests.Battle.Chapters;

namespace Tests.Workshop;

/// <summary>Goes through a run of built maps as somebody does who is no master: he fights as a <see cref="TestPlayer"/>, then looks for the exit, and drives on over the bridge.</summary>
sealed class RunPlayer : Component
{
    readonly List<Vector3> way = [];
    TestPlayer fighter = null!;

    public int Deaths => fighter.Deaths;

    protected override void OnCreate() => fighter = Object.Add(new TestPlayer { IsLed = true });

    protected override void OnFixedUpdate()
    {
        if (BaseCampObject.localCampObject is not NetTankBody { hp: > 0 } tank || NetGameController.instance is not { state: GameState.InGame })
            return;
        var (map, bridge) = (CMapGameSceneModule.Instance!, BuiltBattle.Map.Brige!);
        fighter.IsLed = bridge.HasTank || map.EnemiesLeft == 0;
        if (!fighter.IsLed)
            return;
        if (bridge.HasTank)
            Drive(tank, bridge, x: bridge.BridgeMode == CMapBridgeMode.End ? -8 : 1);
        else if (Construct_Exit.current != null)
            Drive(tank, bridge, x: -12);
        else if (CMapGameSceneModule.FindGoal(tank.Object.Position) is { } exit && NavGround.instance!.FindPath(tank.Object.Position, exit, way))
            Drive(tank, way.Find(corner => (corner - tank.Object.Position).XZ_To_Vector2().Length() > 0.45f));
    }

    static void Drive(NetTankBody tank, Construct_Bridge bridge, float x) => Drive(tank, bridge.Object.PointToWorld(new(x, Construct_Bridge.Deck, 0)));

    static void Drive(NetTankBody tank, Vector3 to)
    {
        if (to != default && (to - tank.Object.Position).XZ_To_Vector2() is var ahead && ahead.Length() > 0.3f)
            tank.ApplyMoveTowards(ahead, 1);
    }
}

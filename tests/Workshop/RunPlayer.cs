using Game.Ai;
using Game.Ai.Navigation;
using Game.Battle;
using Game.Combat;
using Game.Workshop;
using Game.Workshop.Bridge;
using Game.Workshop.Guards;
using Game.Workshop.Things;
using Tests.Battle.Chapters;

namespace Tests.Workshop;

/// <summary>Goes through a run of built maps as somebody does who is no master: he fights as a <see cref="TestPlayer"/>, then looks for the exit, and drives on over the bridge.</summary>
sealed class RunPlayer : Component
{
    /// <summary>Seconds after which he leaves alone whom he sees but can't hit, such as somebody on a roof, and for which he then looks for his way.</summary>
    const float Patience = 10, Stroll = 8;

    /// <summary>Seconds until he has understood a target below him, and metres from it at which he feels safe.</summary>
    const float Reaction = 0.5f, Aside = 2.1f;

    readonly Crossings crossings = new();
    double readAt, hitAt, markedAt;
    int healthLeft;
    TestPlayer fighter = null!;

    public int Deaths => fighter.Deaths;
    public override string ToString() => $"{fighter} {crossings}";

    protected override void OnCreate() => fighter = Object.Add(new TestPlayer { IsLed = true });

    protected override void OnFixedUpdate()
    {
        if (NetTankBody.Player is not { } tank || NetGameController.instance is not { state: GameState.InGame })
            return;
        var bridge = BuiltBattle.Map.Brige!;
        if (bridge.HasTank)
            Drive(tank, bridge, x: bridge.BridgeMode == CMapBridgeMode.End ? -8 : 1);
        else if (Construct_Exit.current != null)
            Drive(tank, bridge, x: -12);
        fighter.IsLed = bridge.HasTank || Construct_Exit.current != null;
        if (fighter.IsLed || CMapGameSceneModule.FindGoal(tank.Object.Position) is not { } goal)
            return;
        if (StepAside(tank) || SlipAway(tank))
            return;
        ShootAtPlug(tank);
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
            fighter.IsLed = (!fighter.SeesAnybody || Time.Now > hitAt + Patience) && (crossings.DriveTo(tank, goal)
                || CMapGameSceneModule.Instance!.EnemiesLeft == 0 && Tricks.Drive(tank, goal) || Tricks.DriveDown(tank, goal) || FollowArrow(tank, goal));
    }

    /// <summary>Where somebody is going to fire he does not stay: he drives out of that line, on the side on which there is ground.</summary>
    bool StepAside(NetTankBody tank)
    {
        var here = tank.Object.Position;
        var (gun, mark) = (from guard in CMapGameSceneModule.Instance!.Guards
                           let driver = guard.SubNetObject?.Find<BTTankController>()
                           where driver is { TankBody.hp: > 0 }
                           let aim = driver.Mark ?? default
                           where aim != default && IsOnLine(driver.Object.Position, aim)
                           select (driver.Object.Position, aim)).FirstOrDefault();
        if (gun == default)
            markedAt = Time.Now;
        if (gun == default || Time.Now - markedAt < Reaction)
            return false;
        var line = (mark - gun).XZ_To_Vector2().Normalised();
        var side = new Vector3(line.Y, 0, -line.X) * (Vector2.Dot((here - gun).XZ_To_Vector2(), new(line.Y, -line.X)) < 0 ? -1 : 1);
        if (!HasGround(side))
            side = -side;
        if (!HasGround(side)) // on a ferry he can only hope
            return false;
        fighter.IsPassenger = true;
        tank.ApplyMoveTowards(side.XZ_To_Vector2(), 1);
        return true;

        bool HasGround(Vector3 aside) => Vector3.Distance(NavGround.instance!.Nearest(here + aside * 2), here + aside * 2) <= 1;

        bool IsOnLine(Vector3 from, Vector3 to)
        {
            var (way, own) = ((to - from).XZ_To_Vector2(), (here - from).XZ_To_Vector2());
            var along = Vector2.Dot(own, way.Normalised());
            return along > 0 && along < way.Length() + Aside && Math.Abs(way.Normalised().X * own.Y - way.Normalised().Y * own.X) < Aside;
        }
    }

    /// <summary>Whoever is too fat for half a brick is not to catch him: he slips through the nearest one, and waits behind it.</summary>
    bool SlipAway(NetTankBody tank)
    {
        const float Danger = 8, Beyond = 1.8f;
        var here = tank.Object.Position;
        var fat = CMapGameSceneModule.Instance!.Guards.Select(static guard => guard.SubNetObject?.Find<TooFat>()).FirstOrDefault(
            fat => fat is { IsStuck: false } && fat.Object.Get<NetTankBody>().hp > 0 && Vector3.Distance(fat.Object.Position, here) < Danger);
        var holes = fat == null ? [] : ((IGroundShape)BuiltBattle.Map).Gaps.Where(static hole => !BaseLifeObject.LifeObjectsPool.Exists(life => life.hp > 0
            && life != BaseCampObject.localCampObject && Vector3.Distance(life.Object.Position, BuiltBattle.Map.Object.PointToWorld(hole.Center)) < 2))
            .ToArray();
        if (holes is [])
            return false;
        var (map, hole) = (BuiltBattle.Map.Object, holes.MinBy(hole => Vector3.Distance(BuiltBattle.Map.Object.PointToWorld(hole.Center), here)));
        var through = (hole.Size.X > hole.Size.Z ? Vector3.UnitX : Vector3.UnitZ) * (Math.Max(hole.Size.X, hole.Size.Z) / 2 + Beyond);
        var ends = new[] { map.PointToWorld(hole.Center + through), map.PointToWorld(hole.Center - through) };
        fighter.IsPassenger = true;
        return Tricks.Drive(tank, ends.MaxBy(end => Vector3.Distance(end, fat!.Object.Position)) with { Y = here.Y });
    }

    /// <summary>He leans on somebody who is stuck in the hole through which he wants to go.</summary>
    static void ShootAtPlug(NetTankBody tank)
    {
        const float Near = 3;
        var plug = CMapGameSceneModule.Instance!.Guards.Select(static guard => guard.SubNetObject?.Find<TooFat>()).FirstOrDefault(
            fat => fat is { IsStuck: true } && fat.Object.Get<NetTankBody>().hp > 0 && Vector3.Distance(fat.Object.Position, tank.Object.Position) < Near);
        if (plug != null)
            tank.turret?.FireAt(plug.Object.Get<NetTankBody>().Center);
    }

    /// <summary>Where nothing takes him across, he goes as near as he gets: somebody there may open a way for him.</summary>
    static bool FollowArrow(NetTankBody tank, Vector3 goal)
    {
        var ground = NavGround.instance!;
        var island = ground.IslandNear(tank.Object.Position, tank.IsSlim);
        return island != ground.IslandNear(goal, tank.IsSlim) && Tricks.Drive(tank, ground.NearestOn(island, goal, tank.IsSlim));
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

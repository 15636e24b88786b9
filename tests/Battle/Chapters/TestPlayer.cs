using Game.Ai.Navigation;
using Game.Battle;
using Game.Battle.Lessons;
using Game.Battle.Levels;
using Game.Battle.Screens;
using Game.Battlefield.Props;
using Game.Battlefield.Railways;
using Game.Combat;
using Game.Combat.Equipment;
using Game.Devices.Traps;
using Game.Workshop;

namespace Tests.Battle.Chapters;

/// <summary>
/// Plays a level as somebody does who is no master: he drives to the nearest enemy, sidesteps now and then while he shoots, takes his time to aim, and not
/// always well. He shoots at what is in his way. He does what the level asks of him. He knows the map and goes round mousetraps, but uses none of its
/// tricks.
/// </summary>
sealed class TestPlayer : Component
{
    /// <summary>Metres.</summary>
    const float Sight = 11, AimError = 0.7f;

    /// <summary>From where one sees what stands on a wall, in metres.</summary>
    const float StandOff = 9;

    /// <summary>Seconds.</summary>
    const float Reaction = 0.5f, Sidestep = 1.1f, Patience = 2;

    readonly List<Vector3> way = [], found = [];
    double seenSince = double.MaxValue, nextPlan, movedAt;
    Vector3 lastPlace;
    BaseLifeObject? target;

    public int Deaths { get; private set; }

    /// <summary>Whether a test drives him: he only comes back when he has been destroyed.</summary>
    public bool IsLed { get; set; }

    /// <summary>Whether a test drives him while he shoots.</summary>
    public bool IsPassenger { get; set; }

    /// <summary>Whom he leaves alone, because a test has something better for them.</summary>
    public Predicate<BaseLifeObject> Spares { get; set; } = static _ => false;

    public bool SeesAnybody => Tank is { } tank && Enemies.Any(enemy => Sees(tank, enemy));

    static NetTankBody? Tank => BaseCampObject.localCampObject as NetTankBody;
    /// <summary>Those of a level, or those who guard a built map.</summary>
    BaseLifeObject[] Enemies => [.. GameOverDetector.Instance!.Object.FindAllBelow<BaseLifeObject>()
        .Concat(CMapGameSceneModule.Instance?.Guards.Select(static guard => guard.SubNetObject?.Get<BaseLifeObject>()).OfType<BaseLifeObject>() ?? []).Where(life => life.hp > 0 && !Spares(life))];

    public override string ToString() => $"{Tank?.Object.Position:0} {Tank?.hp} -> {target?.nickName} {target?.Object.Position:0} {target?.hp}, {Enemies.Length} left, {Deaths} deaths";

    protected override void OnFixedUpdate()
    {
        if (IsLed || Tank is not { hp: > 0 } tank || NetGameController.instance is not { state: GameState.InGame })
            return;
        if (Time.Now > nextPlan || target.Alive() is not { hp: > 0 })
            Plan(tank);
        if (target != null && Sees(tank, target))
        {
            seenSince = Math.Min(seenSince, Time.Now);
            if (!IsUnderfoot(tank, target) || !Tricks.DriveDown(tank, target.Object.Position))
                Fight(tank, target);
        }
        else
        {
            seenSince = double.MaxValue;
            if (!IsPassenger)
                Approach(tank);
        }
    }

    protected override void OnUpdate()
    {
        if (NetGameController.instance?.StandAloneGameState != StandAloneState.DelayingTryRevive || Time.Scale > 0)
            return;
        Deaths++;
        ReviveView.Instance!.OnReviveButtonClick();
    }

    /// <summary>He finds himself elsewhere: the way that he had leads nowhere from there.</summary>
    public void LookRoundAnew()
    {
        way.Clear();
        nextPlan = 0;
    }

    /// <summary>Whom he sees he fights. Else he looks for the one with the shortest way.</summary>
    void Plan(NetTankBody tank)
    {
        nextPlan = Time.Now + 1;
        var here = tank.Object.Position;
        target = Enemies.Where(enemy => Sees(tank, enemy)).MinBy(enemy => Vector3.Distance(here, enemy.Object.Position));
        if (target != null)
            return;
        if (TeachStep.currentTeachStep is { IsFinished: false } step && step.Object.Find<BesideEnemy>() == null)
        {
            way.Clear();
            way.AddRange(NavGround.instance!.FindPath(here, step.Object.Position, found) ? found : [step.Object.Position]); // a blast may have put him on a wall
            return;
        }
        var shortest = float.MaxValue;
        foreach (var enemy in Enemies.OrderBy(enemy => Vector3.Distance(here, enemy.Object.Position)))
        {
            var isAwaited = enemy.Object.Find<TankPropertySetter>() is { btaiLevel: BTAILevel.Train } && Scene.Find<Rails>()!.HasEngine;
            var isThere = NavGround.instance!.FindPath(here, MeetingPlace(enemy, isAwaited), found, tank.IsSlim) || FindViewOf(enemy, here);
            var length = !isThere ? 1000 : isAwaited ? 100 : found.Zip(found.Skip(1), Vector3.Distance).Sum();
            if (length >= shortest)
                continue;
            (target, shortest) = (enemy, length);
            way.Clear();
            way.AddRange(isThere ? found : [enemy.Object.Position + (here - enemy.Object.Position).Normalised() * (Vector3.Distance(here, enemy.Object.Position) > StandOff + 1 ? StandOff : 0)]);
        }
    }

    /// <summary>Where he is. But nobody runs after a train: one waits for it, between the crossing and the station.</summary>
    static Vector3 MeetingPlace(BaseLifeObject enemy, bool isAwaited) => !isAwaited ? enemy.Object.Position
        : NavGround.instance!.Nearest(Vector3.Lerp(Scene.FindNamed("Crossing")!.Position, Scene.FindNamed("Station")!.Position, 0.5f) - new Vector3(0, 0, 6));

    /// <summary>Who stands on a tower is shot from a distance: one does not see him from below.</summary>
    bool FindViewOf(BaseLifeObject enemy, Vector3 here)
    {
        for (var yaw = 0; yaw < 360; yaw += 30)
        {
            var place = NavGround.instance!.Nearest((enemy.Object.Position + Vector3.Transform(new(0, 0, Sight * 0.8f), Space.Turn(0, yaw))) with { Y = here.Y });
            if (PartInSight(place, enemy) != null && NavGround.instance.FindPath(here, place, found))
                return true;
        }
        return false;
    }

    void Fight(NetTankBody tank, BaseLifeObject enemy)
    {
        var line = Flat(enemy.Object.Position - tank.Object.Position);
        if ((int)(Time.Now / Sidestep) % 4 is var beat && beat % 2 == 0 && !IsPassenger)
            Step(tank, Vector2.Normalize(new(line.Y, -line.X)) * (beat - 1));
        if (Time.Now - seenSince > Reaction)
            Fire(tank, (PartInSight(tank.Object.Position, enemy, tank.RigidBody) ?? enemy.Center) + new Vector3(Chance.Between(-AimError, AimError), 0, Chance.Between(-AimError, AimError)));
    }

    /// <summary>Whether he stands at the foot of the wall on which one is: no gun can be lowered so far.</summary>
    static bool IsUnderfoot(NetTankBody tank, BaseLifeObject enemy)
    {
        var to = enemy.Object.Position - tank.Object.Position;
        return -to.Y > 1 && Flat(to).Length() * MathF.Tan(float.DegreesToRadians(tank.turret!.depressionDeg)) < -to.Y;
    }

    /// <summary>Not into rivers, and not over ledges.</summary>
    static void Step(NetTankBody tank, Vector2 way)
    {
        var next = tank.Object.Position + new Vector3(way.X, 0, way.Y) * 2;
        if (Vector3.Distance(NavGround.instance!.Nearest(next), next) < 1 && PastTraps(tank.Object.Position, way) == way)
            tank.ApplyMoveTowards(way, 1);
    }

    /// <summary>Some are no obstacle for the computer's drivers, and so the way may lead across.</summary>
    static Vector2 PastTraps(Vector3 here, Vector2 way)
    {
        const float Near = 3.5f, Room = 2;
        foreach (var trap in Scene.FindAll<NetAntiTankMain>())
            if (Flat(trap.Object.Position - here) is var to && !trap.Exploded && to.Length() < Near && Vector2.Dot(to, way) > 0
                && (to.X * way.Y - to.Y * way.X) / way.Length() is var aside && Math.Abs(aside) < Room)
                return new Vector2(-to.Y, to.X) * (aside < 0 ? -1 : 1);
        return way;
    }

    void Approach(NetTankBody tank)
    {
        var here = tank.Object.Position;
        while (way.Count > 1 && Flat(way[0] - here).Length() < 0.45f)
            way.RemoveAt(0);
        if (way.Count == 0)
            return;
        if (Flat(way[0] - here).Length() < 0.45f || IsLightAhead(here, way[0]))
        {
            movedAt = Time.Now;
            return;
        }
        tank.ApplyMoveTowards(PastTraps(here, Flat(way[0] - here)), 1);
        if (Vector3.Distance(here, lastPlace) > 1)
            (lastPlace, movedAt) = (here, Time.Now);
        else if (Time.Now - movedAt > Patience)
            Fire(tank, tank.Center + (way[0] - here) with { Y = 0 });
    }

    /// <summary>He waits before a beam that burns, unless he is in it already.</summary>
    static bool IsLightAhead(Vector3 here, Vector3 next)
    {
        var ahead = ((next - here) with { Y = 0 }).Normalised();
        return BunkerTurret.IsLightBetween(here + ahead * 1.4f, here + ahead * 2.8f);
    }

    static void Fire(NetTankBody tank, Vector3 place)
    {
        if (tank.AIFinishCD())
            tank.AIRequestFireAt(place);
    }

    static bool Sees(NetTankBody tank, BaseLifeObject enemy) => PartInSight(tank.Object.Position, enemy, tank.RigidBody) != null;

    /// <summary>His hull or, if something covers that, his turret. If nothing hurts him up there, it is what he stands on.</summary>
    static Vector3? PartInSight(Vector3 place, BaseLifeObject enemy, Body? except = null)
    {
        var (eyes, isSafe) = (place + new Vector3(0, 0.8f, 0), enemy.InjuryFactor == 0);
        foreach (var part in isSafe ? [enemy.Object.Position with { Y = place.Y + 0.4f }] : new[] { enemy.Center, enemy.Center + new Vector3(0, 0.5f, 0) })
            if (Vector3.Distance(eyes, part) < Sight && World.Ray(eyes, part - eyes, out var hit, triggers: false, except: except)
                && (isSafe ? hit.Object.FindAbove<Fragile>() != null : hit.Body?.Object == enemy.Object))
                return part;
        return null;
    }

    static Vector2 Flat(Vector3 way) => new(way.X, way.Z);
}

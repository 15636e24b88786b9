using Game.Combat.Paints;
using Game.Combat.Surroundings;
using Game.Combat.Turrets;

namespace Game.Combat.Driving;

/// <summary>
/// Where the player points on the screen. That is where the mouse is; but if it rests when he presses a key to fire, he means fireworks that would
/// hurt an enemy, the device at which his tank points (<see cref="Bullseye"/>), or the nearest enemy before it whom a shot can reach. So one can play by the keyboard alone.
/// </summary>
sealed class Aim(BaseTurret turret)
{
    /// <summary>Seconds without a move until the mouse rests, and the pixels by which it may tremble meanwhile.</summary>
    const float Rest = 2, Tremble = 3;

    /// <summary>
    /// Metres to the farthest enemy who can be meant and, if there is something ahead that may be worth a shot, how far beside the way of the hull he may be, in
    /// degrees. One who is so far beside it as the third says counts as twice as far away. Who is nearer than the last may be anywhere: nobody means to shoot past
    /// him. Whom nothing hurts is never meant.
    /// </summary>
    const float Reach = 17, Breadth = 80, Aside = 60, Close = 6;

    /// <summary>Whoever is behind a thing that gives way, or behind somebody else, counts as so many times as far away: the first shot would not get to him.</summary>
    const float Screened = 2;

    /// <summary>
    /// So far beside the way of the hull a device may lie that is meant, in degrees: the second if no enemy is nearer or lies nearer to that way, for four keys steer in
    /// eight directions only. And so far away, in metres: as far as one sees it from where one begins.
    /// </summary>
    const float DeviceBreadth = 12, LoneDeviceBreadth = 23, DeviceReach = 14;

    /// <summary>The share of a blast's reach within which an enemy is sure to be hurt.</summary>
    const float Well = 0.7f;

    /// <summary>How much nearer another enemy must be until he is meant in place of the last one, and how far beside the hull that one may have got, in degrees.</summary>
    const float Loyalty = 0.75f, LastBreadth = 130;

    /// <summary>How near somebody is whom one has caught from behind, in metres, and how far to either side of his tail that is, in degrees.</summary>
    const float Behind = 9, Back = 60;

    /// <summary>How far ahead the shots go if nobody is there, in metres.</summary>
    const float Straight = 9;

    /// <summary>Degrees: in such steps the shots go past what hides somebody, and so far aside at most.</summary>
    const float Bend = 6, Widest = 66;

    /// <summary>What is wider is a wall, and nobody shoots past it, in metres.</summary>
    const float Wide = 6;

    /// <summary>Who points so near to somebody means him, in metres.</summary>
    const float Beside = 2.5f;

    Vector2 restPlace = InputDevices.Pointer;
    double movedAt = double.NegativeInfinity;
    BaseLifeObject? enemy;
    Vector3? mark;
    int side = 1;

    /// <summary>As far as one knows: it has not been moved in this battle.</summary>
    bool HasNoMouse => double.IsInfinity(movedAt);

    /// <summary>Whether the keyboard aims, until the mouse moves again.</summary>
    public bool IsByKeys { get; private set; }

    /// <summary>Whom or what the keyboard means, whatever the camera sees before it. Null if <see cref="Place"/> says all.</summary>
    public Vector3? Mark => IsByKeys ? mark : null;

    /// <summary>Pixels from the lower left corner.</summary>
    public Vector2 Place => IsByKeys && turret.TankBody is { } tank && Camera.Main is { } camera
        ? camera.ToScreen(Mark ?? Ahead(tank)) is var seen ? new(seen.X, seen.Y) : default
        : InputDevices.Pointer;

    /// <summary>Where to point with a skill that protects somebody: whoever is meant stands in the middle of it.</summary>
    public Vector2 FriendlyPlace => turret.TankBody is { } tank && Camera.Main is { } camera && FriendOf(tank) is { } friend
        ? camera.ToScreen(friend.Object.Position) is var seen ? new(seen.X, seen.Y) : default
        : InputDevices.Pointer;

    /// <summary>Call it each frame.</summary>
    public void Follow()
    {
        if (InputDevices.Touches.Count > 0 || Vector2.Distance(InputDevices.Pointer, restPlace) > Tremble)
            (restPlace, movedAt, IsByKeys) = (InputDevices.Pointer, Time.RealNow, false);
        if (IsByKeys)
            Find();
    }

    /// <summary>The player fires with a key. If nobody is before him, one who has used the mouse in this battle means the place where it rests.</summary>
    public void ByKey()
    {
        if (IsByKeys || Time.RealNow - movedAt < Rest)
            return;
        Find();
        IsByKeys = mark != null || HasNoMouse;
    }

    /// <summary>Whom he wants to protect. Who points at no friend means himself, unless he has just moved the mouse to where nobody is.</summary>
    BaseLifeObject? FriendOf(NetTankBody tank)
    {
        if (HasNoMouse)
            return tank;
        var place = VTool_Tank.GetWorldPointByScreenPoint(InputDevices.Pointer, tank.Object, includeTankLayer: false);
        var (nearest, best) = (null as BaseLifeObject, Beside);
        foreach (var life in BaseLifeObject.LifeObjectsPool)
            if (life.hp > 0 && Vector3.Distance(life.Object.Position, place) is var distance && distance < best)
                (nearest, best) = (life, distance);
        if (nearest == null)
            return IsByKeys ? tank : null;
        return tank.IsHostile(nearest) ? tank : nearest;
    }

    static Vector3 Ahead(NetTankBody tank) => tank.Object.Position + tank.Object.Forward * Straight;

    void Find()
    {
        if (turret.TankBody is not { } tank)
            return;
        if ((BesideEnemy(tank) ?? DeviceAhead(tank)) is { } device)
        {
            (enemy, mark) = (null, device.MiddleFor(turret.Object.Position));
            return;
        }
        var ahead = turret.Obstructing(Ahead(tank) + new Vector3(0, turret.GunRootHeight(), 0));
        enemy = Nearest(tank, cover: null, turret.TurnsToFire ? 180 : Breadth);
        if (enemy == null && ahead is not { Body: not null } && (IsByKeys || HasNoMouse))
            enemy = Nearest(tank, cover: null, breadth: 180);
        mark = enemy == null ? null : turret.PartInReach(enemy, isFree: true) ?? turret.PartInReach(enemy);
        if (enemy == null && ahead is { Body: null } wall && Nearest(tank, cover: wall) is { } hidden)
            mark = Past(wall, hidden);
    }

    /// <summary>The nearest one before him that would hurt an enemy, and not him.</summary>
    Bullseye? BesideEnemy(NetTankBody tank)
    {
        var (best, least) = (null as Bullseye, float.MaxValue);
        foreach (var device in Bullseye.All)
            if (device.Blast > 0 && !device.IsSpent() && device.MiddleFor(turret.Object.Position) is var place && AsideOf(tank, place) is var aside && aside < Breadth
                && Vector3.Distance(place, tank.Object.Position) is var way && way > device.Blast && way < Reach && Weight(way, aside) is var weight && weight < least
                && BaseLifeObject.LifeObjectsPool.Exists(life => life.hp > 0 && tank.IsHostile(life) && Vector3.Distance(life.Center, place) < device.Blast * Well)
                && (turret.Obstructing(place) is not { } wall || wall.Object.IsIn(device.Object)))
                (best, least) = (device, weight);
        return best;
    }

    /// <summary>The one at which the hull points most exactly. Nobody means to shoot past an enemy who is nearer.</summary>
    Bullseye? DeviceAhead(NetTankBody tank)
    {
        var (best, least) = (null as Bullseye, LoneDeviceBreadth);
        foreach (var device in Bullseye.All)
            if (AsideOf(tank, device.Middle) is var aside && aside < least && Vector3.Distance(device.Middle, tank.Object.Position) < DeviceReach && !device.IsSpent()
                && (turret.Obstructing(device.Middle) is not { Body: null } wall || wall.Object.IsIn(device.Object)))
                (best, least) = (device, aside);
        if (best == null)
            return null;
        var way = Vector3.Distance(best.Middle, tank.Object.Position);
        foreach (var life in BaseLifeObject.LifeObjectsPool)
            if (life.hp > 0 && life != tank && tank.IsHostile(life) && AsideOf(tank, life.Center) is var aside && Vector3.Distance(life.Center, tank.Object.Position) is var distance
                && (aside < DeviceBreadth && distance < way
                    || least > DeviceBreadth && distance < Reach && (aside < least || Weight(distance, aside) < Weight(way, least)) && turret.PartInReach(life) != null))
                return null;
        return best;
    }

    /// <summary>As far away counts who is so many metres away, and so many degrees beside the way of the hull.</summary>
    static float Weight(float distance, float aside) => distance * (1 + aside / Aside);

    /// <summary>How far beside the way of the hull a place lies, in degrees.</summary>
    static float AsideOf(NetTankBody tank, Vector3 place) => Space.Angle(tank.Object.Forward with { Y = 0 }, (place - tank.Object.Position) with { Y = 0 });

    /// <summary>Nobody means to shoot at what hides his enemy, if there is a way past it. Bricks are different: he wants to open one.</summary>
    Vector3? Past(Collider cover, BaseLifeObject hidden)
    {
        if (cover.Object.Find<IBlock>() is { breakable: true, IsTin: false } || cover.Bounds is var (low, high) && Math.Max(high.X - low.X, high.Z - low.Z) > Wide)
            return null;
        var (here, way) = (turret.Object.Position, hidden.Center - turret.Object.Position);
        for (var bend = Bend; bend <= Widest; bend += Bend)
            foreach (var to in (ReadOnlySpan<int>)[side, -side])
                if (here + Vector3.Transform(way, Space.Turn(0, bend * to)) is var place && !turret.IsCovered(place))
                {
                    side = to;
                    return place;
                }
        return null;
    }

    /// <summary>Whether somebody whose gun stands in his hull turns his bare back on the player, who has come round him for just that, whichever way his own hull points.</summary>
    /// <param name="way">From the player to him.</param>
    static bool IsCaughtFromBehind(BaseLifeObject life, Vector3 way) => way.Length() < Behind
        && Space.Angle(life.Object.Forward with { Y = 0 }, way with { Y = 0 }) < Back && life.Object.FindBelow<BaseTurret>() is { AimsWithHull: true };

    /// <param name="cover">What hides him; null for those whom a shot can reach.</param>
    /// <param name="breadth">How far beside the way of the hull he may be, in degrees.</param>
    BaseLifeObject? Nearest(NetTankBody tank, Collider? cover, float breadth = Breadth)
    {
        var (nearest, best) = (null as BaseLifeObject, float.MaxValue);
        foreach (var life in BaseLifeObject.LifeObjectsPool)
        {
            if (life.hp <= 0 || life == tank || !tank.IsHostile(life) || life.InjuryFactor == 0)
                continue;
            var way = life.Object.Position - tank.Object.Position;
            var aside = IsCaughtFromBehind(life, way) ? 0 : AsideOf(tank, life.Object.Position);
            var distance = Weight(way.Length(), aside) * (life == enemy ? Loyalty : 1);
            var isBefore = aside < (life == enemy ? Math.Max(breadth, LastBreadth) : breadth);
            if (cover == null && distance < best && turret.PartInReach(life, isFree: true) == null)
                distance *= Screened;
            if (distance < best && way.Length() < (isBefore ? Reach : Close) && life.Object.FindBelow<HealthColor>() is not { inBushState: true }
                && (cover == null ? turret.PartInReach(life) != null : turret.Obstructing(life.Center) == cover))
                (nearest, best) = (life, distance);
        }
        return nearest;
    }
}

using Game.Ai.Navigation;
using Game.Battlefield.Props;
using Game.Combat;

namespace Game.Ai;

// How it drives: around whoever stands in its way, and out of where it is stuck.
public sealed partial class BTTankController
{
    /// <summary>Somebody is in its way if he is so far ahead and so far aside, in metres.</summary>
    const float RoomAhead = 2.75f, RoomAside = 1.9f, RoomAbove = 1.5f;

    /// <summary>How far ahead there must be ground, in metres.</summary>
    const float GroundAhead = 1.2f;

    /// <summary>It waits before the light of a torch if that is so far ahead, in metres. Who is nearer is in it already, and had better drive on.</summary>
    const float LightFrom = 1.4f, LightTo = 2.8f;

    /// <summary>The hull turns by so many degrees in a step. It slows down if it has farther to turn than the second number.</summary>
    const float HullSwing = 9, SharpTurn = 50;

    /// <summary>How it slows down then; and so near to the edge of the ground it turns where it stands, in metres.</summary>
    const float SharpShare = 0.3f, Brink = 0.7f;

    /// <summary>It is stuck if it makes less than this share of its way in so many steps; then it drives elsewhere for as many.</summary>
    const float LeastProgress = 0.3f;
    const int Patience = 40;

    /// <summary>In degrees. It tries one side first, and keeps to it: else it would sway before whoever stands there.</summary>
    static readonly float[] Detours = [Detour, 2 * Detour, 3 * Detour, -Detour, -2 * Detour, -3 * Detour];
    const float Detour = 40;

    /// <summary>How often it halves the last step to a detour, and for how many steps it keeps to that: it would shake otherwise.</summary>
    const int Halvings = 3, DetourSteps = 20;

    /// <summary>How many metres more must be free ahead to end a detour before, and the cosine of the widest one that it keeps.</summary>
    const float Clearance = 0.3f, Widest = -0.6f;

    Vector3 progressMark;
    Vector2 escape, detour;
    int drivenSteps, escapeSteps, detourSteps;
    bool wantsToDrive;
    (int Island, int? Version) homeGround;

    /// <summary>The side to which it likes to go first: 1 is right, -1 left.</summary>
    public int FavouriteSide { get; set; } = 1;

    /// <summary>Whether it looks for ways through gaps in which others would be stuck: it is slim, or believes it.</summary>
    public bool IsSlim => ThinksItIsSlim || TankBody!.IsSlim;

    /// <inheritdoc cref="IsSlim"/>
    public bool ThinksItIsSlim { get; init; }

    /// <summary>It was stuck, and drives out of there: whatever way it had is of no use.</summary>
    public bool IsEscaping => escapeSteps > 0;

    /// <summary>Keeps it where it is in this step, wherever it wants to go: it aims.</summary>
    public bool HoldsStill { get; set; }

    /// <summary>
    /// Drives over the ground in a direction, x and z, as long as its goal is away. It gives way to others. False if there is no room at all.
    /// </summary>
    public bool AIMoveTowards(Vector2 dir)
    {
        if (HoldsStill || dir == default || IsLightAhead(dir.Normalised()))
            return true;
        wantsToDrive = true;
        if (IsEscaping && HasRoom(escape, GroundAhead))
        {
            Drive(escape);
            return true;
        }
        escapeSteps = 0;
        var (length, ahead) = (Math.Min(dir.Length(), GroundAhead), dir.Normalised());
        var isOnDetour = --detourSteps > 0 && Vector2.Dot(detour, ahead) > Widest && HasRoom(detour, GroundAhead);
        if (HasRoom(ahead, isOnDetour ? length + Clearance : length))
            detour = ahead;
        else if (!isOnDetour && !FindDetour(ahead))
            return false;
        Drive(detour);
        return true;
    }

    /// <summary>The one that is nearest to where it wants to go: it slides along a wall.</summary>
    bool FindDetour(Vector2 ahead)
    {
        foreach (var degrees in Detours)
        {
            if (!HasRoom(Turned(ahead, degrees * FavouriteSide), GroundAhead))
                continue;
            var (blocked, free) = (degrees - MathF.CopySign(Detour, degrees), degrees);
            for (var i = 0; i < Halvings; i++)
                if ((blocked + free) / 2 is var middle && HasRoom(Turned(ahead, middle * FavouriteSide), GroundAhead))
                    free = middle;
                else
                    blocked = middle;
            (detour, detourSteps) = (Turned(ahead, free * FavouriteSide), DetourSteps);
            if (degrees < 0)
                FavouriteSide = -FavouriteSide;
            return true;
        }
        return false;
    }

    /// <summary>Drives in a direction without looking for a way: where the ground ends it stops, and looks there.</summary>
    public void AIMoveStraight(Vector2 dir)
    {
        if (!HoldsStill && !IsLightAhead(dir.Normalised()))
            Drive(dir.Normalised(), HasRoom(dir.Normalised(), GroundAhead) ? 1 : 0);
    }

    /// <summary>Turns where it stands.</summary>
    public void AITurnTo(Vector2 dir)
    {
        if (!HoldsStill && dir != default)
            Drive(dir.Normalised(), share: 0);
    }

    /// <summary>Drives on whoever is there: it pushes him away.</summary>
    /// <param name="share">Of its speed.</param>
    public void AIPushOn(Vector2 dir, float share)
    {
        if (IsEscaping)
            AIMoveTowards(dir);
        else if (!HoldsStill)
        {
            wantsToDrive = share > 2 * LeastProgress;
            Drive(dir.Normalised(), share);
        }
    }

    /// <summary>Whether it can drive there from its home, and stand there.</summary>
    public bool IsGround(Vector3 place) => NavGround.instance is not { } ground || ground.IslandAt(place, IsSlim) == HomeGround(ground);

    /// <summary>The place nearest to another one to which it can drive from its home.</summary>
    public Vector3 NearestGround(Vector3 place) => NavGround.instance is { } ground ? ground.NearestOn(HomeGround(ground), place, IsSlim) : place;

    public void AIRotateTowrads(Vector2 dir)
    {
        if (TankBody is { CanMove: true } body)
            body.RotateTowards(dir, ignoreThresholdLimit: false);
    }

    static Vector2 Turned(Vector2 way, float degrees)
    {
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(degrees));
        return new(way.X * cosine + way.Y * sine, way.Y * cosine - way.X * sine);
    }

    bool IsLightAhead(Vector2 way) =>
        BunkerTurret.IsLightBetween(Object.Position + new Vector3(way.X, 0, way.Y) * LightFrom, Object.Position + new Vector3(way.X, 0, way.Y) * LightTo);

    /// <summary>Whether a drop is ahead from which it would not come back.</summary>
    bool IsDropAhead(Vector2 way) => TankBody!.Brink.RoomBefore(way) != null;

    /// <summary>Whether there is ground, and nobody on it.</summary>
    bool HasRoom(Vector2 way, float length)
    {
        const float Next = 0.2f; // metres: it does not cut corners
        var (place, ahead) = (Object.Position, new Vector3(way.X, 0, way.Y));
        if (IsGround(place) ? !IsGround(place + ahead * length) || !IsGround(place + ahead * Math.Min(length, Next)) : IsDropAhead(way))
            return false;
        foreach (var life in BaseLifeObject.LifeObjectsPool)
        {
            if (life == TankBody || life.Object.Position - place is var offset && Math.Abs(offset.Y) > RoomAbove)
                continue;
            var flat = offset.XZ_To_Vector2();
            var bulk = BulkOf(TankBody!) + BulkOf(life);
            if (Vector2.Dot(flat, way) is var along && along > 0 && along < RoomAhead + bulk && Math.Abs(flat.X * way.Y - flat.Y * way.X) < RoomAside + bulk)
                return false;
        }
        return true;
    }

    /// <summary>How many metres more a large tank needs to each side.</summary>
    static float BulkOf(BaseLifeObject life) => life.Object.Layer == Layer.TankBig ? 0.6f : 0;

    /// <summary>Whether somebody is so near that it would hit him if it swung round.</summary>
    bool HasNeighbour
    {
        get
        {
            foreach (var life in BaseLifeObject.LifeObjectsPool)
                if (life != TankBody && Vector3.DistanceSquared(life.Object.Position, Object.Position) < RoomAhead * RoomAhead)
                    return true;
            return false;
        }
    }

    void Drive(Vector2 way, float share = 1)
    {
        var forward = Object.Forward.XZ_To_Vector2().Normalised();
        var missing = Space.Angle(new(forward.X, 0, forward.Y), new(way.X, 0, way.Y), Vector3.UnitY);
        if (Math.Abs(missing) > HullSwing && (drivenSteps < Patience / 4 || HasNeighbour)) // long ones cannot turn round in a lane bit by bit
        {
            way = Turned(forward, MathF.CopySign(HullSwing, missing));
            var ahead = Object.Position + new Vector3(way.X, 0, way.Y) * Brink;
            share = !IsGround(ahead) && IsGround(Object.Position) ? 0 : Math.Abs(missing) > SharpTurn ? share * SharpShare : share;
        }
        TankBody!.ApplyMoveTowards(way, share);
    }

    /// <summary>After each step: whoever has been pushed off the ground drives back there, and whoever drives and gets nowhere tries another way.</summary>
    void WatchProgress()
    {
        var isDriving = ReturnToGround() || wantsToDrive;
        wantsToDrive = HoldsStill = false;
        if (escapeSteps > 0 && --escapeSteps > 0)
            return;
        var place = Object.Position;
        var expected = Math.Abs(TankBody!.EndSpeed) * Time.Step * Patience;
        if (!isDriving || Vector3.Distance(place, progressMark) > expected * LeastProgress)
            (progressMark, drivenSteps) = (place, 0);
        else if (++drivenSteps > Patience)
        {
            (escape, escapeSteps, drivenSteps) = (WayOut(), Patience, 0);
            FavouriteSide = -FavouriteSide;
        }
    }

    /// <summary>If it has been pushed into water or onto a wall, or thrown over one. Where no way leads back it tries all: some spring may throw it out again.</summary>
    bool ReturnToGround()
    {
        if (IsEscaping && wantsToDrive || IsGround(Object.Position))
            return false;
        var way = IsEscaping ? escape : (NearestGround(Object.Position) - Object.Position).XZ_To_Vector2().Normalised();
        if (IsDropAhead(way))
        {
            (StartPosition, homeGround) = (Object.Position, default); // a drain may have brought it here: now it is at home on this side
            return false;
        }
        Drive(way);
        return true;
    }

    int HomeGround(NavGround ground)
    {
        if (homeGround.Version != ground.Version)
            homeGround = (ground.IslandNear(StartPosition, IsSlim), ground.Version);
        return homeGround.Island;
    }

    /// <summary>Of some directions, the one in which it comes farthest.</summary>
    Vector2 WayOut()
    {
        const int Ways = 8;
        const float Far = 3;
        var (best, most) = (-Object.Forward.XZ_To_Vector2().Normalised(), 0f);
        var (middle, size) = (Object.Position + Object.Up * 0.7f, new Vector3(1.4f, 0.6f, 1.4f));
        var first = Chance.Between(0f, 360);
        for (var i = 0; i < Ways; i++)
        {
            var way = Turned(Vector2.UnitY, first + 360f * i / Ways);
            if (!HasRoom(way, GroundAhead))
                continue;
            var far = World.SweepBox(middle, size, Quaternion.Identity, new Vector3(way.X, 0, way.Y) * Far, out var hit, triggers: false,
                except: TankBody!.RigidBody) ? hit.Distance : Far;
            if (far > most)
                (best, most) = (way, far);
        }
        return best;
    }
}

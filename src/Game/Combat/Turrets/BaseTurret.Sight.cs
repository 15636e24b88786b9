using System.Diagnostics.CodeAnalysis;
using Game.Combat.Surroundings;

namespace Game.Combat.Turrets;

// What it sees: the computer fires at nothing else.
public partial class BaseTurret
{
    /// <summary>How far above or below a target may be, in degrees.</summary>
    const float VIEW_VERTICAL_DEG = 40;

    /// <summary>The eyes are so far above the foot of the turret, in metres.</summary>
    const float EyeHeight = 0.3f;

    /// <summary>One sees through water, and through what only shots or tanks meet.</summary>
    static readonly Layers Opaque = ~Layers.Of(Layer.IgnoreRays, Layer.TankShell, Layer.TankShellInit, Layer.Bound, Layer.ShellBound, Layer.TankBigBound,
        Layer.Water);

    /// <summary>They are soft, as belts, springs and marks are, and alone among these they hide who is behind them.</summary>
    static readonly Layers Leaves = [Layer.Bush];

    /// <summary>Nobody is seen in a bush from farther away, in metres, unless he has fired in the last so many seconds.</summary>
    const float Touch = 3.5f, Flash = 3;

    /// <summary>What stops a shot.</summary>
    protected static readonly Layers Stopping = [Layer.Default, Layer.Tank, Layer.TankBig, Layer.ShellBound, Layer.IgnoreCameraRays];

    /// <summary>So much room a shell needs to each side, in metres.</summary>
    const float ShellRoom = 0.15f;

    /// <summary>How far beside the middle of a tank one still hits it, and how far above, in metres.</summary>
    const float Flank = 0.7f, Brow = 0.45f;

    static readonly float leastLevel = MathF.Cos(float.DegreesToRadians(VIEW_VERTICAL_DEG));

    float leastForward = MathF.Cos(float.DegreesToRadians(80));

    /// <summary>Metres.</summary>
    public float ViewFieldDistance { get; set; } = 20;

    /// <summary>How far aside a target may be, in degrees.</summary>
    public float ViewFieldBreadth
    {
        get => float.RadiansToDegrees(MathF.Acos(leastForward));
        set => leastForward = MathF.Cos(float.DegreesToRadians(value));
    }

    /// <summary>So near it knows who is behind a biscuit tin, in metres, and fires at him all the same. Only what opens tins should.</summary>
    public float ReachThroughTins { get; set; }

    /// <summary>Whether it knows of all targets, seen or not.</summary>
    protected virtual bool noLimitedViewField => false;

    public virtual bool IfTargetInViewField(BaseLifeObject? target)
    {
        if (target is not { IsDestroyed: false } || gunRoot == null)
            return false;
        if (noLimitedViewField)
            return true;
        var way = gunRoot.Parent!.PointToLocal(target.Center) - gunRoot.LocalPosition;
        if (way.Length() > ViewFieldDistance * target.Brightness || way.Z < 0)
            return false;
        var flat = (way with { Y = 0 }).Normalised();
        return flat.Z >= leastForward && Vector3.Dot(flat, way.Normalised()) >= leastLevel && CanSee(target);
    }

    /// <summary>Whether a target is as near as it sees, wherever that is: all that counts if nothing has to be aimed.</summary>
    protected bool IsWithinSight([NotNullWhen(true)] BaseLifeObject? target) => target is { IsDestroyed: false }
        && Vector3.DistanceSquared(target.Center, Object.Position) < ViewFieldDistance * ViewFieldDistance;

    /// <summary>What would stop a shot on its way to a place. Null if there is nothing, or if it fires over all that.</summary>
    /// <param name="from">Where its tank would stand then; where it does, unless given.</param>
    public virtual Collider? Obstructing(Vector3 place, Vector3? from = null) => IsStopped(place, from, out var hit) ? hit.Collider : null;

    /// <summary>Whether a shot that flies straight to a place meets something on its way, and where.</summary>
    /// <inheritdoc cref="Obstructing"/>
    protected bool IsStopped(Vector3 place, Vector3? from, out Hit hit)
    {
        var eye = from is { } stand && TankBody is { } tank ? Eye + (stand - tank.Object.Position) : Eye;
        return World.SweepSphere(eye, ShellRoom, place - eye, out hit, Stopping, triggers: false, except: TankBody?.RigidBody);
    }

    /// <summary>Whether no shot gets to a place: what is in the way stays there, as walls and banks do. Crates give way, and so do tanks.</summary>
    public bool IsCovered(Vector3 place, Vector3? from = null) => Obstructing(place, from) is { Body: null } wall && !(IsTin(wall) && IsNearEnough(place));

    /// <summary>Whether a wall stops its shots on their way to a place that gives way to them at last.</summary>
    /// <inheritdoc cref="Obstructing"/>
    public bool CanBreakInto(Vector3 place, Vector3? from = null) => Obstructing(place, from)?.Object.Find<IBlock>() is { breakable: true } wall && (!wall.IsTin || shellDamage.ap > 0);

    /// <summary>Where to aim for a place behind a brick: at the half of it that opens first.</summary>
    public Vector3 ThroughBricks(Vector3 place) =>
        Obstructing(place)?.Object.Find<IBlock>() is { breakable: true } brick && World.SweepSphere(Eye, ShellRoom, place - Eye, out var hit, Stopping, triggers: false, except: TankBody?.RigidBody)
            ? brick.WeakSpot(hit.Point, place - Eye) : place;

    /// <summary>Somebody's middle or, if a corner or an edge covers that, what looks out beside or above it. Null if no shot can reach him.</summary>
    /// <param name="isFree">Whether not even what gives way may be between them: the first shot has to hit him.</param>
    /// <inheritdoc cref="Obstructing"/>
    public Vector3? PartInReach(BaseLifeObject life, Vector3? from = null, bool isFree = false)
    {
        var across = Vector3.Cross(Vector3.UnitY, life.Center - (from ?? Object.Position)).Normalised() * Flank;
        foreach (var part in (ReadOnlySpan<Vector3>)[life.Center, life.Center + across, life.Center - across, life.Center + new Vector3(0, Brow, 0)])
            if (isFree ? Obstructing(part, from) is not { } thing || thing.Body?.Object == life.Object : !IsCovered(part, from))
                return part;
        return null;
    }

    /// <summary>Whether a bush hides a target.</summary>
    bool IsInHiding(BaseLifeObject target) => Vector3.DistanceSquared(target.Object.Position, Object.Position) > Touch * Touch
        && BushReginController.CheckInBush(target.Object.Position) && target is not BaseTankBody { turret.HasJustFired: true };

    /// <summary>Whether nothing stands between it and a target, wherever it looks.</summary>
    public bool CanSee(BaseLifeObject target)
    {
        if (IsInHiding(target))
            return false;
        var eyes = Object.Position + Object.Up * EyeHeight;
        var way = target.Center - eyes;
        return World.Ray(eyes, way, out var hit, Opaque, triggers: false, except: TankBody?.RigidBody)
            && (hit.Body?.Object == target.Object || IsTin(hit.Collider) && IsNearEnough(target.Center) && IsBehindTin(target, eyes))
            && !World.Ray(eyes, way, out _, Leaves, hit.Distance);
    }

    bool IsNearEnough(Vector3 place) => Vector3.DistanceSquared(place, Object.Position) < ReachThroughTins * ReachThroughTins;

    /// <summary>Whether a tin is the first thing that he would see himself.</summary>
    static bool IsBehindTin(BaseLifeObject target, Vector3 eyes) =>
        World.Ray(target.Center, eyes - target.Center, out var hit, Opaque, triggers: false, except: target.RigidBody) && IsTin(hit.Collider);

    static bool IsTin(Collider thing) => thing.Object.Find<IBlock>() is { IsTin: true };
}

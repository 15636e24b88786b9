using Game.Combat;
using Game.Combat.Turrets;

namespace Game.Tanks.T1501;

/// <summary>
/// A head that hangs in the air while its tank drives off, and then pecks after it. Whoever drives the tank decides each peck, and the others see it in the same
/// frame as the tank. For the skill it rises above the tank, and stays there: see <see cref="Sling"/>.
/// </summary>
public sealed class T1501Turret : BaseTurret, ITurretSpecialCommandReceiver
{
    /// <summary>Its only command: where it has pecked to.</summary>
    const int MSG_SNAP = 0;

    /// <summary>A driver can't claim that his head is farther from its neck than this, in metres.</summary>
    const float MostSnap = 1.5f;

    /// <summary>Seconds in which it rises for the skill.</summary>
    const float Rising = 0.24f;

    /// <summary>How deep it nods as it pecks, in degrees, and for how many times as long as it is on its way.</summary>
    const float Nod = 26, NodTime = 2.5f;

    static readonly Layers Solid = [Layer.Default, Layer.ShellBound, Layer.Tank, Layer.TankBig];

    readonly SnapBuffer snapBuffer = new();
    Vector3 localOffset, rest, snapAnimFromOffset, goal;
    float gunHeight, snapAnimElapsed = -1, snapAnimLength;
    bool skillFreeze;

    /// <summary>How far from its neck it pecks, in metres.</summary>
    public float snapDistance { get; init; } = 1;

    /// <summary>So far ahead of the neck it lands.</summary>
    public float snapForwardOffset { get; init; } = 0.5f;

    /// <summary>Seconds that a peck takes.</summary>
    public float peckAniInterval { get; init; } = 0.1f;

    /// <summary>All that is seen of it.</summary>
    public required SceneObject peckAniRoot { get; init; }

    public required T1501PeckDetector peckDetector { get; init; }

    /// <summary>Where it hangs, in the world, whatever its tank does.</summary>
    public Vector3 StableWorldPos { get; private set; }

    /// <summary>Nobody wears a head without its neck.</summary>
    public override bool Separable => false;

    /// <summary>While the neck is stretched, each fresh press throws the ball.</summary>
    public override bool ComplexTurret => skillFreeze;

    T1501Tank? Ostrich => TankBody as T1501Tank;

    public override float GunRootHeight() => gunHeight;

    /// <summary>Its player sees how hard he would throw.</summary>
    public override float LoadedFor(Vector3 targetPos) => skillFreeze && Ostrich is { } tank ? tank.ChargePercent : base.LoadedFor(targetPos);

    public override void RequestFireAt(Vector3 targetPos)
    {
        if (skillFreeze)
            Ostrich?.Sling.OnTankStopTrigSkill();
        else
            base.RequestFireAt(targetPos);
    }

    /// <summary>Who joins later hears where it hangs.</summary>
    public void InitStableWorldPos(Vector3 pos)
    {
        StableWorldPos = goal = pos;
        StandStill();
    }

    /// <summary>Rises, and stays there until <see cref="ExitSkillMode"/>.</summary>
    public void EnterSkillMode(Vector3 elevatedPos)
    {
        skillFreeze = true;
        snapBuffer.Clear();
        Go(elevatedPos, Rising);
    }

    /// <summary>Whips back to its neck.</summary>
    public void ExitSkillMode()
    {
        if (!skillFreeze)
            return;
        skillFreeze = false;
        snapBuffer.Clear();
        if (TankBody is { IsHeldObject: true } tank)
            Snap(tank, Anchor(tank));
        LockDir = Object.Forward;
    }

    public override void MFixedUpdate()
    {
        base.MFixedUpdate();
        if (skillFreeze || TankBody is not { } tank)
            return;
        if (!tank.IsHeldObject)
            while (snapBuffer.TryTake(tank.DelayedLocalFrame, out var place))
                ApplySnap(NearNeck(place, tank));
        else if (Anchor(tank) is var anchor && Vector3.Distance(goal, anchor) >= snapDistance)
        {
            var ahead = (tank.Object.Forward with { Y = 0 }).Normalised();
            var way = FreeWay(anchor, ahead, tank);
            Snap(tank, anchor + ahead * way);
            goal += ahead * (snapForwardOffset - way); // who pushes somebody does not peck more often for that
        }
    }

    public override void MLateUpdate()
    {
        base.MLateUpdate();
        if (TankBody == null)
            return;
        Object.Position = StableWorldPos;
        if (snapAnimElapsed >= 0)
            Peck();
    }

    public override void MLateUpdate_CheckAndLockTarget()
    {
        if (skillFreeze && TankBody?.DumperBodyTrans is { } hull)
            LockDir = StableWorldPos - hull.Position; // there the ball will fly
        base.MLateUpdate_CheckAndLockTarget();
    }

    /// <summary>However its tank leans, it stands upright.</summary>
    public override void RotateTurretTowards(Vector3 dir)
    {
        var flat = dir with { Y = 0 };
        Object.Rotation = Space.Look(flat.Length() > 0.001f ? flat : Object.Forward with { Y = 0 });
    }

    /// <summary>Fires from where it hangs: it does not drive on with its tank. It may have pecked since, and the server has only not seen that yet.</summary>
    public override void PredictFireAt(Vector3 targetPos, int gun = 0)
    {
        if (snapBuffer.Last is { } place && TankBody is { } tank)
            Object.Position = NearNeck(place, tank);
        LiftHead();
        FireAt(targetPos, gun);
        Object.Position = StableWorldPos;
    }

    public override void TurretFX(Vector3 targetPos)
    {
        LiftHead();
        base.TurretFX(targetPos);
    }

    public void OnTurretSpecialCommand(int frame, int msgID, Payload payLoad)
    {
        if (msgID == MSG_SNAP && TankBody is { IsHeldObject: false } && payLoad.TryRead(out T1501SnapPayload snap))
            snapBuffer.Add(frame, snap.pos);
    }

    /// <summary>It sinks back onto the neck.</summary>
    public override void OnDead()
    {
        base.OnDead();
        skillFreeze = false;
        snapBuffer.Clear();
        Object.LocalPosition = rest;
        StandStill();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        rest = Object.LocalPosition;
        gunHeight = base.GunRootHeight() * 0.9f; // low enough for whoever has a flat roof
        if (TankBody is { } tank)
            localOffset = tank.Object.PointToLocal(Object.Position);
        StableWorldPos = goal = Object.Position;
    }

    Vector3 Anchor(NetTankBody tank) => tank.Object.PointToWorld(localOffset);

    /// <summary>What a driver tells of his head, as far as it can be true.</summary>
    Vector3 NearNeck(Vector3 place, NetTankBody tank) => Anchor(tank) is var anchor && Vector3.Distance(place, anchor) <= MostSnap ? place : anchor;

    /// <summary>How far ahead of its neck it can peck: until its beak meets something. From within that it could fire at nobody.</summary>
    float FreeWay(Vector3 anchor, Vector3 ahead, NetTankBody tank)
    {
        const float Tip = T1501Model.Beak - T1501Model.HeadRadius;
        var middle = anchor + new Vector3(0, T1501Model.HeadHeight, 0);
        return World.SweepSphere(middle, T1501Model.HeadRadius, ahead * (snapForwardOffset + Tip), out var hit, Solid, triggers: false, except: tank.RigidBody)
            ? Math.Clamp(hit.Distance - Tip, 0, snapForwardOffset) : snapForwardOffset;
    }

    /// <summary>Whoever drives its tank lets it peck, and the others see that.</summary>
    void Snap(NetTankBody tank, Vector3 place)
    {
        netTurret?.L2S_TurretSpecialCommand(tank.LocalFrame, TurretID, MSG_SNAP, Payload.Of(new T1501SnapPayload(place)));
        ApplySnap(place);
    }

    void ApplySnap(Vector3 newPos)
    {
        var delta = newPos - StableWorldPos;
        Go(newPos, peckAniInterval);
        Object.Position = newPos;
        T1501Sounds.Peck.PlayAt(newPos, 0.35f);
        peckDetector.CheckPeckDamage(delta);
    }

    void Go(Vector3 place, float seconds)
    {
        snapAnimFromOffset = (snapAnimElapsed >= 0 ? peckAniRoot.Position : StableWorldPos) - place;
        (StableWorldPos, goal, snapAnimElapsed, snapAnimLength) = (place, place, 0, seconds);
    }

    void Peck()
    {
        snapAnimElapsed += Time.Delta;
        var share = snapAnimElapsed / snapAnimLength;
        peckAniRoot.Position = StableWorldPos + snapAnimFromOffset * (1 - Ease.Smooth(Math.Min(1, share)));
        peckAniRoot.LocalRotation = skillFreeze ? Quaternion.Identity : Space.Turn(Nod * MathF.Sin(MathF.PI * Math.Min(1, share / NodTime)), 0);
        if (share >= NodTime)
            StandStill();
    }

    void StandStill()
    {
        snapAnimElapsed = -1;
        LiftHead();
    }

    /// <summary>In the middle of a peck it would fire into the ground.</summary>
    void LiftHead() => (peckAniRoot.LocalPosition, peckAniRoot.LocalRotation) = (default, Quaternion.Identity);
}

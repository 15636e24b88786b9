using Game.Combat;
using Game.Combat.FlyOuts;
using Game.Combat.Skills;

namespace Game.Tanks.PuppetTank;

/// <summary>
/// The jester on the strings of its tank. It flies to where it is thrown, leaps onto the first enemy that it comes near, and ties its strings to him. The server
/// chooses him; on each peer the jester goes to whom the tank names.
/// </summary>
public sealed class PuppetTankPuppetController : TankSubObject
{
    /// <summary>How near an enemy must be, and how far it is thrown, in metres.</summary>
    public const float FOUND_PUPPET_RANGE = 2.5f;
    const float Reach = 12;

    /// <summary>Seconds of a leap that begins on the ground, or too late.</summary>
    const float Leap = 0.3f;

    /// <summary>The corner of a hull at which a string is tied, as a share of its size.</summary>
    const float Corner = 0.42f;

    /// <summary>How eagerly the cross turns with the hull below it, for each second.</summary>
    const float Eagerness = 9;

    GoToPosition position = null!;
    GoToRotationHorizontal rotation = null!;
    SceneObject mount = null!;
    PuppetTank? tank;
    NetTankBody? target;
    PuppetStrings? strings;
    Quaternion heading;
    double due = double.PositiveInfinity;

    public enum State { Idle, FlyOut, FlyToTarget, OnTarget, FlyBack }

    /// <summary>How it kicks itself free and turns over in the air. It flies for as long, there and back.</summary>
    public required Folding Flip { get; init; }

    /// <summary>What it does on the roof of a victim.</summary>
    public required ClipPlayer Dance { get; init; }

    /// <summary>What it hangs from, and the strings that run down from there.</summary>
    public required SceneObject Cross { get; init; }
    public required PuppetRope[] Ropes { get; init; }

    public State CtrlState { get; private set; }

    /// <summary>Whether it hangs on its tank, and can be thrown.</summary>
    public bool IsAtHome => !IsDestroyed && CtrlState == State.Idle && tank != null && Object.IsIn(tank.Object);

    /// <summary>Flies in a direction, from anywhere over the tank.</summary>
    public void SetFlyOutState(Vector3 direct)
    {
        if (!IsAtHome)
            return;
        Leave();
        position.GoTo(tank!.Object.Position + direct * Reach, Flip.Length);
        rotation.RotateTo(Space.Look(direct with { Y = 0 }), Flip.Length);
        Enter(State.FlyOut, Flip.Length);
    }

    protected override void OnStart()
    {
        base.OnStart();
        mount = Object.Parent!;
        tank = Object.FindAbove<PuppetTank>(); // nobody, if somebody has stolen the turret
        (position, rotation) = (Object.Add(new GoToPosition()), Object.Add(new GoToRotationHorizontal()));
    }

    protected override void OnUpdate()
    {
        if (tank.Alive() is not { } master)
            return;
        if (master.PuppetTarget != target)
            Follow(master.PuppetTarget);
        else if (Time.Now >= due)
            Arrive();
        if (Network.IsServer && master.hp > 0)
            Decide(master);
    }

    /// <summary>It stands on his roof, wherever he drives and looks. The cross stays above his hull, or the strings would cross each other.</summary>
    protected override void OnLateUpdate()
    {
        if (CtrlState != State.OnTarget || target.Alive() is not { turret: { } roof } victim)
            return;
        (Object.Position, Object.Rotation) = (roof.Object.Position + new Vector3(0, roof.TurretHeight, 0), Space.Look(roof.Object.Forward with { Y = 0 }));
        Cross.Rotation = heading = Space.Slerp(heading, Space.Look(victim.Object.Forward with { Y = 0 }), Eagerness * Time.Delta);
    }

    protected override void OnDisable() => LetGo();

    /// <summary>Server: whom it takes, and when it must let go.</summary>
    void Decide(PuppetTank master)
    {
        if (CtrlState == State.FlyOut && target == null)
            master.PuppetTarget = master.GetClosestCanBeControledRealEnemyInRange(Object.Position, FOUND_PUPPET_RANGE) is NetTankBody { invincible: false } enemy
                && CanHold(enemy) ? enemy : null;
        else if (target != null && !CanHold(target))
            master.PuppetTarget = null;
    }

    /// <summary>Nobody hangs on two puppets, and who hangs on one himself holds nobody.</summary>
    bool CanHold(NetTankBody enemy) => enemy is { IsDestroyed: false, hp: > 0, turret: { } gun } && gun.Object.IsIn(enemy.Object)
        && (enemy.Object.Find<PuppetStrings>() is not { } others || others == strings) && tank!.Object.Find<PuppetStrings>() == null;

    /// <summary>The server has chosen somebody, or nobody any more.</summary>
    void Follow(NetTankBody? enemy)
    {
        LetGo();
        target = enemy;
        if (enemy?.turret is { } roof)
            LeapOnto(roof.Object, roof.TurretHeight);
        else if (CtrlState is not (State.Idle or State.FlyBack))
            ComeHome();
    }

    void LeapOnto(SceneObject roof, float height)
    {
        var left = (float)Math.Max(Leap, due - Time.Now);
        if (CtrlState == State.Idle)
            Leave();
        position.Above = height;
        if (CtrlState == State.FlyOut && due > Time.Now + Leap)
            position.SetTarget(roof);
        else
            position.GoTo(roof, left = Leap);
        rotation.SetHorizontalMode(true);
        rotation.RotateTo(roof, left);
        Enter(State.FlyToTarget, left);
    }

    void Arrive()
    {
        switch (CtrlState)
        {
            case State.FlyToTarget when target is { IsDestroyed: false, hp: > 0 }:
                Take(target);
                break;
            case State.FlyBack:
                Land();
                break;
            default:
                ComeHome();
                break;
        }
    }

    void Take(NetTankBody victim)
    {
        Enter(State.OnTarget, float.PositiveInfinity);
        heading = Cross.Rotation;
        strings = victim.Object.Add(new PuppetStrings { Master = tank! });
        Dance.PlayForward();
        if (victim.DumperBodyTrans is { } hull && victim.Object.Find<BoxCollider>() is { } box)
            for (var i = 0; i < Ropes.Length; i++)
                Ropes[i].Tie(hull, box.Center + box.Size * new Vector3(i % 2 == 0 ? -Corner : Corner, 0.5f, i < 2 ? Corner : -Corner));
        PuppetTankSounds.Tie.PlayAt(Object.Position);
        if (Config.activateFX)
            Template.Make(Caught.Path, at: Object.Position);
    }

    /// <summary>The strings end, and all that they did to him.</summary>
    void LetGo()
    {
        if (strings.Alive() is { } tied)
        {
            tied.Object.Remove(tied);
            PuppetTankSounds.Untie.PlayAt(Object.Position);
        }
        strings = null;
        Dance.Stop();
        Dance.ResetToStart();
        foreach (var rope in Ropes)
            rope.Untie();
    }

    void Leave()
    {
        tank!.TakeOff(Object);
        OnFlyOut();
        Flip.Play(true);
    }

    void ComeHome()
    {
        if (mount.Alive()?.IsIn(tank!.Object) != true)
        {
            Object.Destroy(); // its turret has been knocked off
            return;
        }
        position.Above = 0;
        rotation.SetHorizontalMode(false);
        position.GoTo(mount, Flip.Length);
        rotation.RotateTo(mount, Flip.Length);
        Flip.Play(false);
        Enter(State.FlyBack, Flip.Length);
    }

    void Land()
    {
        Object.SetParent(mount);
        (Object.LocalPosition, Object.LocalRotation) = (default, Quaternion.Identity);
        OnFlyBack();
        Enter(State.Idle, float.PositiveInfinity);
    }

    /// <param name="seconds">For which it lasts, if nothing happens.</param>
    void Enter(State state, float seconds) => (CtrlState, due) = (state, Time.Now + seconds);
}

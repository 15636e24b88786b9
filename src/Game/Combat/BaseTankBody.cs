using Game.Combat.Deaths;

namespace Game.Combat;

/// <summary>
/// The chassis of every tank: it turns to where it is steered, drives on the ground, rights itself, and feels its gun. It knows nothing of other peers:
/// <see cref="NetTankBody"/> decides whether it is driven here or follows somebody.
/// </summary>
public abstract partial class BaseTankBody : BaseLifeObject, IEndsWithTank, IContactListener
{
    /// <summary>The share of its turning that a tank loses in a second, on earth and on the moon.</summary>
    const float EarthSteadiness = 4, MoonSteadiness = 0.2f;

    /// <summary>The tank that something solid is a part of.</summary>
    public static BaseTankBody? Of(Collider part) => part.IsTrigger ? null : part.Body?.Object.Find<BaseTankBody>();

    public override void MFixedUpdate()
    {
        PushedWay = default;
        CheckStandState();
        CheckDepth();
        CheckPhysicsState();
        FixedUpdate_KeepBalance();
        needRefreshContactsInfo = true;
    }

    protected override void OnCreate() => InitTurret();

    protected override void OnStart()
    {
        base.OnStart();
        if (RigidBody is not { } body)
            return;
        (body.CenterOfMass, body.AngularDrag) = (Vector3.Zero, World.Gravity == World.MoonGravity ? MoonSteadiness : EarthSteadiness);
        body.Move(-Object.Up * Pressure); // from now on it is something that drives
    }

    protected override void OnDead()
    {
        base.OnDead();
        stowedGun?.Dispose(); // somebody may pick it up
        LoseParts();
        turret?.OnDead();
        turret = null;
    }
}

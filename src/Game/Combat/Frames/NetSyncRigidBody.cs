using Game.Combat.Surroundings;
using Game.Data.Battles;

namespace Game.Combat.Frames;

/// <summary>Keeps a thing that can be pushed about in the same place on all peers. The server moves it, and tells the others whenever it begins or ceases
/// to touch something, and now and then while it rolls along or floats.</summary>
public sealed partial class NetSyncRigidBody : BaseNetComponent, IContactListener
{
    /// <summary>Metres up to which a client glides to where the server has it; from farther away it jumps.</summary>
    const float LongestGlide = 2;

    /// <summary>The share of the way that it glides in a step.</summary>
    const float GlideSpeed = 0.15f;

    /// <summary>Steps for which a client that has pushed it itself believes its own eyes: until the server knows of all that.</summary>
    const int OwnPush = 20;

    /// <summary>Steps from one report to the next while it floats: water takes it the same way everywhere, or nearly.</summary>
    const int Afloat = 50;

    readonly List<Collider> collisionInfos = new(8);
    bool lastFrameHasCollision = true, wasAsleep = true;
    int syncCount, trustedAgain;
    PhysicMovement? news;

    /// <summary>Steps from one report to the next while it moves.</summary>
    public int syncFrameInterval { get; init; } = 4;

    /// <summary>Whether the next step brings a report in any case.</summary>
    public bool forceUpdateState { get; set; }

    /// <summary>Whether it touches something that is still there.</summary>
    public bool HasCollision
    {
        get
        {
            while (collisionInfos.Count > 0 && !collisionInfos[^1].IsActive) // nobody tells of the end of what is destroyed
                collisionInfos.RemoveAt(collisionInfos.Count - 1);
            return collisionInfos.Count > 0;
        }
    }

    Body RigidBody => field ??= Object.Get<Body>();

    bool IsAfloat => Object.Find<FloatObject>() is { inWater: true };

    PhysicMovement Now => new(Object.Position, Object.Rotation, RigidBody.Velocity, RigidBody.AngularVelocity, goForward: 0);

    /// <summary>Server: tells all clients at once.</summary>
    public void OnShouldUpdateState()
    {
        if (Network.IsServer)
            SyncMovement();
    }

    /// <inheritdoc cref="OnShouldUpdateState"/>
    public void SyncMovement()
    {
        if (Network.RequireServer())
            RpcSyncMovemnt(Now, NetFrame.CurrentFrame);
    }

    [ClientCall(Channel.Unreliable, SkipHost = true)] public partial void RpcSyncMovemnt(PhysicMovement pm, int frame);
    void OnRpcSyncMovemnt(PhysicMovement pm, int frame)
    {
        news = pm;
        if (trustedAgain == 0)
            (RigidBody.Velocity, RigidBody.AngularVelocity) = (pm.velocity, pm.angularVelocity);
    }

    /// <summary>It has come to rest: where, nobody may miss.</summary>
    [ClientCall(SkipHost = true)] public partial void RpcRest(PhysicMovement pm);
    void OnRpcRest(PhysicMovement pm) => OnRpcSyncMovemnt(pm, NetFrame.CurrentFrame);

    protected override void WriteInitial(PacketWriter writer) => writer.Write(Now);

    protected override void ReadInitial(ref PacketReader reader)
    {
        reader.Read(out PhysicMovement pm);
        (Object.Position, Object.Rotation, RigidBody.Velocity, RigidBody.AngularVelocity) = (pm.position, pm.rotation, pm.velocity, pm.angularVelocity);
    }

    void IContactListener.OnContactBegin(in Contact contact) => collisionInfos.Add(contact.Other);

    void IContactListener.OnContactEnd(Collider other)
    {
        if (collisionInfos.LastIndexOf(other) is >= 0 and var index)
            collisionInfos.RemoveAt(index);
    }

    protected override void OnFixedUpdate()
    {
        if (!Network.IsServer)
            Follow();
        var hasCollision = HasCollision;
        if (hasCollision != lastFrameHasCollision || forceUpdateState)
        {
            OnShouldUpdateState();
            (syncCount, forceUpdateState) = (0, false);
        }
        else if (!RigidBody.IsAsleep && IsAfloat is var isAfloat && (isAfloat || hasCollision) && syncCount++ >= (isAfloat ? Afloat : syncFrameInterval))
        {
            OnShouldUpdateState();
            syncCount = 1;
        }
        if (Network.IsServer && RigidBody.IsAsleep && !wasAsleep)
            RpcRest(Now with { velocity = default, angularVelocity = default });
        (lastFrameHasCollision, wasAsleep) = (hasCollision, RigidBody.IsAsleep);
    }

    /// <summary>Client: goes to where the server has it.</summary>
    void Follow()
    {
        trustedAgain = IsPushedByPlayer() ? OwnPush : Math.Max(0, trustedAgain - 1);
        if (trustedAgain > 0 || news is not { } there)
            return;
        var share = Vector3.Distance(Object.Position, there.position) > LongestGlide ? 1 : GlideSpeed;
        (Object.Position, Object.Rotation) = (Vector3.Lerp(Object.Position, there.position, share), Quaternion.Slerp(Object.Rotation, there.rotation, share));
        news = Vector3.Distance(Object.Position, there.position) < 0.01f ? null : there with { position = there.position + RigidBody.Velocity * Time.Step };
    }

    bool IsPushedByPlayer()
    {
        if (BaseCampObject.localCampObject is not { } player)
            return false;
        foreach (var other in collisionInfos)
            if (other.Body?.Object == player.Object)
                return true;
        return false;
    }
}

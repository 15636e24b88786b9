using Game.Battle.Records;

namespace Game.Battle.Frames;

/// <summary>Keeps a thing that can be pushed about in the same place on all peers. The server moves it, and tells the others whenever it begins or ceases
/// to touch something, and now and then while it rolls along.</summary>
public sealed partial class NetSyncRigidBody : BaseNetComponent, IContactListener
{
    readonly List<Collider> collisionInfos = [];
    bool lastFrameHasCollision = true;
    int syncCount;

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
            RpcSyncMovemnt(new(Object.Position, Object.Rotation, RigidBody.Velocity, RigidBody.AngularVelocity, goForward: 0), NetFrame.CurrentFrame);
    }

    [ClientCall(Channel.Unreliable, SkipHost = true)] public partial void RpcSyncMovemnt(PhysicMovement pm, int frame);
    void OnRpcSyncMovemnt(PhysicMovement pm, int frame)
    {
        (Object.Position, Object.Rotation) = (pm.position, pm.rotation);
        (RigidBody.Velocity, RigidBody.AngularVelocity) = (pm.velocity, pm.angularVelocity);
    }

    void IContactListener.OnContactBegin(in Contact contact) => collisionInfos.Add(contact.Other);

    void IContactListener.OnContactEnd(Collider other)
    {
        if (collisionInfos.LastIndexOf(other) is >= 0 and var index)
            collisionInfos.RemoveAt(index);
    }

    protected override void OnFixedUpdate()
    {
        var hasCollision = HasCollision;
        if (hasCollision != lastFrameHasCollision || forceUpdateState)
        {
            OnShouldUpdateState();
            (syncCount, forceUpdateState) = (0, false);
        }
        else if (hasCollision && !RigidBody.IsAsleep && syncCount++ >= syncFrameInterval)
        {
            OnShouldUpdateState();
            syncCount = 1;
        }
        lastFrameHasCollision = hasCollision;
    }
}

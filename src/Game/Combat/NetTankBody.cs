using Game.Combat.Buffs;

namespace Game.Combat;

/// <summary>A tank as it moves on all peers.</summary>
public partial class NetTankBody : NetTurretLayer
{
    /// <summary>Which buffs the tank takes from cubes and from others.</summary>
    public virtual BuffLimitType TankBuffLimitType => BuffLimitType.NoLimit;

    /// <param name="positive">Whether the buff is good for the tank.</param>
    public bool IfCanAddBuffType(bool positive) => TankBuffLimitType.Allows(positive);

    /// <summary>Server: throws it up and ahead, as a spring does. Whoever drives it does that.</summary>
    public void AddVelocity()
    {
        if (!Network.RequireServer())
            return;
        if (IsHoldedObject)
            AddSpringVelocity();
        else
            TargetAddVelocity(OtherOwner);
    }

    [TargetCall] public partial void TargetAddVelocity(Connection? owner);
    void OnTargetAddVelocity() => AddSpringVelocity();

    void AddSpringVelocity()
    {
        if (RigidBody is { } body)
            body.Velocity = Config.GetSpringChangeVelocityByForwardVec(SpringJumpForward);
    }
}

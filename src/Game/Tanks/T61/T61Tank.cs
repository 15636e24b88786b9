using Game.Combat.Skills;
using Game.Combat.Surroundings;

namespace Game.Tanks.T61;

/// <summary>The Rowing Boat drives along the bottom of the water as a tank, and floats as a boat.</summary>
public sealed class T61Tank : SingleSkillTankBody, IWaterSetting
{
    /// <summary>The share of its speed up and down that water takes from it in a second: it glides along, but bobs only a little.</summary>
    const float Heave = 8;

    /// <summary>It has become a boat, or a tank again.</summary>
    public event Action<bool>? onTransformToBoat;

    public override TankType tankType => TankType.T61;
    public override string HasSpecialHPUI => "HealthStrip3D_T61";
    public override bool CanAliveInWater { get; set; } = true;
    public override bool CanMoveInWater => true;
    public override float RotateThresholdOriginV => 20;

    public float InWaterDrag => 1.5f;
    public float InWaterAngularDrag => 1.5f;

    /// <summary>What it is now: its turret does something else in each.</summary>
    public T61State State
    {
        get;
        internal set
        {
            field = value;
            if (value != T61State.Transforming)
                onTransformToBoat.Tell(value == T61State.Boat);
        }
    }

    public override void MFixedUpdate()
    {
        base.MFixedUpdate();
        if (inWater && RigidBody is { } body)
            body.Velocity -= Vector3.UnitY * (body.Velocity.Y * Heave * Time.Step);
    }
}

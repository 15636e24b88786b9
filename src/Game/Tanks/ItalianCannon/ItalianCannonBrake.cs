using Game.Combat;

namespace Game.Tanks.ItalianCannon;

/// <summary>A leg of the trail with a spade at its end. It lifts while the folded tank turns, and digs in again.</summary>
public sealed class ItalianCannonBrake : VComponent
{
    /// <summary>Degrees, and degrees per second.</summary>
    const float maxXDegree = 5, rotateSpeed = 30;

    float lift;

    /// <summary>Whether it stands in the ground.</summary>
    public bool EnableBrake { get; set; }

    NetTankBody? tankBody => field ??= Object.FindAbove<NetTankBody>();

    protected override void OnLateUpdate() => BrakeUp(EnableBrake && tankBody is { IsMoving: true });

    void BrakeUp(bool up)
    {
        var before = lift;
        lift = Math.Clamp(lift + (up ? rotateSpeed : -rotateSpeed) * Time.Delta, 0, maxXDegree);
        if (lift != before)
            Object.LocalRotation = Space.Turn(lift, 0);
    }
}

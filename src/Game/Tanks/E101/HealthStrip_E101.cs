using Game.Combat;
using Game.Combat.Strips;

namespace Game.Tanks.E101;

/// <summary>Also shows the player how far his rail gun is charged.</summary>
public sealed class HealthStrip_E101 : HealthStrip
{
    static readonly Color Orange = new(1, 0.5f, 0), Full = new(1, 0, 0);

    public required CooldownCell Charge { get; init; }

    /// <summary>It glows brighter and brighter.</summary>
    public static Color ColorAt(float percent) => percent >= 1 ? Full : Color.Lerp(Color.Black, Orange, percent);

    protected override void ShowOwner(BaseLifeObject lo)
    {
        base.ShowOwner(lo);
        Charge.Watch(isHoledObject ? lo.Object.FindBelow<E101Turret>()?.railgunChargingCD : null);
    }
}

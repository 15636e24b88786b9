/*
 * Adds a cell for the pause between strokes to the health strip, which watches it only while the
 * tank is a boat.
 */
using Game.Combat;
using Game.Combat.Strips;

namespace Game.Tanks.T61;

/// <summary>Also shows the player of a boat when he can row again.</summary>
public sealed class HealthStrip_T61 : HealthStrip
{
    T61Tank? tank;

    public required CooldownCell Paddle { get; init; }

    public override void Init(BaseLifeObject lo)
    {
        // Set before the base runs, so that ShowOwner already finds this tank if it is called from
        // there.
        tank = lo as T61Tank;
        base.Init(lo);
        tank?.onTransformToBoat += OnTransformToBoat;
    }

    public override void DisableStrip()
    {
        tank?.onTransformToBoat -= OnTransformToBoat;
        base.DisableStrip();
    }

    protected override void ShowOwner(BaseLifeObject lo)
    {
        base.ShowOwner(lo);
        // The event only tells of later changes, so the present state is read here.
        OnTransformToBoat(tank is { State: T61State.Boat });
    }

    void OnTransformToBoat(bool toBoat) => Paddle.Watch(isHoledObject && toBoat ? tank!.Object.Get<Rowing>().paddleCD : null);
}

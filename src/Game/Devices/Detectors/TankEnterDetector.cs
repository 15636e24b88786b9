/*
 * Passes on only colliders for which BaseTankBody.Of finds a tank, to hooks that do nothing unless
 * overridden.
 */
using Game.Combat;

namespace Game.Devices.Detectors;

/// <summary>A trigger that tanks drive into.</summary>
public abstract class TankEnterDetector : VComponent, ITriggerListener
{
    void ITriggerListener.OnTriggerEnter(Collider other)
    {
        // Nothing is counted here, so a tank with two colliders can come twice.
        if (BaseTankBody.Of(other) is { } tank)
            OnTankEnter(tank);
    }

    void ITriggerListener.OnTriggerExit(Collider other)
    {
        if (BaseTankBody.Of(other) is { } tank)
            OnTankExit(tank);
    }

    protected virtual void OnTankEnter(BaseTankBody tank) { }

    protected virtual void OnTankExit(BaseTankBody tank) { }
}

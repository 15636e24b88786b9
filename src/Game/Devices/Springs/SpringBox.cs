using Game.Combat;

namespace Game.Devices.Springs;

/// <summary>Throws only the tank of the player at this device, and asks nobody.</summary>
public sealed class SpringBox : Component, ITriggerListener
{
    /// <summary>Metres per second.</summary>
    const float Ahead = 6, Up = 30;

    void ITriggerListener.OnTriggerEnter(Collider other)
    {
        if (BaseTankBody.Of(other) is NetTankBody { RigidBody: { } body } tank && tank == BaseCampObject.localCampObject)
            body.Velocity = (tank.Object.Forward with { Y = 0 }).Normalised() * Ahead + Vector3.UnitY * Up;
    }
}

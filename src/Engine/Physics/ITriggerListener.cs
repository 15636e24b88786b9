namespace Engine.Physics;

/// <summary>
/// Hears who is inside a trigger. For components on the trigger's object and on its body's, and in the same way for components of what enters:
/// to them the trigger is the other. Nobody is told of an exit when a collider is disabled or destroyed.
/// </summary>
public interface ITriggerListener
{
    void OnTriggerEnter(Collider other) { }

    /// <summary>Every step after the first, also while all is at rest.</summary>
    void OnTriggerStay(Collider other) { }

    void OnTriggerExit(Collider other) { }
}

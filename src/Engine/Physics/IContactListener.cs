namespace Engine.Physics;

/// <summary>
/// Hears what touches the colliders of its object, or of the body on its object. Nobody is told of an end when a collider is disabled or destroyed.
/// </summary>
public interface IContactListener
{
    void OnContactBegin(in Contact contact) { }

    /// <summary>Every step after the first, until all is at rest.</summary>
    void OnContactStay(in Contact contact) { }

    void OnContactEnd(Collider other) { }
}

namespace Tests.Physics;

/// <summary>Writes contacts and triggers into the journal of <see cref="Probe"/>, as "object.event other".</summary>
sealed class Ear : Component, IContactListener, ITriggerListener
{
    /// <summary>Stays are counted instead: there is one in each step.</summary>
    public int ContactStays { get; set; }
    public int TriggerStays { get; set; }

    /// <summary>What the last contact was like.</summary>
    public ContactPoint Last { get; private set; }
    public Vector3 Speed { get; private set; }

    public Action? OnTouch { get; init; }

    public void OnContactBegin(in Contact contact)
    {
        (Last, Speed) = (contact[0], contact.RelativeVelocity);
        Note("touch", contact.Other);
        OnTouch?.Invoke();
    }

    public void OnContactStay(in Contact contact) => ContactStays++;
    public void OnContactEnd(Collider other) => Note("leave", other);
    public void OnTriggerEnter(Collider other) => Note("enter", other);
    public void OnTriggerStay(Collider other) => TriggerStays++;
    public void OnTriggerExit(Collider other) => Note("exit", other);

    void Note(string what, Collider other) => Probe.Write($"{Object.Name}.{what} {other.Object.Name}");
}

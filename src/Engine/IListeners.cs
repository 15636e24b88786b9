namespace Engine;

/// <summary>Listeners that are not kept by an event, but, say, key by key. In a static field they are looked after as those of events are: who has been destroyed
/// hears nothing more.</summary>
public interface IListeners
{
    /// <summary>Lets each of its delegates become what a rule makes of it; null if nobody is left.</summary>
    void Sift(Func<Delegate, Delegate?> rule);
}

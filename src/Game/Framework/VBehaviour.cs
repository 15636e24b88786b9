namespace Game.Framework;

/// <summary>
/// A component that starts together with its neighbours: the <see cref="Actor"/> above runs each phase on all of them before the next one begins.
/// Without an actor above, no phase ever runs.
/// </summary>
public abstract class VBehaviour : VComponent
{
    /// <summary>Connect the neighbours with each other.</summary>
    public virtual void PreInitComponent() { }

    /// <summary>Set yourself up, and register with the neighbours.</summary>
    public virtual void InitComponent() { }

    /// <summary>Everybody is ready: begin to work.</summary>
    public virtual void Init() { }
}

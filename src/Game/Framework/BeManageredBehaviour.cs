namespace Game.Framework;

/// <summary>A component whose place in the order of updates is said by its class.</summary>
public abstract class BeManageredBehaviour : VComponent
{
    protected sealed override int Weight => ExecuteWeight();

    /// <summary>The heavier are updated first. Asked for each time the component becomes active.</summary>
    public abstract int ExecuteWeight();

    /// <summary>Runs every frame.</summary>
    public virtual void MUpdate() { }

    /// <summary>Runs every frame, after all updates.</summary>
    public virtual void MLateUpdate() { }

    /// <summary>Runs every <see cref="Time.Step"/> seconds, before physics.</summary>
    public virtual void MFixedUpdate() { }

    protected sealed override void OnUpdate() => MUpdate();
    protected sealed override void OnLateUpdate() => MLateUpdate();
    protected sealed override void OnFixedUpdate() => MFixedUpdate();
}

namespace Game.Framework;

/// <summary>A component that works for an <see cref="Actor"/>, and lets other threads work for it.</summary>
public abstract class ObjectInActor : VBehaviour
{
    /// <summary>The nearest actor above; set when that one starts.</summary>
    public Actor actor { get; internal set; } = null!;

    /// <inheritdoc cref="Actor.AsyncAction(Action)"/>
    public Task AsyncAction(Action action) => actor.AsyncAction(action);

    /// <inheritdoc cref="Actor.AsyncAction{T}"/>
    public Task<T> AsyncAction<T>(Func<T> function) => actor.AsyncAction(function);

    /// <inheritdoc cref="Actor.Delay"/>
    public Task Delay(float seconds) => actor.Delay(seconds);
}

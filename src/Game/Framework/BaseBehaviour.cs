namespace Game.Framework;

/// <summary>The usual component of a battle.</summary>
public abstract class BaseBehaviour : BeManageredBehaviour
{
    public override int ExecuteWeight() => 0;

    /// <summary>Does something later, in game time, with values as they are now. It never happens if the component is gone or inactive by then.</summary>
    public void DelayAction(float delay, Action callback) => After(delay, callback);

    /// <inheritdoc cref="DelayAction(float, Action)"/>
    public void DelayAction<T>(float delay, T value, Action<T> callback) => After(delay, () => callback(value));

    /// <inheritdoc cref="DelayAction(float, Action)"/>
    public void DelayAction<T1, T2>(float delay, T1 first, T2 second, Action<T1, T2> callback) => After(delay, () => callback(first, second));

    /// <inheritdoc cref="DelayAction(float, Action)"/>
    public void DelayAction<T1, T2, T3>(float delay, T1 first, T2 second, T3 third, Action<T1, T2, T3> callback) =>
        After(delay, () => callback(first, second, third));

    /// <summary>The same in real time, which also goes on while the game is paused.</summary>
    public void DelayRealTimeAction(float delay, Action callback) => AfterReal(delay, callback);

    /// <inheritdoc cref="DelayRealTimeAction(float, Action)"/>
    public void DelayRealTimeAction<T>(float delay, T value, Action<T> callback) => AfterReal(delay, () => callback(value));

    /// <inheritdoc cref="DelayRealTimeAction(float, Action)"/>
    public void DelayRealTimeAction<T1, T2>(float delay, T1 first, T2 second, Action<T1, T2> callback) => AfterReal(delay, () => callback(first, second));

    /// <inheritdoc cref="DelayRealTimeAction(float, Action)"/>
    public void DelayRealTimeAction<T1, T2, T3>(float delay, T1 first, T2 second, T3 third, Action<T1, T2, T3> callback) =>
        AfterReal(delay, () => callback(first, second, third));
}

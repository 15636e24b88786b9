namespace Game.Framework;

/// <summary>
/// What a component does later, in game time or in real time, which also goes on while the game is paused. It gets the values as they are now, and never
/// happens if the component is gone or inactive by then.
/// </summary>
public static class Delays
{
    extension(Component component)
    {
        public void DelayAction(float delay, Action callback) => component.After(delay, callback);
        public void DelayAction<T>(float delay, T value, Action<T> callback) => component.After(delay, () => callback(value));
        public void DelayAction<T1, T2>(float delay, T1 first, T2 second, Action<T1, T2> callback) => component.After(delay, () => callback(first, second));

        public void DelayAction<T1, T2, T3>(float delay, T1 first, T2 second, T3 third, Action<T1, T2, T3> callback) =>
            component.After(delay, () => callback(first, second, third));

        public void DelayRealTimeAction(float delay, Action callback) => component.AfterReal(delay, callback);
        public void DelayRealTimeAction<T>(float delay, T value, Action<T> callback) => component.AfterReal(delay, () => callback(value));

        public void DelayRealTimeAction<T1, T2>(float delay, T1 first, T2 second, Action<T1, T2> callback) =>
            component.AfterReal(delay, () => callback(first, second));

        public void DelayRealTimeAction<T1, T2, T3>(float delay, T1 first, T2 second, T3 third, Action<T1, T2, T3> callback) =>
            component.AfterReal(delay, () => callback(first, second, third));
    }
}

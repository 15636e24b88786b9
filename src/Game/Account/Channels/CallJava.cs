namespace Game.Account.Channels;

/// <summary>Reaches the <see cref="INativeSide"/> of the store for which this build is made.</summary>
public static class CallJava
{
    /// <summary>On a desktop no store has one: there the <see cref="StandInStore"/> answers.</summary>
    [field: ThreadStatic] public static INativeSide NativeSide { get => field ??= new StandInStore(); set; }

    public static void Call(string fnName, params object[] args) => NativeSide.Call(fnName, args);
}

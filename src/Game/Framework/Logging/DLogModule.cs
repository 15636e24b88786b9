namespace Game.Framework.Logging;

/// <summary>What the parts of the game tell of themselves.</summary>
public static class DLogModule
{
    public static void L(Func<string> message)
    {
        if (DLoger.logLevel >= LogLevel.Module)
            DLoger.L(message(), LogLevel.Module);
    }
}

namespace Game.Framework.Logging;

/// <summary>What only helps while something is built.</summary>
public static class DLog
{
    public static void L(Func<string> message)
    {
        if (DLoger.logLevel >= LogLevel.Test)
            DLoger.L(message(), LogLevel.Test);
    }
}

namespace Game.Framework.Logging;

/// <summary>What may go wrong, and what must be known to understand it.</summary>
public static class DLogWarning
{
    public static void L(Func<string> message)
    {
        if (DLoger.logLevel >= LogLevel.warning)
            DLoger.L(message(), LogLevel.warning);
    }
}

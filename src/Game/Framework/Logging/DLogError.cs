/*
 * Builds the message only if errors are logged; DLoger then colours it red.
 */
namespace Game.Framework.Logging;

/// <summary>What went wrong.</summary>
public static class DLogError
{
    public static void L(Func<string> message)
    {
        if (DLoger.logLevel >= LogLevel.Error)
            DLoger.L(message(), LogLevel.Error);
    }
}

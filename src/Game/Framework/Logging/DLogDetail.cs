/*
 * Calls the delegate only if the level admits Detail, so unwritten messages cost no formatting.
 */
namespace Game.Framework.Logging;

/// <summary>What happens, step by step.</summary>
public static class DLogDetail
{
    public static void L(Func<string> message)
    {
        if (DLoger.logLevel >= LogLevel.Detail)
            DLoger.L(message(), LogLevel.Detail);
    }
}

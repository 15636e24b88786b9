namespace GameServer;

/// <summary>How much one player may ask for in a second: no game needs more, and the others want their turn.</summary>
sealed class CallLimit
{
    /// <summary>No mishap, but somebody who wants to do harm.</summary>
    const int Flood = 10 * Config_Common.TOTAL_MSG_MAX_CALL_PER_SECOND;

    readonly Dictionary<ushort, int> calls = [];
    double second = double.MinValue;
    int total;

    public bool IsFlood => total > Flood;

    /// <summary>Counts a call, and says whether it is to be answered.</summary>
    public bool Allows(ushort message)
    {
        if (Time.RealNow >= second + 1)
        {
            (second, total) = (Time.RealNow, 0);
            calls.Clear();
        }
        var count = calls[message] = calls.GetValueOrDefault(message) + 1;
        return ++total <= Config_Common.TOTAL_MSG_MAX_CALL_PER_SECOND && count <= Config_Common.ONE_MSG_MAX_CALL_PER_SECOND;
    }
}

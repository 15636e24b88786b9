namespace Game.Account.Channels;

/// <summary>Whose laws the game follows on this device.</summary>
public static class IOSRegionDetector
{
    /// <summary>A phone that does not tell counts as abroad.</summary>
    public static string GetRawRegionCode() => OperatingSystem.IsIOS() ? "UNKNOWN" : "CHN";

    public static bool IsMainlandChina() => GetRawRegionCode().ToUpperInvariant() is "CN" or "CHN";
}

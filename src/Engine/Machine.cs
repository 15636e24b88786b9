using System.Globalization;
using System.Net.NetworkInformation;
using System.Net.Sockets;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;

namespace Engine;

/// <summary>Facts about the player's machine, for the game server's statistics.</summary>
public static class Machine
{
    /// <summary>Such as Linux or Windows.</summary>
    public static string Platform { get; } = OperatingSystem.IsWindows() ? "Windows" : OperatingSystem.IsMacOS() ? "MacOS" : "Linux";

    public static string Name => Environment.MachineName;

    /// <summary>The system's own description of itself, with its version.</summary>
    public static string System => RuntimeInformation.OSDescription;

    /// <summary>What its maker calls it, or the kind of its processor.</summary>
    public static string Model { get; } = ReadLine("/sys/devices/virtual/dmi/id/product_name") ?? RuntimeInformation.OSArchitecture.ToString();

    /// <summary>Stays the same for this player on this machine, and gives away neither name.</summary>
    public static string Id { get; } = Convert.ToHexStringLower(
        SHA256.HashData(Encoding.UTF8.GetBytes($"{ReadLine("/etc/machine-id")} {Name} {Environment.UserName}")).AsSpan(..10));

    /// <summary>Where others on the same network reach it; null without one.</summary>
    public static string? Address => NetworkInterface.GetAllNetworkInterfaces()
        .Where(static network => network.OperationalStatus == OperationalStatus.Up && network.NetworkInterfaceType != NetworkInterfaceType.Loopback)
        .Select(static network => network.GetIPProperties()).OrderByDescending(static network => network.GatewayAddresses.Count)
        .SelectMany(static network => network.UnicastAddresses)
        .FirstOrDefault(static own => own.Address.AddressFamily == AddressFamily.InterNetwork)?.Address.ToString();

    public static int MemoryMegabytes { get; } = (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);

    /// <summary>Whole hours that its clock is ahead of the world's.</summary>
    public static int HoursFromUtc => (int)TimeZoneInfo.Local.GetUtcOffset(DateTime.UtcNow).TotalHours;

    public static Language Language { get; } = LanguageOf(CultureInfo.CurrentUICulture is { Name.Length: > 0 } culture ? culture.Name
        : Environment.GetEnvironmentVariable("LC_ALL") ?? Environment.GetEnvironmentVariable("LANG") ?? "");

    /// <param name="locale">Such as zh-TW, zh-Hant or ko_KR.UTF-8.</param>
    internal static Language LanguageOf(string locale) => locale.Replace('_', '-').Split('-', '.') switch
    {
        ["zh", "Hant" or "TW" or "HK" or "MO", ..] => Language.TraditionalChinese,
        ["zh", ..] => Language.SimplifiedChinese,
        ["ja", ..] => Language.Japanese,
        ["ko", ..] => Language.Korean,
        ["vi", ..] => Language.Vietnamese,
        ["en" or "" or "C" or "POSIX", ..] => Language.English,
        _ => Language.Other,
    };

    static string? ReadLine(string path)
    {
        try
        {
            return File.ReadLines(path).FirstOrDefault()?.Trim();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }
}

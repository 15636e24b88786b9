using System.Globalization;
using System.Text;
using Game.Net;

namespace Game.Account;

/// <summary>
/// The account of this device: its number, and the password that the game server has drawn for it. A guest has no other way back to all that he has won.
/// So it is kept twice, each time sealed with a key of its own, and no single damaged file can take it from him. On a friend's server he has another one.
/// </summary>
static class OwnAccount
{
    static string Folder => Application.Current.Folder;

    /// <summary>Where this machine's own game server keeps its accounts.</summary>
    static string ServerFolder => Path.Combine(Folder, "server");

    static string SpareFile => Path.Combine(ServerFolder, $"account{FriendServer.Mark}.txt");

    static string IdKey => S.id + FriendServer.Mark;

    static string PasswordKey => S.ppw + FriendServer.Mark;

    /// <summary>Where the account is that was set aside.</summary>
    static string Before => $"account_before{FriendServer.Mark}";

    /// <summary>Whether there was one at some time. If it can't be found all the same, it is lost.</summary>
    public static bool HasTraces =>
        LocalDBCtrl.HasKey(IdKey) || LocalDBCtrl.HasKey(PasswordKey) || File.Exists(SpareFile) || Preferences.WereDamaged && FriendServer.Current == null;

    /// <summary>Null if there is none, or if it is lost.</summary>
    public static (int Id, string Password)? Find() => Try(FindInPreferences, "read") ?? Try(FindSpare, "read");

    /// <summary>Has it on disk at once. If the disk refuses, the player can go on all the same.</summary>
    public static void Keep(int id, string password)
    {
        Try(() =>
        {
            LocalDBCtrl.SetString(PasswordKey, new Secrets(Directory.CreateDirectory(Folder).FullName).Seal(password));
            LocalDBCtrl.SetInt(IdKey, id);
            LocalDBCtrl.Save();
            return true;
        }, "kept");
        Try(() =>
        {
            var spare = new Secrets(Directory.CreateDirectory(ServerFolder).FullName).Seal($"{id} {password}");
            SafeFile.Write(SpareFile, file => file.Write(Encoding.UTF8.GetBytes(spare)));
            return true;
        }, "kept");
    }

    /// <summary>Does something that takes the account from this device, but keeps it beside, so that it can be taken back.</summary>
    public static void SetAside(Action change)
    {
        var (old, kept, server) = (Find(), LocalDBCtrl.GetString(Before), FriendServer.Current);
        change();
        FriendServer.Current = server;
        if (File.Exists(SpareFile) && Find() is { } found && found == old)
            File.Delete(SpareFile);
        LocalDBCtrl.SetString(Before, old is var (id, password) ? new Secrets(Folder).Seal($"{id} {password}") : kept);
        LocalDBCtrl.Save();
    }

    /// <returns>False if none was set aside.</returns>
    public static bool TakeBack()
    {
        if (Read(new Secrets(Folder).Open(LocalDBCtrl.GetString(Before))) is not var (id, password))
            return false;
        SetAside(() => Keep(id, password));
        return true;
    }

    static (int, string)? FindInPreferences() =>
        LocalDBCtrl.HasKey(IdKey) && LocalDBCtrl.HasKey(PasswordKey) && new Secrets(Folder).Open(LocalDBCtrl.GetString(PasswordKey)) is { } password
            ? (LocalDBCtrl.GetInt(IdKey), password) : null;

    static (int, string)? FindSpare() =>
        File.Exists(SpareFile) ? Read(new Secrets(ServerFolder).Open(Encoding.UTF8.GetString(SafeFile.Read(SpareFile)))) : null;

    static (int Id, string Password)? Read(string? words) =>
        words?.Split(' ', 2) is [var id, var password] && int.TryParse(id, CultureInfo.InvariantCulture, out var number) ? (number, password) : null;

    static T? Try<T>(Func<T?> action, string purpose)
    {
        try
        {
            return action();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"A copy of the account can't be {purpose}: {error.Message}");
            return default;
        }
    }
}

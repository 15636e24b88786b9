using System.Globalization;
using Game.Account;

namespace Game.Data;

/// <content>What each player on this device has chosen for each of his tanks, and a player's data for a game without a server.</content>
public static partial class LocalDBCtrl
{
    /// <summary>The player who is logged in, or -1.</summary>
    public static int ID => PlayerData.Singleton.playerData?.id ?? -1;

    /// <summary>The player who is logged in, for the keys of what belongs to him alone. A friend's server may have given him a number that another has at home.</summary>
    public static string Owner => $"{ID}{FriendServer.Mark}";

    /// <summary>An <see cref="ExplosionObjectType"/>, or -1 if none is chosen.</summary>
    public static int GetTankSelectedShellID(TankType tankType) => Choice(tankType, "StrSelectedShell") ?? -1;

    public static void SetTankSelectedShell(TankType tankType, int shellID) => SetInt(ChoiceKey(tankType, "StrSelectedShell"), shellID);

    /// <inheritdoc cref="GetTankSelectedShellID"/>
    public static int GetTankSelectedShell_Second(TankType tankType) => Choice(tankType, "StrSelectedShell_Second") ?? -1;

    public static void SetTankSelectedShell_Second(TankType tankType, int shellID_second) =>
        SetInt(ChoiceKey(tankType, "StrSelectedShell_Second"), shellID_second);

    /// <summary>The first one if none is chosen.</summary>
    public static int GetTankSelectedTrackID(TankType tankType) => Choice(tankType, "StrSelectedTrack") ?? 0;

    public static void SetTankSelectedTrack(TankType tankType, int trackID) => SetInt(ChoiceKey(tankType, "StrSelectedTrack"), trackID);

    /// <summary>The paint that the tank comes with, if none is chosen or the player has lost his choice. It is kept, in case he gets it back.</summary>
    public static int GetTankSelectedPaintID(TankType tankType) =>
        Choice(tankType, "StrSelectedPaint") is { } paint && CommonTool.IfPaintDataUnlocked(PlayerData.Singleton, paint) ? paint : (int)tankType * 1000;

    public static void SetTankSelectedPaint(TankType tankType, int paintID) => SetInt(ChoiceKey(tankType, "StrSelectedPaint"), paintID);

    /// <summary>The component that the tank comes with, if none is chosen or the player has lost his choice; -1 if it comes with none.</summary>
    public static int GetTankSelectedCpntID(TankType tankType)
    {
        if (Choice(tankType, "StrSelectedCpnt") is { } chosen && CommonTool.IfCpntDataUnlocked(PlayerData.Singleton, chosen))
            return chosen;
        var first = (int)tankType * 1000;
        return TableReader.TankComponentTable.ContainsKey(first) ? first : -1;
    }

    public static void SetTankSelectedCpnt(TankType tankType, int cpntID) => SetInt(ChoiceKey(tankType, "StrSelectedCpnt"), cpntID);

    /// <summary>A player's data as JSON. A new player gets what everybody starts with, and is kept; his password is not.</summary>
    /// <param name="id">The player's number.</param>
    public static string GetPlayerData(string id, string accountid, string accountpw)
    {
        var isKnown = HasKey(id);
        var player = isKnown ? JsonValue.Parse(GetString(id)) : Resources.Read("1Data/PLAYER_DATA", JsonValue.Parse);
        player["id"] = int.Parse(id, CultureInfo.InvariantCulture);
        if (!isKnown)
            SetPlayerData(id, player.ToJson());
        if (accountid.Length > 0 && accountpw.Length > 0)
            (player["account_id"], player["account_pw"]) = (accountid, accountpw);
        return player.ToJson();
    }

    public static void SetPlayerData(string id, string jsonStr) => SetString(id, jsonStr);

    static int? Choice(TankType tankType, string setting) => ChoiceKey(tankType, setting) is var key && HasKey(key) ? GetInt(key) : null;

    static string ChoiceKey(TankType tankType, string setting) => $"{Owner}_{tankType}_{setting}";
}

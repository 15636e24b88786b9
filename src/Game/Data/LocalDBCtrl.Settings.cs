using Game.Account;

namespace Game.Data;

/// <content>The settings that the whole game shares, each with its default.</content>
public static partial class LocalDBCtrl
{
    /// <summary>True once on each device, the first time somebody asks.</summary>
    public static bool GetIsFirstTimeOpenGame()
    {
        if (HasKey("IsFirstTimeOpen"))
            return false;
        SetBool("IsFirstTimeOpen", false);
        return true;
    }

    public static bool GetSoundOpen() => GetOrWrite("strSoundOpen", true);
    public static void SetSoundOpen(bool open) => SetBool("strSoundOpen", open);

    public static bool GetBGMusicOpen() => GetOrWrite("BgMusicOpen", true);
    public static void SetBGMusicOpen(bool open) => SetBool("BgMusicOpen", open);

    /// <summary>From 0, plain, to 2, the best.</summary>
    public static int GetQualityLevel() => GetOrWrite("QualityLevel", 2);
    public static void SetQualityLevel(int level) => SetInt("QualityLevel", level);

    /// <summary>Whether that has been chosen, by the player or for him.</summary>
    public static bool GetAutoSetQuality() => GetBool("AutoSetQuality");
    public static void SetAutoSetQuality() => SetBool("AutoSetQuality", true);

    /// <summary>Whether the game fills the screen.</summary>
    public static bool GetFullScreen() => GetBool("FullScreen");

    public static void SetFullScreen(bool isFull)
    {
        Screen.IsFull = isFull;
        SetBool("FullScreen", isFull);
    }

    /// <summary>How little of the interface a battle shows: 0 all, 1 less, 2 least.</summary>
    public static int GetExpertModeLevel() => GetOrWrite("ExpertModeLevel", 0);
    public static void SetExpertModeLevel(int level) => SetInt("ExpertModeLevel", level);

    /// <summary>Whether the player has rated the game and need not be asked again.</summary>
    public static bool GetHasRate() => GetBool("HasRate");
    public static void SetHasRate() => SetBool("HasRate", true);

    /// <summary>Who logs in through a social platform while that is tried out.</summary>
    public static string GetTapTestSocialUserID() => GetOr("TapTestSocialUserID", "QWRTYPLMKJHGDSZN");

    public static void SetTapTestSocialUserID(string id)
    {
        SetString("TapTestSocialUserID", id);
        Save();
    }

    public static bool GetBackMoveMode() => GetBool("BackMoveMode");
    public static void SetBackMoveMode(bool on) => SetBool("BackMoveMode", on);

    /// <summary>The name that is proposed to a new player.</summary>
    public static string GetNickName() => GetString("NickName");
    public static void SetNickName(string name) => SetString("NickName", name);

    /// <summary>The tank in which the player goes to battle. Each game server has its own: at a friend's, he has other tanks than at home.</summary>
    public static int GetSelectedTankType() => GetOr(SelectedTankType, (int)TankType.E1);
    public static void SetSelectedTankType(TankType tankType) => SetInt(SelectedTankType, (int)tankType);

    public static string GetGameInfoVersion() => GetOrWrite("GameInfoVersion", "-1");
    public static void SetGameInfoVersion(string version) => SetString("GameInfoVersion", version);

    public static string GetQuestPropertyVersion() => GetOrWrite("QuestPropertyVersion", "-1");
    public static void SetQuestPropertyVersion(string version) => SetString("QuestPropertyVersion", version);

    public static string GetQuestValue(string key) => GetString(key);
    public static void SetQuestValue(string key, string v) => SetString(key, v);

    public static int GetNoticeVersion() => GetOr("NoticeVersion", -1);
    public static void SetNoticeVersion(int version) => SetInt("NoticeVersion", version);

    /// <summary>The notice before there was any: the game server knows it by its hash. Players read it in their own language.</summary>
    public const string NoNotice = "当前公告为空";

    /// <summary>The last notice that this game server has sent.</summary>
    public static string GetNoticeContent() => GetOr($"NoticeContent{FriendServer.Mark}", NoNotice);
    public static void SetNoticeContent(string content) => SetString($"NoticeContent{FriendServer.Mark}", content);

    static string SelectedTankType => $"SelectedTankType{FriendServer.Mark}";

    static int GetOr(string key, int standard) => HasKey(key) ? GetInt(key) : standard;
    static string GetOr(string key, string standard) => HasKey(key) ? GetString(key) : standard;

    static bool GetOrWrite(string key, bool standard)
    {
        if (!HasKey(key))
            SetBool(key, standard);
        return GetBool(key);
    }

    static int GetOrWrite(string key, int standard)
    {
        if (!HasKey(key))
            SetInt(key, standard);
        return GetInt(key);
    }

    static string GetOrWrite(string key, string standard)
    {
        if (!HasKey(key))
            SetString(key, standard);
        return GetString(key);
    }
}

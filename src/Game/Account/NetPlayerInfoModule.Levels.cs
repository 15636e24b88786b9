using Game.Data.Scenes;
using Game.Net;

namespace Game.Account;

// Levels: the game server says which the player may enter, and hears what he has won. What it has not heard is kept, and told again at home and after the next login.
public sealed partial class NetPlayerInfoModule
{
    /// <summary>Whether the server has yet to answer to a victory.</summary>
    bool isTelling;

    /// <summary>Where the player was when he asked for a level; null if he has his answer.</summary>
    SceneObject? askedFrom;

    [ThreadStatic] static Action<FinishLevelCallBack>? onReceiveFinishLevelCB;

    /// <summary>The chapter after this one.</summary>
    public static bool GetNextTankType(TankType currentType, out TankType nextType)
    {
        var place = Array.IndexOf(TankEnumTool.AllTankTypes, currentType);
        var hasNext = place >= 0 && place + 1 < TankEnumTool.AllTankTypes.Length;
        nextType = hasNext ? TankEnumTool.AllTankTypes[place + 1] : TankType.E1;
        return hasNext;
    }

    /// <summary>Whether the player may play the chapter after this one.</summary>
    public static bool IfNextStageUnlocked(TankType tType) => GetNextTankType(tType, out var next) && PlayerData.Singleton.GetTankLevels(next) is [> LevelSign.Locked, ..];

    /// <summary>Whether the player still waits to be let into a level. Who has gone elsewhere meanwhile does not want to any more.</summary>
    public bool IsAsking => askedFrom == Scene.Active && !BlackImageController.IsLeaving;

    /// <summary>Asks whether the player may play a level. If not, he reads why.</summary>
    /// <param name="enter">Leads him there.</param>
    public void RequestPlayLevel(TankType tankType, int levelIndex, Action enter)
    {
        askedFrom = Scene.Active;
        Ask(Msg.PLAYER_PLAY_LEVEL, [tankType, levelIndex], (PlayerLevelsErrorCode code) => OnReceivePlayLevel(code, enter), () => askedFrom = null);
    }

    /// <summary>The player has won a level.</summary>
    /// <param name="state">The <see cref="LevelSign"/> that the level gets.</param>
    /// <param name="callback">Hears what it has brought, unless nobody can say that now.</param>
    public static void RequestFinisheLevel(TankType tankType, int index, char state, Action<FinishLevelCallBack> callback)
    {
        onReceiveFinishLevelCB = callback;
        var report = $"{tankType:D} {index} {(int)state}";
        var reports = Reports;
        reports.Remove(report);
        reports.Add(report);
        Reports = reports;
        if (Singleton is { isTelling: false } module)
            module.SendReport();
    }

    /// <summary>Others may log in at this device: nobody wins for them.</summary>
    static string ReportsKey => $"LevelReports{LocalDBCtrl.Owner}";

    /// <summary>The player's victories that the game server has not heard of, the oldest first.</summary>
    static List<string> Reports
    {
        get => [.. LocalDBCtrl.GetString(ReportsKey).Split(',', StringSplitOptions.RemoveEmptyEntries)];
        set => LocalDBCtrl.SetString(ReportsKey, string.Join(',', value));
    }

    static (TankType Chapter, int Level, int Sign)? OldestReport =>
        Reports is [var report, ..] && report.Split(' ') is [var tank, var index, var state]
            && int.TryParse(tank, out var chapter) && int.TryParse(index, out var level) && int.TryParse(state, out var sign)
            ? ((TankType)chapter, level, sign) : null;

    /// <summary>Tells of one. The next follows when it is answered.</summary>
    void SendReport()
    {
        if (PlayerData.Singleton.playerData == null || OldestReport is not var (chapter, level, sign))
            return;
        isTelling = true;
        Ask<PlayerLevelsErrorCode, FinishLevelCallBack>(Msg.PLAYER_FINISH_LEVEL, [chapter, level, sign], OnReceiveFinishLevel);
    }

    /// <summary>The game server may have room again for a victory that it could not keep. Without it the player could not go on to the next level.</summary>
    void TellAtHome()
    {
        if (SceneFacts.Here.IsHome && !isTelling)
            SendReport();
    }

    void OnReceivePlayLevel(PlayerLevelsErrorCode code, Action enter)
    {
        var isAsking = IsAsking;
        askedFrom = null;
        if (!isAsking)
            return;
        if (code == PlayerLevelsErrorCode.Success)
        {
            enter();
            return;
        }
        DLogError.L(() => $"请求关卡失败，错误码为：{code}");
        if (code == PlayerLevelsErrorCode.DontHaveTank)
            AlertView.ShowAlertViewByLocalizeKey(AltKey.Alt_TankLocked, null);
        else if (code == PlayerLevelsErrorCode.LevelNotUnlocked)
            AlertView.ShowAlertViewByLocalizeKey(AltKey.Alt_LevelLocked, null);
    }

    void OnReceiveFinishLevel(PlayerLevelsErrorCode code, FinishLevelCallBack record)
    {
        isTelling = false;
        if (code == PlayerLevelsErrorCode.LevelNotUnlocked && (!VNetworkManager.Logined || IsOpen(OldestReport)))
            return; // the server could not keep it, or does not know who has won: it hears of it again
        Reports = [.. Reports.Skip(1)]; // there is none if the server has answered twice
        var isLast = Reports.Count == 0;
        if (!isLast)
            SendReport();
        if (code != PlayerLevelsErrorCode.Success)
        {
            DLogError.L(() => $"请求关卡失败，错误码为：{code}");
            return;
        }
        Winnings.Add(record);
        if (isLast)
        {
            var callback = onReceiveFinishLevelCB;
            onReceiveFinishLevelCB = null;
            callback?.Invoke(record);
        }
        if (record.priceBack > 0) // a new tank introduces itself at home
            Run(TellInTime(() => AlertView.ShowNews(Localization.Get("price_back", Localization.Get($"{record.tankType}"), Numerals.Of(record.priceBack)))));
    }

    /// <summary>Whether the player may play that level, as the server itself has said.</summary>
    static bool IsOpen((TankType Chapter, int Level, int Sign)? report) => report is var (chapter, level, _) && Campaign.StateOf(chapter, level) > LevelSign.Locked;

    /// <summary>He reads it as soon as he has time for that: in no fight.</summary>
    public static IEnumerator<Wait> TellInTime(Action tell)
    {
        while (BlackImageController.IsDark || BaseSceneController.currentSceneController is TankBaseSceneController { HasTimeForNews: false })
            yield return Wait.Frame;
        tell();
    }
}

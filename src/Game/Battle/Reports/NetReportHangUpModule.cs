using System.Globalization;
using Game.Account;
using Game.Net;

namespace Game.Battle.Reports;

/// <summary>Tells the game server of players who do not play fair, and the player if others have told of him.</summary>
[ClientModule]
public sealed class NetReportHangUpModule : ClientMsgHandler
{
    /// <summary>Where this device remembers whom it has told of, for each reason. A friend's server knows others by the same numbers.</summary>
    public const string strReportHangUpPool = "ReportHangUpPool", strReportScriptPool = "ReportScriptPool", strReportNegativePool = "ReportNegativePool";

    /// <summary>Who has told of more players than that is not heard any more today, and does not learn it.</summary>
    public const int REPORT_LIMIT_TIMES = 5;

    [field: ThreadStatic] public static NetReportHangUpModule? instance { get; private set; }

    List<int> hangUpPool = [], scriptPool = [], negativePool = [];

    /// <summary>Whether this account looks after the others, and may tell as often as it likes.</summary>
    static string AdministratorKey => $"ID_{LocalDBCtrl.Owner}_IsAdministrator";

    public override void InitComponent()
    {
        base.InitComponent();
        instance = this;
    }

    public override void Init()
    {
        RegisterHandler<ReportType>(Msg.REPORT_BE_REPORT_ALERT, OnBeReportAlertCB);
        RegisterHandler<string>(Msg.REPORT_BE_FORBID_ALERT, OnBeForbidAlertCB);
        RegisterHandler<int, bool>(Msg.REPORT_SET_ADMINISTRATOR_ACCOUNT, OnSetAsAdministratorAccountCB);
        (hangUpPool, scriptPool, negativePool) = (Load(strReportHangUpPool), Load(strReportScriptPool), Load(strReportNegativePool));
    }

    public void RequestReport(int targetID, ReportType reportType)
    {
        var isLimited = !LocalDBCtrl.GetBool(AdministratorKey);
        if (isLimited && (PlayerData.Singleton.GetInt(S.report_times) > REPORT_LIMIT_TIMES || CheckIfInPool(targetID, reportType)))
        {
            AlertView.ShowAlertViewByLocalizeKey("report_successful", null);
            return;
        }
        Ask(Msg.REPORT_USER_HANGE_UP, [targetID, reportType], (ErrorCode code) =>
        {
            if (code != ErrorCode.Success)
                return;
            if (isLimited)
                AddToPool(targetID, reportType); // only now: a report that is lost on the way can be sent again
            AlertView.ShowAlertViewByLocalizeKey("report_successful", null);
        });
    }

    public bool CheckIfInPool(int targetID, ReportType reportType) => PoolOf(reportType).Pool?.Contains(targetID) == true;

    public void AddToPool(int targetID, ReportType reportType)
    {
        if (PoolOf(reportType) is not ({ } pool, var key))
            return;
        pool.Add(targetID);
        LocalDBCtrl.SetString(key + FriendServer.Mark, $"[{string.Join(',', pool)}]");
    }

    static List<int> Load(string key) => LocalDBCtrl.GetString(key + FriendServer.Mark) is { Length: > 0 } text ? JsonValue.Parse(text).To<List<int>>() : [];

    (List<int>? Pool, string Key) PoolOf(ReportType type) => type switch
    {
        ReportType.Negative => (negativePool, strReportNegativePool),
        ReportType.UseScript => (scriptPool, strReportScriptPool),
        ReportType.HangUp => (hangUpPool, strReportHangUpPool),
        _ => (null, ""),
    };

    /// <summary>Others report him after a battle, and he may be in the next one.</summary>
    void OnBeReportAlertCB(ReportType type)
    {
        var word = type switch
        {
            ReportType.HangUp => "afk_reported_warning",
            ReportType.UseScript => "script_usage_reported_warning",
            ReportType.Negative => "negative_gameplay_reported_warning",
            _ => null,
        };
        if (word != null)
            Run(NetPlayerInfoModule.TellInTime(() => AlertView.ShowNews(Localization.Get(word))));
    }

    void OnBeForbidAlertCB(string strUnblockUtcDate)
    {
        if (!DateTime.TryParse(strUnblockUtcDate, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var end))
            return;
        var left = end - Time.Date.UtcDateTime;
        var words = string.Concat(
            Localization.Get("banned_from_solo_online_battle"),
            Localization.Get("expected_unban_time", left.Days, left.Hours, left.Minutes),
            Localization.Get("repeated_violation_permanent_ban_notice"),
            Localization.Get("colluding_description"),
            Localization.Get("spinning_taunt_description"),
            Localization.Get("giving_points_description"),
            Localization.Get("malicious_behavior_ban_notice"));
        Run(NetPlayerInfoModule.TellInTime(() => AlertView.ShowAlertView(words, null, Anchor.Left)));
    }

    static void OnSetAsAdministratorAccountCB(int id, bool setAdmin)
    {
        if (id == PlayerData.Singleton.GetInt(S.id))
            LocalDBCtrl.SetBool(AdministratorKey, setAdmin);
    }
}

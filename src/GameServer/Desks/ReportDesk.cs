using GameServer.Stores;

namespace GameServer.Desks;

/// <summary>
/// Hears who does not play fair. One report is a warning; three of different people have consequences: who idles is shut out for some hours, who spoils the
/// game of others, battle after battle, meets only his like.
/// </summary>
sealed class ReportDesk : Desk
{
    const int Enough = 3;

    /// <summary>Seconds.</summary>
    const int Hour = 60 * 60, Week = 7 * 24 * Hour;

    /// <summary>What <see cref="Player_extraDataClass.forced_into_peace_mode"/> says: odd for those who spoil games, and only the first of them may appeal.</summary>
    const int None = 0, Appealable = 1, Script = 2, Final = 3;

    /// <summary>What is noted of a player: until when he is shut out, how often he was, and until when he meets his like.</summary>
    const string ShutOutUntil = "shut_out_until", ShutOutTimes = "shut_out_times", IsolatedUntil = "isolated_until", IsolatedTimes = "isolated_times";

    ReportStore Reports => field ??= Accounts.StoreOf<ReportStore>();

    static long Now => STool.GetTimeStamp();

    public override void Init()
    {
        Answer<int, ReportType>(Msg.REPORT_USER_HANGE_UP, Report);
        Answer(Msg.PLAYER_APPEAL_LEFT_PEACE_ROOM, static player =>
        {
            if (player.GetExtraData is not { forced_into_peace_mode: Appealable } extra)
                return ErrorCode.Failed;
            extra.forced_into_peace_mode = None;
            return ErrorCode.Success;
        });
        Accounts.Entered += player => EndIsolation(Accounts.With(player.Id)!);
    }

    /// <summary>These have fought in one battle, and can report each other for a day.</summary>
    /// <param name="battle">Its number.</param>
    /// <param name="idlers">Who has done nothing there: the battle itself has seen it, and nobody else can be reported for that.</param>
    public void Introduce(int battle, IReadOnlyList<int> players, IReadOnlyList<int> idlers) => Reports.Meet(battle, players, idlers);

    /// <summary>Whether he may fight others now. If not, he is told until when.</summary>
    public bool MayFight(Player player)
    {
        EndIsolation(player);
        if (player.Notes[ShutOutUntil] <= Now)
            return true;
        TellShutOut(player);
        return false;
    }

    Reply Report(Player player, int id, ReportType type)
    {
        if (!Enum.IsDefined(type) || Accounts.With(id) is not { } reported || !Reports.Report(player.Id, player.MainData!.ip, id, type))
        {
            Explain(player, Reports.HasReported(player.Id, id) ? "report_repeated" : "report_not_seen"); // his game says nothing by itself
            return ErrorCode.Failed;
        }
        player.MainData.report_times++;
        if (Reports.Count(id, type) < Enough)
        {
            Accounts.Tell(reported, Msg.REPORT_BE_REPORT_ALERT, type);
            return ErrorCode.Success;
        }
        Reports.Spend(id, type);
        if (type == ReportType.HangUp)
        {
            reported.Notes[ShutOutUntil] = Now + (2L * Hour << (int)Math.Min(reported.Notes[ShutOutTimes]++, 10));
            TellShutOut(reported);
        }
        else
        {
            reported.Notes[IsolatedUntil] = Now + Week;
            reported.FindOrAdd<Player_extraDataClass>(0).forced_into_peace_mode =
                type == ReportType.UseScript ? Script : reported.Notes[IsolatedTimes]++ == 0 ? Appealable : Final;
        }
        return ErrorCode.Success;
    }

    /// <summary>When its time has come.</summary>
    static void EndIsolation(Player player)
    {
        if (player.Notes[IsolatedUntil] == 0 || player.Notes[IsolatedUntil] >= Now)
            return;
        player.FindOrAdd<Player_extraDataClass>(0).forced_into_peace_mode = None;
        player.Notes[IsolatedUntil] = 0;
    }

    void TellShutOut(Player player) =>
        Accounts.Tell(player, Msg.REPORT_BE_FORBID_ALERT, $"{DateTime.UnixEpoch.AddSeconds(player.Notes[ShutOutUntil]):yyyy-MM-dd HH:mm:ss}");
}

/*
 * Answers a player whose request brought no result, with a reply looked up by the number of his
 * message. Reception calls it in two ways: with the exception when a handler threw, and without
 * one when no handler knows the message or the call limit turned it down. The first way goes
 * through the second and may add an alert, so both take the same refusal from one table. That
 * table is built once and shared by all players, so a reply in it must hold nothing that belongs
 * to one of them. Reception queues these calls behind pending account work, which keeps the
 * answers in order.
 */
using System.Net;
using Game.Framework.Dialogs;
using Microsoft.Data.Sqlite;

namespace GameServer;

/// <summary>
/// What a player hears when the server cannot do what he waits for: it does not know how to, something went wrong, or he asks too often.
/// Each answer says no in the form in which the game reads it.
/// </summary>
static class Refusals
{
    /// <summary>
    /// Shared by each entry below that names it, so whoever changes it changes all those answers.
    /// It has to stand above the table: static fields are set in the order of the text, and the
    /// table would otherwise be built from null.
    /// </summary>
    static readonly JsonValue Failed = new() { [S.state] = S.failed };

    /// <summary>
    /// Sets the whole body itself instead of listing values, with an empty dicMaps beside the
    /// error. It too must be set before the table that uses it.
    /// </summary>
    static readonly Reply NoMaps = new() { Whole = new() { ["err"] = (int)CMap_ErrorCode.NoMap, ["saMode"] = 0, ["dicMaps"] = new() } };

    /// <summary>
    /// The form differs by message: a code alone, a code with further values, or an object with
    /// named fields. PLAYER_FINISH_LEVEL, for one, carries a code and an empty object. Some entries
    /// hold Reply.Done rather than an error code. A message without an entry is met with silence,
    /// so a new one whose answer the game waits for needs a line here. A number listed twice raises
    /// no error: the later line wins.
    /// </summary>
    static readonly IReadOnlyDictionary<ushort, Reply> All = new Dictionary<ushort, Reply>
    {
        [Msg.LOGIN] = new JsonValue { [S.state] = S.failed, [S.error_code] = -1, [S.content] = "" },
        [Msg.SOCIAL_LOGIN_WITH_TOKEN] = Failed,
        [Msg.SOCIAL_BIND] = Failed,
        [Msg.CHANNEL_OPPO_LOGIN_CHECK_SSOID] = new(ErrorCode.Failed, ""),
        [Msg.CHANNEL_VIVO_PRE_VERIFY_ID] = new(ErrorCode.Failed, ""),
        [Msg.CHANNEL_XIAOMI_LOGIN_CHECK] = new((int)ErrorCode.Failed, ""),
        [Msg.CHANNEL_GARDEN233_VERIFY_ID] = new(ErrorCode.Failed, ""),
        [Msg.ANTIADI_VERIFY] = Failed,
        [Msg.CHANGE_NICKNAME_TEST] = Failed,

        [Msg.PLAYER_CHANGE_NICKNAME] = new(RenameErrcode.UnKnown, ""),
        [Msg.PLAYER_APPEAL_LEFT_PEACE_ROOM] = ErrorCode.Failed,
        [Msg.PLAYER_PLAY_LEVEL] = PlayerLevelsErrorCode.LevelNotUnlocked,
        [Msg.PLAYER_FINISH_LEVEL] = new(PlayerLevelsErrorCode.LevelNotUnlocked, new JsonValue()),
        [Msg.PLAYER_SWITCH_ALLOW_MATCH_DOWN_GRADE] = Reply.Done,
        [Msg.PLAYER_SET_MATCH_LEVEL_LIMIT] = Reply.Done,

        [Msg.FREESUPPLY_REQUESTSUPPLY] = new(ErrorCode.Failed, 0),
        [Msg.FREESUPPLY_PVP_AD_BONUS] = new(ErrorCode.Failed, 0),
        [Msg.FREESUPPLY_DAILY_LIMIT_FREE_GIFT] = ErrorCode.Failed,
        [Msg.SIGNREWARD_REQUESTTODAY] = SignRewardErrorCode.AlreadySigned,
        [Msg.SIGNREWARD_REQUESTTODAY_AD] = new(SignRewardErrorCode.AlreadySigned, new JsonValue()),
        [Msg.NPGIFT_GET_GIFT] = NewPlayerGiftErrorCode.AlreadySigned,
        [Msg.EXCHANGECODE] = new(ExchangeErrorCode.NotFound, new JsonValue()),
        [Msg.BARRAGES_REQUEST] = new(1, ""), // none of its reasons
        [Msg.FEEDBACK] = Failed,

        [Msg.SHELLS_UPGRADE] = ShellErrorCode.Error,
        [Msg.SHELLS_SELL] = ShellErrorCode.Error,
        [Msg.SHELLS_SELL_AMOUNT] = ShellErrorCode.Error,
        [Msg.TANK_PROPERTY_UPGRADE] = TankErrorCode.DontHaveTank,
        [Msg.TANK_UNLOCK_ON_CONDITION] = ErrorCode.Failed,
        [Msg.TANK_LEVEL_UPGRADE_PARTS] = TankErrorCode.DontHaveTank,
        [Msg.TANK_EXCHANGE_COMMON_PARTS] = ErrorCode.Failed,
        [Msg.TANK_SELL_EXTRA_PARTS] = new(ErrorCode.Failed, 0),
        [Msg.TANK_UNLOCK_PAINT] = PaintErrorCode.Error,
        [Msg.TANK_UNLOCK_COMPONENT] = CpntErrorCode.Error,
        [Msg.TANK_SELECT_ROYALGIFTBOX_DESIRED_TANK] = 0,
        [Msg.TANK_TALENT_UPGRADE] = ErrorCode.Failed,

        [Msg.STORE_PURCHASE_TANK] = Failed,
        [Msg.STORE_PURCHASE_LEGACY] = Failed,
        [Msg.STORE_PURCHASE_NEW_1_1_34] = ErrorCode.Failed,
        [Msg.STORE_OPEN_NOR_GIFTBOX] = Failed,
        [Msg.STORE_OPEN_BATTLE_GIFTBOX] = Failed,
        [Msg.STORE_OPEN_ROYAL_GIFTBOX] = Failed,
        [Msg.STORE_GET_MCARD_CONTENT] = new JsonValue { [S.count] = 0, [S.bonus_type] = S.cube },

        [Msg.FRIENDS_REMOVE] = Reply.Done,
        [Msg.MATCH_HOST_CREATE_ROOM_INVITE_FRIEND] = MatchErrorCode.NotRoom,
        [Msg.MATCH_HOST_INVITE_FRIEND] = MatchErrorCode.NotRoom,
        [Msg.MATCH_HOST_KICKOUT_FRIEND] = MatchErrorCode.NotRoom,
        [Msg.MATCH_FRIEND_SET_READYORNOT] = MatchErrorCode.NotRoom,
        [Msg.MATCH_TEAM_REQUEST_MATCH] = new(MatchErrorCode.NotRoom, "", 0),
        [Msg.MATCH_TEAM_HOST_CREATE_ROOM_INVITE_FRIEND] = MatchErrorCode.NotRoom,
        [Msg.MATCH_TEAM_HOST_INVITE_FRIEND] = MatchErrorCode.NotRoom,
        [Msg.MATCH_TEAM_HOST_KICKOUT_FRIEND] = Reply.Done,
        [Msg.MATCH_TEAM_HOST_SET_CUSTOM_TEAM] = Reply.Done,
        [Msg.MATCH_TEAM_FRIEND_REFUSE_JOIN_ROOM] = Reply.Done,
        [Msg.MATCH_TEAM_FRIEND_CONFIRM_JOIN_ROOM] = MatchErrorCode.NotRoom,
        [Msg.MATCH_TEAM_FRIEND_SET_STATE] = Reply.Done,
        [Msg.MATCH_TEAM_FRIEND_SET_STATE_TANK_SHELL] = Reply.Done,
        [Msg.MATCH_TEAM_FRIEND_LEFT_ROOM] = Reply.Done,

        [Msg.CMAP_CREATE_NEW_MAP] = CMap_ErrorCode.Error,
        [Msg.CMAP_DOWNLOAD_MAP] = new(CMap_ErrorCode.NoMap, 0, ""),
        [Msg.CMAP_UPDATE_MAP_BASE_INFO] = new(CMap_ErrorCode.Error, ""),
        [Msg.CMAP_UPLOAD_MAP_DATA] = CMap_ErrorCode.Error,
        [Msg.CMAP_STATE_CONTROL] = new(CMap_ErrorCode.Error, 0, 0, ""),
        [Msg.CMAP_BUILD_CHECK_STRING_LEGAL] = new(CMap_ErrorCode.CallTooMuch, false, ""),
        [Msg.CMAP_RV_REVIEW_A_MAP] = new(-1, new JsonValue()),
        [Msg.CMAP_RV_FINISH_REVIEW_A_MAP] = -1,
        [Msg.CMAP_RV_GET_REJECT_EXTRA_INFO] = "",
        [Msg.CMAP_PL_REQUEST_BATTLE_TASK] = NoMaps,
        [Msg.CMAP_PL_REQUEST_GET_GIFT_TASK] = new(ErrorCode.Failed, new JsonValue()),
        [Msg.CMAP_PL_REQUEST_BATTLE_MAP_CODE] = NoMaps,
        [Msg.CMAP_PL_REQUEST_REMOVE_FAVORITE] = ErrorCode.Failed,
        [Msg.CMAP_SUPER_MANAGER_CMD] = "",

        [Msg.TASK_FINISH_TASK] = ErrorCode.Failed,
        [Msg.TASK_FINISH_EXTRA_DAILY_TASK] = TaskErrorCode.TaskNotFinished,
        [Msg.TASK_FINISH_EXTRA_WEEKLY_TASK] = TaskErrorCode.TaskNotFinished,
        [Msg.REPORT_USER_HANGE_UP_Legacy] = ErrorCode.Failed,
        [Msg.REPORT_USER_HANGE_UP] = ErrorCode.Failed,
    };

    /// <summary>Says no, and if the disk is at fault, also that: his game would take it for a no of another kind.</summary>
    public static void Send(BaseConn player, ushort message, Exception reason)
    {
        // Goes first even when the disk is at fault. If the table has nothing for the message,
        // this sends nothing, but the alert below can still follow.
        Send(player, message);
        if (reason is SqliteException)
            player.Send(Msg.COMMON_ALERT_INFO, IsHere(player) ? AltKey.Alt_NotSavedHere : AltKey.Alt_NotSaved); // comes last, and so it is what he reads
    }

    /// <summary>Whether he sits at the server's machine. Most do not know that their game has one: the disk is simply theirs.</summary>
    static bool IsHere(BaseConn player) => IPEndPoint.TryParse(player.Address, out var place) && IPAddress.IsLoopback(place.Address);

    /// <summary>Says no. A message for whose answer nobody waits gets none.</summary>
    public static void Send(BaseConn player, ushort message)
    {
        // Changes both the entry that is looked up and the number the reply is sent under. Neither
        // of these two has an entry of its own, so without this step a failed REGISTER would get
        // no answer. SOCIAL_LOGIN_WITH_TOKEN is not among them and keeps its own.
        if (message is Msg.REGISTER or Msg.SOCIAL_LOGIN)
            message = Msg.LOGIN; // the answer to all of them
        // A missing number gives null, and then nothing is sent. The number goes along with the
        // reply because one reply can serve several messages, as NoMaps does.
        All.GetValueOrDefault(message)?.SendTo(player, message);
    }
}

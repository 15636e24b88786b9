/*
 * Numbers the messages as constants and, by reflection over them, answers what a number is called,
 * whether the player waits for its answer and how often a day it may be sent. Table is built
 * first, from the constants; ControlledByUser and DailyLimits are then filtered from it by
 * attribute. Static initializers run in the order they stand, so Table must stay above the other
 * two. A new message needs just its constant and attributes to appear in these lookups. Using a
 * constant does not run the initializers, since the compiler copies its value into the caller; the
 * first lookup does.
 */
using System.Reflection;

namespace Game.Net;

/// <summary>The messages between the game and the game server. A request and its answer have the same id; what the server sends unasked has its own.</summary>
public static class Msg
{
    // account and login
    [MsgControlledByUser] public const ushort LOGIN = 1;
    /// <summary>
    /// Without the attribute a message stays out of ControlledByUser. MsgDespatcher.IdOf reads the
    /// number from the first two bytes of a message, low byte first, so 02 00 is this one; what
    /// follows is its text.
    /// </summary>
    public const ushort LOGOUT = 2;
    public const ushort REGISTER = 3;
    public const ushort LOGOUT_NEW_DEVICE = 4;
    /// <summary>
    /// The number 5 is not taken, so GetMsgName(5) gives an empty text. Gaps like this do no harm,
    /// since the lookups go through dictionaries and not by position.
    /// </summary>
    public const ushort REQUEST_RELOGIN = 6;
    public const ushort SOCIAL_LOGIN = 21;
    [MsgControlledByUser] public const ushort SOCIAL_BIND = 22;
    public const ushort SOCIAL_LOGIN_WITH_TOKEN = 26;

    // store-channel account checks
    [MsgControlledByUser] public const ushort CHANNEL_OPPO_LOGIN_CHECK_SSOID = 8031;
    /// <summary>
    /// A constant above 65535 would not compile as ushort. 8040 is 1F68 in hexadecimal, so it
    /// arrives as the bytes 68 1F.
    /// </summary>
    [MsgControlledByUser] public const ushort CHANNEL_VIVO_PRE_VERIFY_ID = 8040;
    [MsgControlledByUser] public const ushort CHANNEL_XIAOMI_LOGIN_CHECK = 8050;
    [MsgControlledByUser] public const ushort CHANNEL_GARDEN233_VERIFY_ID = 8070;

    // player data and configuration
    public const ushort SYNC_COMPONENT_DATA = 31;
    public const ushort DAILY_REFRESH = 40;
    public const ushort CHANGE_PROPERTY = 50;
    public const ushort CHANGE_PROPERTY_ADD_SUB_DATA = 51;
    public const ushort CHANGE_PROPERTY_CHANGE_SUB_DATA = 52;
    public const ushort CHANGE_PROPERTY_REMOVE_SUB_DATA = 53;
    public const ushort TABLE_SYNC = 80;

    // connection upkeep, alerts, play-time limits, client state, tests
    public const ushort HEARTBEAT = 60;
    public const ushort COMMON_ALERT_INFO = 61;
    /// <summary>
    /// The one message in this group that the player waits for. Marking HEARTBEAT or a client-state
    /// message too would put it in ControlledByUser, among the messages that hold up the player's
    /// input.
    /// </summary>
    [MsgControlledByUser] public const ushort ANTIADI_VERIFY = 70;
    public const ushort ANTIADI_REPORT_GAMETIME = 71;
    public const ushort CHANGE_NICKNAME_TEST = 90;
    public const ushort TEST = 99;
    public const ushort CLIENTSTATE_BG = 1210;
    public const ushort CLIENTSTATE_FG = 1220;

    // player settings and single-player levels
    [MsgControlledByUser] public const ushort PLAYER_CHANGE_NICKNAME = 100;
    [MsgControlledByUser] public const ushort PLAYER_APPEAL_LEFT_PEACE_ROOM = 101;
    [MsgControlledByUser] public const ushort PLAYER_PLAY_LEVEL = 1410;
    /// <summary>
    /// Not marked, though PLAYER_PLAY_LEVEL is: the player waits for the answer when a level
    /// begins, but not when its end is reported.
    /// </summary>
    public const ushort PLAYER_FINISH_LEVEL = 1420;
    [MsgControlledByUser] public const ushort PLAYER_SWITCH_ALLOW_MATCH_DOWN_GRADE = 1450;
    [MsgControlledByUser] public const ushort PLAYER_SET_MATCH_LEVEL_LIMIT = 1451;

    // free supplies, sign-in, newcomer gifts, exchange codes
    [MsgControlledByUser] public const ushort FREESUPPLY_REQUESTSUPPLY = 210;
    public const ushort FREESUPPLY_PVP_AD_BONUS = 220;
    public const ushort FREESUPPLY_PVE_AD_REVIVE = 230;
    public const ushort FREESUPPLY_DAILY_LIMIT_FREE_GIFT = 240;
    [MsgControlledByUser] public const ushort SIGNREWARD_REQUESTTODAY = 300;
    [MsgControlledByUser] public const ushort SIGNREWARD_REQUESTTODAY_AD = 301;
    [MsgControlledByUser] public const ushort NPGIFT_GET_GIFT = 350;
    /// <summary>
    /// Carries both attributes, so it is in ControlledByUser and also has a daily limit:
    /// GetMsgDailyLimit(700) gives 50.
    /// </summary>
    [MsgControlledByUser, MsgDailyCallLimit(50)] public const ushort EXCHANGECODE = 700;

    // scrolling comments, rankings, notices, feedback
    [MsgControlledByUser] public const ushort BARRAGES_REQUEST = 400;
    public const ushort BARRAGES_BROADCAST = 401;
    public const ushort BARRAGES_GET = 410;
    /// <summary>
    /// GetMsgName gives the name of the constant exactly as it is spelled, here "RANKING_Legacy".
    /// Renaming a constant thus changes that text, while the number that travels stays the same.
    /// </summary>
    public const ushort RANKING_Legacy = 500;
    public const ushort RANKING_UPDATE = 510;
    public const ushort NOTICE = 600;
    public const ushort PUSH = 610;
    public const ushort AGREEMENT_VERSION_CODE = 620;
    /// <summary>
    /// The two attributes do not depend on each other: this message has a daily limit of 20, yet
    /// the player does not wait for its answer.
    /// </summary>
    [MsgDailyCallLimit(20)] public const ushort FEEDBACK = 630;

    // shells and tanks
    [MsgControlledByUser] public const ushort SHELLS_UPGRADE = 810;
    [MsgControlledByUser] public const ushort SHELLS_SELL = 820;
    [MsgControlledByUser] public const ushort SHELLS_SELL_AMOUNT = 821;
    [MsgControlledByUser] public const ushort TANK_PROPERTY_UPGRADE = 900;
    [MsgControlledByUser] public const ushort TANK_UNLOCK_ON_CONDITION = 910;
    [MsgControlledByUser] public const ushort TANK_LEVEL_UPGRADE_PARTS = 920;
    [MsgControlledByUser] public const ushort TANK_EXCHANGE_COMMON_PARTS = 930;
    [MsgControlledByUser] public const ushort TANK_SELL_EXTRA_PARTS = 931;
    [MsgControlledByUser] public const ushort TANK_UNLOCK_PAINT = 932;
    [MsgControlledByUser] public const ushort TANK_UNLOCK_COMPONENT = 933;
    [MsgControlledByUser] public const ushort TANK_SELECT_ROYALGIFTBOX_DESIRED_TANK = 940;
    public const ushort TANK_RequestTalentInfo = 950;
    [MsgControlledByUser] public const ushort TANK_TALENT_UPGRADE = 960;

    // store (in-game currencies), loot boxes, monthly card
    [MsgControlledByUser] public const ushort STORE_PURCHASE_TANK = 1300;
    public const ushort STORE_ITEMS = 1310;
    [MsgControlledByUser] public const ushort STORE_PURCHASE_LEGACY = 1320;
    /// <summary>
    /// Has its own number beside 1320, so a despatcher can hold a handler for each, with different
    /// argument types. Under one number the later registration would replace the earlier.
    /// </summary>
    [MsgControlledByUser] public const ushort STORE_PURCHASE_NEW_1_1_34 = 1321;
    [MsgControlledByUser] public const ushort STORE_OPEN_NOR_GIFTBOX = 1330;
    [MsgControlledByUser] public const ushort STORE_OPEN_BATTLE_GIFTBOX = 1340;
    [MsgControlledByUser] public const ushort STORE_OPEN_ROYAL_GIFTBOX = 1350;
    [MsgControlledByUser] public const ushort STORE_GET_MCARD_CONTENT = 1360;

    // friends
    [MsgControlledByUser] public const ushort FRIENDS_REMOVE = 1720;
    public const ushort FRIENDS_SYNC = 1721;
    public const ushort FRIENDS_SYNC_ADD = 1722;
    public const ushort FRIENDS_SYNC_REMOVE = 1723;
    public const ushort FRIENDS_SYNC_STATE = 1726;
    /// <summary>
    /// Neither this nor FRIENDS_CONFIRM_ADD is marked, but FRIENDS_REMOVE is, so membership of
    /// ControlledByUser has to be checked for each message and not for a group.
    /// </summary>
    public const ushort FRIENDS_REQUEST_ADD = 1730;
    public const ushort FRIENDS_CONFIRM_ADD = 1740;

    // match rooms
    public const ushort MATCH_REQUEST_MATCH = 1800;
    public const ushort MATCH_UPDATE_STATE = 1810;
    [MsgControlledByUser] public const ushort MATCH_HOST_CREATE_ROOM_INVITE_FRIEND = 1830;
    [MsgControlledByUser] public const ushort MATCH_HOST_INVITE_FRIEND = 1840;
    [MsgControlledByUser] public const ushort MATCH_HOST_KICKOUT_FRIEND = 1850;
    public const ushort MATCH_UPDATE_ROOMSEATS = 1900;
    public const ushort MATCH_FRIEND_INVITED_BY_HOST = 1910;
    public const ushort MATCH_FRIEND_KICKOUT_BY_HOST = 1920;
    /// <summary>
    /// Joining, refusing and leaving are not marked for these rooms, but their counterparts for
    /// team rooms, 2167, 2166 and 2176, are. Code shared by both kinds of room cannot assume that
    /// the player waits in both.
    /// </summary>
    public const ushort MATCH_FRIEND_CONFIRM_JOIN_ROOM = 2000;
    public const ushort MATCH_FRIEND_REFUSE_JOIN_ROOM = 2001;
    [MsgControlledByUser] public const ushort MATCH_FRIEND_SET_READYORNOT = 2010;
    public const ushort MATCH_LEFT_ROOM = 2020;

    // team rooms and matchmaking
    public const ushort MATCH_TEAM_REQUEST_MATCH = 2100;
    [MsgControlledByUser] public const ushort MATCH_TEAM_HOST_CREATE_ROOM_INVITE_FRIEND = 2150;
    [MsgControlledByUser] public const ushort MATCH_TEAM_HOST_INVITE_FRIEND = 2151;
    [MsgControlledByUser] public const ushort MATCH_TEAM_HOST_KICKOUT_FRIEND = 2152;
    [MsgControlledByUser] public const ushort MATCH_TEAM_HOST_SET_CUSTOM_TEAM = 2156;
    public const ushort MATCH_TEAM_FRIEND_INVITED_BY_HOST = 2160;
    public const ushort MATCH_TEAM_FRIEND_KICKOUT_BY_HOST = 2161;
    [MsgControlledByUser] public const ushort MATCH_TEAM_FRIEND_REFUSE_JOIN_ROOM = 2166;
    [MsgControlledByUser] public const ushort MATCH_TEAM_FRIEND_CONFIRM_JOIN_ROOM = 2167;
    [MsgControlledByUser] public const ushort MATCH_TEAM_FRIEND_SET_STATE = 2171;
    [MsgControlledByUser] public const ushort MATCH_TEAM_FRIEND_SET_STATE_TANK_SHELL = 2173;
    [MsgControlledByUser] public const ushort MATCH_TEAM_FRIEND_LEFT_ROOM = 2176;
    public const ushort MATCH_TEAM_SYNC_ROOM_INFO = 2180;
    public const ushort MATCH_TEAM_SYNC_ROOM_INFO_ALL = 2181;

    // map workshop
    [MsgControlledByUser] public const ushort CMAP_CREATE_NEW_MAP = 2200;
    [MsgControlledByUser] public const ushort CMAP_DOWNLOAD_MAP = 2205;
    [MsgControlledByUser] public const ushort CMAP_UPDATE_MAP_BASE_INFO = 2206;
    [MsgControlledByUser] public const ushort CMAP_UPLOAD_MAP_DATA = 2207;
    [MsgControlledByUser] public const ushort CMAP_STATE_CONTROL = 2208;
    [MsgControlledByUser] public const ushort CMAP_BUILD_CHECK_STRING_LEGAL = 2220;
    public const ushort CMAP_RV_HAS_MAP_TO_REVIEW = 2230;
    [MsgControlledByUser] public const ushort CMAP_RV_REVIEW_A_MAP = 2231;
    [MsgControlledByUser] public const ushort CMAP_RV_FINISH_REVIEW_A_MAP = 2232;
    [MsgControlledByUser] public const ushort CMAP_RV_GET_REJECT_EXTRA_INFO = 2235;
    [MsgControlledByUser] public const ushort CMAP_PL_REQUEST_BATTLE_TASK = 2250;
    /// <summary>
    /// As with levels, the start (2250) is marked and the finish is not; 2260 and 2261 follow the
    /// same pattern. CMAP_RV_FINISH_REVIEW_A_MAP, however, is a finish that is marked.
    /// </summary>
    public const ushort CMAP_PL_REQUEST_FINISHE_BATTLE_TASK = 2251;
    [MsgControlledByUser] public const ushort CMAP_PL_REQUEST_GET_GIFT_TASK = 2252;
    [MsgControlledByUser] public const ushort CMAP_PL_REQUEST_BATTLE_MAP_CODE = 2260;
    public const ushort CMAP_PL_REQUEST_FINISH_BATTLE_MAP_CODE = 2261;
    public const ushort CMAP_PL_REQUEST_GET_FAVORITE = 2270;
    [MsgControlledByUser] public const ushort CMAP_PL_REQUEST_REMOVE_FAVORITE = 2272;
    public const ushort CMAP_PL_REQUEST_RANK = 2275;
    public const ushort CMAP_RQ_INFO = 2278;
    [MsgControlledByUser] public const ushort CMAP_SUPER_MANAGER_CMD = 2280;

    // exception collection, tasks, reports of idle or negative play
    public const ushort EXCEP_ACTIVATE = 2400;
    public const ushort EXCEP_SEND = 2410;
    public const ushort EXCEP_OPEN_DEBUG_VIEW = 2420;
    public const ushort TASK_REFRESH = 2800;
    [MsgControlledByUser] public const ushort TASK_FINISH_TASK = 2801;
    [MsgControlledByUser] public const ushort TASK_FINISH_EXTRA_DAILY_TASK = 2802;
    [MsgControlledByUser] public const ushort TASK_FINISH_EXTRA_WEEKLY_TASK = 2803;
    [MsgControlledByUser] public const ushort REPORT_USER_HANGE_UP_Legacy = 3000;
    [MsgControlledByUser] public const ushort REPORT_USER_HANGE_UP = 3001;
    public const ushort REPORT_BE_REPORT_ALERT = 3005;
    public const ushort REPORT_BE_FORBID_ALERT = 3006;
    public const ushort REPORT_SET_ADMINISTRATOR_ACCOUNT = 3009;
    /// <summary>
    /// Maps each number to the field that declares it, so 1 leads to LOGIN. IsLiteral keeps
    /// constants and would pass over a public static readonly field. The cast unboxes, so it needs
    /// exactly a ushort: a public constant of type int here would throw. Two constants with one
    /// number make ToDictionary throw as well. Either error compiles, and shows itself as a
    /// TypeInitializationException at the first lookup.
    /// </summary>
    static readonly IReadOnlyDictionary<ushort, FieldInfo> Table =
        typeof(Msg).GetFields(BindingFlags.Public | BindingFlags.Static).Where(field => field.IsLiteral).ToDictionary(field => (ushort)field.GetRawConstantValue()!);

    /// <summary>The messages whose answer the player waits for.</summary>
    public static IReadOnlySet<ushort> ControlledByUser { get; } =
        Table.Where(entry => entry.Value.IsDefined(typeof(MsgControlledByUserAttribute))).Select(entry => entry.Key).ToHashSet();

    /// <summary>
    /// Holds just the messages that carry a limit, here 630 with 20 and 700 with 50. For another
    /// number, known or not, GetMsgDailyLimit falls back to -1, so a caller must test for that
    /// before comparing counts. This class states the limit but counts nothing.
    /// </summary>
    static readonly IReadOnlyDictionary<ushort, int> DailyLimits = Table.Where(entry => entry.Value.IsDefined(typeof(MsgDailyCallLimitAttribute)))
        .ToDictionary(entry => entry.Key, entry => entry.Value.GetCustomAttribute<MsgDailyCallLimitAttribute>()!.dailyCallLimit);

    /// <summary>The name of a message, or an empty text if there is no such message.</summary>
    public static string GetMsgName(ushort id) => Table.GetValueOrDefault(id)?.Name ?? "";

    /// <summary>How often a day a player may send this message; -1 if there is no limit.</summary>
    public static int GetMsgDailyLimit(ushort id) => DailyLimits.GetValueOrDefault(id, -1);
}

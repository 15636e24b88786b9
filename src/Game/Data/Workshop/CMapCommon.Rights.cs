using System.Diagnostics.CodeAnalysis;
using Game.Net;

namespace Game.Data.Workshop;

/// <content>Who may build, play, review and manage maps, how many, and at what price.</content>
public static partial class CMapCommon
{
    /// <summary>The player's level from which he may build maps, and play those of others.</summary>
    public const int CMAP_BASE_BUILD_LEVEL = 20, CMAP_BASE_PLAY_PERMISSION_LEVEL = 10;

    /// <summary>How many maps everybody may have, before he buys room for more.</summary>
    public const int CMAP_BASE_BUILD_MAP_COUNT_SA = 10, CMAP_BASE_BUILD_MAP_COUNT_PVE = 5, CMAP_BASE_BUILD_MAP_COUNT_PVP = 4;

    public const int FAVO_LIMIT = 20;

    /// <summary>How many maps one has to finish in a day for its gift.</summary>
    public const int DAILY_GIFT_TASK = 3;

    /// <summary>What they bring, in the words of the game server.</summary>
    public static IReadOnlyList<(string Kind, string Content, int Count)> DailyGift { get; } =
        [(S.currency, S.coin, 300), (S.currency, S.diamond, 5), (S.gift_box, S.normal_gift_box, 1)];

    /// <summary>Characters.</summary>
    public const int REVIEW_MAX_CONTENT = 50, BILLBORAD_CONTENT_LENGTH = 100;

    /// <summary>How many reviewers decide about a map, and after how many hours those who have come are enough.</summary>
    public const int REVIEW_NEED_COUNT = 5, REVIEW_LIMIT_TIME = 20;

    /// <summary>How much of what it has, by their names.</summary>
    public static JsonValue TellDailyGift()
    {
        var told = new JsonValue();
        foreach (var (_, content, count) in DailyGift)
            told[content] = count;
        return told;
    }

    /// <summary>How many runs a player may begin in a day; more than the first number are not given yet.</summary>
    public static IReadOnlyList<int> DAILY_SA_BATTLE_LIMIT { get; } = [25, 50, 75, 100];
    public const int DAILY_PLAY_MAP_BY_CODE_LIMIT = 100;

    static int LevelOf(IPlayerData player) => ValueAlgorithmCommon.Algorithm_PlayerLevelBy_Exp(player.MainData?.exp ?? 0);

    /// <param name="reason">What he lacks, in his language.</param>
    public static bool CMap_HasPermissionBuildMapType(IPlayerData player, CMapGameMode mode, [NotNullWhen(false)] out string? reason)
    {
        var isGrown = LevelOf(player) >= CMAP_BASE_BUILD_LEVEL;
        var isAllowed = isGrown && mode switch
        {
            CMapGameMode.SinglePlay => true,
            CMapGameMode.PVE => player.GetExtraData?.cmap_build_pve_permission == true,
            CMapGameMode.PVP => player.GetExtraData?.cmap_build_pvp_permission == true,
            _ => false,
        };
        reason = isAllowed ? null : isGrown ? Localization.Get("cmap_build_not_bought") : Localization.Get("cmap_build_level", CMAP_BASE_BUILD_LEVEL);
        return isAllowed;
    }

    public static int CMap_MapCount(IPlayerData player, CMapGameMode mode) => player.GetAllCmap_infoData().Values.Count(map => map.map_mode == (int)mode);

    public static int CMap_ModeMapMaxCount(IPlayerData player, CMapGameMode mode) => mode switch
    {
        CMapGameMode.SinglePlay => CMAP_BASE_BUILD_MAP_COUNT_SA + (player.GetExtraData?.cmap_extra_sa ?? 0),
        CMapGameMode.PVE => CMAP_BASE_BUILD_MAP_COUNT_PVE + (player.GetExtraData?.cmap_extra_pve ?? 0),
        CMapGameMode.PVP => CMAP_BASE_BUILD_MAP_COUNT_PVP + (player.GetExtraData?.cmap_extra_pvp ?? 0),
        _ => 0,
    };

    public static bool HasBattlePermission(IPlayerData player) => LevelOf(player) >= CMAP_BASE_PLAY_PERMISSION_LEVEL;
    public static bool HasSuperManagerPermission(IPlayerData player) => player.GetExtraData is { cmap_review_weight: > 9 };

    /// <summary>Whether he may build on at a map of his that is public: at an arena, or at any if he looks after all maps.</summary>
    public static bool CanReopen(IPlayerData player, CMapGameMode mode) => mode == CMapGameMode.PVP || HasSuperManagerPermission(player);

    public static bool CanGetDailyGiftAfterFinishTask(IPlayerData player) => player.MainData is { cmap_play_count_today: >= DAILY_GIFT_TASK, cmap_daily_gift_count: 0 };
    public static int GetMaxFavoCount(IPlayerData player) => FAVO_LIMIT;

    /// <summary>Coins for a change of what is said about a map, or for sending the map itself.</summary>
    public static int GetCostByUpLoadInfoOrMap(bool isInfo) =>
        isInfo ? TableReader.ConstructConfigTable[0].cost_modify_base_info : TableReader.ConstructConfigTable[0].cost_upload_map;

    public static bool CanCostAction(IPlayerData player, CurrencyType currency, int cost) => Enum.IsDefined(currency) && player.GetCurrencyCount(currency) >= cost;

    /// <summary>Whether he can pay what a step of a review costs on such a map.</summary>
    public static bool CanCostCountByReviewMode(IPlayerData player, CMapGameMode mode, CMapReviewControl action, out CurrencyType currency, out int cost)
    {
        const int Unreachable = 10000000;
        var (name, price) = TableReader.CMapConfigTable.GetValueOrDefault((int)mode) is not { } row ? (null, Unreachable) : action switch
        {
            CMapReviewControl.RequestReview => (row.cost_type_request_review, row.cost_request_review),
            CMapReviewControl.CancelReview => (row.cost_type_cancel_review, row.cost_cancel_review),
            CMapReviewControl.ModifyAfterReject => (row.cost_type_modify_after_reject, row.cost_modify_after_reject),
            CMapReviewControl.ModifyAfterPassReview => (row.cost_type_modity_after_pass_review, row.cost_modity_after_pass_review),
            _ => (null, Unreachable),
        };
        cost = price;
        return Enum.TryParse(name, out currency) && CanCostAction(player, currency, cost);
    }
}

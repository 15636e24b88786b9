using System.Text;
using System.Text.Json;
using Game.Framework.WordFilter;

namespace GameServer.Desks;

/// <summary>Keeps the maps that players build, for as long as they are building.</summary>
sealed class MapDesk : Desk
{
    /// <summary>Seconds between two texts to be looked at.</summary>
    const int Pause = 2;

    public MapLibrary Maps => field ??= new(Accounts);

    public override void Init()
    {
        Accounts.Entered += FillFor;
        Answer<CMapGameMode>(Msg.CMAP_CREATE_NEW_MAP, (player, mode) => Create(player, mode));
        Answer<int>(Msg.CMAP_DOWNLOAD_MAP, (player, id) =>
            Maps.Of(player, id) != null && Maps.Store.ContentOf(id) is { Length: > 0 } text ? new(CMap_ErrorCode.Success, id, text) : new(CMap_ErrorCode.NoMap, id, ""));
        Answer<int, JsonValue>(Msg.CMAP_UPDATE_MAP_BASE_INFO, (player, id, changes) =>
        {
            var code = Describe(player, id, changes, out var word);
            return new(code, word);
        });
        Answer<int, string, int?>(Msg.CMAP_UPLOAD_MAP_DATA, (player, id, text, version) => Store(player, id, text, version));
        Answer<string>(Msg.CMAP_BUILD_CHECK_STRING_LEGAL, static (player, text) => Check(player, text));
    }

    /// <summary>The maps of the game itself come with the first player: nobody needs them before, and his game waits for the server.</summary>
    void FillFor(Player player)
    {
        Maps.Fill();
        Accounts.Entered -= FillFor;
    }

    CMap_ErrorCode Create(Player player, CMapGameMode mode)
    {
        if (!CMapCommon.CMap_HasPermissionBuildMapType(player, mode, out _))
            return CMap_ErrorCode.NoCmapPermission;
        if (CMapCommon.CMap_MapCount(player, mode) >= CMapCommon.CMap_ModeMapMaxCount(player, mode))
            return CMap_ErrorCode.MapCountLimit;
        Maps.Keep(new(player.Id, new Cmap_infoDataClass { map_id = Maps.Store.NextId(), map_mode = (int)mode }));
        return CMap_ErrorCode.Success;
    }

    /// <summary>Changes what is said about a map: all that he wants, or nothing.</summary>
    CMap_ErrorCode Describe(Player player, int id, JsonValue changes, out string word)
    {
        word = "";
        if (Maps.Of(player, id) is not { Info: { open_state: CMapCommon.MAP_STATE_IN_DESIGN_0 } info } map)
            return CMap_ErrorCode.Error;
        if (changes["map_title"] is { } title)
        {
            info.map_title = title.ToString().Trim();
            if (info.map_title.EnumerateRunes().Count() > Config_Common.MaxMapTitleLength)
                return CMap_ErrorCode.UpdateErr_WordsTooLong;
            if (info.map_title == "" || !MayBeRead(info.map_title, out word))
                return CMap_ErrorCode.UpdateErr_IllegalWord;
        }
        if (changes["map_submode"] is { } kind)
            info.map_submode = info.map_mode == (int)CMapGameMode.SinglePlay && kind.Content is int number && Enum.IsDefined((SAMode)number) ? number : -1;
        if (changes["limit_type"] is { } tank)
            info.limit_type = tank.Content is int number && (number == 0 || player.IfHasTank((TankType)number)) ? number : -1;
        if (info.map_submode < 0 || info.limit_type < 0)
            return CMap_ErrorCode.Error;
        if (info.modify_count++ > 0 && !player.Take(S.currency, S.coin, CMapCommon.GetCostByUpLoadInfoOrMap(isInfo: true)))
            return CMap_ErrorCode.Modify_BaseInfo_NoEnoughCoin;
        Maps.Keep(map);
        return CMap_ErrorCode.Success;
    }

    /// <summary>Its maker may keep what others can't play yet.</summary>
    /// <param name="version">The one on which he has built. If it is not the last, he has not seen yet what he would overwrite. Null if his game does not say.</param>
    CMap_ErrorCode Store(Player player, int id, string text, int? version)
    {
        if (Maps.Of(player, id) is not { Info: { open_state: CMapCommon.MAP_STATE_IN_DESIGN_0 } info } map)
            return CMap_ErrorCode.Error;
        if (Encoding.UTF8.GetByteCount(text) > TableReader.CMapConfigTable[info.map_mode].map_max_length || Read(text, info) is not { } content)
            return CMap_ErrorCode.NoCmapData;
        if (STool.GetMD5(text) is var hash && hash == info.map_hash)
            return CMap_ErrorCode.UpdateMapErr_MapNotChanged;
        if (version != null && version != info.map_version)
            return CMap_ErrorCode.Error;
        if (!player.Take(S.currency, S.coin, CMapCommon.GetCostByUpLoadInfoOrMap(isInfo: false)))
            return CMap_ErrorCode.Upload_Map_NoEnoughCoin;
        (info.map_hash, info.map_version) = (hash, info.map_version + 1);
        info.play_count = info.finish_count; // who has failed there has tried another map
        if (content.mode == CMapGameMode.PVP)
            info.map_submode = (int)content.GetPVPModeType();
        Maps.Keep(map);
        Maps.Store.KeepContent(id, text);
        return CMap_ErrorCode.Success;
    }

    /// <summary>Null if it is no map, or another one.</summary>
    static CMapData? Read(string text, Cmap_infoDataClass info)
    {
        try
        {
            return CMapData.Read(text) is var map && map.mapID == info.map_id && (int)map.mode == info.map_mode ? map : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>Answers with the text as it may stand there, or with the stars that hide its words.</summary>
    static Reply Check(Player player, string text)
    {
        const string LookedAt = "map_text_looked_at";
        if (Math.Abs(STool.GetTimeStamp() - player.Notes[LookedAt]) < Pause)
            return new(CMap_ErrorCode.CallTooMuch, false, "");
        player.Notes[LookedAt] = STool.GetTimeStamp();
        return FaultOf(text, out var answer) switch
        {
            null => new(CMap_ErrorCode.Success, true, answer),
            CMapCheckErr.BILL_BOARD_CONTENT_TOO_LONG => new(CMap_ErrorCode.StringTooLong, false, ""),
            _ => new(CMap_ErrorCode.StringIllegal, false, answer),
        };
    }

    /// <summary>Why a text can't stand on a billboard; null if it can. One may also wipe it clean.</summary>
    /// <param name="answer">The text without the blanks around it, and with stars for what can't stand there.</param>
    public static CMapCheckErr? FaultOf(string text, out string answer)
    {
        answer = text.Trim();
        if (answer.Length > CMapCommon.BILLBORAD_CONTENT_LENGTH)
            return CMapCheckErr.BILL_BOARD_CONTENT_TOO_LONG;
        if (answer == "" || MayBeRead(answer.ReplaceLineEndings(" "), out var masked))
            return null;
        answer = masked;
        return CMapCheckErr.BILL_BOARD_CONTENT_ILLEGAL;
    }

    /// <summary>Whether others may read what a builder has written.</summary>
    /// <param name="masked">Why not: his words, with stars for what they must not see, or can't.</param>
    static bool MayBeRead(string words, out string masked)
    {
        if (!AvoidWordsController.Singleton.CheckStringIsLegal(words, out masked))
            return false;
        if (Readable.Is(words))
            return true;
        masked = Readable.Mask(words);
        return false;
    }
}

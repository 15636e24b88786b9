/*
 * Turns the result of a map check into localized text, one line at a time.
 * GetCheckProblemsContentString writes the general faults through Tool_AppendErrorString, which
 * asks LineFor for each sentence, and then lists the things that are not supported and those above
 * their limit. Limits are not carried in the result but read again from the tables, so its mode
 * must be that of the checked map.
 */
using System.Text;

namespace Game.Data.Workshop;

/// <content>What is wrong with a map, in words.</content>
public static partial class CMapCommon
{
    /// <summary>A line for each fault. Empty if there is none.</summary>
    public static string GetCheckProblemsContentString(CheckMapResult result)
    {
        var text = new StringBuilder();
        // Each heading is written only if its list has entries, which is what leaves the text
        // empty for a map without faults.
        if (result.errs.Count > 0)
            text.AppendLine(Localization.Get("cmap_faults"));
        Tool_AppendErrorString(result.errs, text, result.mode, result.tankCount, result.illegalContent);
        if (result.notSupportObjs.Count > 0)
            text.AppendLine(Localization.Get("cmap_things_not_supported"));
        foreach (var thing in result.notSupportObjs)
            text.AppendLine(NameOf(thing));
        if (result.aboveLimitObjs.Count > 0)
            text.AppendLine(Localization.Get("cmap_things_above_limit"));
        // Asks the same method as the check did, so the number shown is the one the map was
        // measured against, provided the tables are unchanged.
        foreach (var thing in result.aboveLimitObjs)
            text.AppendLine(Localization.Get("cmap_thing_limit", NameOf(thing), GetObjLimitCount(thing, result.mode)));
        return text.ToString();
    }

    /// <summary>
    /// Appends to the caller's builder without clearing it, so text already there stays in front.
    /// </summary>
    public static void Tool_AppendErrorString(IEnumerable<CMapCheckErr> errs, StringBuilder text, CMapGameMode mode, int tankCount, string illegalContent)
    {
        foreach (var error in errs)
        {
            // LineFor gives null for TANK_ABOVE_LIMIT in a mode that has no tank limit and no
            // sentence of its own. A code without its own arm still gets a line, with the code in
            // it.
            if (LineFor(error, mode, tankCount) is { } line)
                text.AppendLine(line);
            // The sentence alone does not show which words are meant, so the text in question
            // follows on its own line.
            if (error is CMapCheckErr.BILL_BOARD_CONTENT_ILLEGAL or CMapCheckErr.BILL_BOARD_CONTENT_TOO_LONG)
                text.AppendLine(illegalContent);
        }
    }

    /// <summary>One fault as a sentence; null if there is nothing to say.</summary>
    public static string? LineFor(CMapCheckErr error, CMapGameMode mode, int tankCount) => error switch
    {
        CMapCheckErr.SA_PVE_NoEntranceOrExit => Localization.Get("cmap_fault_entrance"),
        CMapCheckErr.PVP_CHAOS_ContainStartPos => Localization.Get("cmap_fault_some_starts"),
        CMapCheckErr.PVP_CHAOS_ContainOccupiedObj => Localization.Get("cmap_fault_zone_without_starts"),
        CMapCheckErr.PVE_TEAM_NO_3Poses => Localization.Get("team_needs_starts"),
        CMapCheckErr.PVE_NO_TANK => Localization.Get("team_needs_tank"),
        CMapCheckErr.PVP_TEAM_NO_6Poses => Localization.Get("cmap_fault_six_starts"),
        CMapCheckErr.PVP_OCCUPIED_NotContainOccupiedObject => Localization.Get("cmap_fault_no_zone"),
        CMapCheckErr.OBJECT_NOT_SUPPORT => Localization.Get("cmap_fault_not_supported"),
        CMapCheckErr.OBJECT_ABOVE_LIMIT => Localization.Get("cmap_fault_above_limit"),
        CMapCheckErr.OBJECT_NEED_STORE_UNLOCK => Localization.Get("cmap_fault_store"),
        CMapCheckErr.TANK_ABOVE_LIMIT when mode == CMapGameMode.PVP => Localization.Get("cmap_fault_tanks_online"),
        CMapCheckErr.TANK_ABOVE_LIMIT => TankLimit(mode) is { } limit ? Localization.Get("cmap_fault_tanks", tankCount, limit) : null,
        CMapCheckErr.WATER_TOO_HIGH when mode != CMapGameMode.SinglePlay => Localization.Get("map_drowns_starts"),
        CMapCheckErr.WATER_TOO_HIGH => Localization.Get("cmap_fault_water"),
        CMapCheckErr.BILL_BOARD_CONTENT_ILLEGAL => Localization.Get("cmap_fault_billboard_words"),
        CMapCheckErr.BILL_BOARD_CONTENT_TOO_LONG => Localization.Get("cmap_fault_billboard_length"),
        CMapCheckErr.OBJECT_POS_CONFLICT => Localization.Get("cmap_fault_same_cell"),
        CMapCheckErr.OBJECT_MUST_ON_GROUND => Localization.Get("cmap_fault_ground"),
        CMapCheckErr.NO_GROUND => Localization.Get("map_needs_ground"),
        CMapCheckErr.OBJECT_UPSIDE_NO_TANK => Localization.Get("cmap_fault_tank_above"),
        CMapCheckErr.CMap_File_Too_Big => Localization.Get("cmap_fault_size"),
        _ => Localization.Get("cmap_fault_other", error),
    };

    /// <summary>
    /// Null means that the total of tanks is not limited, as in PVP. CheckTankCount and LineFor
    /// both ask here, so the check and its message use the same number; a new mode needs an arm
    /// here to have its tanks counted.
    /// </summary>
    static int? TankLimit(CMapGameMode mode) => mode switch
    {
        CMapGameMode.SinglePlay => TableReader.ConstructConfigTable[0].max_tank_count_sa,
        CMapGameMode.PVE => TableReader.ConstructConfigTable[0].max_tank_count_pve,
        _ => null,
    };

    /// <summary>What players call a thing.</summary>
    public static string NameOf(int rawID) => TableReader.ConstructItemsTable.GetValueOrDefault(rawID)?.content_key is { } key ? Localization.Get(key) : $"{rawID}";

    /// <summary>What each kind of single-player map is called, in their order.</summary>
    public static IReadOnlyList<string> SubModesString => [.. Enum.GetValues<SAMode>().Select(static mode => GetSubModeString_SA((int)mode))];

    /// <summary>
    /// The number becomes part of the key, 2 giving "cmap_sa_mode_2", so a new SAMode value needs a
    /// text under its number.
    /// </summary>
    public static string GetSubModeString_SA(int subMode) => Localization.Get($"cmap_sa_mode_{subMode}");
    /// <summary>
    /// A value outside the enum gives an empty text instead of a search for a key that was not
    /// foreseen.
    /// </summary>
    public static string GetSubModeString_PVP(PVPMode mode) => Enum.IsDefined(mode) ? Localization.Get($"cmap_pvp_mode_{(int)mode}") : "";
}

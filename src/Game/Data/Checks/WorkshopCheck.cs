/*
 * Checks the objects from which players build maps, the limits of such maps and the currencies of
 * their costs. Find goes through the objects one by one, then asks whether group 0 has one that
 * fits everywhere, and then turns to the config tables. CurrenciesOf gathers the four cost types
 * of a mode so that they share one test.
 */
using System.Text.RegularExpressions;

namespace Game.Data.Checks;

/// <summary>The objects of the map workshop, and its costs.</summary>
sealed partial class WorkshopCheck : TableCheck
{
    const string Table = "ConstructItems";

    /// <summary>Bytes. Longer maps are refused anyway.</summary>
    const int LongestMap = 65534;

    public override IEnumerable<string> Find()
    {
        var objects = TableReader.ConstructItemsTable.Values;
        foreach (var thing in objects)
        {
            if (!Corners().IsMatch(thing.corners ?? ""))
                yield return Fault(Table, thing.id, "corners", "it must be two cells, such as \"0,0,0;1,0,0\".");
            // 0 means that nothing has to be unlocked; any other number must be the id of a row in
            // the store.
            if (thing.need_unlock != 0 && !TableReader.StoreItemsTable.ContainsKey(thing.need_unlock))
                yield return Fault(Table, thing.id, "need_unlock", $"the store has no item {thing.need_unlock}.");
            // Two truths are compared, and a fault arises if only one holds: 60 without the mark,
            // or 101 with it.
            if (thing.is_tank == 1 != thing.id is >= 60 and <= 100)
                yield return Fault(Table, thing.id, "is_tank", "the numbers from 60 to 100 are tanks, and no others.");
        }
        // A single object must meet all four conditions; one negative limit rules it out.
        if (!objects.Any(thing => thing is { group: 0, limit_count_sa: >= 0, limit_count_pve: >= 0, limit_count_pvp: >= 0 }))
            yield return $"Tables/{Table}.json: group 0 needs an object that every kind of map may have.";
        if (TableReader.ConstructConfigTable[0].map_max_length is <= 0 or > LongestMap)
            yield return Fault("ConstructConfig", 0, "map_max_length", $"it must be from 1 to {LongestMap} bytes.");
        foreach (var fault in Missing<CMapGameMode, CMapConfigTableData>("CMapConfig", TableReader.CMapConfigTable))
            yield return fault;
        foreach (var mode in TableReader.CMapConfigTable.Values)
            foreach (var currency in CurrenciesOf(mode).Where(currency => !IsName<CurrencyType>(currency)))
                yield return Fault("CMapConfig", mode.id, "cost_type", $"there is no currency \"{currency}\".");
    }

    static string?[] CurrenciesOf(CMapConfigTableData mode) =>
        [mode.cost_type_request_review, mode.cost_type_cancel_review, mode.cost_type_modify_after_reject, mode.cost_type_modity_after_pass_review];

    /// <summary>
    /// Whole numbers with an optional minus, and no spaces: "0,0,0; 1,0,0" fails.
    /// </summary>
    [GeneratedRegex(@"^-?\d+,-?\d+,-?\d+;-?\d+,-?\d+,-?\d+$")]
    private static partial Regex Corners();
}

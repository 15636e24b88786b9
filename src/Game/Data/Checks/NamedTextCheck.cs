/*
 * Collects the text keys that enums and table rows give rise to, each with the table to blame, and
 * reports those that the localization lacks. The pairs are made distinct as a whole, so a key that
 * many rows of one table share is reported once, but once more for another table.
 */
namespace Game.Data.Checks;

/// <summary>Whether there is a text for all that the tables name.</summary>
public sealed class NamedTextCheck : TableCheck
{
    public override IEnumerable<string> Find() =>
        from name in Named().Distinct()
        where !Localization.dictionary.ContainsKey(name.Key)
        select $"Tables/{name.Table}.json: there is no text \"{name.Key}\" in TankLocalization.";

    /// <summary>
    /// Keys are built by pattern here, so a new kind of text needs a line of its own to be checked.
    /// Filters leave out what needs no words: a paint with the id 2000 is skipped, 2001 is not, and
    /// shells of the CommonType need a name but no description. Names that are null become empty
    /// keys, since a lookup with null would throw.
    /// </summary>
    static IEnumerable<(string Table, string Key)> Named() =>
    [
        .. Enum.GetNames<TankType>().SelectMany(tank => new[] { ("TankProperties", tank), ("TankProperties", $"{tank}Desc") }),
        .. Enum.GetNames<ExplosionObjectType>().Where(shell => shell != nameof(ExplosionObjectType.None)).Select(shell => ("ShellProperties", shell)),
        .. TankEnumTool.AllExploObjectTypes.Where(static shell => shell.ToWeaponType() != WeaponType.CommonType).Select(shell => ("ShellProperties", $"{shell}Desc")),
        .. Enum.GetNames<ShellUpgradeableProperty>().Select(property => ("ShellProperties", property)),
        .. Enum.GetNames<RarityType>().Select(rarity => ("ShellRarityCost", rarity)),
        .. Enum.GetNames<GiftBoxType>().Select(box => ("SignInReward", box)),
        .. TableReader.TankPaintTable.Values.Where(paint => paint.id % 1000 != 0).Select(paint => ("TankPaint", $"paint_{paint.icon}")),
        .. TableReader.TankComponentTable.Values.Where(component => component.empty_cpnt == 0)
            .SelectMany(component => new[] { ("TankComponent", $"cpnt_{component.id}"), ("TankComponent", $"cpnt_info_{component.id}") }),
        .. TableReader.GiftBoxRateTable.Values.Where(prize => prize.content_name != "tank").Select(prize => ("GiftBoxRate", prize.content_name ?? "")),
        .. TableReader.TaskTable.Values.Select(task => ("Task", task.des_key ?? "")),
        .. TableReader.ConstructItemsTable.Values
            .SelectMany(thing => new[] { ("ConstructItems", thing.content_key ?? ""), ("ConstructItems", $"cmap_group_title_{thing.group}") }),
    ];
}

using System.Globalization;
using Game.Data.Shells;
using Game.Garage.Upgrades;

namespace Game.Garage.Shells;

/// <summary>The level of the shell in the middle, what it is worth there, and what the next one brings. What it never does is left out.</summary>
sealed class ShellLevelUI : ShellListener
{
    const string Nothing = "-";

    /// <summary>Seconds in which the player sees a new star come, and nobody needs to tell him.</summary>
    const float Ceremony = 0.5f;

    (ExplosionObjectType Shell, int Stars) shown;

    public required LevelStars stars { get; init; }
    public required Label rarityText { get; init; }
    public required Label rangeText { get; init; }
    public required IReadOnlyDictionary<ShellUpgradeableProperty, Label> Values { get; init; }

    /// <summary>Shows what a property is worth at all levels, and marks the one of now.</summary>
    public static void ShowUpgradeableInfo(ShellUpgradeableProperty property)
    {
        if (!PlayerData.Singleton.IfHasShell(shellType))
            return;
        var info = ShellInfo.GetShellInfo(shellType);
        var levels = info.LevelsOf(property).Select((value, level) => level == info.level ? $"[{value}]" : $"{value}").DefaultIfEmpty("0");
        AlertView.ShowAlertView($"{Localization.Get($"{property}")}\n{string.Join(" -> ", levels)}", null);
    }

    protected override void Show(ShellDataClass? record)
    {
        var (info, count) = (new ShellInfo(shellType, record?.shell_level ?? 0), record == null ? 0 : record.shell_level + 1);
        var isSeen = Object.IsActive && shown.Shell == shellType && count == shown.Stars + 1;
        shown = (shellType, count);
        stars.Show(count, isSeen);
        rarityText.Text = record == null ? Nothing : Localization.Get(info.tableData.rarity!);
        rangeText.Text = record == null ? Nothing : info.tableData.range.ToString(CultureInfo.InvariantCulture);
        foreach (var (property, label) in Values)
        {
            var (now, next) = (info[property], info.LevelsOf(property).ElementAtOrDefault(info.level + 1));
            label.Text = record == null ? Nothing : next > now ? $"{now} → {next}" : $"{now}";
            label.Object.Parent!.SetActive(record != null && info.LevelsOf(property).Any(static worth => worth != 0));
        }
        rangeText.Object.Parent!.SetActive(record != null && info.tableData.range > 0);
        if (isSeen)
        {
            AlertView.HoldBack(Ceremony);
            UpgradeSounds.Rivet.Play();
        }
    }
}

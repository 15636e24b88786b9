using System.Globalization;
using Game.Data.Shells;
using Game.Garage.Upgrades;

namespace Game.Garage.Shells;

/// <summary>The level of the shell in the middle, and what it is worth there.</summary>
sealed class ShellLevelUI : ShellListener
{
    const string Nothing = "-";

    /// <summary>For what a shell does not do at all.</summary>
    static readonly Color Dim = Color.White.Fade(0.4f);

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
            (label.Text, label.Color) = record == null ? (Nothing, Dim) : ($"{info[property]}", info[property] == 0 ? Dim : Color.White);
            label.Object.Parent!.Get<Button>().IsUsable = record != null; // of cardboard there is nothing more to tell
        }
        if (isSeen)
            UpgradeSounds.Rivet.Play();
    }
}

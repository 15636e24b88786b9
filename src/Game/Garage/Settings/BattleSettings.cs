/*
 * Builds the column of battle settings from the shared pieces in SettingRows. The toggles, labels
 * and marks are made first and given both to the controller and to the rows, so the controller
 * holds the very objects that the player sees. Chips get their size only in Chips, so each row of
 * them has to pass through it.
 */
using Game.Presentation.Expert;
using static Game.Garage.Settings.SettingRows;

namespace Game.Garage.Settings;

/// <summary>How the player likes his battles: whom he meets there, and how much the screen tells him.</summary>
static class BattleSettings
{
    const float Gap = 8, ChipHeight = 42;

    public static UiObject Build()
    {
        // The index is the level: "∞" stands at 0, so index 5 reads "5", and Limit hands the index
        // on as it is. Anything else put in front would shift every level.
        string[] limits = ["∞", .. Enumerable.Range(1, Config.MaxTankLevel).Select(static level => $"{level}")];
        var settings = new TankSettingController
        {
            fixedJoyStickToggle = new(), beHitFXToggle = new(), failSafeModeToggle = new(),
            matchLevelLimits = [.. limits.Select(static limit => new Label(limit, TextStyles.Name) { Size = 20 })],
            Chosen = [.. limits.Select(static _ => Chosen())],
        };
        var column = Column("battles", "your_battles",
            Setting("heart", "setting_hit_flash", settings.beHitFXToggle),
            Setting("shield", "setting_fail_safe", settings.failSafeModeToggle),
            Setting("medal", "setting_casual", new VToggleProperty { key = TankConfigName.SPVP_CasualMode }),
            new("limit", size: new(Inner, 50)) { Words("tank_rank", "setting_level_limit", Inner) },
            Chips("limits", [.. limits.Select((_, limit) => Limit(settings, limit))]),
            new("interface", size: new(Inner, 50)) { Words("eye", "setting_interface", Inner) },
            Chips("levels", Level("interface_all", ExpertModeLevel.None), Level("interface_simple", ExpertModeLevel.Simple), Level("interface_none", ExpertModeLevel.Expert)),
            new("stick", size: new(Inner, 0)) { new UiGroup { IsForFingers = true }, Setting("hand", "setting_fixed_stick", settings.fixedJoyStickToggle) });
        column.Add(settings);
        return column;
    }

    /// <summary>A row that its chips share.</summary>
    static UiObject Chips(string name, params UiObject[] chips)
    {
        // Each chip but the last is followed by a gap, hence the one added first. Three chips in
        // 352 get (352 + 8) / 3 - 8 = 112 each, and 3 * 112 + 2 * 8 is 352 again.
        foreach (var chip in chips)
            chip.Size = new((Inner + Gap) / chips.Length - Gap, ChipHeight);
        return new(name, size: new(Inner, ChipHeight)) { new Row { Gap = Gap }, chips };
    }

    static UiObject Limit(TankSettingController settings, int limit) =>
        Chip($"{limit}", new(null) { Clicked = () => settings.OnMatchLevelLimitButtonClick(limit) }, settings.Chosen[limit], settings.matchLevelLimits[limit]);

    static UiObject Level([TextKey] string key, ExpertModeLevel level)
    {
        // Button and chip must share one mark, as Chosen makes a new box at each call.
        var mark = Chosen();
        return Chip(key, new ExpertModeSetButton { expertLevel = level, checkMark = mark }, mark, new() { Key = key, Style = TextStyles.Caption, Size = 17 });
    }
}

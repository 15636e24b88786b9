using Game.Presentation.Expert;
using static Game.Garage.Settings.SettingRows;

namespace Game.Garage.Settings;

/// <summary>How the player likes his battles: whom he meets there, and how much the screen tells him.</summary>
static class BattleSettings
{
    const float Gap = 8, ChipHeight = 42;

    public static UiObject Build()
    {
        var limits = Enumerable.Range(0, Config.MaxTankLevel + 1).Select(static _ => new Label("", TextStyles.Name) { Align = Anchor.Centre }).ToArray();
        var settings = new TankSettingController { fixedJoyStickToggle = new(), beHitFXToggle = new(), failSafeModeToggle = new(), matchLevelLimits = limits };
        var column = Column("battles", "your_battles",
            Setting("heart", "setting_hit_flash", settings.beHitFXToggle),
            Setting("shield", "setting_fail_safe", settings.failSafeModeToggle),
            CasualMode(),
            new("limit", size: new(Inner, 30)) { Words("tank_rank", "setting_level_limit", Inner) },
            Chips("limits", [.. limits.Select((text, limit) => Chip(text, limit == 0 ? "∞" : $"{limit}", () => settings.OnMatchLevelLimitButtonClick(limit)))]),
            new("interface", size: new(Inner, 30)) { Words("eye", "setting_interface", Inner) },
            Chips("levels", Level("interface_all", ExpertModeLevel.None), Level("interface_simple", ExpertModeLevel.Simple), Level("interface_none", ExpertModeLevel.Expert)),
            new("stick", size: new(Inner, 0)) { new UiGroup { IsForFingers = true }, Setting("hand", "setting_fixed_stick", settings.fixedJoyStickToggle) });
        column.Add(settings);
        return column;
    }

    static UiObject CasualMode()
    {
        var tick = new Icon("check");
        return new("casual", size: new(Inner, RowHeight))
        {
            Words("star", "setting_casual", Inner - 84),
            new("choice", Anchor.Right, size: new(42, 42))
            {
                new Box(Looks.Well, 12),
                new("tick", size: new(30, 30)) { tick },
                new VToggleProperty { key = TankConfigName.SPVP_CasualMode, toggleImg = tick },
            },
        };
    }

    /// <summary>A row that its chips share.</summary>
    static UiObject Chips(string name, params UiObject[] chips)
    {
        foreach (var chip in chips)
            chip.Size = new((Inner + Gap) / chips.Length - Gap, ChipHeight);
        return new(name, size: new(Inner, ChipHeight)) { new Row { Gap = Gap }, chips };
    }

    static UiObject Chip(Label text, string words, Action clicked)
    {
        text.Text = words;
        return new(words) { new Button(null) { Clicked = clicked }, new("back", Anchor.Fill) { new Box(Looks.Knob, 12) }, new("words", Anchor.Fill) { text } };
    }

    static UiObject Level([TextKey] string key, ExpertModeLevel level)
    {
        var mark = new Box(Looks.Focus, 14);
        return new(key)
        {
            new ExpertModeSetButton { expertLevel = level, checkMark = mark },
            new("mark", Anchor.Fill) { mark },
            new("back", Anchor.Fill, size: new(-6, -6)) { new Box(Tone.Slate.Chip, 12) },
            new("words", Anchor.Fill, size: new(-14, -10)) { new Label { Key = key, Style = TextStyles.Name, Shrinks = true, Align = Anchor.Centre } },
        };
    }
}

using Game.Account;
using Game.Account.Buttons;
using Game.Account.Names;
using Game.Presentation;
using Game.Presentation.Audio;
using Game.Presentation.Views;
using Game.Social.Labels;

namespace Game.Garage.Home;

/// <summary>Who the player is, and how he likes his game: names, sounds, pictures and languages, and the ways out.</summary>
[HomeScreen]
sealed class PlayerScreen() : ScreenView("player_and_settings")
{
    const float Width = 500, Inner = Width - 52, RowHeight = 54;

    static string[] QualitiesInWords => [Localization.Get("quality_low"), Localization.Get("quality_medium"), Localization.Get("quality_high")];

    public override UiObject[] Build() => [new("columns", at: new(0, -30), size: new(2 * Width + 24, 500)) { new Row { Gap = 24, Across = 0 }, Player(), Game() }];

    static UiObject Player()
    {
        var name = new TextField { MaxLength = TableReader.DefaultConfig.nickname_max_length };
        var rename = new RenameController { inputField = name };
        return Column("player", "you",
            new("name", size: new(Inner, 56))
            {
                new("field", Anchor.Left, size: new(Inner - 150, 52)) { name },
                new("rename", Anchor.Right, size: new(138, 52)) { new Button(Tone.Blue) { Icon = "pencil", Key = "rename", Clicked = rename.Rename } },
                rename,
            },
            Value("rename_cards", static text => new RenameCountText { text = text }),
            Value("player_level", static text => new PlayerExprienceText { text = text }),
            Value("player_number", static text => new PlayerPublicID { text = text }),
            new("room", size: new(Inner, 84)),
            Wide(Tone.Slate, "person", "logout", LogOutOrRegisterButton.AskToLogOut),
            Wide(Tone.Slate, "close", "quit_game", static () => AlertView.ShowQueryViewByLocalizeKey(AltKey.Alt_IfQuitGame, static isSure =>
            {
                if (isSure)
                    BaseAppController.Quit();
            })));
    }

    static UiObject Game()
    {
        var languages = Localization.knownLanguages;
        var quality = new Dropdown
        {
            Options = QualitiesInWords,
            Index = LocalDBCtrl.GetQualityLevel(),
            Chosen = static level =>
            {
                QualityController.SetBaseSystemQuality(level);
                LocalDBCtrl.SetAutoSetQuality();
            },
        };
        var sounds = new SoundUIControl { soundToggle = new(), toggle = new(), soundSlider = new() };
        var column = Column("game", "your_game",
            Setting("sound", "setting_sound", sounds.soundToggle),
            Setting("music", "setting_music", sounds.toggle),
            Setting("sound", "setting_volume", sounds.soundSlider, 210),
            Setting("star", "setting_quality", quality, 210),
            Setting("screen", "setting_full_screen", new FullScreenSwitch()),
            Setting("chat", "setting_language", new Dropdown
            {
                Options = [.. languages.Select(Localization.TitleOf)],
                Index = Math.Max(0, languages.ToList().IndexOf(Localization.language)),
                Chosen = index =>
                {
                    Localization.language = languages[index];
                    quality.Options = QualitiesInWords;
                },
            }, 210),
            Setting("heart", "setting_hit_flash",
                new Toggle(TankSettingController.BeHitFXProperty.V) { Switched = static isOn => TankSettingController.BeHitFXProperty.V = isOn }));
        column.Add(sounds);
        return column;
    }

    static UiObject Column(string name, [TextKey] string title, params UiObject[] rows) => new(name, size: new(Width, 0))
    {
        new Panel(Looks.Dialog, 24) { Key = title },
        new Column { Hugs = true, Margin = 26, Gap = 10 },
        new("room for the title", size: new(0, 28)),
        rows,
    };

    static UiObject Value([TextKey] string key, Func<Label, BasePlayerInfoText> show) => new(key, size: new(Inner, 42))
    {
        new Box(Looks.Well, 12),
        new("what", Anchor.Left, at: new(16, 0), size: new(250, 28))
        {
            new Label { Key = key, Style = TextStyles.Detail, Size = 17, Align = Anchor.Left, Shrinks = true },
        },
        new("value", Anchor.Right, at: new(-16, 0), size: new(160, 28))
        {
            new Label("", TextStyles.Name) { Size = 20, Color = Palette.Gold, Align = Anchor.Right }.As(out var text),
            show(text),
        },
    };

    static UiObject Setting(string icon, [TextKey] string key, Control control, float width = 84) => new(key, size: new(Inner, RowHeight))
    {
        new("icon", Anchor.Left, size: new(38, 38)) { new Icon(icon) },
        new("what", Anchor.Left, at: new(52, 0), size: new(Inner - 70 - width, 30))
        {
            new Label { Key = key, Style = TextStyles.Name, Align = Anchor.Left, Shrinks = true },
        },
        new("choice", Anchor.Right, size: new(width, control is Slider ? 34 : 42)) { control },
    };

    static UiObject Wide(Tone tone, string icon, [TextKey] string key, Action clicked) =>
        new(key, size: new(Inner, 56)) { new Button(tone) { Icon = icon, Key = key, Clicked = clicked } };
}

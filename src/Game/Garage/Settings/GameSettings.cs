/*
 * Builds the column for sound, picture quality, full screen and language. The sound controls are
 * made with their controller and shown in the rows, and the controller joins the column
 * afterwards.
 */
using Game.Garage.Home;
using Game.Presentation;
using Game.Presentation.Audio;
using static Game.Garage.Settings.SettingRows;

namespace Game.Garage.Settings;

/// <summary>Sounds, pictures and languages.</summary>
static class GameSettings
{
    /// <summary>
    /// Looked up again at each read, so reading it after a change of language gives the new words.
    /// The order counts: the index is the quality level, 0 being low.
    /// </summary>
    static string[] Qualities => [Localization.Get("quality_low"), Localization.Get("quality_medium"), Localization.Get("quality_high")];

    public static UiObject Build()
    {
        var quality = new Dropdown
        {
            Options = Qualities,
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
            Setting("megaphone", "setting_volume", sounds.soundSlider, 170),
            Setting("brush", "setting_quality", quality, 170),
            Setting("screen", "setting_full_screen", new FullScreenSwitch()),
            LanguageController.Build(Inner));
        column.Add(sounds);
        // The dropdown holds finished words, not keys, so they are put in anew at each change of
        // language.
        column.Add(new TurnsWithLanguage { Turned = () => quality.Options = Qualities });
        return column;
    }
}

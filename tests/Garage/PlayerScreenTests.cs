/*
 * Checks the player screen by itself: Open builds it, hangs it on a test canvas and lets two
 * frames pass, and the tests then read or work the controls below it. Player data, language,
 * stored settings and the full-screen state are static, so a test that needs a certain value
 * brings it about itself.
 */
using Game.Account;
using Game.Account.Names;
using Game.Garage.Home;
using Game.Garage.Settings;
using Game.Social.Labels;
using Tests.Ui;

namespace Tests.Garage;

public class PlayerScreenTests
{
    static SceneObject Open()
    {
        var screen = new PlayerScreen().Build()[0];
        UiPlay.Canvas().Add(screen);
        Frames(2);
        return screen;
    }

    [GameTest]
    public void A_name_that_can_be_written_is_short_enough_for_the_game_server() =>
        Assert.That(Open().FindBelow<RenameController>()!.inputField.MaxLength, Is.EqualTo(TableReader.DefaultConfig.nickname_max_length));

    [GameTest]
    public void The_honour_of_battles_is_read_here()
    {
        PlayerData.Singleton.InitByJsonString(Account.AccountDesk.Welcome(5, "word")["content"]!);
        // This lays 85 over whatever honour the welcome content has brought. Both calls precede
        // Open, so the value is there when the screen first draws.
        PlayerData.Singleton.ReceiveChangeJdata(new() { ["honor"] = 85 });
        Assert.That(Open().FindNamed("honor")!.FindBelow<PlayerHororText>()!.text.Text, Is.EqualTo("85"));
    }

    [GameTest]
    public void Languages_are_called_as_their_speakers_write_them_and_kept_as_the_table_does()
    {
        var cells = Open().FindAllBelow<LanguageCell>().ToList();
        Assert.That(cells.Select(static cell => cell.text.Text), Is.EqualTo(new[] { "中文", "繁體中文", "English", "日本語", "한국어", "Tiếng Việt" }));
        UiPlay.Click(cells[5]);
        // The cell reads "Tiếng Việt", but the language is kept as "Tiếng việt nam", the name that
        // the table uses, both in Localization and in local storage.
        Assert.That((Localization.language, Localization.Get("yes"), LocalDBCtrl.GetString("language")), Is.EqualTo(("Tiếng việt nam", "Có", "Tiếng việt nam")));
        Assert.That(cells.Select(static cell => cell.bg.Color.R == 1), Is.EqualTo(new[] { false, false, false, false, false, true }), "it stands out");
    }

    [GameTest]
    public void The_screen_is_filled_by_F11_or_a_switch_that_follows_and_stays_so()
    {
        Place(new("app") { new AppController() });
        var fill = Open().FindBelow<FullScreenSwitch>()!;
        UiPlay.Strike(Key.F11);
        Assert.That((Screen.IsFull, fill.IsOn, LocalDBCtrl.GetFullScreen()), Is.EqualTo((true, true, true)));
        UiPlay.Click(fill);
        Assert.That((Screen.IsFull, fill.IsOn, LocalDBCtrl.GetFullScreen()), Is.EqualTo((false, false, false)));
    }
}

using Game.Account;
using Game.Account.Names;
using Game.Garage.Home;
using Tests.Ui;

namespace Tests.Garage;

public class PlayerScreenTests
{
    static SceneObject Open()
    {
        var screen = new PlayerScreen().Build().Single();
        UiPlay.Canvas().Add(screen);
        Frames(2);
        return screen;
    }

    [GameTest]
    public void A_name_that_can_be_written_is_short_enough_for_the_game_server() =>
        Assert.That(Open().FindBelow<RenameController>()!.inputField.MaxLength, Is.EqualTo(TableReader.DefaultConfig.nickname_max_length));

    [GameTest]
    public void Languages_are_called_as_their_speakers_write_them_and_kept_as_the_table_does()
    {
        var list = Open().FindAllBelow<Dropdown>().Single(static list => list.Options.Contains("English"));
        Assert.That(list.Options, Is.EqualTo(new[] { "中文", "繁體中文", "English", "日本語", "한국어", "Tiếng Việt" }));
        list.Index = 5;
        Assert.That((Localization.language, Localization.Get("yes")), Is.EqualTo(("Tiếng việt nam", "Có")));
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

/*
 * Opens the home screens that carry a ScreenAttribute, first in English and then in Chinese, turns
 * the language back while another view is in front, and returns with Escape. It fails with a list
 * of the Chinese texts that were not there at the first visit.
 */
using Game.Garage.Home;
using Game.Presentation.Views;
using Tests.Ui;

namespace Tests.Garage;

/// <summary>A player who chooses another language finds it wherever he comes back to.</summary>
public class LanguageTurnTests
{
    static IEnumerable<string> Chinese => Scene.FindAll<Label>().Select(static label => label.Text).Where(static text => text.Any(static letter => letter is >= '\u4e00' and < '\ua000'));

    [GameTest]
    public void No_screen_keeps_words_of_the_last_language()
    {
        var kept = new List<string>();
        foreach (var screen in ScreenAttribute.Find<ScreenAttribute>().Select(static found => found.Screen.GetType()).Where(static type => type.Assembly == typeof(HomeView).Assembly))
        {
            Open(screen.Name, "English");
            // What shows Chinese letters even in English is no leftover, so it is taken out of the
            // result below.
            var names = Chinese.ToArray();
            Open(screen.Name, "中文");
            HomeSceneController.instance!.GoToPlayerInfoView();
            Frames(40);
            Localization.language = "English";
            // The screen was not in front when the language turned, so it has to catch up now.
            UiPlay.Strike(Key.Escape);
            Frames(40);
            kept.AddRange(from text in Chinese.Except(names) select $"{screen.Name}: {text}");
        }
        Assert.That(string.Join('\n', kept), Is.Empty);
    }

    static void Open(string screen, string language)
    {
        Localization.language = language;
        Scene.Load($"Gallery/Home/{screen}");
        Frames(60);
        AlertView.HideView(); // a screen may explain itself
        Frames(20);
    }
}

using Game.Account;
using Game.Battle.Arenas;
using Game.Garage.Home;

namespace Game.Garage.Play;

/// <summary>PLAY, and the keys that come out of it for whoever holds it.</summary>
static class PlayKey
{
    const float Gap = 10, QuickWidth = 132;

    /// <summary>Seconds from one key to the next, as they jump out.</summary>
    const float Step = 0.04f;

    /// <summary>Whoever visits a friend has come for that.</summary>
    static bool MayFightOthers => ArenasScreen.First != null
        && (FriendServer.Current != null || Campaign.Chapters is [var first, ..] && Campaign.StateOf(first, Campaign.LevelsIn(first) - 1) >= LevelSign.Won);

    /// <param name="quick">See <see cref="Quick"/>.</param>
    public static UiObject Build(Vector2 at, Vector2 size, UiObject quick) => new("play", Anchor.BottomRight, at, size)
    {
        new Button(Tone.Yellow),
        new GoToSelectGameViewButton { quickButtonsRoot = quick },
        new("icon", Anchor.Left, at: new(20, 2), size: new(84, 84)) { new Icon("target") },
        new("words", Anchor.Left, at: new(112, 1), size: new(200, size.Y))
        {
            new Column { Gap = 8, Align = 0.5f },
            new("word", size: new(200, 54)) { new Label { Key = "start_play", Style = TextStyles.Call, Wraps = true, Shrinks = true, Align = Anchor.Centre }.As(out var word) },
            new("next", out var next, size: new(200, NextLevelText.Height))
            {
                new Label("", TextStyles.MainKey) { Size = 18, Shrinks = true, Align = Anchor.Centre },
                new NextLevelText(),
            },
        },
        new WayBackToBattle { Word = word, Next = next },
    };

    /// <summary>The row of keys. It lies over all others at home but PLAY.</summary>
    /// <param name="at">That of PLAY, from the lower right corner.</param>
    public static UiObject Quick(Vector2 at, Vector2 size)
    {
        var next = new Button { Clicked = NextLevelKey.Enter };
        (string Icon, string Word, Button Does)[] keys =
        [
            .. MayFightOthers ? [("target", "quick_battle", new StartGameButton())] : Array.Empty<(string, string, Button)>(),
            .. Campaign.Next != null ? [("flag", "quick_level", next)] : Array.Empty<(string, string, Button)>(),
            ("shield", "quick_training", new GoToTrainningScene()),
        ];
        return new("quick", Anchor.Fill, active: false)
        {
            new Box(Looks.Sheet) { IsSolid = true },
            new QuickButtonBG(),
            keys.Select((key, i) => Key(key.Icon, key.Word, key.Does, new(at.X - size.X - Gap - i * (QuickWidth + Gap), at.Y), size.Y, i * Step)),
        };
    }

    static UiObject Key(string icon, [TextKey] string word, Button does, Vector2 at, float height, float delay)
    {
        (does.Tone, does.Icon, does.Key) = (Tone.Blue, icon, word);
        return new(word, Anchor.BottomRight, at, new(QuickWidth, height))
        {
            does,
            new QuickButton { startGameButton = does },
            new VScale { playOnAwake = true, from = new(0.3f), delay = delay, duration = 0.24f, animationCurve = Ease.Spring },
        };
    }
}

namespace Game.Battle.Hud;

/// <summary>
/// How <see cref="GameInfoText"/> looks: the clock between the scores, the task, and a word that springs up in the middle. The task stands at the lower edge, for what
/// it speaks of lies ahead.
/// </summary>
static class InfoBar
{
    /// <summary>A word may stand before the view around it opens, and is no part of that.</summary>
    const ushort Shouts = 1;

    /// <summary>What tells the player his task is no wider: the keys stand beside it.</summary>
    public const float TaskWidth = 560;

    static readonly TextStyle Digits = TextStyles.Title with { Size = 32 };

    public static UiObject Build()
    {
        var scores = new UiObject("scores", Anchor.Top, at: new(0, -14), size: new(360, 60))
        {
            Score("first", Tone.Blue, Anchor.Left, out var first),
            Score("second", Tone.Red, Anchor.Right, out var second),
            new("own team", out var line, Anchor.Bottom, at: new(-134, -10), size: new(70, 6)) { new Box(new() { Top = Palette.Gold }, 3) },
        };
        var clock = new UiObject("clock", Anchor.Top, at: new(0, -12), size: new(136, 56))
        {
            new Panel(),
            new("time") { new Label("", Digits).As(out var time) },
        };
        var task = new UiObject("task", Anchor.Bottom, at: new(0, 8), size: new(560, 54))
        {
            new("sign", Anchor.Fill) { new UiGroup().As(out var group), new FaintOverTanks { Group = group }, new Box(Looks.Pill, 28) },
            new Hug { Margin = 52, MinWidth = 80, MaxWidth = TaskWidth },
            new("words", Anchor.Fill, size: new(-40, 0)) { new Label("", TextStyles.Name) { Wraps = true, Shrinks = true, IsPlain = true }.As(out var words) },
        };
        return new("info", Anchor.Fill)
        {
            new("standings", out var standings, Anchor.Fill) { scores, clock },
            task,
            Shout(out var view, out var shout),
            new GameInfoText
            {
                countDownRoot = clock, scoreRoot = scores, infoTextRoot = task, Standings = standings, countDownText = time, scoreA = first, scoreB = second, infoText = words,
                teamLineRect = line, popUpView = view, popUpViewText = shout,
            },
        };
    }

    static UiObject Score(string name, Tone tone, Anchor side, out Label number) => new(name, side, size: new(86, 54))
    {
        new Box(tone.Chip, 16),
        new("number") { new Label("0", Digits).As(out number) },
    };

    static UiObject Shout(out BaseView view, out Label text) => new("shout", size: new(900, 90))
    {
        new UiGroup(),
        new VCanvasGroup { duration = 0.15f, group = Shouts },
        new VScale { from = new(1.5f), duration = 0.22f, animationCurve = Ease.Out, group = Shouts },
        new BaseView { StartsHidden = true, group = Shouts }.As(out view),
        new Label("", TextStyles.Call) { Size = 46, Shrinks = true }.As(out text),
    };
}

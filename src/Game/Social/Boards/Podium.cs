namespace Game.Social.Boards;

/// <summary>The best three of a board on their steps, the first in the middle. They hop up when the board is seen.</summary>
public sealed class Podium : UiComponent
{
    const float StepWidth = 112, Height = 214;

    /// <summary>How high the winner jumps, in units.</summary>
    const float Joy = 22;

    /// <summary>The group of their jumps. They never end, and the screen, which closes with its tweens, would not either.</summary>
    const ushort Jumps = 1;

    /// <summary>How high the steps are, and where they stand, from the first place on.</summary>
    static readonly (float Height, float X, Tone Tone)[] Steps = [(114, 0, Tone.Yellow), (92, -StepWidth, Tone.Blue), (74, StepWidth, Tone.Red)];

    public required RankType Board { get; init; }

    /// <summary>From the first place on.</summary>
    public required (SceneObject Figure, Label Name)[] Places { get; init; }

    /// <summary>Seen as long as nobody stands on it.</summary>
    public required SceneObject Nobody { get; init; }

    /// <param name="icon">What counts there: it stands on the steps.</param>
    public static UiObject Build(RankType board, string icon)
    {
        var places = new (SceneObject, Label)[Steps.Length];
        UiObject[] steps = [.. Steps.Select((step, i) => Step(i, step.Height, step.X, step.Tone, icon, out places[i]))];
        return new("podium", Anchor.Top, at: new(0, -52), size: new(3 * StepWidth, Height))
        {
            steps,
            new("nobody", out var nobody, Anchor.Top, at: new(0, -10), size: new(3 * StepWidth, 90))
            {
                new Label { Key = "board_empty", Style = TextStyles.Name, Color = Palette.Soft, Align = Anchor.Centre, Wraps = true, Shrinks = true },
            },
            new Podium { Board = board, Places = places, Nobody = nobody },
        };
    }

    protected override void OnEnable()
    {
        NetRankModule.onRankUpdate += Show;
        Show(Board);
    }

    protected override void OnDisable() => NetRankModule.onRankUpdate -= Show;

    static UiObject Step(int place, float height, float x, Tone tone, string icon, out (SceneObject, Label) parts)
    {
        var step = new UiObject($"step {place + 1}", Anchor.Bottom, at: new(x, 0), size: new(StepWidth - 4, height))
        {
            new Box(tone.Chip, 10),
            new("number", Anchor.Bottom, at: new(0, 4), size: new(60, 36)) { new Label($"{place + 1}", TextStyles.Title) { Size = 34, Align = Anchor.Centre } },
            new("figure", out var figure, Anchor.Top, at: new(0, 92), size: new(StepWidth, 92))
            {
                new("toy", Anchor.Bottom, at: new(0, 4), size: new(66))
                {
                    new VUIPosY { yFrom = 4, yTo = Joy / (place + 1), duration = 0.3f + 0.07f * place, playStyle = VStyle.PingPong, playOnAwake = true, group = Jumps, animationCurve = Ease.Out },
                    new Icon(icon),
                    place > 0 ? [] : [new UiObject("crown", Anchor.Top, at: new(0, 25), size: new(38)) { new Icon("crown") }],
                },
                new("name", Anchor.Bottom, at: new(0, -28), size: new(StepWidth - 12, 22))
                {
                    new Label("", TextStyles.Caption) { Size = 16, Align = Anchor.Centre, Shrinks = true, IsPlain = true }.As(out var name),
                },
            },
        };
        parts = (figure, name);
        return step;
    }

    void Show(RankType board)
    {
        if (board != Board)
            return;
        var best = NetRankModule.dicRanks.GetValueOrDefault((int)board) ?? [];
        foreach (var (i, (figure, name)) in Places.Index())
        {
            figure.SetActive(i < best.Count);
            name.Text = best.ElementAtOrDefault(i)?.nickname ?? "";
        }
        Nobody.SetActive(best.Count == 0);
    }
}

/*
 * Builds the plate and keeps its progress bar in step with the player's exp. Level and name are
 * written by their own listeners in the same tree; the PlayerPlate that Build adds moves only the
 * bar.
 */
using Game.Net;
using Game.Social.Labels;

namespace Game.Social;

/// <summary>Who plays: his name, his level, and how far the next one is.</summary>
sealed class PlayerPlate : BasePlayerInfoListener
{
    public required ProgressBar Bar { get; init; }

    public override string PropertyName => S.exp;

    public static UiObject Build(Anchor anchor, Vector2 at, Action clicked) => new("player", anchor, at, new(292, 74))
    {
        new Box(Looks.Panel, 18),
        new Button(null) { Clicked = clicked },
        new("badge", Anchor.Left, at: new(8, 0), size: new(60, 60))
        {
            new Box(Tone.Blue.Chip, 16),
            new("star", at: new(0, 2), size: new(54, 54)) { new Icon("star") { Color = new(1, 1, 1, 0.35f) } },
            new("level", size: new(56, 40)) { new Label("", TextStyles.Title) { Size = 28 }.As(out var level), new PlayerExprienceText { text = level } },
        },
        new("name", Anchor.TopLeft, at: new(80, -12), size: new(200, 26))
        {
            new Label("", TextStyles.Caption) { Size = 20, Align = Anchor.Left, Shrinks = true, IsPlain = true }.As(out var name),
            new NickNameText { text = name },
        },
        new("way", Anchor.BottomLeft, at: new(80, 14), size: new(198, 14)) { new ProgressBar { Tone = Tone.Blue }.As(out var bar) },
        new PlayerPlate { Bar = bar },
    };

    public override void OnPropertyChanged(JsonValue? value)
    {
        var exp = PlayerData.Singleton.playerData?.exp ?? 0;
        var level = ValueAlgorithmCommon.Algorithm_PlayerLevelBy_Exp(exp);
        // The cast comes before the division, or whole numbers would cut the part down to 0. At
        // level 1 with 17 exp: (17 - 10) / (24 - 10) = 0.5.
        Bar.Value = (float)(exp - ExpOf(level)) / (ExpOf(level + 1) - ExpOf(level));
    }

    /// <summary>
    /// Exp at which a level begins: 0, 10, 24, 42 for levels 0 to 3. It must agree with
    /// Algorithm_PlayerLevelBy_Exp, or the bar leaves its range.
    /// </summary>
    static int ExpOf(int level) => 2 * (level * level + 4 * level);
}

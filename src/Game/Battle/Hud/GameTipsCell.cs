namespace Game.Battle.Hud;

/// <summary>A few words in the middle of the screen: they spring up, stay for a moment, and make room again.</summary>
public sealed class GameTipsCell : VController
{
    /// <summary>Seconds from the first to the last sight of it, and how much of that it comes and goes.</summary>
    const float Stay = 1.9f, Passing = 0.12f;

    static readonly TextStyle Good = TextStyles.Title with
    {
        Size = 27,
        Color = Color.Hex(0xFFF6D8),
        ColorBelow = Palette.Gold,
        Outline = 0.11f,
        OutlineColor = Color.Hex(0x5A2600),
    };

    static readonly TextStyle Bad = Good with { Color = Color.Hex(0xFFE3DF), ColorBelow = Color.Hex(0xFF8C80), OutlineColor = Color.Hex(0x4A1022) };

    public required Label text { get; init; }

    public static GameTipsCell Make(UiObject parent)
    {
        var words = new Label { Shrinks = true };
        var cell = new GameTipsCell { StartsHidden = true, resetOnPlay = true, text = words };
        parent.Add(new UiObject("tip", size: new(760, 40))
        {
            new UiGroup { IsInteractive = false },
            new VCanvasGroup { duration = Stay / 2, playStyle = VStyle.PingPongConce, animationCurve = There },
            new VScale
            {
                from = new(0.55f),
                duration = Stay / 2,
                playStyle = VStyle.PingPongConce,
                animationCurve = static part => part < 0.3f ? Ease.Spring(part / 0.3f) : 1,
            },
            cell,
            words,
        });
        return cell;
    }

    /// <param name="positive">Whether it is good for the player.</param>
    public void Show(string content, bool positive)
    {
        (text.Text, text.Style) = (content, positive ? Good : Bad);
        Play(true);
    }

    static float There(float part) => Math.Min(1, part / (2 * Passing));
}

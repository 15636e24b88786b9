/*
 * Builds the banner for one step's words, hidden until that step plays the returned motion
 * forward; the next step with words plays it back. It grows from 0.8 of its size in 0.32 seconds.
 */
namespace Game.Battle.Shows;

/// <summary>What one reads above a show.</summary>
static class ShowCaption
{
    public static UiObject Build([TextKey] string key, out VController motion) => new(key, Anchor.Top, at: new(0, -26), size: new(720, 84))
    {
        new VController { StartsHidden = true }.As(out motion),
        new UiGroup { IsInteractive = false },
        new VCanvasGroup { duration = 0.25f },
        new VScale { from = new(0.8f), duration = 0.32f, animationCurve = Ease.Spring },
        new("ground", Anchor.Fill) { new Box(Looks.Toast, 33) },
        new("words", Anchor.Fill, size: new(-60, -8)) { new Label { Key = key, Style = TextStyles.Title, Size = 24, Wraps = true, Shrinks = true } },
    };
}

/*
 * Passes a click to the current report, which selects this difficulty or takes it back, and plays
 * a spring.
 */
namespace Game.Workshop.Review;

/// <summary>How hard the map is.</summary>
public sealed class CMapReviewDifficultyToggle : ReviewToggle
{
    /// <summary>See <see cref="CMapReviewResult.difficulty"/>.</summary>
    public required int difficulty { get; init; }

    public override void OnClick()
    {
        CMapReviewScoreView.Current?.OnDifficultyToggleOn(this);
        // 0.8 at difficulty 0, 1.28 at 4.
        ReviewSounds.Spring.Play(pitch: 0.8f + 0.12f * difficulty);
    }
}

namespace Game.Workshop.Review;

/// <summary>A score for the map, or a reason why nobody else should play it.</summary>
public sealed class CMapReviewScoreToggle : ReviewToggle
{
    /// <summary>See <see cref="CMapReviewResult.score"/>.</summary>
    public required int score { get; init; }

    public override void OnClick()
    {
        CMapReviewScoreView.Current?.OnScoreToggleOn(this);
        ReviewSounds.Sticker.Play(pitch: score < CMapCommon.FIRST_REASON ? 0.85f + 0.05f * score : 0.8f);
    }
}

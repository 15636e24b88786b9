namespace Game.Workshop.Review;

/// <summary>A star with a face that can be stuck on the report. As soon as one is chosen, the others fade.</summary>
sealed class Sticker(int mood) : Graphic
{
    const float Faded = 0.4f;

    Spring size = new(420, 17);

    public required CMapReviewScoreToggle Toggle { get; init; }

    bool IsChosen => CMapReviewScoreView.Current?.currentToggle == Toggle;

    protected override void OnUpdate()
    {
        size.Follow(IsChosen ? 0.16f : Toggle.IsHovered ? 0.07f : 0, Time.RealDelta);
        Object.LocalScale = new(1 + size.Value);
        Object.LocalRotation = Space.Turn(new Vector3(0, 0, (mood % 2 == 0 ? 5 : -6) + 60 * size.Value));
    }

    protected override void Paint(Brush brush)
    {
        var isFaded = CMapReviewScoreView.Current?.currentToggle != null && !IsChosen;
        brush.Icon($"sticker_{mood}", Rect.Area, new(1, 1, 1, isFaded ? Faded : 1), Portion.All);
    }
}

namespace Game.Workshop.Review;

/// <summary>One of the springs that say how hard a map is. All up to the chosen one jump up, one after another; the others are pressed flat.</summary>
sealed class Coil : Graphic
{
    const int Turns = 4;

    /// <summary>Its height while nobody has pressed it and while it is flat, of the whole.</summary>
    const float Resting = 0.72f, Flat = 0.34f;

    /// <summary>Seconds from one to the next.</summary>
    const float Step = 0.05f;

    static readonly BoxLook Plate = new()
    {
        Top = Color.Hex(0xC98F56), Bottom = Color.Hex(0x9A6636), BorderWidth = 1.5f, Border = new(1, 1, 1, 0.4f),
        BorderBottom = new(0, 0, 0, 0.2f), Shadow = 3, ShadowDrop = 2,
    };

    static readonly Color Pale = Color.Hex(0xB9B2A4);

    /// <summary>From the easiest to the hardest.</summary>
    static readonly Color[] Wires = [Color.Hex(0x3FAE55), Color.Hex(0x8DB62E), Color.Hex(0xEFA91E), Color.Hex(0xEB7427), Color.Hex(0xDB3450)];

    Spring height = new(320, 11);
    float waited;
    CMapReviewDifficultyToggle? last;

    public required CMapReviewDifficultyToggle Toggle { get; init; }

    static CMapReviewDifficultyToggle? Chosen => CMapReviewScoreView.Current?.currentDifficultyToggle;

    bool IsUp => Chosen == null || Toggle.difficulty <= Chosen.difficulty;

    protected override void OnEnable() => height.Jump(Resting);

    protected override void OnUpdate()
    {
        if (last != Chosen)
            (last, waited) = (Chosen, 0);
        if ((waited += Time.RealDelta) > Step * Toggle.difficulty)
            height.Follow(Chosen == null ? Toggle.IsHovered ? 0.82f : Resting : IsUp ? 1 : Flat, Time.RealDelta);
    }

    protected override void Paint(Brush brush)
    {
        const float Board = 9;
        var area = Rect.Area;
        var wire = Chosen != null && IsUp ? Wires[Chosen.difficulty] : Chosen == null ? Color.Hex(0x8C93A8) : Pale;
        var (left, right, foot) = (area.Min.X + area.Size.X * 0.2f, area.Max.X - area.Size.X * 0.2f, area.Min.Y + Board);
        var (rise, thick) = ((area.Size.Y - 2 * Board) * height.Value / Turns, area.Size.X * 0.11f);
        for (var i = 0; i < Turns; i++)
            brush.Line(new(right, foot + (i + 0.5f) * rise), new(left, foot + (i + 1) * rise), thick, Color.Lerp(wire, Color.Black, 0.35f));
        for (var i = 0; i < Turns; i++)
        {
            var (from, to) = (new Vector2(left, foot + i * rise), new Vector2(right, foot + (i + 0.5f) * rise));
            brush.Line(from, to, thick, wire);
            brush.Line(Vector2.Lerp(from, to, 0.2f) + new Vector2(0, thick * 0.2f), Vector2.Lerp(from, to, 0.7f) + new Vector2(0, thick * 0.2f), thick * 0.25f, new(1, 1, 1, 0.55f));
        }
        brush.Box(new(area.Min + new Vector2(4, 0), new(area.Max.X - 4, foot + 2)), Plate, 4);
        brush.Box(new(new(area.Min.X + 4, foot + Turns * rise - 2), new(area.Max.X - 4, foot + Turns * rise + Board)), Plate, 4);
    }
}

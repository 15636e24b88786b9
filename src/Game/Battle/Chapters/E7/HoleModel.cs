namespace Game.Battle.Chapters.E7;

/// <summary>A hole in the moon into which a tank fits: it is deep, and warm light comes out of it.</summary>
sealed class HoleModel : Model
{
    /// <summary>Metres.</summary>
    public const float Radius = 1.45f;

    static readonly Paint Inside = new(0xFFA02E, 0, glow: 0.7f), Deep = new(0xD65A2A, 0, glow: 0.5f), Dark = new(0x7A2A4A, 0, glow: 0.2f);

    public Paint Rim { get; init; } = new(0xFFE9A0, 0.2f, glow: 0.25f);

    protected override void Draw(Pen pen)
    {
        pen.In(Rim).Lathe(40, (Radius + 0.24f, 0), (Radius + 0.18f, 0.13f), (Radius - 0.02f, 0.13f), (Radius - 0.08f, 0));
        foreach (var (i, (paint, share)) in new[] { (Inside, 1), (Deep, 0.82f), (Dark, 0.6f) }.Index())
            // one looks into it from behind, and so sees more of its far side
            pen.In(paint).Disc(new(0, 0.05f + 0.008f * i, 0.9f * (share - 1) * Radius), Vector3.UnitY, share * Radius, 0.012f, segments: 28);
    }
}

namespace Game.Battle.Chapters.E7;

/// <summary>A hole in the moon into which a tank fits: it is deep, and warm light comes out of it.</summary>
sealed class HoleModel : Model
{
    /// <summary>Metres.</summary>
    public const float Radius = 1.45f;

    static readonly Paint Inside = new(0xE87A22, 0, glow: 0.7f), Dark = new(0x3F1F4E, 0);

    public Paint Rim { get; init; } = new(0xFFE9A0, 0.2f, glow: 0.25f);

    protected override void Draw(Pen pen)
    {
        pen.In(Rim).Lathe(40, (Radius + 0.24f, 0), (Radius + 0.18f, 0.13f), (Radius - 0.02f, 0.13f), (Radius - 0.08f, 0));
        const float Height = 0.05f, Deep = 0.84f * Radius; // there may be a cloth around it
        pen.In(Inside).Disc(new(0, Height, 0), Vector3.UnitY, Radius, 0.012f, segments: 28);
        pen.In(Dark).Disc(new(0, Height + 0.008f, 0.9f * (Deep - Radius)), Vector3.UnitY, Deep, 0.012f, segments: 28); // one looks into it from behind, and so sees more of its far side
    }
}

using static Game.Presentation.Paints;

namespace Game.Battle.Chapters.E8;

sealed class TableCandleModel : Model
{
    /// <summary>The middle of its flame.</summary>
    public static readonly Vector3 Flame = new(0, 1.5f, 0);

    static readonly Paint Wax = new(0xFFF3DC, 0.2f), Molten = new(0xFFE0A0, 0.3f, glow: 0.5f);

    protected override Baking Baking => Baking.Scenery;

    protected override void Draw(Pen pen)
    {
        const float Radius = 0.52f, Height = 1.05f; // one looks down on it: a high one would seem to have fallen over
        pen.In(Brass).Lathe(36, (0.95f, 0), (1.16f, 0.16f), (1.08f, 0.18f), (0.9f, 0.08f), (0.5f, 0.08f));
        pen.In(Wax).Lathe(24, (Radius, 0.08f), (Radius, Height - 0.08f), (Radius - 0.1f, Height), (Radius - 0.16f, Height - 0.08f));
        pen.In(Molten).Disc(new(0, Height - 0.14f, 0), Vector3.UnitY, Radius - 0.1f, 0.05f);
        for (var i = 0; i < 5; i++) // drops that have run down
        {
            var (way, length) = (MathF.SinCos(i * 1.31f), 0.3f + 0.4f * Noise.Pick(i, 3));
            pen.In(Wax).Blob(new(way.Cos * Radius, Height - length / 2 - 0.05f, way.Sin * Radius), new(0.1f, length / 2, 0.1f), fineness: 0, dents: 0);
        }
        pen.In(Black).Rod(new(0, Height - 0.1f, 0), new(0, Height + 0.16f, 0), 0.03f, segments: 5);
    }
}

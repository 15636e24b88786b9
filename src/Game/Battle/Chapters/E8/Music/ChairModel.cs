using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E8.Music;

/// <summary>A low chair of a doll's house, for tanks: they drive onto its cushion from the front and from the sides.</summary>
/// <param name="cushion">Its colour.</param>
sealed class ChairModel(uint cushion) : Model
{
    /// <summary>Metres.</summary>
    public const float Width = 2.7f, Back = 1.5f;

    static readonly Paint Wood = new(0xF2E2C4, 0.2f);

    protected override void Draw(Pen pen)
    {
        pen.In(Wood).Box(0, 0.03f, 0, Width, 0.06f, Width, 0.02f);
        pen.In(cushion, gloss: 0.05f).Cushion(new(Width - 0.3f, 0.16f, Width - 0.3f), 0.07f);
        foreach (var (x, z) in new[] { (-1, -1), (-1, 1), (1, -1), (1, 1) })
            pen.In(Wood).Disc(new(x * 0.55f, 0.15f, z * 0.55f), Vector3.UnitY, 0.13f, 0.04f, segments: 10);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(Wood).Rod(new(side * (Width / 2 - 0.15f), 0, Width / 2), new(side * (Width / 2 - 0.15f), Back, Width / 2 + 0.12f), 0.12f);
            pen.In(cushion, gloss: 0.3f).Ball(new(side * (Width / 2 - 0.15f), Back + 0.08f, Width / 2 + 0.12f), 0.19f);
        }
        foreach (var height in new[] { 0.55f, 0.92f, 1.29f })
            pen.In(Wood).Box(0, height, Width / 2 + 0.07f * height, Width - 0.3f, 0.2f, 0.12f, 0.04f);
    }
}

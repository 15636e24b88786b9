/*
 * Builds a flat spotted band ahead of the model's origin, with a strap back along each side and a
 * bow at one end, which Blindfold hangs on a tank's hull and lifts while it peeks.
 */
namespace Game.Battle.Chapters.E8;

/// <summary>A dotted scarf over two headlights, with a bow beside them.</summary>
sealed class BlindfoldModel : Model
{
    /// <summary>Metres from its middle to that of an eye.</summary>
    public const float Eye = 0.5f;

    const float Half = Eye + 0.24f, Height = 0.56f, Ahead = 0.17f;

    static readonly Paint Cloth = new(0xFFFBEA, 0.02f, glow: 0.2f), Dots = new(0x2F80D0, 0.02f, glow: 0.2f);

    protected override void Draw(Pen pen)
    {
        pen.In(Cloth).Box(0, 0, Ahead, 2 * Half, Height, 0.06f, 0.025f);
        // The dots lie 0.28 m apart in a zigzag, on the front of the cloth, half its thickness of
        // 0.06 ahead of its middle.
        for (var i = -2; i <= 2; i++)
            pen.In(Dots).Disc(new(i * 0.28f, i % 2 == 0 ? 0.1f : -0.1f, Ahead + 0.03f), Vector3.UnitZ, 0.1f, 0.01f, segments: 10);
        pen.OnBothSides(side => side.In(Cloth).Box(Half - 0.02f, 0, Ahead - 0.3f, 0.05f, Height * 0.8f, 0.6f, 0));
        var bow = pen.At(Half + 0.04f, 0.16f, Ahead);
        bow.In(Cloth).Ball(default, 0.1f, segments: 8);
        // Each strip begins 0.04 m from the knot and turns about it: 35 and 145 degrees are
        // mirrored loops, the other two hang as ends.
        foreach (var (turn, length) in new[] { (35f, 0.42f), (145f, 0.42f), (-50f, 0.5f), (-105f, 0.46f) })
            bow.At(default, turn: new(0, 0, turn)).In(Cloth).Box(length / 2 + 0.04f, 0, 0, length, 0.2f, 0.06f, 0);
    }
}

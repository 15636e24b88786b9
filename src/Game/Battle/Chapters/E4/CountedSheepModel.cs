/*
 * Builds a lying sheep from overlapping balls of wool, with two legs in front and a head that
 * DrawHead shapes looking along z. Draw turns the pen for that head almost right round, so that it
 * looks back over the body.
 */
namespace Game.Battle.Chapters.E4;

/// <summary>Of plush, nine metres long. It looks back over its shoulder, down to its left, and can hardly keep its eyes open.</summary>
sealed class CountedSheepModel : Model
{
    static readonly Paint Wool = new(0xFFF6EA, 0, glow: 0.16f), Face = new(0x4C4A78, 0.05f, glow: 0.08f), Pink = new(0xF7A0B8, 0, glow: 0.14f), White = new(0xFFFFFF, 0.4f, glow: 0.3f), Dark = new(0x1C1A2C, 0.5f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.4f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        for (var i = 0; i < 7; i++)
        {
            // From -3.3 to 3.3, with the middle ball at 0.
            var x = (i - 3) * 1.1f;
            // Arches the back: the upper balls are 2.6 high in the middle and about 2.04 at the
            // ends. Odd ones are shifted, so that the wool looks uneven.
            var rise = 0.9f * MathF.Cos(x * 0.36f);
            pen.In(Wool).Ball(new(x, 1 + 0.2f * (i % 2), -0.55f), 1.15f, segments: 18);
            pen.In(Wool).Ball(new(x, 1.7f + rise, 0.4f - 0.3f * (i % 2)), 1.2f, segments: 18);
        }
        foreach (var x in new[] { -2.2f, -0.6f })
            pen.In(Face).Bolster(14, (new(x, 0.5f, -1.2f), 0.45f), (new(x - 0.1f, 0.42f, -2), 0.5f));
        DrawHead(pen.At(new(1.9f, 2.9f, -1), turn: new(-40, 176, 0)));
    }

    /// <summary>It looks along z.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Face).Blob(default, new(1.35f, 1.65f, 1.25f), 4, dents: 0);
        pen.In(Pink).Blob(new(0, -0.75f, 1.12f), new(0.3f, 0.2f, 0.15f), 2, dents: 0);
        pen.In(Pink).Tube(0.06f, new(-0.4f, -1.02f, 1), new(-0.15f, -1.17f, 1), new(0.15f, -1.17f, 1), new(0.4f, -1.02f, 1));
        foreach (var (x, y, radius) in new[] { (0, 1.7f, 0.8f), (-0.75f, 1.4f, 0.65f), (0.75f, 1.4f, 0.65f), (-0.3f, 1.35f, 0.7f), (0.35f, 1.3f, 0.7f) })
            pen.In(Wool).Ball(new(x, y, 0.35f), radius, segments: 16);
        pen.OnBothSides(static side =>
        {
            side.In(Face).Bolster(14, (new(1.2f, 0.75f, 0), 0.35f), (new(2, 0.6f, 0.1f), 0.5f), (new(2.6f, 0.2f, 0.2f), 0.3f));
            var eye = side.Along(new(0.56f, 0.2f, 0.95f), new(0.25f, 0, 1));
            eye.In(White).Ball(default, 0.52f, segments: 24);
        });
        // Not drawn with the whites, which are mirrored: both pupils are moved the same way from
        // the middles at -0.56 and 0.56, so that the eyes look aside together.
        foreach (var x in new[] { -0.52f, 0.62f })
        {
            pen.In(Dark).Blob(new(x, 0.05f, 1.38f), new(0.26f, 0.3f, 0.14f), 2, dents: 0);
            pen.In(White).Ball(new(x + 0.1f, 0.17f, 1.5f), 0.08f, segments: 8);
        }
    }
}

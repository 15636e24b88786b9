/*
 * Builds a ring of cloth around the vertical axis, with dots around its outside and a knot with
 * two loose ends at the back, at negative z.
 */
namespace Game.Battle.Chapters.E8;

/// <summary>A scarf round a turret, with a knot at the back.</summary>
sealed class BlindfoldModel : Model
{
    const float Radius = 0.56f;

    static readonly Paint Cloth = new(0xF7E7A8, 0.02f), Dots = new(0x3F8FD0, 0.02f);

    protected override void Draw(Pen pen)
    {
        pen.In(Cloth).Lathe(30, (Radius, -0.11f), (Radius + 0.05f, -0.09f), (Radius + 0.05f, 0.09f), (Radius, 0.11f), (Radius - 0.02f, 0));
        for (var i = 0; i < 10; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 10);
            // The cloth reaches out to Radius + 0.05; the 0.002 more keeps the dots from sinking
            // into it.
            pen.In(Dots).Disc(new Vector3(sine, 0, cosine) * (Radius + 0.052f), new(sine, 0, cosine), 0.05f, 0.01f, segments: 8);
        }
        pen.In(Cloth).Ball(new(0, 0, -Radius - 0.08f), 0.1f, segments: 10);
        // The side's sign both shifts an end and turns it, so the two spread apart.
        foreach (var side in new[] { -1, 1 })
            pen.At(new(side * 0.1f, -0.02f, -Radius - 0.3f), turn: new(20, side * 24, 0)).In(Cloth).Box(0, 0, 0, 0.14f, 0.025f, 0.42f, 0.008f);
    }
}

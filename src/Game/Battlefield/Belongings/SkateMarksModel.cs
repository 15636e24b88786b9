/*
 * Lays three thin figures of eight on the ground, nearly on top of each other, as if skated again
 * and again. Draw walks round each curve in 72 steps and hands neighbouring points to Cut, which
 * lays one flat strip between them.
 */
namespace Game.Battlefield.Belongings;

/// <summary>Eighteen metres from side to side.</summary>
sealed class SkateMarksModel : Model
{
    static readonly Paint Snow = new(0xF4FAFF, 0);

    protected override Baking Baking => Baking.Mat;

    protected override void Draw(Pen pen)
    {
        const int Steps = 72;
        foreach (var (size, turn, aside) in new[] { (9f, 0f, 0f), (8.5f, 3f, 0.25f), (7.2f, -5f, -0.3f) })
        {
            var figure = pen.At(new(aside, 0.02f, 0), turn: new(0, turn, 0)).In(Snow);
            for (var i = 0; i < Steps; i++)
                Cut(figure, At(size, i), At(size, i + 1));
        }

        static Vector2 At(float size, int step)
        {
            var (sine, cosine) = MathF.SinCos(step * MathF.Tau / Steps);
            // At size 9, step 0 gives (9, 0), step 9 about (6.4, 4.95), and step 18 the middle,
            // where the curve crosses itself.
            return new Vector2(cosine, sine * cosine * 1.1f) * size;
        }
    }

    static void Cut(Pen pen, Vector2 from, Vector2 to)
    {
        const float Half = 0.07f;
        // At right angles to the way. The two points must differ, or normalizing gives NaN.
        var aside = Vector2.Normalize(new(from.Y - to.Y, to.X - from.X)) * Half;
        int Corner(Vector2 place) => pen.Corner(new(place.X, 0, place.Y), Vector3.UnitY);
        pen.Quad(Corner(from - aside), Corner(to - aside), Corner(to + aside), Corner(from + aside));
    }
}

using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>The stripes that something leaves behind which flies in a bend. They lie on the ground, and the inner ones reach farthest back.</summary>
/// <param name="middle">Of the bend, as x and z of the scene.</param>
/// <param name="radius">Of the bend, in metres.</param>
/// <param name="from">Where it began, in degrees from ahead on to the right.</param>
/// <param name="to">Where it has got to.</param>
/// <param name="stripes">From the inside out.</param>
sealed class TrailModel(Vector2 middle, float radius, float from, float to, params Paint[] stripes) : Model
{
    /// <summary>Metres: how broad a stripe is, and how much later each begins than its neighbour.</summary>
    const float Breadth = 0.5f, Late = 0.8f;

    protected override Baking Baking => Baking.Mat;

    protected override void Draw(Pen pen)
    {
        const float Step = 0.5f;
        var (start, end) = (float.DegreesToRadians(from) * radius, float.DegreesToRadians(to) * radius);
        for (var i = 0; i < stripes.Length; i++)
        {
            var aside = i - (stripes.Length - 1) / 2f;
            var begin = start + MathF.Sign(end - start) * Late * MathF.Abs(aside);
            pen.At(middle.X, 0.03f, middle.Y).In(stripes[i])
                .Ribbon(way => MathF.SinCos(way / radius) is var turn ? new Vector2(turn.Sin, turn.Cos) * (radius + Breadth * aside) : default, MathF.Min(begin, end), MathF.Max(begin, end), Breadth, steps: (int)(MathF.Abs(end - begin) / Step));
        }
    }
}

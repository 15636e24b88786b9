namespace Game.Battle.Levels;

/// <summary>A child's building block with a star on each side.</summary>
/// <param name="sides">Three: opposite ones are alike.</param>
public abstract class StarBlockModel(Paint[] sides, Paint star) : Model
{
    /// <summary>Metres.</summary>
    public const float Size = 0.95f;

    protected static readonly Paint Frame = new(0xFFE9B8, 0.3f);

    static readonly Vector2[] StarShape = [.. Enumerable.Range(0, 10).Select(static i =>
    {
        var (sine, cosine) = MathF.SinCos(MathF.Tau * i / 10);
        return new Vector2(sine, cosine) * (i % 2 == 0 ? 0.3f : 0.145f);
    })];

    protected override Baking Baking => Baking.Toy with { Darkest = 0.6f };

    protected override void Draw(Pen pen)
    {
        const float Half = Size / 2, Edge = 0.1f;
        pen.In(Frame).Box(default, new(Size - 0.03f), 0.05f);
        Vector3[] turns = [new(90, 0, 0), new(0, 0, 90), new(0, 0, 0), new(-90, 0, 0), new(0, 0, -90), new(180, 0, 0)];
        for (var i = 0; i < turns.Length; i++)
        {
            var side = pen.At(default, turns[i]).At(0, Half, 0);
            side.In(sides[i % 3]).Box(0, -0.01f, 0, Size - 2 * Edge, 0.05f, Size - 2 * Edge, 0.02f);
            for (var k = 0; k < 5; k++) // a star is no convex shape: its five points are drawn apart
                side.In(star).Plate([default, StarShape[(2 * k + 9) % 10], StarShape[2 * k], StarShape[2 * k + 1]], 0.01f, 0.05f, 0.006f);
        }
    }
}

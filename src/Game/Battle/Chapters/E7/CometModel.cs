using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>The tail of a comet, painted on the ground: it leaves somebody backwards, sweeps round him, and grows until it hits.</summary>
/// <param name="from">As x and z of the scene.</param>
/// <param name="to"><inheritdoc cref="CometModel" path="/param[@name='from']"/></param>
sealed class CometModel(Vector2 from, Vector2 to) : Model
{
    /// <summary>How long it is, and how broad in the end, in metres.</summary>
    const float Length = 48, Breadth = 3.5f;

    /// <summary>Each is narrower than the last, as a share of the breadth, and begins later, as a share of the length.</summary>
    static readonly (Paint Paint, float Breadth, float Start)[] Stripes = [(new(0xFFFFFF, 0, glow: 0.1f), 1, 0), (new(0xFFC42E, 0, glow: 0.1f), 0.72f, 0.05f), (new(0xFFF08A, 0, glow: 0.1f), 0.3f, 0.14f)];

    /// <summary>What it bends towards, after its start and before its end.</summary>
    readonly Vector2 back = from + new Vector2(-14, -9), round = to + new Vector2(-20, 28);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        foreach (var (layer, stripe) in Stripes.Index())
            pen.At(0, 0.02f + 0.01f * layer, 0).In(stripe.Paint).Ribbon(WayAt, stripe.Start * Length, Length, way => stripe.Breadth * BreadthAt(way / Length, stripe.Start), steps: 72);
    }

    static float BreadthAt(float part, float start = 0) => Breadth * MathF.Pow((part - start) / (1 - start), 0.55f);

    Vector2 WayAt(float way)
    {
        var part = way / Length;
        return Vector2.Lerp(Bend(from, back, round), Bend(back, round, to), part);

        Vector2 Bend(Vector2 start, Vector2 middle, Vector2 end) => Vector2.Lerp(Vector2.Lerp(start, middle, part), Vector2.Lerp(middle, end, part), part);
    }
}

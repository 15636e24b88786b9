using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E6;

/// <summary>Wind as picture books draw it, printed on the floor: from a hairdryer past the pen, where a tank begins, to a pinwheel on the right. Two gusts curl up before they are there.</summary>
sealed class GustsModel : Model
{
    /// <summary>Metres: how broad a gust gets, the dark line around it, and how far one colour lies above another.</summary>
    const float Breadth = 0.9f, Line = 0.14f, Layer = 0.005f;

    /// <summary>How many times a curl goes round, and by what share it gets tighter until its end.</summary>
    const float Turns = 1.15f, Tighter = 0.62f;

    static readonly Paint White = new(0xFFFFFF, 0, glow: 0.45f), Pale = new(0xA4F0FF, 0, glow: 0.4f), Ink = new(0x0C7CA4, 0, glow: 0.1f);

    /// <summary>From the uppermost. A curl has a radius in metres, below zero if it turns towards who looks at it.</summary>
    static readonly (Vector2 From, Vector2 To, float Curl, Paint Paint)[] Gusts =
    [
        (new(-2.5f, 5.9f), new(4.8f, 5), 1.4f, White),
        (new(-2.5f, 4.5f), new(4.5f, 1.3f), -1.4f, White),
        (new(-2.5f, 5.1f), new(11.5f, 2.4f), 0, Pale),
    ];

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    /// <summary>The upper pieces come first: what they hide then costs nothing.</summary>
    protected override void Draw(Pen pen)
    {
        foreach (var (below, (from, to, curl, paint)) in Gusts.Index())
        {
            var gust = pen.At(0, 0.05f - 2 * below * Layer, 0);
            DrawGust(gust.In(paint), from, to, curl);
            DrawGust(gust.At(0, -Layer, 0).In(Ink), from, to, curl, more: Line);
        }
    }

    /// <param name="more">By how much it is broader on each side, in metres.</param>
    static void DrawGust(Pen pen, Vector2 from, Vector2 to, float curl, float more = 0)
    {
        var end = curl == 0 ? 1 : 2;
        pen.Ribbon(WayAt, 0, end, BreadthAt, steps: 36 * end);
        foreach (var tip in new[] { 0, end })
            pen.At(WayAt(tip).X, 0, WayAt(tip).Y).Round(BreadthAt(tip) / 2, square: 9, around: 20);

        // up to 1 it blows along, from there to 2 it curls up
        Vector2 WayAt(float at)
        {
            if (at <= 1)
                return new(float.Lerp(from.X, to.X, at), float.Lerp(from.Y, to.Y, Ease.Smooth(at)));
            var size = 1 - Tighter * (at - 1);
            var (sine, cosine) = MathF.SinCos(MathF.Tau * Turns * (at - 1));
            return to + new Vector2(MathF.Abs(curl) * size * sine, curl * (1 - size * cosine));
        }

        float BreadthAt(float at) => Breadth * (at < 1 ? float.Lerp(0.35f, 1, MathF.Min(1, at / 0.8f)) : float.Lerp(1, 0.55f, at - 1)) + 2 * more;
    }
}

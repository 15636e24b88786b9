using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E6;

/// <summary>Air as comics draw it: white lines on the floor that fan out from a mouth, along z, and curl away at their ends.</summary>
sealed class WarmAirModel : Model
{
    /// <summary>Metres.</summary>
    const float Breadth = 0.46f, Curl = 0.75f;

    /// <summary>Of its curl, in radians.</summary>
    const float Turn = 4.2f;

    /// <summary>How far aside each line begins and ends, and how far ahead it goes before it curls.</summary>
    static readonly (float From, float To, float Length)[] Lines = [(-1.8f, -4.2f, 4.4f), (1.6f, 3.2f, 4.6f), (2.4f, 3.8f, 1.8f)];

    static readonly Paint White = new(0xFFFFFF, 0, glow: 0.25f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        foreach (var (from, to, length) in Lines)
            pen.At(0, 0.12f, 0).In(White).Ribbon(at => Way(at, from, to, length), 0, length + Curl * Turn, Breadth, steps: 40);
    }

    static Vector2 Way(float at, float from, float to, float length)
    {
        var (sine, cosine) = MathF.SinCos(MathF.Max(0, at - length) / Curl);
        return new(float.Lerp(from, to, Ease.Smooth(Math.Clamp(at / length, 0, 1))) + MathF.Sign(to) * Curl * (1 - cosine), MathF.Min(at, length) + Curl * sine);
    }
}

using Game.Battlefield.Scenery;

namespace Game.Battlefield.Belongings;

/// <summary>Eleven metres wide: round petals around a golden middle.</summary>
sealed class FlowerRugModel : Model
{
    /// <summary>Metres from its middle: to the rim of the gold, to the middle of a petal, and to where two petals part.</summary>
    const float Heart = 2.7f, Away = 3.5f, Parting = 4.4f;

    /// <summary>Of a petal, and how much its edge adds, in metres.</summary>
    const float Radius = 1.95f, Edge = 0.3f;

    const int Petals = 7;

    static readonly Paint Rim = new(0xE8408C, 0, glow: 0.15f), Petal = new(0xFFA0C8, 0, glow: 0.2f), Gold = new(0xFFC43A, 0, glow: 0.15f), Light = new(0xFFDE70, 0, glow: 0.2f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, turn: new(0, -90, 0)); // one petal points ahead
        DrawPetals(pen.At(0, 0.015f, 0).In(Rim), Radius + Edge);
        DrawPetals(pen.At(0, 0.03f, 0).In(Petal).Shaded(static (place, petal) => Color.Lerp(Rim.Color, petal, Math.Clamp((place.Length() - Heart) / 1.6f, 0.3f, 1))), Radius);
        for (var petal = 0; petal < Petals; petal++)
            pen.At(new(0, 0.045f, 0), turn: new(0, 360 * (petal + 0.5f) / Petals, 0)).In(Rim)
                .Ribbon(static way => new(way, 0), Heart, Parting, static way => 0.06f + Edge * (Parting - way) / (Parting - Heart));
        pen.At(0, 0.045f, 0).In(Gold).Round(Heart);
        pen.At(0, 0.06f, 0).In(Light).Round(Heart - 0.4f);
    }

    /// <summary>All in one piece: round ones that overlap.</summary>
    static void DrawPetals(Pen pen, float radius) => pen.Patch(way =>
    {
        const float Share = MathF.Tau / Petals;
        var (sine, cosine) = MathF.SinCos(way - Share * MathF.Round(way / Share));
        return Away * cosine + MathF.Sqrt(radius * radius - Away * Away * sine * sine);
    }, square: 0.8f, around: 20 * Petals);
}

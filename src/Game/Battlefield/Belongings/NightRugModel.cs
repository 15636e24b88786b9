using Game.Battlefield.Scenery;

namespace Game.Battlefield.Belongings;

/// <summary>Sixteen metres wide: the sky, with a wreath of stars around its calm middle, and a great one for whoever begins there.</summary>
sealed class NightRugModel : Model
{
    const float Radius = 7.4f;
    const int Stars = 11;

    /// <summary>Of the great star: on the sky, one would have to look for one's tank.</summary>
    static readonly Vector3 Start = new(-3, 0.03f, 0);

    static readonly Paint Sky = new(0x3A2086, 0, glow: 0.08f), Rim = new(0xF49AC0, 0, glow: 0.08f), Star = new(0xFFD660, 0, glow: 0.15f);

    protected override Baking Baking => Baking.Scenery with { Rays = 8 };

    protected override void Draw(Pen pen)
    {
        pen.At(0, 0.015f, 0).In(Sky).Round(Radius, square: 0.8f, around: 64);
        pen.In(Rim).Lathe(64, (Radius + 0.6f, 0.012f), (Radius + 0.3f, 0.045f), (Radius, 0.016f));
        pen.At(Start, turn: new(0, -90, 0)).In(Star).Star(3);
        for (var i = 0; i < Stars; i++)
            if (MathF.SinCos(MathF.Tau * i / Stars) is var way)
                pen.At(new(way.Cos * (Radius - 1.1f), 0.035f, way.Sin * (Radius - 1.1f)), turn: new(0, 40 * i, 0)).In(Star).Star(i % 2 == 0 ? 0.75f : 0.45f);
    }
}

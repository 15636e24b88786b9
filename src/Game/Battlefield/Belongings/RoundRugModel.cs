using Game.Battlefield.Scenery;

namespace Game.Battlefield.Belongings;

/// <summary>Sixteen metres wide, with a wreath of figures around a calm middle.</summary>
abstract class RoundRugModel(Paint ground, Paint rim) : Model
{
    const float Radius = 7.4f;
    const int Figures = 11;

    protected sealed override Baking Baking => Baking.Scenery with { Rays = 8 };

    protected sealed override void Draw(Pen pen)
    {
        pen.At(0, 0.015f, 0).In(ground).Patch(static _ => Radius, square: 0.8f, around: 64);
        pen.In(rim).Lathe(64, (Radius + 0.6f, 0.012f), (Radius + 0.3f, 0.045f), (Radius, 0.016f));
        for (var i = 0; i < Figures; i++)
        {
            var (sine, cosine) = MathF.SinCos(MathF.Tau * i / Figures);
            DrawFigure(pen.At(new(cosine * (Radius - 1.1f), 0.035f, sine * (Radius - 1.1f)), turn: new(0, 40 * i, 0)), i % 2 == 0 ? 0.75f : 0.45f);
        }
    }

    /// <summary>Draws one, as flat as the rug.</summary>
    protected abstract void DrawFigure(Pen pen, float radius);
}

using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Round, and woven like the dial of a clock.</summary>
sealed class RugModel : Model
{
    /// <summary>Metres from its middle to its rim, and to the hours.</summary>
    const float Radius = 8, Hours = 6;

    static readonly Paint Wool = new(0xFFF0C0, 0, glow: 0.15f), Hem = new(0xFFB02E, 0, glow: 0.1f), Ink = new(0xFF5FA6, 0, glow: 0.1f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        for (var hour = 1; hour <= 12; hour++)
        {
            var (x, z) = MathF.SinCos(MathF.Tau * hour / 12);
            pen.At(new Vector3(x, 0, z) * Hours + new Vector3(0, 0.06f, 0), turn: new(90, 0, 0)).In(Ink).Write($"{hour}", height: 1.8f, stroke: 0.4f);
        }
        pen.At(0, 0.045f, 0).In(Wool).Round(Radius - 0.8f, square: Radius);
        pen.At(0, 0.03f, 0).In(Hem).Round(Radius, square: Radius);
    }
}

using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Round, and woven like the dial of a clock.</summary>
sealed class RugModel : Model
{
    /// <summary>Metres from its middle to its rim, and to the hours.</summary>
    const float Radius = 5.3f, Hours = 4.3f;

    static readonly Paint Wool = new(0xFFF4DC, 0, glow: 0.15f), Hem = new(0xFFB02E, 0, glow: 0.1f), Ink = new(0xFF9EC4, 0, glow: 0.1f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        for (var hour = 0; hour < 12; hour++)
            pen.At(new(0, 0.06f, 0), turn: new(0, 30 * hour, 0)).At(0, 0, Hours).In(Ink).Sheet(hour % 3 == 0 ? 0.75f : 0.4f, hour % 3 == 0 ? 1.1f : 0.8f);
        pen.At(0, 0.045f, 0).In(Wool).Round(Radius - 0.5f, square: Radius);
        pen.At(0, 0.03f, 0).In(Hem).Round(Radius, square: Radius);
    }
}

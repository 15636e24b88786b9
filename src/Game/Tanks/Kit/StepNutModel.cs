using Game.Presentation;

namespace Game.Tanks.Kit;

/// <summary>A nut of polished brass that looks to the side. One sits on a tank for each step that its player has taken with it.</summary>
sealed class StepNutModel : Model
{
    /// <summary>Metres.</summary>
    const float Radius = 0.038f, Thickness = 0.034f;

    static readonly Paint Polished = new(0xFFC63C, 0.6f, glow: 0.38f);

    protected override Baking Baking => Baking.Toy with { Darkest = 0.8f };

    protected override void Draw(Pen pen)
    {
        var nut = pen.Along(default, Vector3.UnitX);
        nut.In(Polished).Lathe(6, (Radius, 0), (Radius, Thickness), (Radius * 0.5f, Thickness));
        nut.In(Paints.Black).Lathe(8, (Radius * 0.5f, Thickness * 0.8f), (0, Thickness * 0.8f));
    }
}

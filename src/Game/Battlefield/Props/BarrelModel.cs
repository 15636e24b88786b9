/*
 * Draws the drum as turned profiles, pairs of radius and height that Lathe sweeps round the
 * upright axis, and sets the flame and a cap on its lid.
 */
namespace Game.Battlefield.Props;

/// <summary>A red drum with a flame on its lid: do not stand beside it.</summary>
public sealed class BarrelModel : Model
{
    /// <summary>Metres.</summary>
    public const float Radius = 0.42f, Height = 1.15f;

    static readonly Paint Red = new(0xD8392B, 0.3f), Cream = new(0xF7E7C6, 0.2f), Steel = new(0x8E9298, 0.5f), Flame = new(0xFFC23A, 0.1f, glow: 0.2f);

    protected override void Draw(Pen pen)
    {
        // The profile comes back down inside the rim, so the lid lies 0.04 below Height, at 1.11.
        pen.In(Red).Lathe(20, (0, 0), (Radius - 0.03f, 0), (Radius, 0.03f), (Radius, Height - 0.03f),
            (Radius - 0.03f, Height), (Radius - 0.05f, Height - 0.04f), (0, Height - 0.04f));
        foreach (var height in new[] { 0.04f, 0.38f, 0.77f, Height - 0.03f })
            pen.In(Steel).Lathe(20, (Radius + 0.012f, height - 0.035f), (Radius + 0.012f, height + 0.035f));
        // Stands out half as far as the hoops and fits between the middle two, which end at 0.415
        // and begin again at 0.735.
        pen.In(Cream).Lathe(20, (Radius + 0.006f, 0.46f), (Radius + 0.006f, 0.69f));
        // The cream disc comes out at 1.117, just clear of the red lid, so the two don't flicker
        // through each other.
        var lid = pen.At(0, Height - 0.045f, 0);
        lid.In(Cream).Lathe(18, (0.27f, 0.012f), (0, 0.012f));
        lid.In(Flame).Plate([new(-0.11f, -0.1f), new(0, -0.15f), new(0.11f, -0.1f), new(0.13f, 0.01f), new(0, 0.19f), new(-0.13f, 0.01f)],
            0.012f, 0.035f, 0.008f);
        lid.In(Steel).At(0.28f, 0.01f, 0.12f).Lathe(8, (0.05f, 0), (0.05f, 0.05f), (0, 0.05f));
    }
}

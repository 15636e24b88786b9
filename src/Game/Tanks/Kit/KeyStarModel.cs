using Game.Presentation;

namespace Game.Tanks.Kit;

/// <summary>
/// A star of polished brass with a rivet in the middle, on a stalk that leads forwards to the key. It is two in one, set crosswise: one sees it however the
/// key stands.
/// </summary>
sealed class KeyStarModel : Model
{
    /// <summary>Metres.</summary>
    const float Radius = 0.14f, Thickness = 0.035f, Stalk = 0.19f;

    static readonly Paint Polished = new(0xFFC63C, 0.6f, glow: 0.38f), Rivet = new(0xFFF0C8, 0.6f, glow: 0.5f);

    /// <summary>It shines where it is in the shade of the hull, too.</summary>
    protected override Baking Baking => Baking.Toy with { Darkest = 0.8f };

    protected override void Draw(Pen pen)
    {
        foreach (var roll in new[] { 0, 90 })
            DrawStar(pen.In(Polished).At(default, new(0, 0, roll)));
        pen.In(Paints.Brass).Rod(default, new(0, 0, Stalk), 0.022f, segments: 6);
        pen.In(Rivet).Ball(default, Thickness * 1.25f, segments: 8);
    }

    static void DrawStar(Pen pen)
    {
        for (var i = 0; i < 5; i++) // no convex shape: its points are drawn apart
            pen.At(default, new(0, 36 + 72 * i, 0)).Convex(0, new(0, Thickness, 0), new(0, -Thickness, 0), new(0, 0, Radius),
                new(-0.33f * Radius, 0, 0.45f * Radius), new(0.33f * Radius, 0, 0.45f * Radius));
    }
}

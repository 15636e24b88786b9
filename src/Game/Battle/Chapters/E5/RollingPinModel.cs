/*
 * Draws a thick wooden roller along z with a widening grip at either end.
 */
namespace Game.Battle.Chapters.E5;

/// <summary>With which a baker rolls out dough. It lies along z.</summary>
sealed class RollingPinModel : Model
{
    static readonly Paint Wood = new(0xF4BE72, 0.3f, glow: 0.1f), Grip = new(0xFF7FAA, 0.35f, glow: 0.12f);

    protected override Baking Baking => Baking.Toy with { Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        const float Radius = 0.85f;
        // Lifted by its own radius, the pin touches the ground at y = 0, and what follows is
        // measured from its axis.
        pen = pen.At(0, Radius, 0);
        pen.In(Wood).Bolster(28, (new(0, 0, -1.2f), Radius), (new(0, 0, 1.2f), Radius));
        foreach (var end in new[] { -1, 1 })
            pen.In(Grip).Bolster(16, (new(0, 0, end * 1.9f), 0.3f), (new(0, 0, end * 2.9f), 0.42f));
    }
}

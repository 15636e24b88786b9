/*
 * Draws the same heart twice, a pale one that is fatter by 0.1 and set off by 0.3 in z, and a red
 * one, so that the pale one shows as a rim.
 */
namespace Game.Battle.Chapters.E5;

/// <summary>Of red wood. It looks at the camera.</summary>
sealed class HeartModel : Model
{
    static readonly Paint Red = new(0xFF5A6E, gloss: 0.4f, glow: 0.6f), Rim = new(0xFFF3D6, gloss: 0.3f, glow: 0.75f);

    protected override Baking Baking => Baking.Flying;

    protected override void Draw(Pen pen)
    {
        DrawHeart(pen.At(0, 0.6f, 0.3f).In(Rim), rim: 0.1f);
        DrawHeart(pen.At(0, 0.6f, 0).In(Red));
    }

    /// <summary>Two drops that meet below.</summary>
    static void DrawHeart(Pen pen, float rim = 0)
    {
        // Both sides start at the same low point and part to x = -0.27 and 0.27.
        foreach (var side in new[] { -1, 1 })
            pen.Bolster(24, (new(0, -0.62f - rim * 0.6f, 0), 0.05f + rim), (new(side * 0.12f, -0.3f, 0), 0.2f + rim),
                (new(side * 0.25f, 0.04f, 0), 0.3f + rim), (new(side * 0.27f, 0.2f, 0), 0.3f + rim));
    }
}

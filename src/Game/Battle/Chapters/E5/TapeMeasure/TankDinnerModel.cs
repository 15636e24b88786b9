/*
 * Draws a place setting of cloth, plate and cutlery, with no tank among its shapes: TapeMeasure
 * stands it at the player's start, so the player's own tank is what lies on the plate. It adds no
 * Obstacle with it, and nothing here is higher than 0.15.
 */
namespace Game.Battle.Chapters.E5;

/// <summary>Laid for somebody who likes tanks: one is on the plate.</summary>
sealed class TankDinnerModel : Model
{
    static readonly Paint Cloth = new(0xFF6F9C, 0, glow: 0.2f), Hem = new(0xFFF6DE, 0, glow: 0.25f), China = new(0xFFFDF4, 0, glow: 0.3f),
        Rim = new(0x6FC6F2, 0, glow: 0.22f), Silver = new(0xE4E9F6, 0, glow: 0.25f);

    protected override Baking Baking => Baking.Mat;

    protected override void Draw(Pen pen)
    {
        pen.In(Hem).Plate(Rounded(new(5.4f, 3.25f)), 0, 0.012f, 0);
        pen.In(Cloth).Plate(Rounded(new(5.1f, 2.95f)), 0, 0.024f, 0);
        // Each of the three profiles starts at the radius and height where the last one ended, so
        // the plate has no gaps between its colours; change such a pair in both places.
        pen.In(China).Lathe(56, (2.9f, 0.03f), (2.8f, 0.14f), (2.7f, 0.15f));
        pen.In(Rim).Lathe(56, (2.7f, 0.15f), (2.3f, 0.1f));
        pen.In(China).Lathe(56, (2.3f, 0.1f), (2.1f, 0.04f), (0, 0.04f));
        DrawFork(pen.At(-3.95f, 0.036f, 0).In(Silver));
        DrawKnife(pen.At(3.95f, 0.036f, 0).In(Silver));
    }

    static void DrawFork(Pen pen)
    {
        pen.Box(0, 0, -0.9f, 0.3f, 0.01f, 2.8f, 0);
        pen.Box(0, 0, 0.75f, 1.05f, 0.01f, 0.6f, 0);
        foreach (var x in new[] { -0.42f, 0, 0.42f })
            pen.Box(x, 0, 1.6f, 0.2f, 0.01f, 1.3f, 0);
    }

    static void DrawKnife(Pen pen)
    {
        pen.Box(0, 0, -1.2f, 0.36f, 0.01f, 2.2f, 0);
        pen.Plate([new(-0.42f, -0.1f), new(0.3f, -0.1f), new(0.3f, 2.3f), new(-0.1f, 2), new(-0.42f, 1.2f)], 0, 0.01f, 0);
    }

    /// <summary>The outline of a rectangle with round corners.</summary>
    static Vector2[] Rounded(Vector2 half)
    {
        const float Corner = 1.1f;
        // Neither half may be less than Corner: CopySign drops the minus of the difference, so a
        // half of 1 would reach out to about 1.2.
        return [.. from i in Enumerable.Range(0, 32)
            let way = MathF.SinCos(MathF.Tau * (i + 0.5f) / 32)
            select new Vector2(MathF.CopySign(half.X - Corner, way.Cos), MathF.CopySign(half.Y - Corner, way.Sin)) + Corner * new Vector2(way.Cos, way.Sin)];
    }
}

/*
 * Draws a table laid for one, almost flat, from the bottom up: hem, cloth, plate, then a toy tank
 * on the plate and cutlery beside it. Draw sets the place and height of each pen it hands on, and
 * the paint of the cutlery, so the helpers work round an origin of their own. Small steps in
 * height decide what covers what.
 */
namespace Game.Battle.Chapters.E5;

/// <summary>Laid for somebody who likes tanks. One drives over it.</summary>
sealed class TankDinnerModel : Model
{
    static readonly Paint Cloth = new(0x35B8B0, 0, glow: 0.2f), Hem = new(0xFFF6DE, 0, glow: 0.25f), China = new(0xFFFDF4, 0, glow: 0.3f), Rim = new(0x6FC6F2, 0, glow: 0.22f), Silver = new(0xE4E9F6, 0, glow: 0.25f),
        Red = new(0xF0402F, 0, glow: 0.2f), Dark = new(0x3A2440, 0, glow: 0.1f);

    protected override Baking Baking => Baking.Mat;

    protected override void Draw(Pen pen)
    {
        pen.In(Hem).Plate(Rounded(new(5.5f, 3.9f)), 0, 0.012f, 0);
        pen.In(Cloth).Plate(Rounded(new(5.2f, 3.6f)), 0, 0.024f, 0);
        pen.In(China).Lathe(56, (3.2f, 0.03f), (3.1f, 0.16f), (2.95f, 0.17f));
        pen.In(Rim).Lathe(56, (2.95f, 0.17f), (2.6f, 0.12f));
        pen.In(China).Lathe(56, (2.6f, 0.12f), (2.3f, 0.05f), (0, 0.05f));
        DrawTank(pen.At(new(0.15f, 0.062f, -0.1f), scale: 1.3f));
        DrawFork(pen.At(-4.1f, 0.036f, 0).In(Silver));
        DrawKnife(pen.At(4.1f, 0.036f, 0).In(Silver));
    }

    /// <summary>From its side, with its gun to the left.</summary>
    static void DrawTank(Pen pen)
    {
        // Wheels and eyes are discs without thickness: at height 0 they would lie below the top of
        // the body, which is at 0.005. The pupils go up by as much again.
        var above = pen.At(0, 0.012f, 0);
        pen.In(Red).Plate([new(-1.7f, 0.1f), new(-1.4f, -0.3f), new(1.4f, -0.3f), new(1.7f, 0.1f), new(1.4f, 0.45f), new(-1.4f, 0.45f)], 0, 0.005f, 0);
        pen.In(Dark).Plate([new(-1.75f, -0.55f), new(-1.35f, -1), new(1.35f, -1), new(1.75f, -0.55f), new(1.5f, -0.15f), new(-1.5f, -0.15f)], 0, 0.005f, 0);
        foreach (var x in new[] { -1.05f, -0.35f, 0.35f, 1.05f })
            above.At(x, 0, -0.57f).In(Silver).Lathe(16, (0.26f, 0), (0, 0));
        pen.In(Red).Plate([new(-0.8f, 0.4f), new(0.9f, 0.4f), new(0.7f, 1.2f), new(-0.5f, 1.2f)], 0, 0.005f, 0);
        // Reaches from x -2 to -0.6, just under the slanting side of the turret, which is at about
        // -0.63 here.
        pen.In(Red).Box(-1.3f, 0, 0.85f, 1.4f, 0.005f, 0.26f, 0);
        foreach (var x in new[] { -0.25f, 0.4f })
        {
            above.At(x, 0, 0.85f).In(China).Lathe(18, (0.27f, 0), (0, 0));
            above.At(x - 0.08f, 0.012f, 0.85f).In(Dark).Lathe(14, (0.13f, 0), (0, 0));
        }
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
        // Eight points go to each corner. The half step keeps them off the axes, where rounding
        // would choose the sign, and so the corner. For half.X = 5.5 the first lies at 4.4 + 1.1 *
        // 0.995 = 5.49.
        return [.. from i in Enumerable.Range(0, 32)
            let way = MathF.SinCos(MathF.Tau * (i + 0.5f) / 32)
            select new Vector2(MathF.CopySign(half.X - Corner, way.Cos), MathF.CopySign(half.Y - Corner, way.Sin)) + Corner * new Vector2(way.Cos, way.Sin)];
    }
}

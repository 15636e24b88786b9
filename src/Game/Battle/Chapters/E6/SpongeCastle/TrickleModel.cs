using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E6;

/// <summary>A pool as one draws it, deep blue with a white rim, around the pen, where water falls in. An arrow runs out of it, ahead and to the right: there the water wants to go.</summary>
sealed class TrickleModel : Model
{
    /// <summary>Of the pool, in metres, across and ahead; and of the arrow: how broad it is, and its head, and how long that is.</summary>
    const float Wide = 3.6f, Deep = 2.7f, Breadth = 1.9f, Barbs = 4.4f, Head = 2.6f;

    /// <summary>How broad the white rim is, in metres.</summary>
    const float Rim = 0.26f;

    /// <summary>From the pool to the foot of the arrow's head: it leaves and arrives ahead.</summary>
    static readonly Vector2 From = new(-0.4f, 1), To = new(4.2f, 5.3f);

    static readonly Paint White = new(0xFFFFFF, 0, glow: 0.3f), Blue = new(0x0A62E0, 0.1f, glow: 0.2f), Ring = new(0x4CA8FF, 0.1f, glow: 0.2f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        DrawWater(pen.At(0, 0.03f, 0).In(White), Rim);
        DrawWater(pen.At(0, 0.044f, 0).In(Blue), 0);
        var height = 0.044f;
        foreach (var (paint, size) in new[] { (Ring, 0.74f), (Blue, 0.64f), (Ring, 0.44f), (Blue, 0.34f) })
            pen.At(0, height += 0.014f, 0).In(paint).Patch(angle => size * Outline(angle), square: 9, around: 80);
        foreach (var (from, to) in new[] { (0.5f, 0.68f), (0.78f, 0.96f) })
            pen.At(0, 0.058f, 0).In(Ring).Ribbon(WayAt, from, to, 0.4f, steps: 8);
    }

    /// <param name="more">By how much it reaches farther on all sides, in metres.</param>
    static void DrawWater(Pen pen, float more)
    {
        pen.Patch(angle => Outline(angle) + more, square: 9, around: 80);
        pen.Ribbon(WayAt, 0, 1, Breadth + 2 * more, steps: 24);
        var (half, foot, tip) = (Barbs / 2 + 2 * more, To.Y - more, To.Y + Head + 1.6f * more);
        pen.Triangle(pen.Corner(new(To.X + half, 0, foot), Vector3.UnitY), pen.Corner(new(To.X, 0, tip), Vector3.UnitY), pen.Corner(new(To.X - half, 0, foot), Vector3.UnitY));
    }

    static Vector2 WayAt(float share) => new(float.Lerp(From.X, To.X, Ease.Smooth(Math.Clamp(share, 0, 1))), float.Lerp(From.Y, To.Y, share));

    static float Outline(float angle)
    {
        var (ahead, aside) = MathF.SinCos(angle);
        return (1 + 0.03f * MathF.Sin(5 * angle + 1)) / MathF.Sqrt(aside * aside / (Wide * Wide) + ahead * ahead / (Deep * Deep));
    }
}

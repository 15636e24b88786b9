using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E5;

/// <summary>How the raccoon's magnet tugs at the keg, printed on the floor around the pen, where a tank begins: bows that grow on their way, as picture books draw it, and where the keg has skidded.</summary>
sealed class TugModel : Model
{
    /// <summary>Metres: how broad a bow is, the hem around it, how far one colour lies above another, and how broad a skid is.</summary>
    const float Breadth = 0.7f, Edge = 0.13f, Layer = 0.005f, Tread = 0.6f;

    static readonly Paint Pink = new(0xFF6DB4, 0, glow: 0.3f), Hem = new(0xFFFFFF, 0, glow: 0.45f), Skid = new(0x6E3F5A, 0);

    /// <summary>What the bows lie around, in metres.</summary>
    static readonly Vector2 Magnet = new(-6, 4.9f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(0, 0.07f, 0);
        foreach (var (radius, half) in new[] { (4.2f, 0.3f), (6.1f, 0.28f), (8, 0.27f) })
        {
            DrawBow(pen.In(Pink), radius, half, Breadth);
            DrawBow(pen.At(0, -Layer, 0).In(Hem), radius, half, Breadth + 2 * Edge);
        }
        foreach (var (end, z) in new[] { (13.2f, 0), (13.7f, 1.15f) })
        {
            pen.In(Skid).Ribbon(x => new(x, z), 6, end, Tread, steps: 12);
            pen.At(end, 0, z).In(Skid).Round(Tread / 2, square: 9, around: 20);
        }
    }

    /// <param name="half">Of the angle that it spans, in radians.</param>
    static void DrawBow(Pen pen, float radius, float half, float breadth)
    {
        pen.Ribbon(WayAt, -half, half, breadth, steps: 20);
        foreach (var tip in new[] { -half, half })
            pen.At(WayAt(tip).X, 0, WayAt(tip).Y).Round(breadth / 2, square: 9, around: 20);

        Vector2 WayAt(float angle) => MathF.SinCos(angle) is var way ? Magnet + radius * new Vector2(way.Cos, way.Sin) : default;
    }
}

using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>Light falls through the moon from one hole of the caterpillar to the other: between its halves one sees the rest of it, on which the player begins.</summary>
sealed class CaterpillarMatModel : Model
{
    /// <summary>Metres: how far one colour lies above another, and from one ring of the caterpillar to the next.</summary>
    const float Layer = 0.008f, Apart = 2.3f;

    static readonly Paint Rim = new(0xFFF8D4, 0.05f, glow: 0.3f), Light = new(0xFFAC34, 0.05f, glow: 0.2f), Lime = new(0xB4E650, 0.05f, glow: 0.15f), Green = new(0x6CCB5C, 0.05f, glow: 0.15f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(0, 0.015f, 0);
        DrawCushion(pen.In(Rim), 8.8f, 3.5f, square: 3); // one sees only its edge
        DrawCushion(pen.At(0, Layer, 0).In(Light), 8.4f, 3.1f);
        for (var ring = -3; ring <= 3; ring++)
            if (ring % 2 == 0)
                DrawCushion(pen.At(ring * Apart, 3 * Layer, 0).In(Lime), 0.55f * Apart, 2.15f);
            else
                DrawCushion(pen.At(ring * Apart, 2 * Layer, 0).In(Green), 0.8f * Apart, 2.05f);
    }

    /// <summary>A rectangle around the pen with bulging sides.</summary>
    /// <param name="length">Half of it, along x, in metres.</param>
    /// <param name="breadth">Half of it, along z.</param>
    /// <param name="square">As for a <see cref="Tabletop.Sheet"/>.</param>
    static void DrawCushion(Pen pen, float length, float breadth, float square = 0.7f)
    {
        const float Bulge = 2.6f; // 2 would be an ellipse
        pen.Patch(angle =>
        {
            var (far, aside) = MathF.SinCos(angle);
            return MathF.Pow(MathF.Pow(MathF.Abs(aside) / length, Bulge) + MathF.Pow(MathF.Abs(far) / breadth, Bulge), -1 / Bulge);
        }, square: square, around: 56);
    }
}

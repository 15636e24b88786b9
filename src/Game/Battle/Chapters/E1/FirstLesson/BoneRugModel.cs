using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E1;

/// <summary>A bone along x, seventeen metres long, with a seam.</summary>
sealed class BoneRugModel : Model
{
    /// <summary>From its middle to its knobs, half its breadth there between, and how large each knob is, in metres.</summary>
    const float Half = 6, Slim = 2, Knob = 2.35f;

    /// <summary>Where one has to go lies so far from its middle, in metres.</summary>
    const float Goal = 4.5f;

    const float Layer = 0.015f;

    static readonly Paint Hem = new(0xFF8A3C, 0, glow: 0.12f), Cream = new(0xFFF6E0, 0, glow: 0.4f), Seam = new(0xFFC98A, 0, glow: 0.12f), Blue = new(0x2FA4E8, 0, glow: 0.1f),
        Deep = new(0x248AD4, 0, glow: 0.08f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(0, 0.1f, 0);
        DrawBone(pen.In(Hem), 0.35f);
        DrawBone(pen.At(0, Layer, 0).In(Cream), 0);
        DrawBone(pen.At(0, 2 * Layer, 0).In(Seam), -0.4f);
        DrawBone(pen.At(0, 3 * Layer, 0).In(Cream), -0.52f);
        pen.At(Goal, 4 * Layer, 0).In(Blue).Round(1.85f, square: 3);
        DrawPrint(pen.At(Goal, 5 * Layer, -0.3f).In(Deep));
    }

    /// <summary>Of a paw.</summary>
    static void DrawPrint(Pen pen)
    {
        pen.At(Matrix4x4.CreateScale(1.15f, 1, 0.9f)).Round(0.62f, square: 3);
        foreach (var (x, z) in new[] { (-0.85f, 0.5f), (-0.32f, 0.98f), (0.32f, 0.98f), (0.85f, 0.5f) })
            pen.At(x, 0, z).Round(0.27f, square: 3);
    }

    /// <param name="wider">By so much on all sides, in metres.</param>
    static void DrawBone(Pen pen, float wider)
    {
        pen.Sheet(2 * Half, 2 * (Slim + wider), square: 3);
        foreach (var (x, z) in new[] { (-1, -1), (-1, 1), (1, -1), (1, 1) })
            pen.At(x * (Half + 0.3f), 0, z * 0.85f * Knob).Round(Knob + wider, square: 3);
    }
}

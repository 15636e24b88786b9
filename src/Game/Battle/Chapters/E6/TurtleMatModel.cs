using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E6;

/// <summary>A bath mat in the shape of a turtle, seven metres long, that crawls to the right. It lies flat: one drives over it.</summary>
sealed class TurtleMatModel : Model
{
    /// <summary>Metres: of its shell, and how wide the seam is around everything.</summary>
    const float Shell = 2.45f, Hem = 0.2f;

    static readonly Paint Seam = new(0xFFFFFF, 0, glow: 0.1f), Terry = new(0x7CD23A, 0, glow: 0.06f), Skin = new(0xC8F24E, 0, glow: 0.06f), Scute = new(0xB8F05A, 0, glow: 0.06f),
        Blush = new(0xFF9EB4, 0), Dark = new(0x2A2440, 0);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, scale: 0.88f);
        DrawLimbs(pen.At(0, 0.02f, 0).In(Seam), Hem);
        DrawLimbs(pen.At(0, 0.032f, 0).In(Skin), 0);
        Oval(pen.At(0, 0.044f, 0).In(Seam), new(Shell * 1.15f + Hem, Shell + Hem));
        Oval(pen.At(0, 0.056f, 0).In(Terry), new(Shell * 1.15f, Shell));
        var scutes = pen.At(0, 0.068f, 0).In(Scute);
        Oval(scutes, new(0.95f, 0.85f));
        for (var i = 0; i < 6; i++)
            if (MathF.SinCos(MathF.Tau * (i + 0.5f) / 6) is var way)
                Oval(scutes.At(1.93f * way.Cos, 0, 1.66f * way.Sin), new(0.62f, 0.56f));
        DrawFace(pen.At(3.75f, 0.044f, 0));
    }

    /// <summary>Its head, flippers and tail.</summary>
    /// <param name="more">Metres by which they are larger.</param>
    static void DrawLimbs(Pen pen, float more)
    {
        Oval(pen.At(3.75f, 0, 0), new(1.35f + more, 1.3f + more));
        Oval(pen.At(-3.1f, 0, 0), new(0.8f + more, 0.35f + more));
        foreach (var side in new[] { -1, 1 })
        {
            Oval(pen.At(new(1.5f, 0, 2.5f * side), turn: new(0, 62 * side, 0)), new(1.45f + more, 0.72f + more));
            Oval(pen.At(new(-2.1f, 0, 2.2f * side), turn: new(0, 40 * side, 0)), new(1.05f + more, 0.6f + more));
        }
    }

    static void DrawFace(Pen pen)
    {
        foreach (var side in new[] { -1, 1 })
        {
            Oval(pen.At(0.15f, 0, 0.62f * side).In(Seam), new(0.5f));
            Oval(pen.At(0.25f, 0.012f, 0.6f * side).In(Dark), new(0.32f));
            Oval(pen.At(0.85f, 0, 0.75f * side).In(Blush), new(0.2f));
        }
        pen.At(default, turn: new(90, 0, 0)).In(Dark).Line(0.12f, new(0.7f, 0.36f), new(0.9f, 0.18f), new(0.95f, 0), new(0.9f, -0.18f), new(0.7f, -0.36f));
    }

    /// <param name="half">Half as long and as wide as it is, in metres.</param>
    static void Oval(Pen pen, Vector2 half) => pen.At(Matrix4x4.CreateScale(half.X, 1, half.Y)).Round(1, square: 9);
}

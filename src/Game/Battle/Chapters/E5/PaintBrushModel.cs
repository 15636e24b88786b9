using Game.Combat.Paints;

namespace Game.Battle.Chapters.E5;

/// <summary>A broad brush that somebody has laid down wet. It points ahead with its tip at the origin, from which it drips.</summary>
sealed class PaintBrushModel : Model
{
    static readonly Paint Wood = new(0xE2873A, 0.35f), Steel = new(0xC3CAD0, 0.55f), Bristle = new(0xE8D2A4, 0.03f), Wet = new(TeamColors.Own, 0.5f), Hole = new(0x5A3A24, 0);

    protected override void Draw(Pen pen)
    {
        pen.Along(new(0, 0.42f, -3.9f), -Vector3.UnitZ).At(Matrix4x4.CreateScale(1, 1, 0.5f)).In(Wood).Lathe(28, (0.95f, 0), (0.85f, 0.3f), (0.46f, 1), (0.36f, 1.8f), (0.44f, 2.8f), (0.5f, 3.3f), (0.36f, 3.7f), (0, 3.85f));
        pen.In(Hole).Disc(new(0, 0.62f, -7.1f), Vector3.UnitY, 0.15f, 0.04f, segments: 14);
        pen.In(Steel).Box(0, 0.42f, -3.45f, 2.1f, 0.72f, 1, 0.1f);
        foreach (var z in new[] { -3.75f, -3.15f })
            pen.In(Steel).Box(0, 0.42f, z, 2.2f, 0.8f, 0.14f, 0.03f);
        pen.In(Bristle).Box(0, 0.4f, -2.3f, 2, 0.62f, 1.4f, 0.08f);
        for (var i = 0; i < 7; i++) // the paint has not run equally far everywhere
        {
            var (length, tip) = (1.5f + 0.5f * Noise.Pick(i, 5), 0.2f * MathF.Abs(i - 3) * 0.6f);
            pen.In(Wet).Box((i - 3) * 0.3f, 0.38f, -tip - length / 2, 0.31f, 0.7f, length, 0.1f);
        }
        pen.In(Wet).Taper(0.16f, 0.05f, 10, new(0.1f, 0.2f, -0.2f), new(0.1f, -0.5f, -0.15f), new(0.1f, -0.8f, -0.15f));
        pen.In(Wet).Ball(new(0.1f, -0.95f, -0.15f), 0.2f, segments: 16);
    }
}

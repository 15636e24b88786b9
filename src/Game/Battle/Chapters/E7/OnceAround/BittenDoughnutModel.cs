using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>Somebody has had a bite of it, and it grins all the same. It is drawn on the ground: one drives across it.</summary>
sealed class BittenDoughnutModel : Model
{
    /// <summary>From its middle to the end of its dough and of its icing, and to the hole, in metres.</summary>
    const float Large = 3.9f, Iced = 3.5f, Hole = 0.95f;

    /// <summary>How many times as large as that it lies there.</summary>
    const float Scale = 1.85f;

    static readonly Color Icing = Color.Hex(0xFF8CC0), Light = Color.Hex(0xFFB4D8), Shade = Color.Hex(0xF26CA8);
    static readonly Paint Dough = new(0xF0B25C, 0, glow: 0.1f), Crust = new(0xC07A34, 0), Crumb = new(0xFFE2A4, 0, glow: 0.15f), Depth = new(0x1690A4, 0),
        Ink = new(0x4A1E3C, 0), White = new(0xFFFFFF, 0, glow: 0.3f), Cheek = new(0xFF5A92, 0);
    static readonly Paint[] Sprinkles = [White, new(0xFFE03A, 0, glow: 0.15f), new(0x35C8DC, 0, glow: 0.15f)];

    /// <summary>Of teeth: the angle from x on towards z, in radians, and how far away their middles are, in metres.</summary>
    static readonly (float Angle, float Far)[] Teeth = [(0, 3.9f), (0.33f, 3.75f), (0.65f, 3.95f)];

    /// <summary>They lie on the way to whoever had the bite: where, and how large, in metres.</summary>
    static readonly (float X, float Z, float Radius)[] Crumbs = [(3.55f, 0.8f, 0.42f), (4.35f, 1.15f, 0.24f), (4.65f, 0.25f, 0.36f), (5.45f, 0.4f, 0.22f),
        (5.7f, -0.5f, 0.32f), (6.45f, -0.55f, 0.2f), (6.6f, -1.4f, 0.28f)];

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, scale: Scale);
        pen.At(0.12f, 0.015f, -0.28f).In(Depth).Patch(static angle => Bitten(angle, Large, 1), square: Large, around: 90);
        pen.At(0, 0.025f, 0).In(Crust).Patch(static angle => Bitten(angle, Large, 1), square: Large, around: 90);
        pen.At(0, 0.035f, 0).In(Dough).Patch(static angle => Bitten(angle, Large - 0.1f, 1), square: Large, around: 90);
        pen.At(0, 0.045f, 0).In(Crumb).Patch(static angle => Bitten(angle, Iced - 0.1f, 1.06f), square: Large, around: 90);
        pen.At(0, 0.055f, 0).In(new Paint(Icing, 0)).Shaded(static (place, _) => ColorAt(place))
            .Patch(static angle => Bitten(angle, Iced + 0.13f * MathF.Sin(9 * angle), 1.3f), square: 0.35f, around: 90);
        pen.At(0, 0.065f, 0).In(Crust).Round(Hole);
        pen.At(0.06f, 0.075f, -0.14f).In(Depth).Round(Hole - 0.2f);
        foreach (var (x, z, turn) in new[] { (-2.5f, 0.5f, 20f), (-1.9f, 1.9f, -40), (-0.5f, 2.6f, 70), (0.5f, 1.6f, 10), (0.9f, 2.7f, 60), (-1.3f, 0.9f, 100), (1.7f, 0.5f, -30) })
            pen.At(new(x, 0.07f, z), turn: new(0, turn, 0)).At(Matrix4x4.CreateScale(0.14f, 1, 0.36f)).In(Sprinkles[(int)MathF.Abs(turn) / 10 % 3]).Round(1, square: 1);
        DrawFace(pen.At(0, 0.075f, -2.05f));
        foreach (var (x, z, radius) in Crumbs)
            DrawCrumb(pen.At(new(x, 0.015f, z), turn: new(0, 300 * x, 0), scale: radius));
    }

    static void DrawCrumb(Pen pen)
    {
        pen.At(0.1f, 0, -0.25f).In(Depth).Patch(Rough, square: 1, around: 14);
        pen.At(0, 0.01f, 0).In(Crust).Patch(Rough, square: 1, around: 14);
        pen.At(0, 0.02f, 0.04f).In(Dough).Patch(static angle => 0.86f * Rough(angle), square: 1, around: 14);
        pen.At(0, 0.03f, 0.2f).In(new Paint(Icing, 0)).Patch(static angle => 0.6f * Rough(angle), square: 1, around: 14);

        static float Rough(float angle) => 1 + 0.14f * MathF.Sin(3 * angle) + 0.08f * MathF.Sin(5 * angle + 1);
    }

    static void DrawFace(Pen pen)
    {
        foreach (var side in new[] { -1, 1 })
        {
            pen.At(1.1f * side, 0, 0.2f).In(Ink).Round(0.36f);
            pen.At(1.1f * side - 0.1f, 0.01f, 0.34f).In(White).Round(0.13f);
            pen.At(1.68f * side, 0, -0.2f).In(Cheek).Round(0.28f);
        }
        pen.In(Ink).Ribbon(static at => new(0.62f * MathF.Sin(at), 0.15f - 0.62f * MathF.Cos(at)), -1.3f, 1.3f, 0.15f, steps: 14);
    }

    /// <summary>How far something round goes until the bite.</summary>
    /// <param name="wide">How far the teeth went, in metres.</param>
    static float Bitten(float angle, float radius, float wide)
    {
        foreach (var (middle, far) in Teeth)
        {
            var (sine, cosine) = MathF.SinCos(angle - middle);
            if (cosine > 0 && MathF.Abs(far * sine) < wide)
                radius = MathF.Min(radius, far * cosine - MathF.Sqrt(wide * wide - far * far * sine * sine));
        }
        return radius;
    }

    /// <summary>It is round like a tyre: light lies on its far side, and within its near one.</summary>
    static Color ColorAt(Vector3 place)
    {
        const float Middle = (Iced + Hole) / 2;
        var far = place.XZ_To_Vector2().Length();
        var slope = far < 0.1f ? 0 : (far - Middle) / (Iced - Middle) * Vector3.Dot(place / far, new(-0.5f, 0, 0.85f));
        return slope > 0 ? Color.Lerp(Icing, Light, slope) : Color.Lerp(Icing, Shade, -slope);
    }
}

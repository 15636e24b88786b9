using Game.Battlefield.Scenery;
using Game.Combat.Paints;

namespace Game.Battle.Chapters.E5;

/// <summary>The panda as he sees himself: eleven metres wide, with his beret, and his tongue out. One drives across it. The model stands in its mouth, where the paint is deep.</summary>
sealed class SelfPortraitModel : Model
{
    /// <summary>Half the width and height of the face, and how far its middle is above the mouth, in metres.</summary>
    const float Wide = 5.2f, High = 4.4f, Above = 2.35f;

    const float Scale = 1.1f, Layer = 0.015f;

    static readonly Paint Wet = new(TeamColors.Own, 0.3f, Glow: 0.1f), Deep = new(TeamColors.Own, 0.55f, Glow: 0.05f), Dark = new(Color.Lerp(TeamColors.Own, Color.Black, 0.4f), 0),
        Shine = new(Color.Lerp(TeamColors.Own, Color.White, 0.75f), 0, Glow: 0.25f),
        White = new(0xFFFDF6, 0, glow: 0.3f), Felt = new(0xFFC21F, 0, glow: 0.12f), Tongue = new(0xFF7FA0, 0, glow: 0.15f), Crease = new(0xE0507C, 0), Blush = new(0xFFB0C4, 0, glow: 0.2f);

    /// <summary>Whoever comes from its left sees it upright.</summary>
    static readonly Matrix4x4 Slant = Matrix4x4.Identity with { M31 = 0.17f };

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 0.02f, 0), turn: new(0, 3, 0), scale: Scale);
        DrawMouth(pen.Piece("paint", at: new(0, 4 * Layer, 0), baking: Baking.Toy with { Darkens = false }).At(default, scale: Scale));
        pen = pen.At(Slant);
        foreach (var (x, z, size) in new[] { (-10.6f, 4.3f, 0.4f), (-9.5f, 5, 0.22f), (-8.4f, 4.5f, 0.46f), (-7.4f, 5.1f, 0.26f) })
            Daub(pen.At(x, 0, z), size, size, seed: (int)(10 * x)); // from his brush
        DrawHead(pen.At(0, 0, Above));
        var tongue = pen.At(0.85f, 6 * Layer, -1.6f);
        tongue.In(Crease).Patch(static angle => Oval(angle, 1.02f, 1.42f), square: 2);
        tongue.At(0, Layer, 0.06f).In(Tongue).Patch(static angle => Oval(angle, 0.9f, 1.28f), square: 2);
        tongue.At(0, 2 * Layer, 0).In(Crease).Ribbon(static at => new(0.08f * MathF.Sin(3 * at), at), -0.7f, 1, 0.14f, steps: 6);
    }

    /// <summary>It laughs, and has one tooth.</summary>
    static void DrawMouth(Pen pen)
    {
        pen.OnBothSides(static side => side.In(Deep).Plate([new(-0.2f, -1.15f), new(-0.2f, 0.46f), new(2.35f, 0.97f), .. from i in Enumerable.Range(0, 13)
            let way = MathF.SinCos(MathF.PI * i / 24) select new Vector2(2.5f * way.Cos, 0.75f - 1.9f * way.Sin)], 0, 0.08f, 0.03f));
        pen.In(White).Plate([new(-1.42f, 0.72f), new(-0.5f, 0.54f), new(-0.52f, -0.24f), new(-1.32f, -0.14f)], 0.08f, 0.11f, 0.01f);
        pen.In(Shine).Bolster(8, (new(-1.8f, 0.07f, -0.05f), 0.07f), (new(-1.45f, 0.07f, -0.5f), 0.08f), (new(-1.05f, 0.07f, -0.78f), 0.05f));
    }

    static void DrawHead(Pen pen)
    {
        Daub(pen.At(-4.3f, 0, 3.9f), 1.8f, 1.7f, seed: 1);
        Daub(pen.At(4.2f, 0, 4), 1.7f, 1.8f, seed: 2);
        pen = pen.At(0, 3 * Layer, 0);
        Streaked(pen.In(White), 0.03f).Patch(static angle => Rim(angle + 0.2f) + 0.05f, square: 0.8f, around: 80);
        pen.At(0, Layer, 0).In(Wet).Ribbon(static angle => MathF.SinCos(angle) is var way ? new Vector2(way.Cos, way.Sin) * Rim(angle) : default, 1.1f,
            1.3f + MathF.Tau, static angle => 0.42f + 0.12f * MathF.Sin(3 * angle), steps: 90);
        foreach (var side in new[] { -1, 1 })
            pen.At(3.7f * side, Layer, -1.1f).In(Blush).Round(0.75f, square: 2);
        DrawEye(pen.At(new(-2.05f, Layer, 1), turn: new(0, 34, 0)), new(0.32f, -0.05f), seed: 3);
        DrawEye(pen.At(new(2.1f, Layer, 1.15f), turn: new(0, -32, 0)), new(-0.22f, 0.3f), seed: 4);
        var nose = pen.At(0.05f, Layer, -0.25f);
        nose.In(Dark).Patch(static angle => Oval(angle, 0.95f, 0.62f) * (1 + 0.13f * MathF.Sin(3 * angle)), square: 2);
        nose.At(-0.3f, Layer, 0.22f).In(Shine).Patch(static angle => Oval(angle, 0.28f, 0.12f), square: 2, around: 16);
        var beret = pen.At(new(0.9f, 2 * Layer, 4.2f), turn: new(0, 9, 0));
        Streaked(beret.In(Felt), 0.08f).Patch(static angle => Oval(angle, 2.9f, 1.1f) * (1 + 0.04f * MathF.Sin(5 * angle)), square: 0.6f);
        beret.In(Felt).Ribbon(static at => new(0.2f * at, at), 0.8f, 1.75f, 0.42f, steps: 3);
    }

    /// <summary>A white eye in a blue patch.</summary>
    /// <param name="look">Where its pupil is, in metres from its middle.</param>
    static void DrawEye(Pen pen, Vector2 look, int seed)
    {
        Daub(pen, 1.3f, 1.8f, seed);
        pen.At(0, 3 * Layer, 0.25f).In(White).Round(0.82f, square: 2);
        pen.At(look.X, 4 * Layer, look.Y + 0.25f).In(Dark).Round(0.45f, square: 2);
    }

    /// <summary>As much paint as a brush holds: it is thick at its lower edge, and still shines.</summary>
    static void Daub(Pen pen, float wide, float high, int seed)
    {
        pen.At(0.05f, 0, -0.12f).In(Dark).Patch(Edge, square: 2);
        Streaked(pen.At(0, Layer, 0).In(Wet), 0.16f).Patch(Edge, square: 0.4f);
        pen.At(0, 2 * Layer, 0).In(Shine).Ribbon(angle => MathF.SinCos(angle) is var way ? new Vector2(way.Cos * wide, way.Sin * high) * 0.76f : default, 1.9f,
            2.7f, 0.12f * MathF.Min(1.6f, wide), steps: 8);

        float Edge(float angle) => Oval(angle, wide, high) * (1 + 0.04f * MathF.Sin(3 * angle + seed));
    }

    /// <summary>One sees which way the brush went.</summary>
    static Pen Streaked(Pen pen, float strength) => pen.Shaded((place, color) => color * (1 - strength + 2 * strength * Noise.Smooth(new(0.3f * (place.X + place.Z), 1.8f * (place.X - place.Z), 0))));

    /// <summary>How far the face goes: a child's hand has drawn it.</summary>
    static float Rim(float angle) => Oval(angle, Wide, High) * (1 + 0.025f * MathF.Sin(3 * angle + 1) + 0.015f * MathF.Sin(5 * angle));

    static float Oval(float angle, float wide, float high) => wide * high / new Vector2(high * MathF.Cos(angle), wide * MathF.Sin(angle)).Length();
}

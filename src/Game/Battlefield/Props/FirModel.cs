/*
 * Draws tub and trunk as fixed parts, and the branches, balls and star as a piece named "tree",
 * which Fir sways. Heights within that piece count from Foot. Five skirts are stacked from wide to
 * narrow, each with its own snow and ring of balls.
 */
using static Engine.Animation.Ease;

namespace Game.Battlefield.Props;

/// <summary>A fir twice as high as the others, in a tub, with snow on its branches, coloured balls that glow, and a star.</summary>
public sealed class FirModel : Model
{
    /// <summary>Metres.</summary>
    public const float Height = 5.5f, Tub = 1.7f;

    /// <summary>Metres above the ground: of its lowest branches.</summary>
    const float Foot = 1.35f;

    const int Skirts = 5;

    static readonly Paint Bark = new(0x7A4E30, 0), Needles = new(0x248A4C, 0, glow: 0.15f, sway: 0.03f), Gold = new(0xFFD25A, 0.6f, glow: 0.9f), Wood = new(0xD08A3E, 0.1f), Hoop = new(0xF6E8C8, 0.2f);
    static readonly Color Snow = Color.Hex(0xF4FAFC);
    static readonly Paint[] Balls = [Glass(0xFF4A3A), Glass(0xFFC23A), Glass(0x4FB3FF), Glass(0x7BE36B)];

    protected override void Draw(Pen pen)
    {
        // Reaches 0.4 up into the branches, so that no gap opens when they sway above it.
        pen.In(Bark).Lathe(10, (0.28f, 0.8f), (0.24f, Foot + 0.4f));
        pen.In(Wood).Lathe(20, (0.76f, 0), (Tub / 2 + 0.12f, 0.95f), (Tub / 2, 0.95f), (0, 0.85f));
        pen.In(Hoop).Lathe(20, (0.86f, 0.35f), (0.93f, 0.65f));
        var tree = pen.Piece("tree", at: new(0, Foot, 0));
        for (var i = 0; i < Skirts; i++)
        {
            // From the lowest to the top one, radius goes from 1.72 to 0.48 and foot from 0.1 to
            // 2.98. A skirt is 1.2 high but the step is 0.72, so each covers the tip of the one
            // below.
            var (radius, foot, turn) = (1.72f - i * 0.31f, 0.1f + i * 0.72f, i * 2);
            // Snow grows towards the rim and upwards from the foot: none on the inner half or the
            // underside, at most 0.85 of white.
            var skirt = tree.Shaded((place, needles) => Color.Lerp(needles, Snow, 0.85f * Between(0.5f, 1, new Vector2(place.X, place.Z).Length() / radius)
                * Between(foot - 0.02f, foot + 0.12f, place.Y)));
            // Only the hem is wavy, in nine waves; turn shifts them from skirt to skirt, so that
            // they don't line up.
            skirt.In(Needles).Lathe(28, (angle, height) => height < foot + 0.12f ? 1 + 0.09f * MathF.Sin(angle * 9 + turn) : 1,
                (radius * 0.2f, foot + 0.14f), (radius * 0.94f, foot - 0.08f), (radius, foot + 0.04f), (radius * 0.74f, foot + 0.3f),
                (radius * 0.36f, foot + 0.74f), (0, foot + 1.2f));
            var count = 8 - i;
            for (var k = 0; k < count; k++)
            {
                // Eight balls below, four at the top; the shift by 0.37 of a step keeps them from
                // hanging in columns.
                var (sine, cosine) = MathF.SinCos(MathF.Tau * (k + i * 0.37f) / count);
                tree.In(Balls[(k + i) % Balls.Length]).Ball(new(sine * radius * 0.93f, foot + 0.1f, cosine * radius * 0.93f), 0.19f - 0.015f * i, segments: 10);
            }
        }
        var star = tree.At(new(0, Height - Foot, 0), turn: new(-35, 0, 0));
        // Each ray is a solid of its own, and its shoulders reach into its neighbours, which
        // closes the star.
        for (var k = 0; k < 5; k++)
            star.At(default, turn: new(0, 0, 72 * k)).In(Gold).Convex(0.01f,
                new(0, 0.42f, 0), new(0.13f, 0.12f, 0), new(-0.13f, 0.12f, 0), new(0, 0, 0), new(0, 0.1f, 0.1f), new(0, 0.1f, -0.1f));
    }

    static Paint Glass(uint rgb) => new(rgb, gloss: 0.6f, glow: 0.8f);
}

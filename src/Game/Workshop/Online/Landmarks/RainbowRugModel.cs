using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Two rainbows, which rise from below a <see cref="CloverRugModel"/> and come down on clouds, where <see cref="CoinsModel"/> has its gold.</summary>
sealed class RainbowRugModel : Model
{
    /// <summary>From the middle of its arc to its inner rim, how broad each colour is, and the white rim on both sides, in metres.</summary>
    const float Inner = 3.7f, Stripe = 0.74f, Rim = 0.25f;

    /// <summary>By how much each layer lies above the one below.</summary>
    const float Layer = 0.015f;

    static readonly Paint White = new(0xFFF8EC, 0, glow: 0.15f), Shade = new(0xC9B8F2, 0, glow: 0.1f);

    /// <summary>From the inside out.</summary>
    static readonly Paint[] Colours = [.. new uint[] { 0x5CBCF5, 0x7CDC74, 0xFFE05A, 0xFFAE52, 0xFF78AC }.Select(static rgb => new Paint(rgb, 0, glow: 0.1f))];

    /// <summary>The middle of the arc on the right, from that of the clover.</summary>
    static readonly Vector3 Middle = new(8, Layer, -4);

    /// <summary>The puffs of the cloud on the right, from the middle of its arc.</summary>
    static readonly (float X, float Z, float Radius)[] Puffs = [(7.3f, -0.6f, 1.5f), (4.8f, -0.1f, 2), (3, -1.5f, 1.8f), (4.4f, -2.2f, 1.6f), (6.5f, -1.8f, 2.1f)];

    /// <summary>The middle of the cloud's face, where no coin hides it.</summary>
    static readonly Vector3 Face = new(6.5f, 3 * Layer, -2.15f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen) => pen.OnBothSides(static side =>
    {
        var arc = side.At(Middle);
        DrawStripe(arc.In(White), Inner - Rim, Rim);
        foreach (var (i, colour) in Colours.Index())
            DrawStripe(arc.In(colour), Inner + i * Stripe, Stripe);
        DrawStripe(arc.In(White), Inner + Colours.Length * Stripe, Rim);
        foreach (var (x, z, radius) in Puffs)
        {
            arc.At(x + 0.1f, Layer, z - 0.25f).In(Shade).Round(radius, square: 2);
            arc.At(x, 2 * Layer, z).In(White).Round(radius, square: 2);
        }
        arc.At(Face).Smile(Layer);
    });

    /// <summary>A quarter of a ring.</summary>
    static void DrawStripe(Pen pen, float inner, float breadth) =>
        pen.Ribbon(angle => (inner + breadth / 2) * new Vector2(MathF.Cos(angle), MathF.Sin(angle)), 0, MathF.PI / 2, breadth, steps: 24);
}

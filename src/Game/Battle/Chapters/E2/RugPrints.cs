using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E2;

/// <summary>What is printed on the rug of the nursery: a few things, each as large as a room beside a tank. All lie flat around the pen, for somebody who looks along z.</summary>
static class RugPrints
{
    /// <summary>Metres from one colour to the next that is printed upon it.</summary>
    public const float Layer = 0.0025f;

    static readonly Paint Cream = new(0xEBDDBD, 0), Yellow = new(0xE8B950, 0), Gold = new(0xD69A3C, 0), Ink = new(0x7A5234, 0),
        Paper = new(0xFFFFFF, 0), Shade = new(0xD3C29C, 0), Mown = new(0x86D35A, 0, glow: 0.05f), Lawn = new(0x63B84C, 0, glow: 0.05f), Clay = new(0xF6B868, 0, glow: 0.05f), Water = new(0x6FB9DC, 0), Shine = new(0x8CCDEA, 0);

    /// <summary>What a cloud is made of, from its middle: five large heaps, and four small ones below them.</summary>
    static readonly (float X, float Z, float Radius)[] Puffs =
        [(-9.4f, -1.3f, 2.7f), (-5.6f, 0.9f, 3.5f), (0, 1.9f, 4.5f), (5.7f, 1.1f, 3.7f), (9.6f, -1.2f, 2.8f), (-6, -2, 2.6f), (-2, -2.1f, 2.7f), (2, -2.1f, 2.7f), (6, -2, 2.6f)];

    /// <summary>Its rim, its shade and its light: how much larger each heap is there, and how far it has moved up.</summary>
    static readonly (float More, float Up, Paint Paint)[] Fleece = [(0.5f, 0, new(0x4FB2F2, 0, glow: 0.15f)), (0, 0, new(0x9CD8FF, 0, glow: 0.2f)), (-0.5f, 0.35f, new(0xFFFFFF, 0, glow: 0.3f))];

    /// <summary>A field for baseball on a mown lawn: one plays from the road, between two who throw and catch.</summary>
    public static void Diamond(Pen pen)
    {
        const float Stripe = 3, Deep = 12, Aside = 7.6f, Along = 6.5f, Mound = 4.8f, Chalk = 0.28f, Path = 1.3f;
        for (var stripe = -6; stripe <= 6; stripe++)
            pen.At(stripe * Stripe, 0, 1.5f).In(stripe % 2 == 0 ? Mown : Lawn).Sheet(Stripe, Deep, 1.5f);
        foreach (var (layer, (paint, more)) in new[] { (Paper, Chalk), (Clay, 0) }.Index())
            foreach (var side in new[] { -1, 1 })
            {
                var half = pen.At(0, (layer + 1) * Layer, 0.4f).In(paint);
                half.At(side * Aside, 0, 0).Round(Mound + more);
                half.Ribbon(at => new(side * Aside * (1 - at), Along * at), 0, 1, Path + 2 * more, steps: 24);
            }
    }

    /// <summary>Large enough for a tank, and for a plane above it.</summary>
    public static void Cloud(Pen pen)
    {
        foreach (var (layer, (more, up, paint)) in Fleece.Index())
            foreach (var (x, z, radius) in Puffs)
                pen.At(x, layer * Layer, z + up).In(paint).Spot(radius + more);
        foreach (var (x, z, radius) in Puffs[1..4])
            pen.At(x, Fleece.Length * Layer, z).In(Fleece[1].Paint)
                .Ribbon(angle => 0.62f * radius * new Vector2(MathF.Cos(angle), MathF.Sin(angle)), 0.5f, 2.3f, static angle => 0.5f * MathF.Sin(MathF.PI * (angle - 0.5f) / 1.8f), steps: 16);
    }

    /// <summary>For one journey by train. Who has come in tears off the star.</summary>
    public static void Ticket(Pen pen)
    {
        const float Width = 7.4f, Depth = 4.2f, Tooth = 0.42f;
        pen.In(Cream).Sheet(Width, Depth);
        foreach (var side in new[] { -1, 1 })
            for (var tooth = -2; tooth <= 2; tooth++)
                pen.At(side * Width / 2, 0, 2 * Tooth * tooth).In(Cream).Spot(Tooth);
        pen.At(0, Layer, 0).In(Gold).Sheet(Width - 0.7f, Depth - 0.7f);
        pen.At(0, 2 * Layer, 0).In(Yellow).Sheet(Width - 1, Depth - 1);
        for (var hole = -3; hole <= 3; hole++)
            pen.At(1.5f, 3 * Layer, 0.45f * hole).In(Ink).Spot(0.09f);
        pen.At(2.3f, 3 * Layer, 0).In(Cream).Star(0.6f, square: 1);
        Engine(pen.At(-1, 3 * Layer, -0.2f));
    }

    static void Engine(Pen pen)
    {
        foreach (var (x, z, width, depth) in new[] { (0.3f, 0, 2.3f, 0.85f), (-1, 0.3f, 0.95f, 1.45f), (0.95f, 0.7f, 0.36f, 0.6f) })
            pen.At(x, 0, z).In(Water).Sheet(width, depth);
        pen.At(-1, Layer, 0.5f).In(Cream).Sheet(0.5f, 0.5f);
        foreach (var wheel in new[] { -1, 0.1f, 1 })
            pen.At(wheel, Layer, -0.55f).In(Ink).Spot(0.38f);
    }

    /// <summary>With as many petals as a child can count.</summary>
    public static void Flower(Pen pen, float radius)
    {
        const int Petals = 10;
        for (var petal = 0; petal < Petals; petal++)
            pen.At(default, turn: new(0, 360f * petal / Petals, 0)).At(0, petal % 2 * Layer, radius * 0.66f).In(petal % 2 == 0 ? Cream : Shade)
                .Patch(way => radius * 0.34f * (1 - 0.28f * MathF.Abs(MathF.Cos(way))));
        pen.At(0, 2 * Layer, 0).In(Gold).Spot(radius * 0.48f);
        pen.At(0, 3 * Layer, 0).In(Yellow).Spot(radius * 0.42f);
    }

    /// <summary>Somebody has spilt water, and it shines.</summary>
    public static void Puddle(Pen pen, float radius)
    {
        pen.In(Cream).Patch(way => Rim(way) + 0.22f);
        pen.At(0, Layer, 0).In(Water).Patch(Rim);
        pen.At(0, 2 * Layer, 0).In(Shine).Patch(way => Rim(way) * 0.72f);

        float Rim(float way) => radius * (1 + 0.09f * MathF.Sin(3 * way + 1) + 0.07f * MathF.Sin(5 * way));
    }

    static void Spot(this Pen pen, float radius) => pen.Patch(_ => radius);
}

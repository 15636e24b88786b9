using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E2;

/// <summary>What is printed on the rug of the nursery: a few things, each as large as a room beside a tank. All lie flat around the pen, for somebody who looks along z.</summary>
static class RugPrints
{
    /// <summary>Metres from one colour to the next that is printed upon it.</summary>
    public const float Layer = 0.0025f;

    static readonly Paint Cream = new(0xEBDDBD, 0), Yellow = new(0xE8B950, 0), Gold = new(0xD69A3C, 0), Rose = new(0xDB8B72, 0), Ink = new(0x7A5234, 0),
        Azure = new(0x3F97DC, 0), Paper = new(0xFFFFFF, 0), Shade = new(0xB4CDE8, 0), Water = new(0x6FB9DC, 0), Shine = new(0x8CCDEA, 0);

    /// <summary>It has closed its eyes, and smiles.</summary>
    public static void Sun(Pen pen, float radius)
    {
        const int Rays = 14;
        pen.In(Gold).Patch(way => radius * ((int)MathF.Round(way / MathF.Tau * 2 * Rays) % 2 == 0 ? 1 : 0.7f), around: 2 * Rays);
        pen = pen.At(0, Layer, 0);
        pen.In(Cream).Spot(radius * 0.68f);
        pen.At(0, Layer, 0).In(Yellow).Spot(radius * 0.62f);
        Face(pen.At(0, 2 * Layer, 0), radius * 0.62f);
    }

    /// <summary>A piece of the sky in a wreath of cloud, with two small clouds.</summary>
    public static void Sky(Pen pen, float width, float depth)
    {
        const int Billows = 28;
        for (var billow = 0; billow < Billows; billow++)
        {
            var (sine, cosine) = MathF.SinCos(MathF.Tau * billow / Billows);
            pen.At(cosine * width / 2, 0, sine * depth / 2).In(Cream).Patch(static _ => 0.95f, square: 1, around: 18);
        }
        pen.At(Matrix4x4.CreateScale(width / 2, 1, depth / 2)).At(0, Layer, 0).In(Azure).Round(1, square: 0.15f);
        foreach (var (x, size) in new[] { (-0.3f, 0.1f * depth), (0.3f, 0.08f * depth) })
            foreach (var (aside, puff) in new[] { (-1.15f, 0.65f), (0, 1), (1.2f, 0.72f) })
                pen.At(x * width + aside * size, 2 * Layer, 0.25f * depth + (puff - 1) * size).In(Cream).Round(puff * size);
    }

    /// <summary>A plane of paper has looped the loop in a <see cref="Sky"/>, and flies on along x.</summary>
    public static void Flight(Pen pen, float width, float depth)
    {
        const int Dashes = 11;
        const float Line = 0.3f, Step = 360f / Dashes, Climb = 18;
        Sky(pen, width, depth);
        var radius = depth * 0.28f;
        pen = pen.At(new(-width * 0.1f, 3 * Layer, 0.2f), turn: new(0, -Climb, 0));
        var trail = pen.In(Paper);
        for (var dash = 0; dash < Dashes; dash++)
            trail.Arc(radius, Line, (dash + 0.2f) * Step, (dash + 0.8f) * Step);
        for (var dash = -3; dash <= 3; dash++)
            trail.At(0.9f * dash, 0, Line / 2 - radius).Sheet(0.54f, Line);
        var plane = pen.At(new(4.4f, Layer, Line / 2 - radius), scale: 1.15f);
        Vector3 nose = new(1.6f, 0, 0), fold = new(-0.5f, 0, 0);
        Wing(plane.In(Paper), nose, new(-1, 0, 1.1f), fold);
        Wing(plane.In(Shade), fold, new(-1, 0, -1.1f), nose);

        static void Wing(Pen pen, Vector3 a, Vector3 b, Vector3 c) => pen.Triangle(pen.Corner(a, Vector3.UnitY), pen.Corner(b, Vector3.UnitY), pen.Corner(c, Vector3.UnitY));
    }

    /// <summary>With as many petals as a child can count.</summary>
    public static void Flower(Pen pen, float radius)
    {
        const int Petals = 10;
        for (var petal = 0; petal < Petals; petal++)
            pen.At(default, turn: new(0, 360f * petal / Petals, 0)).At(0, petal % 2 * Layer, radius * 0.66f).In(petal % 2 == 0 ? Cream : Rose)
                .Patch(way => radius * 0.34f * (1 - 0.28f * MathF.Abs(MathF.Cos(way))));
        pen.At(0, 2 * Layer, 0).In(Gold).Spot(radius * 0.48f);
        pen.At(0, 3 * Layer, 0).In(Yellow).Spot(radius * 0.42f);
    }

    /// <summary>One that flies, with a basket below it.</summary>
    public static void Balloon(Pen pen, float radius)
    {
        var basket = pen.At(0, 0, -radius * 1.34f);
        foreach (var side in new[] { -1, 1 })
            basket.At(new(side * radius * 0.3f, 0, radius * 0.36f), turn: new(0, side * 28, 0)).In(Ink).Sheet(radius * 0.04f, radius * 0.72f);
        basket.At(0, Layer, 0).In(Gold).Sheet(radius * 0.46f, radius * 0.34f);
        basket.At(0, 2 * Layer, radius * 0.17f).In(Ink).Sheet(radius * 0.54f, radius * 0.08f);
        for (var gore = 0; gore < 4; gore++) // each narrower one leaves a stripe of the last
            pen.At(Matrix4x4.CreateScale(1 - 0.27f * gore, 1, 1) * Matrix4x4.CreateTranslation(0, (gore + 1) * Layer, 0)).In(gore % 2 == 0 ? Rose : Cream)
                .Patch(way => radius * (1 + 0.12f * MathF.Max(0, -MathF.Sin(way))));
    }

    /// <summary>Somebody has spilt water, and it shines.</summary>
    public static void Puddle(Pen pen, float radius)
    {
        pen.In(Cream).Patch(way => Rim(way) + 0.22f);
        pen.At(0, Layer, 0).In(Water).Patch(Rim);
        pen.At(0, 2 * Layer, 0).In(Shine).Patch(way => Rim(way) * 0.72f);

        float Rim(float way) => radius * (1 + 0.09f * MathF.Sin(3 * way + 1) + 0.07f * MathF.Sin(5 * way));
    }

    static void Face(Pen pen, float radius)
    {
        foreach (var side in new[] { -1, 1 })
        {
            pen.At(side * radius * 0.36f, 0, radius * 0.16f).In(Ink).Arc(radius * 0.17f, radius * 0.055f, 180, 360);
            pen.At(side * radius * 0.56f, 0, -radius * 0.14f).In(Rose).Spot(radius * 0.13f);
        }
        pen.In(Ink).Arc(radius * 0.38f, radius * 0.06f, 215, 325);
    }

    static void Spot(this Pen pen, float radius) => pen.Patch(_ => radius);

    /// <summary>A part of a ring, in degrees from x on towards z.</summary>
    static void Arc(this Pen pen, float radius, float width, float from, float to)
    {
        var steps = Math.Max(6, (int)(radius * (to - from) / 40));
        var last = (Inner: 0, Outer: 0);
        for (var step = 0; step <= steps; step++)
        {
            var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(float.Lerp(from, to, (float)step / steps)));
            var way = new Vector3(cosine, 0, sine);
            var next = (Inner: pen.Corner(way * (radius - width), Vector3.UnitY), Outer: pen.Corner(way * radius, Vector3.UnitY));
            if (step > 0)
                pen.Quad(last.Inner, last.Outer, next.Outer, next.Inner);
            last = next;
        }
    }
}

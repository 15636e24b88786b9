using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E2;

/// <summary>What is printed on the rug of the nursery: a few things, each as large as a room beside a tank. All lie flat around the pen, for somebody who looks along z.</summary>
static class RugPrints
{
    /// <summary>Metres from one colour to the next that is printed upon it.</summary>
    public const float Layer = 0.0025f;

    static readonly Paint Cream = new(0xEBDDBD, 0), Yellow = new(0xE8B950, 0), Gold = new(0xD69A3C, 0), Ink = new(0x7A5234, 0),
        Paper = new(0xFFFFFF, 0), Shade = new(0xD3C29C, 0), Ray = new(0xFF8418, 0, glow: 0.1f), Disc = new(0xFFD21E, 0, glow: 0.1f), Pink = new(0xFF7A6A, 0), Dark = new(0x5A2418, 0), Throat = new(0xA02A30, 0), Water = new(0x6FB9DC, 0), Shine = new(0x8CCDEA, 0);

    /// <summary>It laughs at whoever comes to play.</summary>
    public static void Sun(Pen pen, float radius)
    {
        const int Rays = 14;
        pen.In(Ray).Patch(way => radius * ((int)MathF.Round(way / MathF.Tau * 2 * Rays) % 2 == 0 ? 1 : 0.7f), around: 2 * Rays);
        pen = pen.At(0, Layer, 0);
        pen.In(Paper).Spot(radius * 0.7f);
        pen.At(0, Layer, 0).In(Disc).Spot(radius * 0.64f);
        Face(pen.At(0, 2 * Layer, 0), radius * 0.64f);
    }

    /// <summary>A paper plane flies along x, and has looped the loop above the pen.</summary>
    /// <param name="before">The first dash of its trail, in metres or so from the loop.</param>
    /// <param name="after">The last one, behind its tail.</param>
    public static void Flight(Pen pen, float radius, int before, int after)
    {
        const int Dashes = 11;
        const float Line = 0.36f, Step = 360f / Dashes;
        pen = pen.In(Paper);
        for (var dash = 0; dash < Dashes; dash++)
            pen.At(0, 0, radius).Arc(radius, Line, 270 + (dash - 0.3f) * Step, 270 + (dash + 0.3f) * Step);
        for (var dash = before; dash <= after; dash++)
            if (dash != 0)
                pen.At(1.2f * dash, 0, Line / 2).Sheet(0.75f, Line);
        PaperPlane(pen.At(1.2f * after + 2.4f, 0, Line / 2));
    }

    /// <summary>Seen from above: its wings, and the fold between them.</summary>
    static void PaperPlane(Pen pen)
    {
        const float Nose = 2.6f, Tail = -1.4f;
        foreach (var (paint, from, to) in new[] { (Paper, 1.7f, 0.3f), (Yellow, 0.3f, -0.3f), (Paper, -0.3f, -1.7f) })
            pen.In(paint).Triangle(pen.In(paint).Corner(new(Nose, 0, 0), Vector3.UnitY), pen.In(paint).Corner(new(Tail, 0, from), Vector3.UnitY), pen.In(paint).Corner(new(Tail, 0, to), Vector3.UnitY));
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

    static void Face(Pen pen, float radius)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var eye = pen.At(side * radius * 0.33f, 0, radius * 0.24f);
            eye.In(Dark).Patch(way => radius * (0.17f + 0.07f * MathF.Abs(MathF.Sin(way))));
            eye.At(radius * 0.05f, Layer, radius * 0.08f).In(Paper).Spot(radius * 0.07f);
            pen.At(side * radius * 0.66f, 0, -radius * 0.12f).In(Pink).Spot(radius * 0.15f);
        }
        var mouth = pen.At(new(0, 0, -radius * 0.14f), turn: new(0, 180, 0));
        mouth.In(Throat).Patch(_ => radius * 0.42f, share: 0.5f);
        mouth.At(0, Layer, radius * 0.27f).In(Pink).Patch(way => radius * (0.2f - 0.08f * MathF.Abs(MathF.Sin(way))));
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

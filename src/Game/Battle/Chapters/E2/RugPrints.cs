using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E2;

/// <summary>What is printed on the rug of the nursery: a few things, each as large as a room beside a tank. All lie flat around the pen, for somebody who looks along z.</summary>
static class RugPrints
{
    /// <summary>Metres from one colour to the next that is printed upon it.</summary>
    public const float Layer = 0.0025f;

    static readonly Paint Ink = new(0x7A5234, 0), Candy = new(0xFF86AE, 0, glow: 0.1f), Banana = new(0xFFD83A, 0, glow: 0.12f), Seeds = new(0xA8683A, 0),
        Lawn = new(0x6FC454, 0, glow: 0.05f), Mown = new(0x86D264, 0, glow: 0.05f), Arrow = new(0xF59A3C, 0, glow: 0.1f),
        Paper = new(0xFFFFFF, 0, glow: 0.1f), Violet = new(0x7A48C8, 0, glow: 0.1f),
        Air = new(0x52B8F6, 0, glow: 0.15f), Mist = new(0xB4DEFA, 0, glow: 0.2f);

    /// <summary>What a cloud is made of, from its middle.</summary>
    static readonly (float X, float Z, float Radius)[] Puffs = [(-2.3f, -0.2f, 1.5f), (-0.5f, 0.8f, 2.1f), (1.7f, 0.2f, 1.8f), (0, -0.6f, 1.3f)];

    /// <summary>Whoever begins upon its star is the next to fly: rays go out from there, and dashes lead from the thrower on the left to whom he has thrown.</summary>
    public static void Throw(Pen pen)
    {
        const int Rays = 28;
        const float Side = 19.5f, Ahead = 13.5f, Behind = 6;
        for (var ray = 0; ray < Rays; ray++)
        {
            var turn = (ray + 0.5f) / Rays;
            pen.At(default, turn: new(0, -360 * turn, 0)).In(ray % 2 == 0 ? Lawn : Mown).Patch(way => Edge(way + MathF.Tau * turn), share: 1f / Rays, square: 2, around: 2 * Rays);
        }
        DrawFlight(pen.At(0, Layer, 0).In(Paper));
        var star = pen.At(new(0, Layer, 0), turn: new(0, -90, 0));
        star.In(Violet).Star(4.3f);
        star.At(0, Layer, 0).In(Paper).Star(3.6f);

        static float Edge(float way) => MathF.Min(Side / MathF.Abs(MathF.Cos(way)), (MathF.Sin(way) > 0 ? Ahead : Behind) / MathF.Abs(MathF.Sin(way)));
    }

    /// <summary>Dashes along the way that somebody has flown. It grows less steep.</summary>
    static void DrawFlight(Pen pen)
    {
        const float Length = 9.6f, Dash = 0.95f, Apart = 1.45f;
        Vector2 from = new(-4, 3.7f), over = new(-1.2f, 6.9f), to = new(4.3f, 7.4f);
        for (var at = 0f; at < Length; at += Apart)
            pen.Ribbon(at => Vector2.Lerp(Vector2.Lerp(from, over, at / Length), Vector2.Lerp(over, to, at / Length), at / Length), at, at + Dash, 0.64f, steps: 3);
    }

    /// <summary>Where acrobats begin: a drum, on a lawn that is mown in rings around it. The upper pieces come first: what they hide then costs nothing.</summary>
    public static void Drum(Pen pen)
    {
        const int Rings = 7;
        const float Ring = 2.9f, Radius = 3.4f, Rim = 0.4f;
        pen.At(0, 3 * Layer, 0).In(Banana).Round(Radius - Rim, around: 64);
        pen.At(0, 2 * Layer, 0).In(Paper).Round(Radius, around: 64);
        for (var ring = 1; ring <= Rings; ring++)
            pen.At(0, 0.2f * Layer * (Rings - ring), 0).In(ring % 2 == 0 ? Lawn : Mown).Round(Ring * (ring + 0.6f), square: 3, around: 72);
    }

    /// <summary>As wide as the picture and paler far away, with a cloud below whoever begins, through which a plane has flown. Behind him lies a bank of clouds.</summary>
    public static void Sky(Pen pen)
    {
        const float Aside = 1.5f, Width = 42, Depth = 17, Rim = 0.55f;
        pen.At(Aside, 0, 0).In(Paper).Patch(way => Edge(way, Rim), square: 3, around: 120);
        pen.At(Aside, Layer, 0).In(Air).Shaded(static (place, air) => Color.Lerp(air, Mist.Color, 0.4f * (0.5f + place.Z / Depth))).Patch(way => Edge(way, 0), square: 1.5f, around: 120);
        Bank(pen.At(0, 2 * Layer, 0.35f - 7.2f).In(Mist));
        Bank(pen.At(0, 3 * Layer, -7.2f).In(Paper));
        Loop(pen.At(new(-8.4f, 4 * Layer, -2.6f), turn: new(0, -10, 0)).In(Paper));
        Cloud(pen.At(new(0, 6 * Layer, 0), scale: 1.2f));

        // Of a rectangle with very round corners.
        static float Edge(float way, float more) =>
            MathF.Pow(MathF.Pow(MathF.Abs(MathF.Cos(way)) / (Width / 2 + more), 6) + MathF.Pow(MathF.Abs(MathF.Sin(way)) / (Depth / 2 + more), 6), -1 / 6f);
    }

    /// <summary>Clouds beside each other along x, in one piece: the shade of a wall lies smoothly on all of them. They end in the ground behind them.</summary>
    static void Bank(Pen pen)
    {
        const float Apart = 1.9f, Step = 0.2f, Foot = -1.2f;
        const int First = -7, Last = 11, Rows = 6;
        int[] before = [];
        for (var x = First * Apart - Radius(First); x < Last * Apart + Radius(Last); x += Step)
        {
            var top = Enumerable.Range(First, Last - First + 1).Max(puff => Radius(puff) * Radius(puff) - (x - Apart * puff) * (x - Apart * puff));
            int[] next = [.. from row in Enumerable.Range(0, Rows + 1) select pen.Corner(new(x, 0, float.Lerp(Foot, MathF.Sqrt(MathF.Max(0, top)), (float)row / Rows)), Vector3.UnitY)];
            for (var row = 0; before.Length > 0 && row < Rows; row++)
                pen.Quad(before[row], next[row], next[row + 1], before[row + 1]);
            before = next;
        }

        static float Radius(int puff) => 1.6f + 0.9f * Noise.Pick(puff, 3);
    }

    /// <summary>The trail of a plane that came from the left, looped the loop above the pen, and flew on to the right. It is broader where it is fresh.</summary>
    static void Loop(Pen pen)
    {
        const float Old = -5.5f, Fresh = 11; // the loop is at 0
        pen.Ribbon(Way, Old, Fresh, static at => float.Lerp(0.2f, 0.75f, (at - Old) / (Fresh - Old)), steps: 120);

        static Vector2 Way(float at) => new(1.5f * at - 7.8f * at / (1 + at * at), 6.4f / (1 + at * at));
    }

    /// <summary>With its shade below it.</summary>
    static void Cloud(Pen pen)
    {
        foreach (var (x, z, radius) in Puffs)
            pen.At(x, 0, z - 0.3f).In(Mist).Round(radius);
        foreach (var (x, z, radius) in Puffs)
            pen.At(x, Layer, z).In(Paper).Round(radius);
    }

    /// <summary>For one journey by train, of the kind that monkeys like. Who has come in tears off the left part.</summary>
    public static void Ticket(Pen pen)
    {
        const float Width = 8.2f, Depth = 3.3f, Tooth = 0.33f, Rim = 0.3f, Stub = 2.9f;
        pen.In(Paper).Sheet(Width, Depth);
        foreach (var side in new[] { -1, 1 })
            for (var tooth = -2; tooth <= 2; tooth++)
                pen.At(side * Width / 2, 0, 2 * Tooth * tooth).In(Paper).Round(Tooth);
        pen.At((Stub - Width) / 2 + Rim, Layer, 0).In(Banana).Sheet(Stub, Depth - 2 * Rim);
        pen.At(Stub / 2 + Rim, Layer, 0).In(Candy).Sheet(Width - Stub - 4 * Rim, Depth - 2 * Rim);
        for (var hole = -3; hole <= 3; hole++)
            pen.At(Stub - Width / 2 + 1.5f * Rim, Layer, 0.45f * hole).In(Arrow).Round(0.1f);
        BananaTrain(pen.At(Stub / 2 + Rim, 2 * Layer, -0.05f));
    }

    /// <summary>A banana on wheels, under steam.</summary>
    static void BananaTrain(Pen pen)
    {
        const float End = 1.75f;
        foreach (var (x, z, radius) in new[] { (0.75f, 0.95f, 0.2f), (0.35f, 1.1f, 0.27f), (-0.2f, 1.08f, 0.34f) })
            pen.At(x, 0, z).In(Paper).Round(radius);
        pen.At(0.95f, 0, 0.4f).In(Ink).Sheet(0.34f, 0.8f);
        foreach (var wheel in new[] { -0.85f, 0, 0.85f })
        {
            pen.At(wheel, 2 * Layer, Bend(wheel).Y - 0.58f).In(Ink).Round(0.34f);
            pen.At(wheel, 3 * Layer, Bend(wheel).Y - 0.58f).In(Paper).Round(0.13f);
        }
        pen.In(Ink).Ribbon(Bend, -End - 0.12f, End + 0.12f, static at => Breadth(at) + 0.16f, steps: 24);
        pen.At(0, Layer, 0).In(Banana).Ribbon(Bend, -End, End, Breadth, steps: 24);
        foreach (var window in new[] { -0.75f, 0, 0.75f })
            pen.At(window, 2 * Layer, Bend(window).Y + 0.1f).In(Paper).Round(0.19f);

        static Vector2 Bend(float at) => new(at, 0.26f * at * at - 0.3f);
        static float Breadth(float at) => 0.22f + 0.85f * MathF.Sqrt(MathF.Max(0, 1 - at * at / (End * End)));
    }

    /// <summary>Its petals are as yellow as the sun.</summary>
    public static void Sunflower(Pen pen, float radius)
    {
        const int Petals = 12;
        var heart = 0.46f * radius;
        foreach (var (layer, turn, size, paint) in new[] { (0, 0.5f, 1f, Arrow), (1, 0f, 0.97f, Banana) })
            pen.At(new(0, layer * Layer, 0), turn: new(0, 360 * turn / Petals, 0)).In(paint)
                .Shaded((place, petal) => Color.Lerp(Arrow.Color, petal, Math.Clamp((place.Length() - heart) / 1.5f, 0.2f, 1)))
                .Patch(way => size * radius * (0.7f + 0.3f * MathF.Sqrt(MathF.Abs(MathF.Cos(Petals * way / 2)))), square: 2, around: 10 * Petals);
        pen.At(0, 2 * Layer, 0).In(Ink).Round(heart);
        pen.At(0, 3 * Layer, 0).In(Seeds).Round(0.94f * heart);
        const int Around = 30;
        for (var seed = 0; seed < Around; seed++)
            pen.At(new(0, 4 * Layer, 0), turn: new(0, 360 * seed / Around, 0)).At(0, 0, (seed % 2 == 0 ? 0.87f : 0.8f) * heart).In(Ink).Round(0.11f, around: 8);
    }
}

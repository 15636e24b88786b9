namespace Game.Battle.Chapters.E8;

/// <summary>A birthday cake of two storeys, as high as a house. A slice is missing: the gap looks back, and one sees what is in it.</summary>
sealed class CakeModel : Model
{
    /// <summary>Metres: both storeys.</summary>
    public const float Radius = 4.3f, Height = 2.3f, UpperRadius = 2.8f, Top = 4, PlateRadius = Radius + 0.65f;

    /// <summary>Where a candle stands, from the middle, and where its wick is, in metres.</summary>
    public const float CandleRing = 1.45f, Wick = Top + 1.6f;

    public const int Candles = 8;

    /// <summary>How wide the gap is, in degrees.</summary>
    const float Gap = 58;

    static readonly Paint Plate = new(0xF1E4C8, 0.3f), Icing = new(0xFF6FA8, 0.2f), Cream = new(0xFFFBF2, 0.12f), Berry = new(0xD81E78, 0.4f), Sponge = new(0xE3B468, 0), Jam = new(0xB8405C, 0.3f), Flame = new(0xFFA52E, glow: 1);
    static readonly uint[] Wax = [0x8A54E8, 0xFFC62E, 0x2C94F0, 0x46BC62];

    protected override Baking Baking => Baking.Scenery;

    /// <summary>Where a candle burns.</summary>
    public static Vector3 FlameOf(int candle) => WickOf(candle) + new Vector3(0, 0.3f, 0);

    static Vector3 WickOf(int candle) => Turned(-90 + Gap / 2 + (360 - Gap) * (candle + 0.5f) / Candles, CandleRing, Wick);

    protected override void Draw(Pen pen)
    {
        DrawPlate(pen);
        DrawPart(pen, -90 + Gap / 2, 270 - Gap / 2, dabs: 17);
        for (var i = 0; i < Candles; i++)
            DrawCandle(pen, WickOf(i), i);
    }

    public static void DrawPlate(Pen pen) => pen.In(Plate).Lathe(40, (Radius + 0.4f, 0), (PlateRadius, 0.12f), (Radius, 0.09f), (0, 0.09f));

    /// <summary>Both storeys, from one cut to another: in degrees from the right, by way of ahead.</summary>
    /// <param name="dabs">Of cream, on each of them. A raspberry lies on every third of the upper one.</param>
    public static void DrawPart(Pen pen, float first, float last, int dabs)
    {
        Storey(pen, Icing, Radius, 0.09f, Height, first, last);
        Storey(pen, Icing, UpperRadius, Height, Top, first, last);
        for (var i = 0; i < dabs; i++)
        {
            var angle = float.Lerp(first, last, (i + 0.5f) / dabs);
            pen.In(Cream).Blob(Turned(angle, Radius - 0.55f, Height + 0.1f), new(0.56f, 0.46f, 0.56f), fineness: 1, dents: 0);
            pen.In(Cream).Blob(Turned(angle, UpperRadius - 0.42f, Top + 0.05f), new(0.42f, 0.36f, 0.42f), fineness: 1, dents: 0);
            if (i % 3 == 1)
                pen.In(Berry).Ball(Turned(angle, UpperRadius - 0.42f, Top + 0.5f), 0.36f, segments: 18);
        }
    }

    public static void DrawCandle(Pen pen, Vector3 wick, int number)
    {
        pen.In(Wax[number % Wax.Length]).Rod(wick with { Y = Top - 0.1f }, wick, 0.22f, segments: 16);
        pen.At(wick).In(Flame).Lathe(16, (0.03f, 0), (0.25f, 0.3f), (0.17f, 0.58f), (0, 0.9f));
    }

    static Vector3 Turned(float degrees, float away, float height) => MathF.SinCos(float.DegreesToRadians(degrees)) is var way ? new(way.Cos * away, height, way.Sin * away) : default;

    static void Storey(Pen pen, Paint icing, float radius, float from, float to, float first, float last)
    {
        const float Step = 9; // degrees
        var steps = (int)MathF.Ceiling((last - first) / Step);
        for (var i = 0; i < steps; i++)
        {
            var (left, right) = (float.Lerp(first, last, (float)i / steps), float.Lerp(first, last, (i + 1f) / steps));
            int Corner(float angle, float away, float height, bool isTop) => pen.In(icing).Corner(Turned(angle, away, height), isTop ? Vector3.UnitY : Turned(angle, 1, 0));
            var (edge, rim) = (to - 0.15f, radius - 0.15f);
            pen.Quad(Corner(left, radius, edge, false), Corner(left, radius, from, false), Corner(right, radius, from, false), Corner(right, radius, edge, false));
            pen.Quad(Corner(left, rim, to, true), Corner(left, radius, edge, false), Corner(right, radius, edge, false), Corner(right, rim, to, true));
            pen.Triangle(Corner(left, 0, to, true), Corner(left, rim, to, true), Corner(right, rim, to, true));
        }
        foreach (var angle in new[] { first, last })
        {
            var layer = (to - from - 0.15f) / 5;
            for (var i = 0; i < 5; i++)
                Cut(pen.In(i % 2 == 0 ? Sponge : i == 1 ? Jam : Cream), angle, radius - 0.12f, from + i * layer, from + (i + 1) * layer);
            Cut(pen.In(icing), angle, radius - 0.16f, to - 0.15f, to - 0.01f);
        }
    }

    /// <summary>A layer, where the knife has gone through.</summary>
    static void Cut(Pen pen, float angle, float radius, float foot, float head)
    {
        var thick = Turned(angle + 90, 0.02f, 0);
        pen.Convex(0, from height in new[] { foot, head } from away in new[] { 0, radius } from side in new[] { -1, 1 } select Turned(angle, away, height) + side * thick);
    }
}

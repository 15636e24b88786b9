namespace Game.Battle.Chapters.E8;

/// <summary>A birthday cake of seven slices on a plate, each with a candle of its own. Its origin is the middle of the plate.</summary>
sealed class SlicedCakeModel : Model
{
    public const int Slices = 7;

    /// <summary>Metres: from the middle to the rim, from the middle to where a slice begins, and how high it is.</summary>
    public const float Radius = 4.2f, Heart = 0.9f, Height = 2.2f;

    /// <summary>Degrees of a slice.</summary>
    public const float Angle = 360f / Slices;

    static readonly Paint Plate = new(0xF6FBFF, 0.55f), Blue = new(0x4C86C6, 0.5f), Sponge = new(0xE9B872, 0.02f), Jam = new(0xC22F48, 0.4f), Icing = new(0xFFF4E4, 0.25f), Pink = new(0xF49AB0, 0.3f),
        Cherry = new(0xD3263A, 0.7f), Flame = new(0xFFC23A, glow: 1);

    static readonly uint[] Wax = [0x3F8FD0, 0xF0B53C, 0x56A958, 0xB05FC0];

    protected override Baking Baking => Baking.Toy with { Reach = 1.4f };

    protected override void Draw(Pen pen)
    {
        pen.In(Plate).Lathe(48, (Radius + 0.5f, 0), (Radius + 0.8f, 0.06f), (Radius + 0.1f, 0.04f), (0, 0.04f));
        pen.In(Blue).Hoop(new(0, 0.05f, 0), Vector3.UnitY, Radius + 0.62f, 0.035f, segments: 48);
        for (var i = 0; i < Slices; i++)
            DrawSlice(pen.Piece($"slice {i}", at: default, turn: new(0, 180 + i * Angle, 0)), Wax[i % Wax.Length]);
    }

    /// <summary>It lies ahead of the middle.</summary>
    static void DrawSlice(Pen pen, uint wax)
    {
        Layer(pen.In(Sponge), 0.05f, 0.85f, 0);
        Layer(pen.In(Jam), 0.85f, 1, 0.03f);
        Layer(pen.In(Sponge), 1, 1.8f, 0);
        Layer(pen.In(Icing), 1.8f, Height, 0.06f);
        for (var i = -2; i <= 2; i++) // icing runs down outside
        {
            var way = WayAt(i / 5f);
            pen.In(Icing).Bolster(8, (way * (Radius + 0.02f) + new Vector3(0, 1.95f, 0), 0.2f), (way * (Radius + 0.05f) + new Vector3(0, 1.5f - 0.25f * (i & 1), 0), 0.15f));
            pen.In(Pink).Ball(way * (Radius - 0.35f) + new Vector3(0, Height + 0.08f, 0), 0.2f, segments: 10);
        }
        pen.In(Cherry).Ball(new(0, Height + 0.2f, Radius * 0.78f), 0.3f, segments: 14);
        var candle = new Vector3(0, Height, Radius * 0.5f);
        pen.In(new Paint(wax, 0.3f)).Rod(candle, candle + new Vector3(0, 1.1f, 0), 0.12f, segments: 10);
        pen.In(Flame).Bolster(10, (candle + new Vector3(0, 1.25f, 0), 0.12f), (candle + new Vector3(0, 1.5f, 0), 0.03f));
    }

    /// <param name="more">Metres that it stands out.</param>
    static void Layer(Pen pen, float low, float high, float more)
    {
        const int Parts = 4;
        var points = new List<Vector3>();
        for (var i = 0; i <= Parts; i++)
            points.Add(WayAt((float)i / Parts - 0.5f) * (Radius + more));
        points.Add(WayAt(-0.5f) * Heart);
        points.Add(WayAt(0.5f) * Heart);
        pen.Convex(0.04f, [.. from height in new[] { low, high } from point in points select point with { Y = height }]);
    }

    /// <param name="share">Of the slice, from -0.5 at its left side to 0.5 at its right.</param>
    static Vector3 WayAt(float share)
    {
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(share * (Angle - 1.2f)));
        return new(sine, 0, cosine);
    }
}

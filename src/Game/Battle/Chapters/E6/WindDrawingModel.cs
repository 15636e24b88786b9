using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E6;

/// <summary>Wind as one draws it, on the floor: lines of foam that lead ahead from the pen, and curl up at their ends.</summary>
sealed class WindDrawingModel : Model
{
    static readonly Paint Foam = new(0xFFFFFF, 0, glow: 0.35f), Rim = new(0x2F86CE, 0);

    /// <summary>Where each begins, in metres; degrees in which it leads to the right; metres until it curls up, and to which side.</summary>
    static readonly (float Aside, float Ahead, float Right, float Length, int Side)[] Lines = [(-1.3f, 0.5f, -38, 2.4f, -1), (0.9f, 0, 34, 5.6f, 1), (1.7f, -1, 62, 9, -1)];

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        var flat = pen.At(default, turn: new(90, 0, 0));
        foreach (var line in Lines)
        {
            Vector2[] way = [.. WayOf(new(line.Aside, line.Ahead), line.Right, line.Length, line.Side)];
            flat.At(0, 0, -0.03f).In(Foam).Line(0.62f, way);
            flat.At(0, 0, -0.02f).In(Rim).Line(1, way);
        }
    }

    static IEnumerable<Vector2> WayOf(Vector2 place, float right, float length, int side)
    {
        const float Step = 0.45f, Wide = 1.7f, Narrow = 0.75f;
        const int Curl = 18;
        var angle = float.DegreesToRadians(right);
        for (var gone = 0f; gone < length + Curl * Step; gone += Step)
        {
            yield return place;
            place += Step * new Vector2(MathF.Sin(angle), MathF.Cos(angle));
            angle += gone < length ? -side * 0.035f : side * Step / float.Lerp(Wide, Narrow, (gone - length) / (Curl * Step));
        }
    }
}

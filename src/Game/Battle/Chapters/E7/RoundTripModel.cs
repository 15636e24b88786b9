using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>The way of a shell that flew round, as a comic shows it: dashes on the ground that leave somebody backwards, sweep round him, and grow.</summary>
/// <param name="from">As x and z of the scene.</param>
/// <param name="to">The last dash begins before it.</param>
sealed class RoundTripModel(Vector2 from, Vector2 to) : Model
{
    /// <summary>Of the first and the last dash, in metres. The gaps are half as long.</summary>
    const float Shortest = 0.7f, Longest = 2.7f;

    /// <summary>How broad a dash is, as a share of its length, and its rim in metres.</summary>
    const float Breadth = 0.42f, Rim = 0.17f;

    static readonly Paint Lilac = new(0x9A78F0, 0), White = new(0xFFFFFF, 0, glow: 0.25f);

    /// <summary>What it bends towards, after its start and before its end.</summary>
    readonly Vector2 back = from + new Vector2(-12, -7.8f), round = to + new Vector2(-13, 9.5f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        const float Little = 0.01f;
        for (var part = 0f; part < 1;)
        {
            var (length, speed) = (float.Lerp(Shortest, Longest, part), Vector2.Distance(WayAt(part), WayAt(part + Little)) / Little);
            var end = part + length / speed;
            DrawDash(pen.At(0, 0.02f, 0).In(Lilac), part - Rim / speed, end + Rim / speed, Breadth * length + 2 * Rim);
            DrawDash(pen.At(0, 0.035f, 0).In(White), part, end, Breadth * length);
            part = end + length / 2 / speed;
        }
    }

    /// <summary>Round at both ends.</summary>
    void DrawDash(Pen pen, float start, float end, float breadth) =>
        pen.Ribbon(WayAt, start, end, part => breadth * MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow(2 * (part - start) / (end - start) - 1, 4))), steps: 16);

    Vector2 WayAt(float part)
    {
        return Vector2.Lerp(Bend(from, back, round), Bend(back, round, to), part);

        Vector2 Bend(Vector2 start, Vector2 middle, Vector2 end) => Vector2.Lerp(Vector2.Lerp(start, middle, part), Vector2.Lerp(middle, end, part), part);
    }
}

using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Pyramid;

/// <summary>Painted on the lower blocks: two lanes that lead around a hill. One begins where one has just come over the finishing line.</summary>
static class RaceTrack
{
    public const float Kerb = 0.3f;

    public static readonly Paint Tarmac = new(0x7C62E0, 0.05f), Line = new(0xFFF4DC, 0.05f);

    static readonly Paint Pale = new(0x9F8AF0, 0.05f), Dark = new(0x26174F, 0), Sunny = new(0xFFDC5C, 0.05f);

    /// <summary>The length of its four straights, and the radius of the bends between them at its inner edge, in metres.</summary>
    const float Straight = 9.2f, Inside = 2;

    const float Breadth = 4.4f, Outside = Inside + Breadth;

    /// <param name="pen">In the middle of the blocks.</param>
    public static void Draw(Pen pen)
    {
        const int Steps = 80;
        DrawRound(pen.In(Tarmac), (Inside + Outside) / 2, Outside - Inside, Steps);
        DrawRound(pen.At(0, 0.012f, 0).In(Pale), (Inside + Outside) / 2, 0.2f, Steps);
        foreach (var radius in new[] { Inside - Kerb / 2, Outside + Kerb / 2 })
            DrawRound(pen.In(Line), radius, Kerb, Steps);
    }

    /// <summary>A line of checks across the nearest straight, and behind it a sunny field, on which one finds one's tank at once.</summary>
    /// <param name="pen">In the middle of the blocks.</param>
    public static void DrawFinish(Pen pen)
    {
        const int Along = 2, Across = 4;
        const float Check = Breadth / Across;
        pen = pen.At(-4.4f, 0.024f, -(Straight + Inside + Outside) / 2);
        pen.At((Along * Check + Breadth) / 2, 0, 0).In(Sunny).Sheet(Breadth, Breadth, 0.55f);
        for (var x = 0; x < Along; x++)
            for (var z = 0; z < Across; z++)
                pen.At((x - (Along - 1) / 2f) * Check, 0, (z - (Across - 1) / 2f) * Check).In((x + z) % 2 == 0 ? Dark : Line).Sheet(Check, Check, 0.55f);
    }

    /// <summary>Draws a strip all around.</summary>
    /// <param name="radius">Of its bends.</param>
    static void DrawRound(Pen pen, float radius, float breadth, int steps)
    {
        var quarter = Straight + MathF.PI / 2 * radius;
        pen.Ribbon(At, 0, 4 * quarter, breadth, steps);

        Vector2 At(float metres)
        {
            var quarters = MathF.Floor(metres / quarter);
            var along = metres - quarters * quarter;
            var bend = MathF.SinCos(MathF.Max(0, along - Straight) / radius);
            var place = new Vector2(MathF.Min(along, Straight) - Straight / 2, -Straight / 2) + radius * new Vector2(bend.Sin, -bend.Cos);
            return Vector2.Transform(place, Matrix3x2.CreateRotation(quarters * MathF.PI / 2));
        }
    }
}

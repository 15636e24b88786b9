using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Pyramid;

/// <summary>Painted on the lower blocks: lanes that lead around the podium, between kerbs. Each team begins behind a starting line of its own.</summary>
static class RaceTrack
{
    public const float Kerb = 0.5f;

    public static readonly Paint Tarmac = new(0x7C62E0, 0.05f);

    static readonly Paint Line = new(0xFFF4DC, 0.05f), Dark = new(0x26174F, 0), Sunny = new(0xFFDC5C, 0.05f);

    /// <summary>Of the stones of a kerb, by turns.</summary>
    public static readonly Paint[] Stones = [new(0xFF6FA8, 0.05f), Line];

    /// <summary>The length of its four straights, and the radius of the bends between them at its inner edge, in metres.</summary>
    const float Straight = 9.2f, Inside = 2;

    const int Lanes = 4;
    const float Lane = 1.1f, Outside = Inside + Lanes * Lane;

    /// <param name="pen">In the middle of the blocks.</param>
    public static void Draw(Pen pen)
    {
        const int Steps = 80;
        DrawRound(pen.In(Tarmac), (Inside + Outside) / 2, Outside - Inside, Steps);
        for (var i = 1; i < Lanes; i++)
            DrawRound(pen.At(0, 0.012f, 0).In(Line), Inside + i * Lane, 0.12f, Steps);
        foreach (var (radius, stones) in new[] { (Inside - Kerb / 2, 24), (Outside + Kerb / 2, 40) })
            for (var i = 0; i < stones; i++)
                DrawRound(pen.In(Stones[i % 2]), radius, Kerb, steps: 4, (float)i / stones, (i + 1f) / stones);
    }

    /// <summary>A line of checks across the lanes of the nearest straight, and behind it a sunny field, on which one finds one's tank at once.</summary>
    /// <param name="pen">In the middle of the blocks.</param>
    public static void DrawStart(Pen pen)
    {
        const int Across = 2;
        const float Field = Lanes * Lane;
        pen = pen.At(-4.4f, 0.024f, -(Straight + Inside + Outside) / 2);
        var field = pen.At((Across * Lane + Field) / 2, 0, 0);
        field.In(Sunny).Sheet(Field, Field, 0.55f);
        for (var i = 1; i < Lanes; i++)
            field.At(0, 0.012f, i * Lane - Field / 2).In(Line).Sheet(Field, 0.12f);
        for (var x = 0; x < Across; x++)
            for (var z = 0; z < Lanes; z++)
                pen.At((x - (Across - 1) / 2f) * Lane, 0, (z - (Lanes - 1) / 2f) * Lane).In((x + z) % 2 == 0 ? Dark : Line).Sheet(Lane, Lane, 0.55f);
    }

    /// <summary>Draws a strip all around, or a part of it.</summary>
    /// <param name="radius">Of its bends.</param>
    /// <param name="from">Where it begins, as a share of the way around.</param>
    /// <param name="to">Where it ends.</param>
    static void DrawRound(Pen pen, float radius, float breadth, int steps, float from = 0, float to = 1)
    {
        var quarter = Straight + MathF.PI / 2 * radius;
        pen.Ribbon(At, from * 4 * quarter, to * 4 * quarter, breadth, steps);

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

using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Pyramid;

/// <summary>Painted on the lower blocks: the line where a race begins, and what the fastest snail has left in the air behind it.</summary>
static class RaceTrack
{
    static readonly Paint Dark = new(0x35206E, 0), Light = new(0xFFF8E6, 0.05f);

    /// <summary>Each with its distance from the middle one, where it begins, and its breadth at the snail, in metres.</summary>
    static readonly (Paint Paint, float Aside, float Start, float Breadth)[] Stripes =
        [(new(0xFFC93C, 0.05f), 1.15f, -5.6f, 1.1f), (new(0xFFF4DC, 0.05f), 0, -7.6f, 1.1f), (new(0xFF7FB4, 0.05f), -1.15f, -6.4f, 1.1f)];

    /// <summary>Where they end, below the snail.</summary>
    const float End = 1.5f;

    /// <param name="pen">Below the tail of the snail, which rides along x.</param>
    public static void Draw(Pen pen)
    {
        DrawLine(pen.At(-10, 0, -0.2f));
        foreach (var (paint, aside, start, breadth) in Stripes)
            pen.At(0, 0.03f, aside).In(paint).Ribbon(static at => new(at, 0), start, End, at => breadth * MathF.Pow((at - start) / (End - start), 0.6f), steps: 30);
    }

    /// <summary>With checks, across the way.</summary>
    static void DrawLine(Pen pen)
    {
        const int Across = 2, Along = 5;
        const float Check = 1.25f;
        for (var x = 0; x < Across; x++)
            for (var z = 0; z < Along; z++)
                pen.At((x - (Across - 1) / 2f) * Check, 0, (z - (Along - 1) / 2f) * Check).In((x + z) % 2 == 0 ? Dark : Light).Sheet(Check, Check, 0.63f);
    }
}

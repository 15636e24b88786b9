using Game.Combat.Paints;

namespace Game.Battle.Chapters.E5;

/// <summary>One drives through it. Behind it lies the roller, and what has run off it.</summary>
sealed class PaintTrayModel : Model
{
    /// <summary>Metres.</summary>
    public static readonly Vector3 Roller = new(0.2f, 0, 3), RollerSize = new(3.2f, 1, 1);

    const float Width = 3.8f, Length = 4, Rim = 0.14f;

    static readonly Paint Plastic = new(0xEFE7D6, 0.25f), Rib = new(0xD3CAB8, 0.2f), Wet = new(TeamColors.Own, 0.55f), Fleece = new(TeamColors.Own * 0.9f, 0.05f), Steel = new(0xB9C0C8, 0.55f), Grip = new(0xC4702E, 0.3f);

    protected override void Draw(Pen pen)
    {
        pen.In(Plastic).Box(0, 0.02f, 0, Width, 0.04f, Length, 0.01f);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(Plastic).Box(side * (Width - Rim) / 2, 0.09f, 0, Rim, 0.18f, Length, 0.05f);
            pen.In(Plastic).Box(0, 0.09f, side * (Length - Rim) / 2, Width, 0.18f, Rim, 0.05f);
        }
        for (var i = 0; i < 5; i++)
            foreach (var side in new[] { -1, 1 })
                pen.At(new(side * 0.8f, 0.05f, 0.9f + i * 0.2f), turn: new(0, side * 14, 0)).In(Rib).Box(0, 0, 0, 1.5f, 0.05f, 0.07f, 0.01f);
        pen.Piece("paint", at: new(0, 0.05f, -0.35f)).In(Wet).Plate(PuddleModel.Outline(new(1.72f, 1.5f), seed: 1), 0, 0.05f, 0.02f);
        foreach (var (x, z, size) in new[] { (-2.5f, -0.9f, 0.42f), (-2.9f, -1.6f, 0.2f), (0.5f, -2.6f, 0.34f), (1.2f, -2.9f, 0.16f), (2.4f, 0.8f, 0.3f), (-1.9f, 2.4f, 0.3f) })
            pen.At(x, 0, z).In(Wet).Plate(PuddleModel.Outline(new(size), seed: (int)(x * 10)), 0, 0.02f, 0.008f);
        DrawRoller(pen.At(Roller));
    }

    /// <summary>It has come from the right, and left a broad track.</summary>
    static void DrawRoller(Pen pen)
    {
        const float Radius = 0.45f, Half = 1.3f;
        for (var i = 0; i < 13; i++)
        {
            var length = 2 + 1.2f * Noise.Smooth(new(i * 0.5f, 0, 3)) + 0.3f * Noise.Pick(i, 3);
            pen.In(Wet).Box((i - 6) * 0.2f, 0.01f, length / 2, 0.21f, 0.012f, length, 0);
        }
        var roll = pen.Along(new(-Half, Radius, 0), Vector3.UnitX);
        roll.In(Fleece).Lathe(22, static (angle, height) => 1 + 0.03f * MathF.Sin(angle * 5 + height * 9), (0, 0), (Radius - 0.06f, 0), (Radius, 0.06f), (Radius, Half), (Radius, 2 * Half - 0.06f), (Radius - 0.06f, 2 * Half), (0, 2 * Half));
        pen.In(Steel).Tube(0.07f, new(Half, Radius, 0), new(Half + 0.3f, Radius, 0), new(Half + 0.35f, Radius, 0.6f), new(0.4f, 0.5f, 1), new(0.2f, 0.35f, 1.6f));
        pen.Along(new(0.2f, 0.32f, 1.5f), new(-0.12f, 0, 1)).In(Grip).Lathe(14, (0, 0), (0.2f, 0.05f), (0.26f, 0.5f), (0.2f, 1.2f), (0.27f, 1.9f), (0, 2));
    }
}

using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

partial class MoonModel
{
    static readonly (Paint Skin, Paint Hole, Paint Depth) Butter = (new(0xFFCE44, 0.15f, glow: 0.16f), new(0xF0A02A, 0), new(0xC8701C, 0)),
        Lilac = (new(0xD2A2FF, 0.1f, glow: 0.1f), new(0xB67EEC, 0), new(0x9C62D8, 0));

    /// <summary>Whether the pieces of cheese are as violet as the moon: where there is much else to see, they are not to draw one's eyes.</summary>
    public bool IsQuiet { get; init; }

    void DrawLoaf(Pen pen, Vector3 size)
    {
        const float Apart = 2;
        pen.In((IsQuiet ? Lilac : Butter).Skin).Cushion(size - new Vector3(0.1f, 0, 0.1f), 0.3f);
        var count = Math.Max(2, (int)(size.X / Apart));
        for (var i = 0; i < count; i++)
        {
            var (along, isLarge) = (((i + 0.5f) / count - 0.5f) * (size.X - 0.4f), i % 2 == 0);
            DrawHole(pen.At(along, size.Y + 0.015f, isLarge ? 0.3f : -0.5f), isLarge ? 0.66f : 0.36f);
            DrawHole(pen.At(new(along, size.Y * (isLarge ? 0.36f : 0.58f), 0.035f - size.Z / 2), turn: new(-90, 0, 0)), isLarge ? 0.3f : 0.44f);
        }
    }

    /// <summary>Flat, and deep on the near side, where one doesn't see its wall.</summary>
    void DrawHole(Pen pen, float radius)
    {
        var (_, hole, depth) = IsQuiet ? Lilac : Butter;
        pen.In(hole).Lathe(22, (radius, 0), (0, 0));
        pen.At(0, 0.012f, -0.16f * radius).In(depth).Lathe(22, (0.78f * radius, 0), (0, 0));
    }
}

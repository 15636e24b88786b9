using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

partial class MoonModel
{
    static readonly Paint Butter = new(0xFFCE44, 0.15f, glow: 0.16f), Hole = new(0xF0A02A, 0), Depth = new(0xC8701C, 0);

    static void DrawLoaf(Pen pen, Vector3 size)
    {
        const float Apart = 2;
        pen.In(Butter).Cushion(size - new Vector3(0.1f, 0, 0.1f), 0.3f);
        var count = Math.Max(2, (int)(size.X / Apart));
        for (var i = 0; i < count; i++)
        {
            var (along, isLarge) = (((i + 0.5f) / count - 0.5f) * (size.X - 0.4f), i % 2 == 0);
            DrawHole(pen.At(along, size.Y + 0.015f, isLarge ? 0.3f : -0.5f), isLarge ? 0.66f : 0.36f);
            DrawHole(pen.At(new(along, size.Y * (isLarge ? 0.36f : 0.58f), 0.035f - size.Z / 2), turn: new(-90, 0, 0)), isLarge ? 0.3f : 0.44f);
        }
    }

    /// <summary>Flat, and deep on the near side, where one doesn't see its wall.</summary>
    static void DrawHole(Pen pen, float radius)
    {
        pen.In(Hole).Lathe(22, (radius, 0), (0, 0));
        pen.At(0, 0.012f, -0.16f * radius).In(Depth).Lathe(22, (0.78f * radius, 0), (0, 0));
    }
}

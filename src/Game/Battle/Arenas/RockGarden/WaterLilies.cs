using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.RockGarden;

/// <summary>What blooms in a pond of sand.</summary>
static class WaterLilies
{
    const int Petals = 8;

    static readonly Color Root = Color.Hex(0xFFC4E4), Rim = Color.Hex(0xFF3F9E);
    static readonly Paint Pink = new(Rim, 0.1f, Glow: 0.2f), Cup = new(0x58B848, 0.1f), Gold = new(0xFFC62E, 0.15f, glow: 0.25f);

    /// <summary>An open one, eight metres wide and as high as a wall, that stands on the pen's place. Its lowest petals lie on the water, and one drives over them.</summary>
    public static void WaterLily(this Pen pen)
    {
        DrawFloating(pen.At(0, 0.1f, 0));
        pen.In(Cup).Lathe(32, (2.4f, 0), (2.9f, 0.6f), (2.6f, 1.2f), (0, 1.2f));
        for (var i = 0; i < Petals; i++)
        {
            DrawPetal(pen.At(default, turn: new(0, 360f * i / Petals, 0)).At(new(0, 1, 0.9f), turn: new(72, 0, 0)), length: 3.4f);
            DrawPetal(pen.At(default, turn: new(0, 360f * (i + 0.5f) / Petals, 0)).At(new(0, 1.25f, 0.6f), turn: new(56, 0, 0)), length: 2.7f);
        }
        pen.In(Gold).Lathe(24, (0.9f, 1), (1.25f, 2), (1.1f, 2.2f), (0, 2.25f));
    }

    static void DrawFloating(Pen pen)
    {
        pen.In(Pink).Shaded(static (place, _) => Color.Lerp(Rim, Root, 0.8f * (1 - Aside(MathF.Atan2(place.Z, place.X))) * Math.Clamp(1.6f - 0.25f * place.Length(), 0, 1)))
            .Patch(static angle => 3.7f + 1.7f * (1 - MathF.Pow(Aside(angle), 1.7f)), square: 0.6f, around: 12 * Petals);

        // 0 in the middle of a petal, 1 between two.
        static float Aside(float angle) => MathF.Abs(2 * (angle / MathF.Tau * Petals - MathF.Floor(angle / MathF.Tau * Petals)) - 1);
    }

    /// <param name="pen">At its root; it grows upwards.</param>
    static void DrawPetal(Pen pen, float length) =>
        pen.At(Matrix4x4.CreateScale(length, length, 0.28f * length)).In(Pink).Shaded(static (place, _) => Color.Lerp(Root, Rim, Math.Clamp(place.Y * 1.25f - 0.1f, 0, 1)))
            .Lathe(16, (0.12f, 0), (0.27f, 0.2f), (0.37f, 0.45f), (0.34f, 0.65f), (0.2f, 0.85f), (0.07f, 0.97f), (0, 1));
}

using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>Lamplight on the moon.</summary>
static class Spotlights
{
    /// <summary>Metres: how high it lies, above what mice have dug, and how far one colour lies above another.</summary>
    const float Height = 0.015f, Layer = 0.006f;

    /// <summary>The breadth of its rim, in metres.</summary>
    const float Edge = 0.4f;

    static readonly Paint Rim = new(0xFFF8D4, 0.05f, glow: 0.3f), Light = new(0xFFD050, 0.05f, glow: 0.2f);

    /// <summary>A round patch of it around the pen, with a clear rim.</summary>
    /// <param name="radius">In metres.</param>
    /// <returns>A pen for what is drawn on it.</returns>
    public static Pen Spotlight(this Pen pen, float radius)
    {
        pen = pen.At(0, Height, 0);
        pen.In(Rim).Lathe(96, (radius, 0), (radius - 2 * Edge, 0));
        pen.At(0, Layer, 0).In(Light).Round(radius - Edge, square: 0.7f, around: 96); // fine enough for the shadows of those who stand beside it
        return pen.At(0, 2 * Layer, 0);
    }
}

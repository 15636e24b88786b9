/*
 * Frames the rectangle with four strips that fade inwards from the given colour to the same colour
 * without opacity.
 */
namespace Game.Battle.Screens;

/// <summary>Darkens the edges of the screen, and leaves its middle free.</summary>
sealed class Vignette(Color color) : Graphic
{
    protected override void Paint(Brush brush)
    {
        var (area, none) = (Rect.Area, color.Fade(0));
        // Of 1000 by 500 units, the side strips take 340 each and the others 210, so 320 by 80
        // stay free.
        var (wide, high) = (area.Size.X * 0.34f, area.Size.Y * 0.42f);
        var (upperLeft, lowerRight) = (new Vector2(area.Min.X, area.Max.Y), new Vector2(area.Max.X, area.Min.Y));
        // Outer corners come first, to match the order of the two colours.
        brush.Quad(area.Min, upperLeft, upperLeft + new Vector2(wide, 0), area.Min + new Vector2(wide, 0), color, none);
        brush.Quad(lowerRight, area.Max, area.Max - new Vector2(wide, 0), lowerRight - new Vector2(wide, 0), color, none);
        brush.Quad(upperLeft, area.Max, area.Max - new Vector2(0, high), upperLeft - new Vector2(0, high), color, none);
        brush.Quad(area.Min, lowerRight, lowerRight + new Vector2(0, high), area.Min + new Vector2(0, high), color, none);
    }
}

/*
 * Draws a flat green field and five simple houses as a backdrop, with the top of the ground at
 * height 0 so that House can build upwards from there.
 */
namespace Game.DevTools.Gallery.Exhibits;

/// <summary>A piece of a toy battlefield, to lay a HUD over.</summary>
public sealed class HudStage : Model
{
    protected override Baking Baking => Baking.Scenery;

    protected override void Draw(Pen pen)
    {
        pen.In(0x86B85A).Box(0, -0.5f, 20, 80, 1, 60);
        House(pen, -7.5f, 9, 2, 0xE58A5C);
        House(pen, 7, 6.5f, 1.6f, 0xF0C766);
        House(pen, 8, 13, 3, 0xF2DFC0);
        House(pen, -3, 16, 2.3f, 0xF2DFC0);
        House(pen, 3, 18, 3.3f, 0xE58A5C);
    }

    /// <summary>
    /// The height is also the width and depth. At 2, the walls are a cube of 2 and the roof is 2.4
    /// wide, from 2 to 2.3.
    /// </summary>
    static void House(Pen pen, float x, float z, float height, uint color)
    {
        pen.In(color).Box(x, height / 2, z, height, height, height);
        pen.In(0xD95F4E).Box(x, height + 0.15f, z, height + 0.4f, 0.3f, height + 0.4f);
    }
}

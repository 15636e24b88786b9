/*
 * Builds a chequered meadow with five houses out of plain boxes.
 */
namespace Game.DevTools.Gallery;

/// <summary>A piece of a toy battlefield, to lay a HUD over.</summary>
public sealed class HudStage : Model
{
    protected override Baking Baking => Baking.Scenery;

    protected override void Draw(Pen pen)
    {
        pen.In(0x86B85A).Box(0, -0.5f, 20, 80, 1, 60);
        // Eight columns by five rows; even rows get the even columns, odd rows the odd ones. The
        // tiles rise 0.02 above the ground, whose top is at 0.
        for (var i = 0; i < 40; i++)
            if (i % 2 == i / 8 % 2)
                pen.In(0x8FC162).Box(i % 8 * 6 - 21, 0.01f, i / 8 * 6 + 2, 6, 0.02f, 6);
        House(pen, -11, 14, 3, 0xE58A5C);
        House(pen, 10.5f, 10, 2.4f, 0xF0C766);
        House(pen, 12, 20, 4.5f, 0xF2DFC0);
        House(pen, -5, 25, 3.5f, 0xF2DFC0);
        House(pen, 4, 28, 5, 0xE58A5C);
    }

    /// <summary>
    /// A cube with a roof that juts out 0.2 on each side.
    /// </summary>
    static void House(Pen pen, float x, float z, float height, uint color)
    {
        pen.In(color).Box(x, height / 2, z, height, height, height);
        pen.In(0xD95F4E).Box(x, height + 0.15f, z, height + 0.4f, 0.3f, height + 0.4f);
    }
}

/*
 * Draws the box and its lid, then the cross, clasps and handle on them, and last the spanner in a
 * tilted frame of its own.
 */
namespace Game.Battlefield.Props;

/// <summary>A green tin box with a white cross on its lid, and a spanner that sticks out.</summary>
public sealed class ToolboxModel : Model
{
    static readonly Paint Tin = new(0x3FA65A, 0.4f), Lid = new(0x4FC06C, 0.4f), White = new(0xFFF8EA, 0.2f), Steel = new(0xB9C0C8, 0.6f),
        Brass = new(0xF3C24B, 0.55f);

    protected override void Draw(Pen pen)
    {
        pen.In(Tin).Box(0, 0.25f, 0, 1, 0.5f, 0.66f, 0.05f);
        pen.In(Lid).Box(0, 0.56f, 0, 1.06f, 0.16f, 0.72f, 0.05f);
        pen.In(White).Box(0, 0.645f, 0, 0.42f, 0.03f, 0.14f, 0.01f);
        // A thousandth thicker than the other bar, so that their tops do not share one plane and
        // flicker where they cross.
        pen.In(White).Box(0, 0.645f, 0, 0.14f, 0.031f, 0.42f, 0.01f);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(Brass).Box(side * 0.3f, 0.46f, -0.36f, 0.12f, 0.16f, 0.05f, 0.02f);
            pen.In(Steel).Rod(new(side * 0.22f, 0.6f, 0.3f), new(side * 0.22f, 0.82f, 0.3f), 0.03f);
        }
        pen.In(Steel).Rod(new(-0.24f, 0.82f, 0.3f), new(0.24f, 0.82f, 0.3f), 0.04f);
        // The frame starts at height 0.62, inside the lid, which hides the lower end of the
        // spanner.
        var spanner = pen.At(new(0.36f, 0.62f, -0.1f), turn: new(0, 20, -28));
        spanner.In(Steel).Box(0, 0.3f, 0, 0.09f, 0.6f, 0.05f, 0.02f);
        // The jaws leave a gap of 0.1, and their outer sides end flush with the crosspiece, at
        // 0.12.
        foreach (var side in new[] { -1, 1 })
            spanner.In(Steel).Box(side * 0.085f, 0.66f, 0, 0.07f, 0.2f, 0.06f, 0.02f);
        spanner.In(Steel).Box(0, 0.59f, 0, 0.24f, 0.09f, 0.06f, 0.02f);
    }
}

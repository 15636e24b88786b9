/*
 * Draws a duck from flat overlapping plates, with wing, eye and glint on raised pens so that they
 * cover what lies below, and ends with a measure along its length.
 */
using Game.Battle.Arenas.Workbench;

namespace Game.Battle.Chapters.E5;

/// <summary>Somebody has measured a rubber duck.</summary>
sealed class DuckPlanModel() : BlueprintModel(width: 10.2f, depth: 8.4f)
{
    static readonly Paint Wing = new(0xF2A02C, 0, glow: 0.25f);

    protected override void DrawPlan(Pen pen)
    {
        pen = pen.At(-0.3f, 0, 0.4f);
        var above = pen.At(0, 0.012f, 0);
        pen.In(Yellow).Plate(Ellipse(new(-0.2f, -0.7f), new(2.9f, 1.6f)), 0, 0.005f, 0);
        pen.In(Yellow).Plate([new(-3.6f, 1.1f), new(-3, -1), new(-1, 0.7f)], 0, 0.005f, 0);
        DrawDisc(pen.In(Yellow), new(1.4f, 1.5f), 1.45f);
        pen.In(Red).Plate([new(2.6f, 2), new(4.2f, 1.4f), new(2.6f, 0.8f)], 0, 0.01f, 0);
        above.In(Wing).Plate(Ellipse(new(-0.7f, -0.6f), new(1.4f, 0.7f)), 0, 0.005f, 0);
        DrawDisc(above.In(Blue), new(1.8f, 1.9f), 0.42f);
        DrawDisc(above.At(0, 0.012f, 0).In(Chalk), new(1.92f, 2.03f), 0.16f);
        // The measure runs from the tip of the tail at -3.6 to that of the beak at 4.2, so it must
        // move with them.
        DrawMeasure(pen.In(Chalk), -3.6f, 4.2f, -3.4f);
    }
}

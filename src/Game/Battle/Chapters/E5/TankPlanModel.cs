/*
 * Draws a tank from its side as flat shapes on a blueprint, in the x-z plane, with its gun to the
 * right. Chalk shapes come first, and what must show on top of them uses a pen raised by 0.012.
 */
using Game.Battle.Arenas.Workbench;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E5;

/// <summary>What the factory builds, and what it saves on: the gun is only taped on.</summary>
sealed class TankPlanModel() : BlueprintModel(width: 14.4f, depth: 9.6f)
{
    protected override void DrawPlan(Pen pen)
    {
        pen = pen.At(-1.1f, 0, -0.1f);
        var above = pen.At(0, 0.012f, 0);
        pen.In(Chalk).Box(0, 0, -2.1f, 6, 0.01f, 2.4f, 0);
        for (var x = -3; x <= 3; x += 2)
        {
            // The outer discs have half the height of the track's box as radius, 1.2, and are
            // centred on its ends at -3 and 3, so they round it off.
            if (Math.Abs(x) == 3)
                DrawDisc(pen.In(Chalk), new(x, -2.1f), 1.2f);
            DrawDisc(above.In(Blue), new(x, -2.1f), 0.8f);
        }
        pen.In(Chalk).Plate([new(-3.9f, -0.7f), new(3.9f, -0.7f), new(3, 0.7f), new(-3.4f, 0.7f)], 0, 0.005f, 0);
        // Keeps the upper half; the limit is a little below the middle, 0.9, so that rounding does
        // not drop points level with it.
        pen.In(Chalk).Plate([.. Ellipse(new(-0.4f, 0.9f), new(2.3f)).Where(static point => point.Y >= 0.89f)], 0, 0.005f, 0);
        foreach (var x in new[] { -0.7f, 0.7f })
        {
            DrawDisc(above.In(Blue), new(x, 1.9f), 0.55f);
            DrawDisc(above.At(0, 0.012f, 0).In(Chalk), new(x + 0.15f, 2.1f), 0.2f);
        }
        pen.In(Chalk).Box(4.4f, 0, 1.7f, 4.4f, 0.01f, 0.9f, 0);
        pen.In(Chalk).Box(6.8f, 0, 1.7f, 0.9f, 0.01f, 1.5f, 0);
        foreach (var side in new[] { -1, 1 })
        {
            // The two strips cross at (2.2, 1.7), where the barrel begins: it does not touch the
            // dome, which ends at about x 1.76 there.
            above.In(Yellow).Line(new(1.3f, 0, 1.7f - side * 0.9f), new(3.1f, 0, 1.7f + side * 0.9f), 0.6f);
            DrawDisc(pen.In(Red), new(-5, 0.1f + side * 0.65f), 0.65f);
            DrawDisc(above.In(Blue), new(-5, 0.1f + side * 0.65f), 0.28f);
        }
        pen.In(Red).Line(new(-4.6f, 0, 0.1f), new(-3.9f, 0, 0.1f), 0.35f);
        pen.At(new(5.4f, 0, 3.4f), turn: new(90, 0, 0)).In(Yellow).Write("TAPE", height: 1.1f, stroke: 0.24f);
        DrawMeasure(pen.In(Chalk), -4.2f, 7.1f, -4);
    }
}

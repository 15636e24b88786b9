/*
 * Draws a plan from flat shapes: the keg's outline, four bands across it, a disc, a flame, and a
 * curved line that ends at a star. Each shape that overlaps another is drawn at a greater height
 * through Above, so the two do not share a plane.
 */
using Game.Battle.Arenas.Workbench;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E5;

/// <summary>How an iron keg works: somebody lights it.</summary>
sealed class KegPlanModel() : BlueprintModel(width: 9.6f, depth: 9)
{
    static readonly Paint Iron = new(0x9FB4CC, 0, glow: 0.25f);

    protected override void DrawPlan(Pen pen)
    {
        const float High = 5.2f;
        pen = pen.At(0.5f, 0, -0.9f);
        // One side runs from z = -1 to 1 and the other back, so the outline closes without
        // crossing itself.
        pen.In(Iron).Plate([.. from side in new[] { 1, -1 } from i in Enumerable.Range(0, 13) let z = side * (i / 6f - 1) select new Vector2(side * Half(z), z * High / 2)], 0, 0.005f, 0);
        foreach (var z in new[] { -0.86f, -0.5f, 0.5f, 0.86f })
            Above(1).In(Yellow).Box(0, 0, z * High / 2, 2 * Half(z) + 0.3f, 0.005f, 0.42f, 0);
        DrawDisc(Above(2).In(Chalk), default, 1.15f);
        Above(3).In(Red).Plate(KegModel.FlameOf(1.2f), 0, 0.005f, 0);
        pen.In(Chalk).Lines(0.24f, new(0.3f, 0, 2.6f), new(0.2f, 0, 3.2f), new(-0.3f, 0, 3.7f), new(-1, 0, 3.9f), new(-1.7f, 0, 3.8f), new(-2.5f, 0, 3.4f));
        Above(1).At(-2.9f, 0, 3.3f).In(Yellow).Star(1.5f);
        DrawDisc(Above(2).In(Chalk), new(-2.9f, 3.3f), 0.35f);

        Pen Above(int layers) => pen.At(0, 0.012f * layers, 0);
        // Half the width at z from -1 to 1: 2.8 in the middle, 2 at both ends.
        static float Half(float z) => 2.8f - 0.8f * z * z;
    }
}

/*
 * Draws a flat plan of three tanks lined up on a strip of tape that runs out from a round yellow
 * face, with a chalk arrow leading back to it; each helper gets a pen already moved to its place.
 */
using Game.Battle.Arenas.Workbench;

namespace Game.Battle.Chapters.E5;

/// <summary>Somebody has planned what happens to whoever lines up behind a tape.</summary>
sealed class TapePlanModel() : BlueprintModel(width: 9.4f, depth: 6.8f)
{
    protected override void DrawPlan(Pen pen)
    {
        pen = pen.At(new(0.1f, 0, 0), scale: 0.95f);
        pen.In(Yellow).Box(0.9f, 0, -0.1f, 6.4f, 0.005f, 0.5f, 0);
        // The strip runs from x = -2.3 to 4.1 and so begins under the face, which is lifted by
        // 0.012 to cover it.
        DrawFace(pen.At(-2.9f, 0.012f, 0.3f));
        for (var i = 0; i < 3; i++)
            DrawTank(pen.At(-0.1f + 1.75f * i, 0, 1.3f).In(Red));
        pen.In(Chalk).Lines(0.26f, new(3.8f, 0, -1.1f), new(3.2f, 0, -1.9f), new(2, 0, -2.2f), new(-1.2f, 0, -2.2f));
        pen.In(Chalk).Lines(0.26f, new(-0.4f, 0, -1.5f), new(-1.2f, 0, -2.2f), new(-0.4f, 0, -2.9f));
    }

    static void DrawFace(Pen pen)
    {
        DrawDisc(pen.In(Yellow), default, 1.5f);
        foreach (var side in new[] { -0.55f, 0.55f })
        {
            DrawDisc(pen.At(0, 0.012f, 0).In(Chalk), new(side, 0.6f), 0.5f);
            // The shift of 0.12 is the same on both sides, not mirrored, so both pupils turn
            // towards the tanks.
            DrawDisc(pen.At(0, 0.024f, 0).In(Blue), new(side + 0.12f, 0.55f), 0.24f);
        }
        DrawDisc(pen.At(0, 0.036f, 0).In(Red), new(0, -0.1f), 0.42f);
        pen.At(0, 0.012f, 0).In(Blue).Lines(0.16f, new(-0.8f, 0, -0.5f), new(-0.4f, 0, -0.9f), new(0.4f, 0, -0.9f), new(0.8f, 0, -0.5f));
    }

    /// <summary>From its side.</summary>
    static void DrawTank(Pen pen)
    {
        pen.Plate([new(-0.7f, 0.1f), new(-0.45f, -0.3f), new(0.45f, -0.3f), new(0.7f, 0.1f), new(0.6f, 0.35f), new(-0.6f, 0.35f)], 0, 0.005f, 0);
        pen.Box(0.05f, 0, 0.55f, 0.7f, 0.005f, 0.5f, 0);
        // Reaches from -0.8 to -0.2, so the gun overlaps the turret and points at the face.
        pen.Box(-0.5f, 0, 0.6f, 0.6f, 0.005f, 0.16f, 0);
    }
}

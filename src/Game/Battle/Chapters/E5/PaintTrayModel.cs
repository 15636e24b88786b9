/*
 * Builds a shallow tray with its pool of paint, ribs at the +z end and a few splashes on the floor
 * around it. The outlines of pool and splashes come from PuddleModel.
 */
using Game.Battlefield.Scenery;
using Game.Combat.Paints;

namespace Game.Battle.Chapters.E5;

/// <summary>One drives through it.</summary>
sealed class PaintTrayModel : Model
{
    const float Width = 3.8f, Length = 4, Rim = 0.14f;

    static readonly Paint Plastic = new(0xFFFFFF, 0.3f, glow: 0.2f), Rib = new(0xD3DCE6, 0.2f), Wet = new(TeamColors.Own, 0.55f);

    protected override void Draw(Pen pen)
    {
        pen.In(Plastic).Box(0, 0.02f, 0, Width, 0.04f, Length, 0.01f);
        foreach (var side in new[] { -1, 1 })
        {
            // Half of Width - Rim is 1.83, and half a rim more gives 1.9, so the walls end flush
            // with the floor plate.
            pen.In(Plastic).Box(side * (Width - Rim) / 2, 0.09f, 0, Rim, 0.18f, Length, 0.05f);
            pen.In(Plastic).Box(0, 0.09f, side * (Length - Rim) / 2, Width, 0.18f, Rim, 0.05f);
        }
        for (var i = 0; i < 5; i++)
            foreach (var side in new[] { -1, 1 })
                pen.At(new(side * 0.8f, 0.06f, 0.9f + i * 0.2f), turn: new(0, side * 14, 0)).In(Rib).Sheet(1.5f, 0.07f);
        // At full size it reaches z = -0.35 - 1.5 = -1.85, just short of the wall's inner face at
        // -1.86.
        pen.Piece("paint", at: new(0, 0.05f, -0.35f)).In(Wet).Plate(PuddleModel.Outline(new(1.72f, 1.5f), seed: 1), 0, 0.05f, 0.02f);
        foreach (var (x, z, size) in new[] { (-2.5f, -0.9f, 0.42f), (-2.9f, -1.6f, 0.2f), (2.4f, 0.8f, 0.3f) })
            pen.At(x, 0, z).In(Wet).Plate(PuddleModel.Outline(new(size), seed: (int)(x * 10)), 0, 0.02f, 0.008f);
    }
}

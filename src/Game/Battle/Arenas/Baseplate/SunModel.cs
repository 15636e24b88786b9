/*
 * Draws a yellow sun with twelve rays, and lays a face 0.012 above it, given half a turn about y.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Baseplate;

/// <summary>Printed where the roads meet.</summary>
sealed class SunModel : Model
{
    static readonly Paint Yellow = new(0xF6C443, 0.1f), Ink = new(0x6A4A3A, 0.1f), Blush = new(0xF09468, 0.1f);

    protected override Baking Baking => Baking.None;

    protected override void Draw(Pen pen)
    {
        // The radius swings between 2.4 and 3.1, with 96 / 12 = 8 steps for each ray.
        pen.In(Yellow).Patch(static angle => 2.75f + 0.35f * MathF.Cos(angle * 12), square: 3, around: 96);
        pen.At(new(0, 0.012f, 0), turn: new(0, 180, 0)).Face(1.7f, Ink, Blush, isAsleep: false); // it looks ahead
    }
}

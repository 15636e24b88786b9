/*
 * Draws a straight tongue along x, with its arrows in a separate piece named "slats".
 */
using Game.Devices.Belts;

namespace Game.Battle.Chapters.E5;

sealed class TongueModel : BeltModel
{
    static readonly Paint Arrow = new(0xFFF4F0, 0.1f, glow: 0.3f);

    protected override void Draw(Pen pen)
    {
        pen.Lick(1, static share => (new((share - 0.5f) * Size, 0, 0), Vector3.UnitZ));
        var arrows = pen.Piece("slats", at: new(0, 0.04f, 0), baking: Baking.None);
        // Arrows sit in the middle of each pitch, so their spacing runs on into the next piece.
        for (var i = 0; i < Size / Pitch; i++)
            DrawArrow(arrows.In(Arrow).At((i + 0.5f) * Pitch - Size / 2, 0, 0));
    }
}

/*
 * Bends the tongue a quarter turn around one corner of its square, from the middle of the -x side
 * to the middle of the +z side.
 */
using Game.Devices.Belts;

namespace Game.Battle.Chapters.E5;

/// <summary>It bends as <see cref="BeltCornerModel"/> does.</summary>
sealed class TongueCornerModel : BeltModel
{
    protected override void Draw(Pen pen)
    {
        var centre = new Vector3(-Size / 2, 0, Size / 2);
        pen.Lick(8, share => MathF.SinCos(share * MathF.PI / 2) is var turn ? (centre + Size / 2 * new Vector3(turn.Sin, 0, -turn.Cos), new(-turn.Sin, 0, turn.Cos)) : default);
        pen.Mark("slats", at: centre);
    }
}

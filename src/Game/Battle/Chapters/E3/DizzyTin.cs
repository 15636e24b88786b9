/*
 * Makes a prop of the fallen tin and keeps its stars and eyes moving, by the names the model gives
 * those pieces.
 */
using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E3;

/// <summary>One of the tins that stood in a row. Now it lies, and sees stars.</summary>
[Resource("Props/DizzyTin")]
sealed class DizzyTin : Belonging<DizzyTinModel>
{
    /// <summary>
    /// Eyes turn linearly through a full 360, which looks like 0, so neither a stop nor a jump
    /// shows where the loop closes.
    /// </summary>
    static readonly Clip SeeingStars = new Clip("seeing stars") { IsEndless = true }
        .Turn(DizzyTinModel.Stars, [(0, new(0, 0, -9)), (1.5f, new(0, 0, 9)), (3, new(0, 0, -9))])
        .Turn(DizzyTinModel.RightEye, [(0, default), (3, new(0, 360, 0))], Ease.Linear)
        .Turn(DizzyTinModel.LeftEye, [(0, default), (3, new(0, 360, 0))], Ease.Linear);

    protected override Vector3 Size => DizzyTinModel.Size;
    protected override SceneObject[] BlindSpots => [BlindSpot.Build(at: new(4.6f, 0.5f), size: new(2.5f, 5))];
    protected override Clip Habit => SeeingStars;
}

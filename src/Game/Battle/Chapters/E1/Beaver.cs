/*
 * Sets up the beaver of BeaverModel as a living prop whose habit is an endless clip that turns two
 * pieces of the model.
 */
using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E1;

/// <summary>It has tasted the <see cref="GnawedChair"/>, and tells what one can do with wooden legs.</summary>
[Resource("Props/Beaver")]
sealed class Beaver : Belonging<BeaverModel>
{
    /// <summary>
    /// Both tracks end at 2 in the pose they start from, so the loop has no jump; the tail swings
    /// only after the head has rested.
    /// </summary>
    static readonly Clip Gnawing = new Clip("gnawing") { IsEndless = true }
        .Turn(BeaverModel.Head, [(0, default), (0.15f, new(5, 0, 0)), (0.3f, default), (0.45f, new(5, 0, 0)), (0.6f, default), (2, default)])
        .Turn(BeaverModel.Tail, [(0, default), (1, default), (1.25f, new(0, 0, 9)), (1.5f, default), (2, default)]);

    protected override Vector3 Size => new(6, 3, 4);
    protected override SceneObject[] BlindSpots => [BlindSpot.Build(at: new(-3.1f, 2.9f), size: new(5.4f, 5.8f))];
    protected override Clip Habit => Gnawing;
}

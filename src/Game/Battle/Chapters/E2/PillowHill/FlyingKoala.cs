/*
 * Ties the koala's model to one endless clip that moves the two pieces the model names.
 */
using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E2;

/// <summary>It climbs no hills: it flies.</summary>
[Resource("Props/FlyingKoala")]
sealed class FlyingKoala : Belonging<FlyingKoalaModel>
{
    /// <summary>
    /// All tracks end at 3.4 s in the pose they began with, 1080 degrees being three full turns, so
    /// the loop shows no jump.
    /// </summary>
    static readonly Clip Gliding = new Clip("gliding") { IsEndless = true }
        .Turn(FlyingKoalaModel.Propeller, [(0, default), (3.4f, new(0, 0, 1080))])
        .Turn(FlyingKoalaModel.Flight, [(0, new(0, 0, -3)), (1.7f, new(0, 0, 3)), (3.4f, new(0, 0, -3))])
        .Move(FlyingKoalaModel.Flight, [(0, default), (0.85f, new(0, 0.25f, 0)), (1.7f, default), (2.55f, new(0, 0.25f, 0)), (3.4f, default)]);

    protected override Vector3 Size => new(5.4f, 4, 4.6f);
    protected override SceneObject[] BlindSpots => [BlindSpot.Build(at: new(-3.4f, -4.2f), size: new(9.5f, 4))];
    protected override Clip Habit => Gliding;
}

/*
 * Builds the crocodile as one scene object at the given place: an obstacle, the model that plays
 * an endless clip, and a blind spot.
 */
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E6;

/// <summary>It pulls at the ball of the chain, and waves goodbye to who swims there.</summary>
static class PullingCrocodile
{
    /// <summary>
    /// Head and jaw tip at 0.35 and 1.05, the arm a little sooner. All three tracks end at 2.6 in
    /// the pose they began with, so they stay in step and loop without a jump.
    /// </summary>
    static readonly Clip Pulling = new Clip("pulling") { IsEndless = true }
        .Turn(CrocodileModel.Head, [(0, default), (0.35f, new(-5, 0, 0)), (0.7f, default), (1.05f, new(-5, 0, 0)), (1.4f, default), (2.6f, default)])
        .Turn(CrocodileModel.Jaw, [(0, default), (0.35f, new(-9, 0, 0)), (0.7f, default), (1.05f, new(-9, 0, 0)), (1.4f, default), (2.6f, default)])
        .Turn(CrocodileModel.Arm, [(0, default), (0.3f, new(0, 0, -12)), (0.6f, default), (0.9f, new(0, 0, -12)), (1.2f, default), (2.6f, default)]);

    public static SceneObject Build(Vector3 place) => new("crocodile", at: place)
    {
        new Obstacle { Size = new(5, 4, 5) },
        Lively.Stand<CrocodileModel>(Pulling, foot: new(4)),
        BlindSpot.Build(at: new(1.4f, 4), size: new(7, 7.5f)),
    };
}

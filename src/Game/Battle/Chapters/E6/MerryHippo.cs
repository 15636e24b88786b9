/*
 * Builds the hippo as one scene object: an obstacle, the model with an endless clip for its arm
 * and head, and a blind spot.
 */
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E6;

/// <summary>It loves water, and asks whoever doesn't to come in.</summary>
static class MerryHippo
{
    /// <summary>
    /// Both tracks start and end unturned at 3, so the loop closes without a jump after a pause.
    /// </summary>
    static readonly Clip Beckoning = new Clip("beckoning") { IsEndless = true }
        .Turn(HippoModel.Arm, [(0, default), (0.35f, new(0, 0, -12)), (0.7f, default), (1.05f, new(0, 0, -12)), (1.4f, default), (3, default)])
        .Turn(HippoModel.Head, [(0, default), (0.4f, new(-4, 0, 0)), (0.8f, default), (1.2f, new(-4, 0, 0)), (1.6f, default), (3, default)]);

    public static SceneObject Build(Vector3 place) => new("hippo", at: place)
    {
        new Obstacle { Size = new(7, 4, 6.4f) },
        Lively.Stand<HippoModel>(Beckoning, foot: new(5)),
        BlindSpot.Build(at: new(-3, 2.7f), size: new(4.5f, 6)),
    };
}

/*
 * Builds the shark as one scene object: an obstacle, the shaking model and a blind spot.
 */
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E6;

/// <summary>It can't get used to water. Its knees shake.</summary>
static class TimidShark
{
    /// <summary>
    /// Eleven keys, from 0.08 to 0.88, alternate between 1.2 and -1.2 degrees; then it rests from
    /// 0.96 to 2.8.
    /// </summary>
    static readonly Clip Shaking = new Clip("shaking") { IsEndless = true }
        .Turn(TimidSharkModel.Body, [(0, default), .. from i in Enumerable.Range(1, 11) select (0.08f * i, new Vector3(0, 0, i % 2 == 0 ? -1.2f : 1.2f)), (0.96f, default), (2.8f, default)]);

    public static SceneObject Build(Vector3 place) => new("shark", at: place)
    {
        new Obstacle { Size = new(4, 3, 4) },
        Lively.Stand<TimidSharkModel>(Shaking, foot: new(2.6f)),
        BlindSpot.Build(at: new(3.5f, 6.7f), size: new(7, 5.5f)),
    };
}

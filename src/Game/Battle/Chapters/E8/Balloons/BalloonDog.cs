/*
 * Makes the balloon dog a prop: its size, its blind spot and the trembling it repeats endlessly.
 */
using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E8;

/// <summary>Whoever is made of balloons trembles beside a hedgehog.</summary>
[Resource("Props/BalloonDog")]
sealed class BalloonDog : Belonging<BalloonDogModel>
{
    /// <summary>
    /// Keys 0 and 12 are upright, those between alternate by 0.9 degrees. So it shakes for 0.72
    /// seconds, rests until 1.8, and repeats without a jump.
    /// </summary>
    static readonly Clip Trembling = new Clip("trembling") { IsEndless = true }
        .Turn(BalloonDogModel.Body, [.. from shake in Enumerable.Range(0, 13) select (0.06f * shake, new Vector3(0, 0, shake % 12 == 0 ? 0 : shake % 2 == 0 ? 0.9f : -0.9f)), (1.8f, default)]);

    protected override Vector3 Size => new(6.4f, 4, 4);
    protected override SceneObject[] BlindSpots => [BlindSpot.Build(at: new(-0.5f, 3.6f), size: new(2.5f, 2.5f))];
    protected override Clip Habit => Trembling;
}

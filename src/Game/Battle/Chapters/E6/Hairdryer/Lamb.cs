/*
 * Gives the lamb its size, its blind spot and an endless clip that rocks the tuft and the ear,
 * found by the names LambModel gives these pieces.
 */
using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E6;

/// <summary>Its wool and one of its ears flutter, for it sits in a draught.</summary>
[Resource("Props/Lamb")]
sealed class Lamb : Belonging<LambModel>
{
    static readonly Clip Fluttering = new Clip("fluttering") { IsEndless = true }
        .Turn(LambModel.Tuft, [.. Flutter(3)])
        .Turn(LambModel.Ear, [.. Flutter(-9)]);

    protected override Vector3 Size => new(5.6f, 4, 5.2f);
    protected override SceneObject[] BlindSpots => [BlindSpot.Build(at: new(-3.9f, 5.8f), size: new(8, 5.5f))];
    protected override Clip Habit => Fluttering;

    /// <summary>
    /// Nine keys from 0 to 1.28 s change sign each time; the last, i = 8, is even like the first,
    /// so the loop closes without a jump. An even number of keys would break that. A negative angle
    /// starts the other way, so the ear swings against the tuft.
    /// </summary>
    static IEnumerable<(float Time, Vector3 By)> Flutter(float degrees) => from i in Enumerable.Range(0, 9) select (i * 0.16f, new Vector3(0, 0, i % 2 == 0 ? degrees : -degrees));
}

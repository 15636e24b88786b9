/*
 * Swings the model's "arm" and "tail" pieces in one endless clip, which finds them by the names
 * GreetingPuppyModel gives them.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E6;

/// <summary>He is glad to see whoever comes: he waves and wags.</summary>
[Resource("Props/GreetingPuppy")]
sealed class GreetingPuppy : Belonging<GreetingPuppyModel>
{
    /// <summary>
    /// Both tracks last 3.2 s and end at the angle they began with, so the loop has no jump: the
    /// arm waves twice until 1.6 s and then rests, while key 16 of the tail is even and gives 14
    /// again.
    /// </summary>
    static readonly Clip Greeting = new Clip("greeting") { IsEndless = true }
        .Turn("arm", [(0, new(0, 0, -9)), (0.4f, new(0, 0, 9)), (0.8f, new(0, 0, -9)), (1.2f, new(0, 0, 9)), (1.6f, new(0, 0, -9)), (3.2f, new(0, 0, -9))])
        .Turn("tail", [.. from i in Enumerable.Range(0, 17) select (i * 0.2f, new Vector3(0, 0, i % 2 == 0 ? 14 : -14))]);

    protected override Clip Habit => Greeting;
}

/*
 * Places the monkey on the battlefield with its size, and loops a clip over the arm that
 * SignalMonkeyModel draws.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E2;

/// <summary>He lets the train go, for it is time.</summary>
[Resource("Props/SignalMonkey")]
sealed class SignalMonkey : Belonging<SignalMonkeyModel>
{
    /// <summary>
    /// Equal keys at 2 and 4 seconds hold the arm still between waves.
    /// </summary>
    static readonly Clip Signalling = new Clip("signalling") { IsEndless = true }
        .Turn("arm", [(0, new(0, 0, -3)), (0.5f, new(0, 0, 8)), (1, new(0, 0, -3)), (1.5f, new(0, 0, 8)), (2, new(0, 0, -3)), (4, new(0, 0, -3))]);

    protected override Vector3 Size => SignalMonkeyModel.Size;
    protected override Clip Habit => Signalling;
}

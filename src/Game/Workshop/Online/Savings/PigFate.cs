using Game.Combat.Frames;

namespace Game.Workshop.Online.Savings;

/// <summary>What has become of the great piggy bank. All peers know from this how it looks, and where the great mallet is at any time.</summary>
/// <param name="cracks">From 0 to <see cref="Most"/>.</param>
/// <param name="frame">In which the mallet has woken up; 0 as long as it sleeps.</param>
[Wire]
partial record struct PigFate(int cracks, int frame)
{
    public const int Most = 3;

    /// <summary>Seconds from when the mallet wakes up until it rises, hangs above the pig, strikes, and has flown off the table.</summary>
    public const float Rise = 0.8f, Raised = 2.4f, Strike = 3.4f, Gone = 5.6f;

    public readonly bool IsMalletAwake => frame != 0;

    /// <summary>Seconds since the mallet woke up; below 0 as long as it sleeps.</summary>
    public readonly float Age => IsMalletAwake ? (NetFrame.CurrentFrame - frame) * Time.Step : -1;

    public readonly bool IsBroken => Age >= Strike;
}

using Game.Combat.Frames;

namespace Game.Workshop.Online.Savings;

/// <summary>What has become of the great piggy bank. All peers know from this how it looks, and where the great mallet is at any time.</summary>
/// <param name="hits">That it has felt.</param>
/// <param name="frame">In which the mallet has woken up; 0 as long as it sleeps.</param>
[Wire]
partial record struct PigFate(int hits, int frame)
{
    /// <summary>Hits until each crack.</summary>
    static readonly int[] Steps = [6, 14, 24];

    /// <summary>Seconds from when the mallet wakes up until it rises, hangs above the pig, strikes, and has flown off the table.</summary>
    public const float Rise = 0.8f, Raised = 2.4f, Strike = 3.4f, Gone = 5.6f;

    public static int MostCracks => Steps.Length;

    /// <summary>It has all of them as soon as the mallet is awake.</summary>
    public readonly int Cracks => IsMalletAwake ? MostCracks : CracksAfter(hits);

    /// <summary>The number of the last hit since the crack before it, and how many it takes from there to the next.</summary>
    public readonly (int Hit, int Needed) Progress
    {
        get
        {
            var step = Math.Min(CracksAfter(hits - 1), MostCracks - 1);
            var before = step == 0 ? 0 : Steps[step - 1];
            return (hits - before, Steps[step] - before);
        }
    }

    public readonly bool IsMalletAwake => frame != 0;

    /// <summary>Seconds since the mallet woke up; below 0 as long as it sleeps.</summary>
    public readonly float Age => IsMalletAwake ? (NetFrame.CurrentFrame - frame) * Time.Step : -1;

    public readonly bool IsBroken => Age >= Strike;

    static int CracksAfter(int hits)
    {
        var cracks = 0;
        while (cracks < MostCracks && hits >= Steps[cracks])
            cracks++;
        return cracks;
    }
}

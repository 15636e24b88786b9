using Game.Combat.Surroundings;
using Game.Devices.Detectors;

namespace Game.Battle.Levels;

/// <summary>A checkpoint: who has driven into it comes back here, and finds what lies about as it was. Its parent holds those things.</summary>
public sealed class ReviveRegion : SimpleTankEnterDetector
{
    /// <summary>The last one that the player has reached.</summary>
    [field: ThreadStatic] public static ReviveRegion? currentRegion { get => field.Alive(); private set; }

    /// <summary>They tell the player that he has reached it.</summary>
    public CheckpointFlags? Flags { get; init; }

    protected override bool ActivateMultiTimes => false;

    /// <summary>The player's tank stands here again.</summary>
    public void OnRevive()
    {
        foreach (var thing in Object.Parent!.FindAllBelow<IResetSelf>(inactive: true))
            thing.ResetSelf();
    }

    protected override void OnTankEnter(bool enter)
    {
        if (!enter)
            return;
        currentRegion?.IsEnabled = false;
        currentRegion = this;
        Flags?.Raise();
    }
}

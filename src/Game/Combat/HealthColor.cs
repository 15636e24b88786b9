namespace Game.Combat;

/// <summary>How a tank is seen.</summary>
public sealed class HealthColor : VComponent, IStaysOnModel
{
    /// <summary>It hides in a bush now, or it does not any more.</summary>
    public event Action<bool>? onGetInBush;

    /// <summary>Whether it hides in a bush.</summary>
    public bool inBushState
    {
        get;
        set
        {
            field = value;
            onGetInBush.Tell(value);
        }
    }
}

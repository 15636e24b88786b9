namespace Game.Combat;

// How fast it drives.
public abstract partial class BaseTankBody
{
    /// <summary>The share of its speed that it loses where water covers it.</summary>
    const float WaterResistance = 0.2f;

    /// <summary>Its speed has changed, or a skill makes something else of it. Tells the new one.</summary>
    public event Action<float>? onSpeedChanged;

    /// <summary>Metres per second; below 0 it drives backwards when it is steered forwards. <see cref="BuffSpeed"/> sets it.</summary>
    [Sync] public partial float speed { get; set; } = 3.5f;

    /// <summary>What its own skills make of the speed.</summary>
    public float InternalSpeedMulti
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            onSpeedChanged.Tell(speed * value);
        }
    } = 1;

    /// <summary>What water leaves of its speed.</summary>
    protected float InWaterSpeedMulti => 1 - WaterResistance * SubmergedShare;

    /// <summary>Metres per second along its nose, with all that makes it faster or slower.</summary>
    public float EndSpeed => speed * InternalSpeedMulti * InWaterSpeedMulti * (holderGoForward ? 1 : -1);

    /// <summary>Whether it really drives with its nose first.</summary>
    public bool HolderGoingForward => speed >= 0 == holderGoForward;

    partial void OnspeedChanged(float old, float now) => onSpeedChanged.Tell(now);
}

namespace Game.Battlefield.Trial;

/// <summary>What something can stand before it breaks.</summary>
public sealed class Health : Component
{
    /// <summary>Points of a new one.</summary>
    public float Full { get; init; } = 100;

    public float Left { get; private set; }

    /// <summary>From 0 to 1.</summary>
    public float Share => Left / Full;

    public bool IsGone => Left <= 0;

    /// <summary>It has lost so much, and still stands.</summary>
    public event Action<float>? Damaged;

    public event Action? Broken;

    public void Restore() => Left = Full;

    public void Hurt(float damage)
    {
        if (IsGone || damage <= 0)
            return;
        Left = Math.Max(0, Left - damage);
        if (IsGone)
            Broken?.Invoke();
        else
            Damaged?.Invoke(damage);
    }

    protected override void OnCreate() => Restore();
}

namespace Game.Battlefield.Trial;

/// <summary>What something can stand before it breaks.</summary>
public sealed class Health : Component
{
    /// <summary>Seconds without a hit until it begins to heal.</summary>
    const float Rest = 5;

    double lastHit;

    /// <summary>Points of a new one.</summary>
    public float Full { get; init; } = 100;

    /// <summary>Points that come back in a second while nobody hits it.</summary>
    public float Healing { get; init; }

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
        lastHit = Time.Now;
        if (IsGone)
            Broken?.Invoke();
        else
            Damaged?.Invoke(damage);
    }

    protected override void OnCreate() => Restore();

    protected override void OnFixedUpdate()
    {
        if (Healing > 0 && !IsGone && Time.Now > lastHit + Rest)
            Left = Math.Min(Full, Left + Healing * Time.Step);
    }
}

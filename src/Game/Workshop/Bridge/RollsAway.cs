namespace Game.Workshop.Bridge;

/// <summary>What is left of a map to be seen rolls out of sight, and is gone.</summary>
sealed class RollsAway : VComponent
{
    float time;

    /// <summary>In the world, in metres.</summary>
    public required Vector3 Way { get; init; }

    /// <summary>Seconds.</summary>
    public required float Duration { get; init; }

    protected override void OnStart() => BridgeSounds.Rolling.PlayAt(Object.Position);

    protected override void OnUpdate()
    {
        time += Time.Delta;
        Object.LocalPosition = Way * Ease.In(Math.Min(1, time / Duration));
        if (time >= Duration)
            Object.Destroy();
    }
}

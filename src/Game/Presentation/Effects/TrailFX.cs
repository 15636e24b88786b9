namespace Game.Presentation.Effects;

/// <summary>What a shell or a missile draws behind it. No streak leads from where the last one was to the next.</summary>
public sealed class TrailFX : PooledFX
{
    public required ShellTrail trail { get; init; }

    public override void StartFX()
    {
        base.StartFX();
        trail.IsEnabled = true;
    }

    public override void StopFX()
    {
        base.StopFX();
        trail.IsEnabled = false;
    }

    public override void Recycle()
    {
        base.Recycle();
        trail.IsEnabled = false;
    }

    /// <summary>Begins a new streak where its holder is now.</summary>
    public void ResetTrail()
    {
        SetFXPos();
        trail.Jump();
    }
}

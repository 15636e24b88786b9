using Game.Combat.Effects;

namespace Game.Battlefield.Effects;

/// <summary>What a shell or a missile draws behind it. No streak leads from where the last one was to the next.</summary>
public sealed class TrailFX : PooledFX
{
    bool used;

    public required ShellTrail trail { get; init; }

    public override void StartFX()
    {
        base.StartFX();
        if (used)
            ResetTrail();
        else
            trail.IsEnabled = true;
    }

    public override void StopFX()
    {
        base.StopFX();
        used = true;
        trail.IsEnabled = false;
    }

    public override void Recycle()
    {
        base.Recycle();
        trail.IsEnabled = false;
    }

    /// <summary>Begins a new streak, but not before its holder has come to its new place.</summary>
    public void ResetTrail()
    {
        trail.IsEnabled = false;
        Run(ShowAgain());
    }

    IEnumerator<Wait> ShowAgain()
    {
        yield return Wait.Steps(2);
        yield return Wait.EndOfFrame;
        trail.IsEnabled = true;
    }
}

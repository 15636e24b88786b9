using Game.Combat.Damages;
using Game.Combat.Paints;
using Game.Presentation.Effects;

namespace Game.Combat.Deaths;

/// <summary>
/// Shows how a tank dies: it blows up, stands there for a while, and sinks into the ground. It lies on the tank, or on a part that has come off.
/// </summary>
public sealed class DeadController : Component
{
    /// <summary>Seconds from the explosion until the wreck begins to sink, and until it is gone.</summary>
    const float deadFXLength = 4, SinkingTime = 1.2f;

    BaseTankBody? baseTankBody;

    /// <summary>Whether nothing is to be left of it in the end; else it is only switched off.</summary>
    public bool MarkAsDestroyOnDead { get; set; }

    public void StartDeadFX(DeadType t)
    {
        foreach (var part in Object.FindAllBelow<IEndsWithTank>())
            part.IsEnabled = false;
        if (t == DeadType.DrownDead)
        {
            Run(Sink(delay: 0));
            return;
        }
        PlayDeadFX(t == DeadType.FallDead ? "DeadFX_Fall" : "DeadFX");
        Run(Sink(deadFXLength));
    }

    /// <param name="fxName">An effect of <see cref="FXPoolController"/>.</param>
    public void PlayDeadFX(string fxName)
    {
        if (!Config.activateFX || FXPoolController.instance.Alive()?.FetchFX(fxName) is not { } effect)
            return;
        if (Object.FindBelow<ModelView>() is { } part)
            effect.Object.FindBelow<Debris>(inactive: true)?.TeamColor = part.TeamColor; // what flies about is of this tank
        Object.FindPart("key")?.SetActive(false); // it does too
        effect.PlayPooledFX(ifAutoRecycle: true, this);
    }

    protected override void OnEnable()
    {
        baseTankBody ??= Object.Find<BaseTankBody>();
        baseTankBody?.onDead += StartDeadFX;
    }

    protected override void OnDisable() => baseTankBody?.onDead -= StartDeadFX;

    IEnumerator<Wait> Sink(float delay)
    {
        yield return Wait.Seconds(delay);
        if (Object.Find<Body>() is { } body)
            (body.HasGravity, body.IsSolid, body.Velocity, body.AngularVelocity) = (false, false, default, default);
        var burnt = delay > 0 ? Object.Find<HealthColor>() : null;
        for (var time = 0f; time <= SinkingTime; time += Time.Delta)
        {
            Object.Position -= Vector3.UnitY * Time.Delta;
            burnt?.Crumble(time / SinkingTime); // tall ones do not get below the ground in that time
            yield return Wait.Frame;
        }
        if (MarkAsDestroyOnDead)
            Object.Destroy();
        else
            Object.SetActive(false);
    }
}

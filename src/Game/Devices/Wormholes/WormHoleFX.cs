using Game.Presentation.Effects;

namespace Game.Devices.Wormholes;

/// <summary>Water that swirls where somebody has been swallowed, and fades.</summary>
public sealed class WormHoleFX : BaseFX
{
    float alpha;

    /// <summary>Degrees per second.</summary>
    public float rotateSpeed { get; init; } = 30;

    /// <summary>Seconds until it has faded.</summary>
    public float lastTime { get; init; } = 1.5f;

    public required ModelView Look { get; init; }

    public override void StartFX()
    {
        base.StartFX();
        alpha = 1;
        Show();
    }

    protected override void OnCreate() => Show();

    protected override void OnUpdate()
    {
        if (alpha <= 0)
            return;
        Object.LocalRotation *= Space.Turn(0, rotateSpeed * Time.Delta);
        alpha -= Time.Delta / lastTime;
        Show();
    }

    void Show()
    {
        Look.IsEnabled = alpha > 0;
        Look.Color = Look.Color with { A = Math.Max(0, alpha) };
    }
}

namespace Game.Account.Diagnostics;

/// <summary>Shows how fast pictures come, for developers.</summary>
public sealed class SimpleFPSText : VComponent
{
    public required Label fpsText { get; init; }

    protected override void OnUpdate() => fpsText.Text = $"FPS:{1 / Time.RealDelta} {(int)(Time.RealDelta * 1000)}ms";
}

namespace Game.Framework.Motion;

/// <summary>Shows icons one after the other, again and again, like a flip book. It goes on while the game is paused.</summary>
public sealed class UIFrameAnimationPlayer : VComponent
{
    int currentFrame;
    double lastUpdateTime;

    public required Icon image { get; init; }

    /// <summary>Icons per second.</summary>
    public required float fps { get; init; }

    /// <summary>Their names. The image shows the first from the beginning.</summary>
    public required string[] frameSprites { get; init; }

    protected override void OnStart() => lastUpdateTime = Time.RealNow;

    protected override void OnUpdate()
    {
        if (Time.RealNow - lastUpdateTime <= 1 / fps)
            return;
        currentFrame = (currentFrame + 1) % frameSprites.Length;
        (image.Name, lastUpdateTime) = (frameSprites[currentFrame], Time.RealNow);
    }
}

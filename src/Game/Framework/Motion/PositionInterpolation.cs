namespace Game.Framework.Motion;

/// <summary>Carries the visible part of a body evenly from step to step, and tells others each time it has moved.</summary>
public sealed class PositionInterpolation : SmoothMotion
{
    /// <summary>It is where this frame shows it: now place what goes with it, such as a trail.</summary>
    public event Action? onInterpolationUpdated;

    /// <summary>The body has been put elsewhere, and nobody is to see it fly there.</summary>
    public void InitStart() => Restart();

    protected override void OnMoved() => onInterpolationUpdated.Tell();
}

namespace Game.Combat.Surroundings;

/// <summary>Water that rises and falls, whoever moves its object. What floats goes with it.</summary>
public sealed class GrowingWaterSurface : BaseWaterSurface
{
    /// <summary>Whether what floats is told of the height.</summary>
    public bool updateWaterY { get; set; } = true;

    protected override void OnUpdate()
    {
        if (!updateWaterY)
            return;
        foreach (var floater in floatObjects)
            floater.waterY = Object.Position.Y;
    }
}

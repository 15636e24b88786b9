using Game.Net;

namespace Game.Social.Labels;

/// <summary>How many cubes the player has; it counts up and down.</summary>
public sealed class CubesText : BaseGrowContentInfoListener
{
    [ThreadStatic] static int cachedCubeCount;

    public override string PropertyName => S.cube;
    public override int CurrentCount { get => cachedCubeCount; set => cachedCubeCount = value; }
}

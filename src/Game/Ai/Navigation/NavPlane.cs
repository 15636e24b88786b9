namespace Game.Ai.Navigation;

/// <summary>A slope: its height over a point is Y + SlopeX x + SlopeZ z.</summary>
readonly record struct NavPlane(float Y, float SlopeX, float SlopeZ)
{
    /// <summary>Rise over run.</summary>
    public float Steepness => MathF.Sqrt(SlopeX * SlopeX + SlopeZ * SlopeZ);

    public float At(float x, float z) => Y + SlopeX * x + SlopeZ * z;
}

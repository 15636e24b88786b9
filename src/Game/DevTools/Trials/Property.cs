namespace Game.DevTools.Trials;

/// <summary>A number that grows with its level.</summary>
/// <param name="b">At level 0.</param>
/// <param name="d">More for each level.</param>
sealed class Property(int b, int d)
{
    public int level { get; set; }

    /// <summary>What is left of it now.</summary>
    public int v { get; set; }

    public void Init() => v = b + d * level;
}

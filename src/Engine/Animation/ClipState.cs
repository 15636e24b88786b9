namespace Engine.Animation;

/// <summary>Where a player stands in one of its clips.</summary>
public sealed class ClipState(Clip clip)
{
    public Clip Clip => clip;

    /// <summary>Seconds from the start of the clip. 0 when it has ended, at either end.</summary>
    public float Time { get; set; }

    /// <summary>1 as it was written; below zero it runs backwards.</summary>
    public float Speed { get; set; } = 1;

    public float Length => clip.Length;
}

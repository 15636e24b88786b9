namespace Engine.Objects;

/// <summary>What can be destroyed while others still refer to it. Interfaces that components implement derive from it.</summary>
public interface IMortal
{
    bool IsDestroyed { get; }
}

public static class Mortals
{
    /// <summary>The thing itself, or null if it is destroyed: <c>target.Alive()?.Hurt(5)</c>.</summary>
    public static T? Alive<T>(this T? thing) where T : class, IMortal => thing is { IsDestroyed: false } ? thing : null;
}

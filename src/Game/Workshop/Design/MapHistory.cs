namespace Game.Workshop.Design;

/// <summary>What a map was like after each step, as its text. There is nothing to forget in it: going back is reading.</summary>
/// <param name="first">The map as the player has found it.</param>
public sealed class MapHistory(string first)
{
    /// <summary>Steps that can be taken back.</summary>
    public const int UNDO_REDO_LIMIT_COUNT = 40;

    readonly List<string> steps = [first];
    int now;

    public string Current => steps[now];
    public bool HasBack => now > 0;
    public bool HasForward => now < steps.Count - 1;

    /// <summary>Whatever had been taken back is gone now.</summary>
    public void Add(string map)
    {
        if (map == Current)
            return;
        steps.RemoveRange(now + 1, steps.Count - now - 1);
        steps.Add(map);
        if (steps.Count > UNDO_REDO_LIMIT_COUNT + 1)
            steps.RemoveAt(0);
        now = steps.Count - 1;
    }

    /// <returns>The map as it was before; null if there is nothing before it.</returns>
    public string? Back() => HasBack ? steps[--now] : null;

    /// <returns>The map as it was before the last step back.</returns>
    public string? Forward() => HasForward ? steps[++now] : null;
}

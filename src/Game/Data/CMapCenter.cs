namespace Game.Data;

/// <summary>What the workshop remembers from scene to scene.</summary>
public static class CMapCenter
{
    [field: ThreadStatic] public static CMapGameSceneMode CurrentGameSceneMode { get; set; }
}

namespace Engine.Scenes;

/// <summary>A scene on its way.</summary>
public sealed class SceneLoad(string path, bool isAdditive)
{
    public string Path => path;
    public bool IsAdditive => isAdditive;
    public bool IsDone { get; internal set; }
    public Exception? Error { get; internal set; }
}

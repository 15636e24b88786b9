namespace Engine.Ui;

/// <summary>A scene object with a rectangle. Below one, <c>new("…")</c> makes its own kind.</summary>
public sealed class UiObject(string name) : SceneObject(name);

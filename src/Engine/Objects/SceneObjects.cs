namespace Engine.Objects;

/// <summary>What helps to write trees.</summary>
public static class SceneObjects
{
    /// <summary>Adds several children at once, such as the wheels of a tank.</summary>
    public static void Add(this SceneObject parent, IEnumerable<SceneObject> children)
    {
        foreach (var child in children)
            parent.Add(child);
    }

    /// <summary>Names a component in the middle of a tree, for others further on to refer to.</summary>
    public static T As<T>(this T component, out T name) where T : Component => name = component;
}

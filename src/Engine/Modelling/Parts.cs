namespace Engine.Modelling;

/// <summary>Finds the parts of a standing model.</summary>
public static class Parts
{
    /// <summary>The object of this name, here or anywhere below; it must be there.</summary>
    public static SceneObject Part(this SceneObject model, string name) => FindPart(model, name)
        ?? throw new KeyNotFoundException($"{model.Path} has no part \"{name}\".");

    /// <summary>The object of this name, here or anywhere below, or null.</summary>
    public static SceneObject? FindPart(this SceneObject model, string name)
    {
        if (model.Name == name)
            return model;
        foreach (var child in model.Children)
            if (child.FindPart(name) is { } found)
                return found;
        return null;
    }
}

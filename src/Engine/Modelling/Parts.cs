namespace Engine.Modelling;

/// <summary>What can be done to the parts of a standing model.</summary>
public static class Parts
{
    /// <summary>The object of this name, here or anywhere below; it must be there.</summary>
    public static SceneObject Part(this SceneObject model, string name) => FindPart(model, name)
        ?? throw new KeyNotFoundException($"{model.Path} has no part \"{name}\".");

    /// <summary>The object of this name, here or anywhere below, or null.</summary>
    public static SceneObject? FindPart(this SceneObject model, string name) => model.FindNamed(name, inactive: true);

    /// <summary>Gives the parts the shapes that pieces of the same names have in another model, such as a special paint. The others stay as they are.</summary>
    public static void Dress(this SceneObject model, Model other)
    {
        foreach (var view in model.FindAllBelow<ModelView>(inactive: true))
            if (other.Pieces.FirstOrDefault(piece => piece.Name == view.Object.Name && !piece.IsMarker) is { } piece)
                view.Shape = piece;
    }
}

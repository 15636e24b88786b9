namespace Engine.Desktop.Ui.Icons;

/// <summary>Keeps the icons that are on show, each drawn at exactly the size it has there: nothing is ever scaled down.</summary>
sealed class IconStore(Atlas atlas)
{
    /// <summary>What an unknown name shows.</summary>
    const string Substitute = "coin";

    readonly Dictionary<string, IconLayer[]> shapes = [];
    readonly Dictionary<(string Name, int Size), Sprite> pictures = [];

    /// <param name="size">Pixels of its width and height.</param>
    public Sprite Get(string name, int size) => pictures.TryGetValue((name, size), out var picture) ? picture : pictures[(name, size)] = Draw(name, size);

    /// <summary>Forgets all pictures, when the atlas is emptied.</summary>
    public void Clear() => pictures.Clear();

    Sprite Draw(string name, int size) => atlas.Add(size, size, default, canvas => IconPainter.Draw(canvas, ShapesOf(name), size));

    IconLayer[] ShapesOf(string name)
    {
        if (shapes.TryGetValue(name, out var layers))
            return layers;
        try
        {
            layers = IconFile.Read(name);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The icon \"{name}\" cannot be shown: {error.Message}");
            layers = name == Substitute ? [] : ShapesOf(Substitute);
        }
        return shapes[name] = layers;
    }
}

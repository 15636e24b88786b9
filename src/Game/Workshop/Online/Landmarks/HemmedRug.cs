namespace Game.Workshop.Online.Landmarks;

/// <summary>Somebody stands on it, and draws all looks.</summary>
[Resource("Arenas/HemmedRug")]
sealed class HemmedRug : Template
{
    protected override SceneObject Build(string name) => new(name) { Model.Of<HemmedRugModel>().Stand() };
}

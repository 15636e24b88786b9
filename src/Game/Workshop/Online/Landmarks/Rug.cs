namespace Game.Workshop.Online.Landmarks;

/// <summary>Somebody sleeps on it.</summary>
[Resource("Arenas/Rug")]
sealed class Rug : Template
{
    protected override SceneObject Build(string name) => new(name) { Model.Of<RugModel>().Stand() };
}

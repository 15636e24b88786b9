namespace Game.Workshop.Online.Landmarks;

/// <summary>Whoever sits on it is late.</summary>
[Resource("Arenas/Rug")]
sealed class Rug : Template
{
    protected override SceneObject Build(string name) => new(name) { Model.Of<RugModel>().Stand() };
}

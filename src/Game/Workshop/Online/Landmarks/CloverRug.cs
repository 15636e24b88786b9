namespace Game.Workshop.Online.Landmarks;

/// <summary>Who stands on it is lucky.</summary>
[Resource("Arenas/CloverRug")]
sealed class CloverRug : Template
{
    protected override SceneObject Build(string name) => new(name) { Model.Of<CloverRugModel>().Stand() };
}

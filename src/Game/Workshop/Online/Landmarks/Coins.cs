namespace Game.Workshop.Online.Landmarks;

/// <summary>One drives over them.</summary>
[Resource("Arenas/Coins")]
sealed class Coins : Template
{
    protected override SceneObject Build(string name) => new(name) { Model.Of<CoinsModel>().Stand() };
}

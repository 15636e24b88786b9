namespace Game.Workshop.Online.Landmarks;

/// <summary>Whoever stands on it is worth something.</summary>
[Resource("Arenas/Banknote")]
sealed class Banknote : Template
{
    protected override SceneObject Build(string name) => new(name) { Model.Of<BanknoteModel>().Stand() };
}
